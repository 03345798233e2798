// All rules of the game, in the order in which every level runs them, sixty times a second. Read from top to bottom,
// this is the game.
import { takeAmmo } from './ammo-pickup.ts'
import { pressSwitch } from './button-switch.ts'
import { followPlayer } from './camera-follow.ts'
import {
  cannon2Fires,
  cannon3Fires,
  cannon4Fires,
  cannon5Fires,
  cannonballHurts,
  cannonFires,
  shotHitsCannon,
} from './cannon-fire.ts'
import { fadeCoins, removeCoins, showScore, takeCoins } from './coin-pickup.ts'
import { clearFallen, liftFlies, patrol, turnEnemiesLeft, turnEnemiesRight } from './enemy-patrol.ts'
import { meetFly, meetSlime } from './enemy-stomp.ts'
import { shotHitsPiranha3, shotHitsPiranha4, shotHitsPiranha5 } from './extra-piranhas.ts'
import { flameHurts } from './flame-hazard.ts'
import { soundHeart, takeHeart } from './heart-pickup.ts'
import {
  fishHops,
  fishHurts,
  fishHurtsAgain,
  fishTurnsLeft,
  fishTurnsRight,
  shotHitsFish,
  stompFish,
} from './hopping-fish.ts'
import { loadInterstitial, showInterstitial } from './interstitial-ad.ts'
import { holdJumpPose } from './jump-pose.ts'
import { lookLeft, lookRight, soundJump } from './keyboard-controls.ts'
import { restartFromPit } from './kill-floor.ts'
import type { LevelRule } from './level.ts'
import { leaveCompleted, openNextLevel, reachGoal, stopTime } from './level-completion.ts'
import { startMusic } from './level-music.ts'
import { levelStart } from './level-start.ts'
import { restartWithoutLife } from './life-bar-damage.ts'
import { cartDrives, cartTurnsLeft, cartTurnsRight } from './marker-patrol.ts'
import { leaveToMenu, pauseByButton, pauseByKey, restartByButton, resume } from './pause-menu.ts'
import { piranhaHurts, piranhaSpitsLeft, piranhaSpitsRight, shotHurts, shotsMeet } from './piranha-fire.ts'
import { hideMarkers, liftDown, liftUp, shuttleLeft, shuttleRight } from './platform-shuttle.ts'
import { placeSprite, showFall, showJump, showSteps } from './player-body.ts'
import { throwByKey, throwByTouch } from './player-shot.ts'
import { storeProgress } from './progress-store.ts'
import {
  piranha2Hurts,
  piranha2SpitsLeft,
  piranha2SpitsRight,
  shotHitsNextPiranha2,
  shotHitsPiranha2,
} from './second-piranha-fire.ts'
import { shotHitsSlime2, slime2Hurts, slime2TurnsLeft, slime2TurnsRight, slime2Walks } from './second-slime.ts'
import {
  shotHitsCastle,
  shotHitsFly,
  shotHitsGround,
  shotHitsNextPiranha,
  shotHitsPipe,
  shotHitsPiranha,
  shotHitsPlatform,
  shotHitsShot,
  shotHitsSlime,
} from './shot-hits.ts'
import { hidePad, padJump, padLeft, padRight, partTouchFromMouse } from './touch-pad.ts'
import { floorVanishes } from './vanishing-floor.ts'

/** What every level begins with; the menu, which runs the rest behind its buttons, has a beginning of its own. */
const beginning: readonly LevelRule[] = [levelStart, loadInterstitial, showInterstitial, storeProgress, placeSprite]

export const playRules: readonly LevelRule[] = [
  // the player
  soundJump,
  showJump,
  showFall,
  showSteps,
  lookLeft,
  lookRight,
  followPlayer,

  // what goes back and forth
  hideMarkers,
  shuttleLeft,
  shuttleRight,
  liftDown,
  liftUp,
  holdJumpPose,
  liftFlies,
  turnEnemiesLeft,
  turnEnemiesRight,
  patrol,
  clearFallen,

  // first contacts
  meetSlime,
  meetFly,
  soundHeart,
  shotHitsPiranha,
  shotHitsPiranha2,
  shotHitsPiranha3,
  shotHitsPiranha4,
  shotHitsPiranha5,
  shotHitsShot,
  shotsMeet,
  stompFish,
  fishHurts,
  takeCoins,
  fadeCoins,
  removeCoins,
  showScore,

  // touch pad and shots
  hidePad,
  partTouchFromMouse,
  padLeft,
  padRight,
  padJump,
  throwByKey,
  throwByTouch,
  shotHitsSlime,

  // pause, music, goal and restart
  pauseByKey,
  resume,
  startMusic,
  shotHitsFly,
  reachGoal,
  restartByButton,
  pauseByButton,
  restartWithoutLife,
  leaveToMenu,
  shotHitsPlatform,
  shotHitsGround,
  shotHitsCastle,
  takeHeart,
  stopTime,
  leaveCompleted,

  // plants
  piranha2SpitsLeft,
  piranha2SpitsRight,
  piranhaSpitsLeft,
  piranhaSpitsRight,
  shotHurts,
  shotHitsNextPiranha,
  piranhaHurts,
  shotHitsPipe,
  takeAmmo,
  restartFromPit,
  openNextLevel,

  // from the third level on
  cannonFires,
  cannonballHurts,
  slime2TurnsLeft,
  slime2TurnsRight,
  slime2Walks,
  shotHitsSlime2,
  slime2Hurts,
  floorVanishes,
  piranha2Hurts,
  shotHitsNextPiranha2,
  shotHitsCannon,
  fishTurnsLeft,
  fishTurnsRight,
  fishHops,
  cartTurnsLeft,
  cartTurnsRight,
  cartDrives,
  flameHurts,
  cannon2Fires,
  cannon3Fires,
  cannon4Fires,
  cannon5Fires,
  shotHitsFish,
  fishHurtsAgain,
  pressSwitch,
]

export const levelRules: readonly LevelRule[] = [...beginning, ...playRules]
