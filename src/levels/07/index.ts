// Crates: a door, a lid, a stepping stone, the floor of an army, a shield and at last the hero's own floor.
import { bossprotector, breakblock, dieground, killgground, piranhaboss, SlimeWalk2 } from '../../kinds/index.ts'
import { loop, walker } from '../../kinds/shape.ts'
import type { LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'

/** The melt is heard as somebody of the army sinks. */
const sink: LevelRule = (level) => {
  if (level.contact(SlimeWalk2, killgground) && level.once()) level.device.play('water-paddle-impact.wav', 100)
}

export default {
  look: { backdrop: 'worlds/2/slag', from: 3700, tint: 0xf2e8bc, pictures: { TiledGrassPlatform: 'ashGround' } },
  kinds: [
    [SlimeWalk2, { character: walker(100) }],
    // the crate that holds up the army's floor, and the slabs of that floor: they all go with it
    [piranhaboss, { ...breakblock, picture: 'breakblock', role: 'foe', animations: loop(1, 1) }],
    [bossprotector, { ...dieground, picture: 'dieground', stretched: false }],
  ],
  rules: [sink],
} satisfies LevelParts
