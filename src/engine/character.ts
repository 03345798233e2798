// How a character runs, jumps, falls, stands and climbs.
//
// Each step moves a body by the mean of its old and its new speed. So jumps are exactly as high and as long as gravity
// and jump speed say.
import { Key } from './input.ts'
import { type Body, LINE, moveBy, type Thing } from './thing.ts'
import type { World } from './world.ts'

/** For counters of steps: too long ago to matter. As `noHold`: until the jump stops rising. */
const NEVER = 99
/** Pixels that the player walks up without a jump: a lift may stop a little below the floor that it leads to. */
const STEP_UP = 8

export function moveCharacter(world: World, thing: Thing, body: Body, seconds: number) {
  const keys = body.pressed | (body.values.played ? world.keys : 0)
  const fresh = keys & ~body.held
  body.pressed = 0
  body.held = keys
  if (!body.active || !seconds) return

  const across = (keys & Key.Right ? 1 : 0) - (keys & Key.Left ? 1 : 0)
  const along = (keys & Key.Down ? 1 : 0) - (keys & Key.Up ? 1 : 0)
  if (body.ground && !carries(body.ground, thing)) body.ground = undefined

  const { played } = body.values
  // a jump key pressed just before she takes hold still counts: she jumps off on the next step
  const early = played && body.state === 'climbing' && body.sincePress < played.beforeLanding
  if (body.state !== 'climbing' && along && (keys & Key.Ladder || (along < 0 && !body.ground)) && !body.noHold)
    takeHold(world, thing, body, along)
  if (body.state === 'climbing') {
    if (fresh & Key.Jump || early) {
      leap(body, false)
      body.noHold = NEVER
    } else {
      climb(world, thing, body, along * body.values.climbSpeed * seconds)
      // if a side key was down when a rope caught her, she stays on the rope until it is released and pressed again
      body.grip &= keys
      if (!across || thing.y !== thing.wasY || body.grip) return
      body.state = 'falling'
      letGo(body)
    }
  }

  jump(body, (keys & Key.Jump) !== 0, (fresh & Key.Jump) !== 0)
  run(world, thing, body, across, seconds)
  if (body.ground && body.vy >= 0) stay(world, thing, body)
  else fly(world, thing, body, seconds)
  body.state = body.ground ? 'floor' : body.vy < 0 ? 'jumping' : 'falling'
  if (body.state === 'jumping') return
  body.noHold = body.noHold === NEVER ? 0 : Math.max(0, body.noHold - 1)
}

/** After letting go of a ladder the player can still jump for a while: many press an arrow just before the jump key. */
function letGo(body: Body) {
  const { played } = body.values
  if (!played) return
  body.noHold = played.afterLettingGo
  body.sinceEdge = played.afterEdge - played.afterLettingGo
}

function jump(body: Body, held: boolean, fresh: boolean) {
  body.sinceEdge++
  body.sincePress = fresh ? 0 : body.sincePress + 1
  const { played } = body.values
  const late = played && body.sinceEdge <= played.afterEdge
  // one more, because the jump starts on the step after the landing
  const early = played && body.sincePress <= played.beforeLanding + 1
  if (body.ground ? held || early : held && (body.mayJump || late)) leap(body, !body.mayJump || body.mayHop)
  if (played && body.short && !held && body.vy < -played.hop) body.vy = -played.hop
}

function leap(body: Body, short: boolean) {
  body.mount = body.ground
  body.vy = -body.jumpSpeed
  body.short = short
  body.state = 'jumping'
  body.ground = undefined
  body.mayJump = false
  body.sinceEdge = body.sincePress = NEVER
}

function run(world: World, thing: Thing, body: Body, across: number, seconds: number) {
  const limit = body.maxSpeed
  const before = Math.max(-limit, Math.min(limit, body.vx))
  const change = body.values.acceleration * seconds
  // a character that jumps off a moving platform keeps moving with it as long as no side key is down
  if (body.mount && !isAcross(body.mount, thing)) body.mount = undefined
  const drift = !across && body.mount ? (body.mount.x - body.mount.wasX) / seconds : 0
  const wish = across * limit + drift
  body.vx = before + Math.max(-change, Math.min(change, wish - before))
  const way = ((before + body.vx) / 2) * seconds
  if (way && !slide(world, thing, way)) body.vx = 0
}

/** Moves a body sideways until a wall stops it. Returns whether it came all the way. */
function slide(world: World, thing: Thing, way: number): boolean {
  let free = way
  const feet = thing.bottom - (thing.body?.ground ? stepUp(thing) : LINE)
  const solids = world.solids
  const last = solids.at(Math.max(thing.right, thing.right + way))
  for (let i = solids.at(Math.min(thing.left, thing.left + way)); i <= last; i++)
    for (const wall of solids.column(i)) {
      if (wall.bottom <= thing.top + LINE || wall.top >= feet || !stands(wall)) continue
      const gap = way > 0 ? wall.left - thing.right : wall.right - thing.left
      // a body that is inside a wall may leave it
      if (way > 0 ? gap > -LINE && gap < free : gap < LINE && gap > free) free = gap
    }
  if (free) moveBy(thing, free, 0)
  return free === way
}

const stepUp = ({ body }: Thing) => (body?.values.played ? STEP_UP : LINE)

/** Keeps a body on its floor, or on one that is a little higher. Without any floor below, it starts to fall. */
function stay(world: World, thing: Thing, body: Body) {
  body.vy = 0
  body.mayJump = false
  const higher = stepUp(thing)
  if (higher === LINE && body.ground && carries(body.ground, thing)) return
  const ground = floorBelow(world, thing, thing.bottom - higher, higher)
  if (!ground) body.sinceEdge = 0
  if (ground === body.ground) return
  if (!ground || standOn(world, thing, ground)) body.ground = ground
}

function fly(world: World, thing: Thing, body: Body, seconds: number) {
  const before = Math.min(body.vy, body.maxFallSpeed)
  body.vy = Math.min(before + body.gravity * seconds, body.maxFallSpeed)
  const way = ((before + body.vy) / 2) * seconds
  if (way < 0) {
    if (!rise(world, thing, way)) body.vy = 0
    return
  }
  const ground = floorBelow(world, thing, thing.bottom, way)
  if (ground && standOn(world, thing, ground)) land(body, ground)
  else moveBy(thing, 0, way)
}

function land(body: Body, ground: Thing) {
  body.ground = ground
  body.vy = 0
  body.mount = undefined
  body.mayJump = false
  body.sinceEdge = NEVER
}

/** Moves a body up until a ceiling stops it. Returns whether it came all the way. */
function rise(world: World, thing: Thing, way: number): boolean {
  let free = way
  const solids = world.solids
  const last = solids.at(thing.right)
  for (let i = solids.at(thing.left); i <= last; i++)
    for (const ceiling of solids.column(i)) {
      if (!isAcross(ceiling, thing) || !stands(ceiling)) continue
      const gap = ceiling.bottom - thing.top
      if (gap < LINE && gap > free) free = gap
    }
  if (free) moveBy(thing, 0, free)
  return free === way
}

/** The highest floor that the feet meet on their way down. */
function floorBelow(world: World, thing: Thing, feet: number, way: number, ledges = true): Thing | undefined {
  let found: Thing | undefined
  const solids = world.solids
  const last = solids.at(thing.right)
  for (let i = solids.at(thing.left); i <= last; i++)
    for (const floor of solids.column(i))
      if (
        floor.top >= feet - LINE &&
        floor.top <= feet + way + LINE &&
        isAcross(floor, thing) &&
        stands(floor) &&
        (!found || floor.top < found.top)
      )
        found = floor
  if (!ledges) return found
  for (const ledge of world.ledges) {
    // a platform that has risen on this step may have passed the feet: its place before the step counts
    const before = ledge.top - Math.min(0, ledge.y - ledge.wasY)
    if (
      ledge !== thing &&
      before >= feet - LINE &&
      ledge.top <= feet + way + LINE &&
      isAcross(ledge, thing) &&
      stands(ledge) &&
      (!found || ledge.top < found.top)
    )
      found = ledge
  }
  return found
}

const stands = (solid: Thing) => !solid.gone && solid.solid !== undefined
const isAcross = (solid: Thing, thing: Thing) => solid.left < thing.right - LINE && solid.right > thing.left + LINE
const carries = (ground: Thing, thing: Thing) =>
  stands(ground) && isAcross(ground, thing) && Math.abs(ground.top - thing.bottom) < 0.5

/** Puts the feet exactly on a floor. Returns false if a ceiling is in the way of the head. */
function standOn(world: World, thing: Thing, ground: Thing): boolean {
  const way = ground.top - thing.bottom
  if (way > -LINE) moveBy(thing, 0, way)
  else if (!rise(world, thing, way)) return false
  thing.bottom = ground.top
  return true
}

/** To be called when a platform has moved. Takes its riders along, and lifts others whose feet it has reached. */
export function carry(world: World, platform: Thing, dx: number, dy: number) {
  for (const rider of world.characters) {
    const { body } = rider
    if (!body?.ground || rider === platform) continue
    const isLifted = dy < 0 && platform.top < rider.bottom && platform.top - dy >= rider.bottom - LINE
    if (body.ground !== platform && !(isLifted && isAcross(platform, rider))) continue
    if (dx) slide(world, rider, dx)
    const way = platform.top - rider.bottom
    // a sinking lift leaves its riders on a floor that it passes
    const ground = (way > 0 && floorBelow(world, rider, rider.bottom, way)) || platform
    body.ground = standOn(world, rider, ground) ? ground : undefined
  }
}

// --- ladders and ropes

/** The top and bottom of all ladders and ropes in reach, taken together. `below`: also those so far below the feet. */
function ladderAt(world: World, thing: Thing, below = 0): { top: number; bottom: number } | undefined {
  let span: { top: number; bottom: number } | undefined
  const reach = thing.is.character?.reach ?? 0
  for (const ladder of world.climbables) {
    if (ladder.gone || ladder.left > thing.right + reach || ladder.right < thing.left - reach) continue
    if (ladder.top >= thing.bottom + below || ladder.bottom <= thing.top) continue
    span = {
      top: Math.min(ladder.top, span?.top ?? ladder.top),
      bottom: Math.max(ladder.bottom, span?.bottom ?? ladder.bottom),
    }
  }
  return span
}

function takeHold(world: World, thing: Thing, body: Body, along: number) {
  // in the air, two pixels below the feet count: a character that falls onto the upper end of a rope takes hold of it
  const ladder = ladderAt(world, thing, body.ground ? 0 : 2)
  if (!ladder) return
  if (along > 0 && floorBelow(world, thing, thing.bottom, 0, false)) return
  moveBy(thing, 0, Math.max(0, ladder.top + 1 - thing.bottom))
  // A side key that is down doesn't take her off a rope that has caught her. It does if she climbs up from the ground.
  const wanted = body.ground && world.input.keys & (Key.Up | Key.Down)
  body.grip = wanted ? 0 : body.held & (Key.Left | Key.Right)
  body.state = 'climbing'
  body.ground = undefined
  body.mayJump = false
  body.vx = body.vy = 0
  body.mount = undefined
}

function climb(world: World, thing: Thing, body: Body, way: number) {
  body.vx = body.vy = 0
  const ladder = ladderAt(world, thing)
  if (ladder && way < 0) rise(world, thing, Math.max(way, Math.min(0, ladder.top + 1 - thing.bottom)))
  if (ladder && way > 0) {
    const ground = floorBelow(world, thing, thing.bottom, way, false)
    if (ground) {
      standOn(world, thing, ground)
      land(body, ground)
      body.state = 'floor'
      return
    }
    moveBy(thing, 0, way)
  }
  if (!ladderAt(world, thing)) body.state = 'falling'
}
