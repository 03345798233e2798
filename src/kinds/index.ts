// Every kind of thing in the game, each with its box, its movement and what it is to the player. Kinds that only one
// level has are in that level's folder.
export * from './bosses.ts'
export * from './cannons.ts'
export * from './foes.ts'
export * from './goals.ts'
export * from './ground.ts'
export * from './hazards.ts'
export * from './pickups.ts'
export * from './plants.ts'
export * from './player.ts'
export * from './scenery.ts'
export * from './screen.ts'
