// The scenes of a game and the one that runs.
import { type Device, silentDevice } from './device.ts'
import type { Input } from './input.ts'
import { step } from './step.ts'
import type { Progress, Rule, World } from './world.ts'

export interface Scene<W extends World = World> {
  name: string
  rules: readonly Rule<W>[]
  /** A fresh world: nothing but the progress outlives a change of scene. */
  start(): W
}

export class Game {
  readonly progress: Progress = { LevelsUnlocked: 1 }
  scene: Scene
  world: World
  private readonly scenes: ReadonlyMap<string, Scene>
  private readonly device: Device
  /** The name of the scene that opens instead of one that doesn't exist. */
  private readonly otherwise: string

  constructor(scenes: readonly Scene[], first: string, otherwise: string, device: Device = silentDevice) {
    this.scenes = new Map(scenes.map((scene) => [scene.name, scene]))
    this.otherwise = otherwise
    this.device = device
    this.scene = this.find(first)
    this.world = this.begin()
  }

  /** Makes one step. Returns whether the scene changed after it. */
  step(input: Input): boolean {
    step(this.world, this.scene.rules, input)
    const next = this.world.nextScene
    if (next === undefined) return false
    this.open(next)
    return true
  }

  open(name: string) {
    this.device.endScene()
    this.scene = this.find(name)
    this.world = this.begin()
  }

  private begin() {
    const world = this.scene.start()
    world.device = this.device
    world.progress = this.progress
    return world
  }

  private find(name: string): Scene {
    const scene = this.scenes.get(name) ?? this.scenes.get(this.otherwise)
    if (!scene) throw new Error(`There is no scene "${name}"`)
    return scene
  }
}
