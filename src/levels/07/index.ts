// Crates that balls break: a door, a lid, a stepping stone, a foe's floor, a shield, at last the player's own floor.
import { bossprotector, breakblock, killgground, piranhaboss, SlimeWalk2 } from '../../kinds/index.ts'
import { loop, walker } from '../../kinds/shape.ts'
import type { LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'

/** Plays a sound when a slime of the army sinks into the melt. */
const sink: LevelRule = (level) => {
  if (level.contact(SlimeWalk2, killgground) && level.once()) level.device.play('water-paddle-impact.wav', 100)
}

export default {
  look: {
    backdrop: 'worlds/2/slag',
    from: 3700,
    tint: 0xf2e8bc,
    pictures: { TiledGrassPlatform: 'ashGround', shoothere: 'shootCrate' },
  },
  kinds: [
    [SlimeWalk2, { character: walker(100) }],
    // the chest that holds up the army's bridge: one ball removes both
    [piranhaboss, { ...breakblock, picture: 'bridgeChest', role: 'foe', animations: loop(1, 1) }],
    [bossprotector, { picture: 'bridge' }],
  ],
  rules: [sink],
} satisfies LevelParts
