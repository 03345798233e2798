// How the view answers what happens: with sounds, with poses, and by rising with the player.
import { expect, test } from 'vitest'
import { silentDevice } from '../src/engine/device.ts'
import { type Input, Key } from '../src/engine/input.ts'
import { BarraSprite, bosslife, enemyshoot, LifeHeart, Player, robot } from '../src/kinds/index.ts'
import type { Brush } from '../src/view/graphics/brush.ts'
import type { Gallery, Picture } from '../src/view/graphics/gallery.ts'
import { Stage } from '../src/view/stage.ts'
import { play } from './play.ts'

const image = { slot: 0, width: 64, height: 64, x: 0, y: 0 }
const frame = { image, fromX: 0, fromY: 0, toX: 64, toY: 64, left: -32, top: -32, width: 64, height: 64 }
const picture = {
  image,
  frames: Array(4).fill(Array(12).fill(frame)),
  box: [-32, -32, 32, 32],
  fits: [-32, -32, 32, 32],
}
const gallery = { find: () => picture, backdrop: () => [] } as unknown as Gallery

/** Plays a level with the view's answers to it. `volumes` tells how loud a sound was, each time that it was played. */
function watch(lines: string, number = 3) {
  const game = play(lines, {}, number)
  const { level } = game
  const heard: (readonly [sound: string, volume: number])[] = []
  level.device = { ...silentDevice, play: (...asked) => heard.push(asked) }
  const stage = new Stage(level, gallery)
  const run = (steps: number, input: Partial<Input> = {}) => {
    for (let i = 0; i < steps; i++) {
      game.run(1, input)
      stage.follow()
    }
  }
  const volumes = (wanted: string) => heard.filter(([sound]) => sound === wanted).map(([, volume]) => volume)
  run(1)
  return { ...game, run, stage, volumes }
}

test.each([
  ['a foe that hurts', `SlimeWalk 280,600 still`, 'wince', { keys: Key.Right }],
  ['a foe that is hit', `SlimeWalk 330,600 still`, 'bat', { keys: Key.Shoot }],
  ['a foe that is hit while it touches the player', `SlimeWalk 210,600 still`, 'bat', { keys: Key.Shoot }],
  ['a ball that ends at a wall', 'TiledCastlePlatform 330,400 40x200', 'tock', { keys: Key.Shoot }],
  ['a ball that steel stops', 'cannon 330,600 frame=4', 'clink', { keys: Key.Shoot }, 6],
  ['a ball that flies on through steel', 'cannon 330,600 frame=4', 'clink', { keys: Key.Shoot }],
  ['a ball that flies on through fire', 'flame 330,600', 'hiss', { keys: Key.Shoot }],
  ['a cannon', 'cannon 500,600 frame=7', 'cannon', { keys: 0 }],
  ['a slab that gives way', 'dieground 290,590', 'rubble', { keys: Key.Right }],
  ['a pause', '', 'flap', { keys: Key.Pause }],
] as const)('%s is heard once', (_, lines, sound, input, number: number = 3) => {
  const { run, volumes } = watch(lines, number)
  run(1, input)
  run(40, { keys: input.keys & Key.Right })
  expect(volumes(sound)).toHaveLength(1)
})

test('paint splashes once, when the player is painted', () => {
  const { run, only, volumes } = watch('')
  run(30)
  expect(volumes('splash')).toEqual([])
  only(Player).tint = 0x1f3ee0
  run(30)
  expect(volumes('splash')).toHaveLength(1)
})

test('a stomped foe is heard, and the player does not wince', () => {
  const { put, run, volumes } = watch(`SlimeWalk 600,600 still`)
  put(600, 440)
  run(40)
  expect([volumes('squash').length, volumes('wince').length]).toEqual([1, 0])
})

test('one ball hits a whole row of foes, and one that was hit out of sight falls when the view gets there', () => {
  const { run, volumes } = watch('skeleton 500,600 560,600 1200,600 still', 17)
  run(1, { keys: Key.Shoot })
  run(120)
  expect(volumes('bat')).toHaveLength(2)
  run(180, { keys: Key.Right })
  expect(volumes('bat')).toHaveLength(3)
})

test('a foe that is hit far from the player falls at once if the view is there', () => {
  const { level, run, volumes } = watch('SlimeWalk 1000,600 still')
  level.look.aside = 400
  run(1, { keys: Key.Shoot })
  run(80)
  expect(volumes('bat')).toHaveLength(1)
})

test.each([
  ['in the open', 500, 500, false],
  ['in front of a wall that it overtops', 700, 395, false],
  ['in a wall', 700, 500, true],
  ['behind the end of the level', 4005, 500, true],
])('a shot %s, at %i,%i, is hidden: %s', (_, x, y, isHidden) => {
  const { level, stage } = watch('TiledCastlePlatform 650,400 100x200')
  const shot = level.create(enemyshoot, x, y)
  expect(stage.shots.isHidden(shot)).toBe(isHidden)
})

test('a ball that leaves the picture is silent', () => {
  const { run, volumes } = watch('')
  run(1, { keys: Key.Shoot, margin: 160 })
  run(120, { margin: 160 })
  expect(volumes('tock')).toEqual([])
})

test('foes out of sight are silent, but plants are only faint', () => {
  const { run, volumes } = watch('cannon 1700,600\npiranha 1700,600')
  run(200)
  expect(volumes('cannon')).toEqual([])
  expect(Math.max(...volumes('fireball-explosion.wav'))).toBeLessThan(8)
  const near = watch('cannon 500,600\npiranha 300,600')
  near.run(200)
  expect(Math.max(...near.volumes('cannon'))).toBeGreaterThan(40)
  expect(Math.max(...near.volumes('fireball-explosion.wav'))).toBeGreaterThan(20)
})

test('in fire the player is hurt on every step and winces now and then; when she dies, only her fall is heard', () => {
  const { level, only, run, stage, volumes } = watch('')
  for (let i = 0; i < 60; i++) {
    only(BarraSprite).width -= 5
    run(1)
  }
  expect(volumes('wince')).toHaveLength(3)
  run(30)
  only(BarraSprite).width = 0
  level.nextScene = 'again'
  expect(stage.answers.lose()).toBe(true)
  run(1)
  expect([volumes('wince').length, volumes('tumble').length]).toEqual([3, 1])
})

test('a boss is heard at each hit, and at the last one with another sound', () => {
  const { run, only, volumes } = watch('piranhaboss 700,600\nlayer Screen\nbosslife 58,81 width=200', 6)
  only(bosslife).width -= 100
  run(1)
  expect([volumes('boss-hurt').length, volumes('boss-falls').length]).toEqual([1, 0])
  only(bosslife).width -= 100
  run(2)
  expect([volumes('boss-hurt').length, volumes('boss-falls').length]).toEqual([1, 1])
})

test('a boss whom a ball hurts does not ring like steel', () => {
  const { run, volumes } = watch('piranhaboss 400,600\nlayer Screen\nbosslife 58,81 width=500', 6)
  run(40, { keys: Key.Shoot })
  expect([volumes('boss-hurt').length, volumes('clink').length]).toEqual([1, 0])
})

test('the view rises with a player who jumps out of it; if she flies still higher, she stays in sight at its edge', () => {
  const { only, put, run, stage } = watch('')
  const seenAt = (y: number) => {
    put(300, y)
    run(1)
    const player = only(Player)
    let high = 0
    let origin = 0
    const brush = {
      put(_: object, _x: number, top: number, _width: number, height: number) {
        high = height / frame.height
        origin = top - frame.top * high
      },
    }
    stage.hero.draw(brush as unknown as Brush, player, picture as unknown as Picture, player.x, player.y)
    return { top: stage.camera.screenY(origin - 65 * high), high }
  }
  expect(seenAt(-200).top).toBeGreaterThanOrEqual(-1)
  expect(seenAt(-200).high).toBeLessThan(0.7)
  expect(seenAt(-70).top).toBeGreaterThanOrEqual(-1)
  expect(seenAt(-70).high).toBeCloseTo(1)
  expect(seenAt(300).high).toBeCloseTo(1)
})

test.each([
  ['alone', 3, '', 64],
  ['less with a friend far below, who stays in sight', 38, 'robot 700,600', 54],
])('the view rises with a player high up, %s', (_, number, friend, high) => {
  const { level, put, run, stage } = watch(`TiledGrassPlatform 100,200 400x40\n${friend}`, number)
  put(300, 130)
  run(120)
  expect(level.cameraY - 360 / (level.look.zoom ?? 1) - stage.camera.top).toBeCloseTo(high, 0)
})

test('a friend who stands where the player does is seen beside her', () => {
  const aside = (x: number) => {
    const { cast, poses } = watch(`robot ${x},600`, 38).stage
    const actor = cast.actors.find(({ thing }) => thing.kind === robot)
    return actor && poses.of(actor).x
  }
  expect([aside(200), aside(600)]).toEqual([40, 0])
})

test('a heart shakes its head at a player who touches it with all her life left', () => {
  const { run, stage } = watch('LifeHeart 200,570 600,570')
  run(4)
  const hearts = stage.cast.actors.filter(({ thing }) => thing.kind === LifeHeart)
  expect(hearts.map((heart) => stage.poses.of(heart).x !== 0)).toEqual([true, false])
})
