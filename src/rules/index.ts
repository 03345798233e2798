// All rules of the game, in the order in which every level runs them, sixty times a second. Read from top to bottom,
// this is the game. Where a rule has to come before another one, a comment says so. While a panel is open, only those
// marked as `always` run. A new rule goes to those of its mechanic. If only one level needs it, it goes into that level's
// folder.

import { bossFalls, shotHitsBoss, shotHitsProtector } from './foes/boss-fight.ts'
import {
  cannon2Fires,
  cannon3Fires,
  cannon4Fires,
  cannon5Fires,
  cannonballHurts,
  cannonFires,
  cannonHops,
  shotHitsCannon,
} from './foes/cannon-fire.ts'
import { meetMonkey, monkeyClimbs, monkeyTurnsDown, monkeyTurnsUp, shotHitsMonkey } from './foes/climbing-monkey.ts'
import { clearFallen, liftFlies, patrol, turnEnemiesLeft, turnEnemiesRight } from './foes/enemy-patrol.ts'
import { meetFly, meetSlime } from './foes/enemy-stomp.ts'
import {
  piranha3Hurts,
  piranha3Spits,
  piranha4Hurts,
  piranha4SpitsLeft,
  piranha4SpitsRight,
  shotHitsNextPiranha3,
  shotHitsNextPiranha4,
  shotHitsPiranha3,
  shotHitsPiranha4,
  shotHitsPiranha5,
} from './foes/extra-piranhas.ts'
import { shotsEnd } from './foes/fire.ts'
import { chaserBites, chaserFlies, chaserRecovers, shotBlindsChaser } from './foes/homing-chaser.ts'
import {
  fishHops,
  fishHurts,
  fishHurtsAgain,
  fishTurnsLeft,
  fishTurnsRight,
  shotHitsFish,
  stompFish,
} from './foes/hopping-fish.ts'
import { cartDrives, cartTurnsLeft, cartTurnsRight } from './foes/marker-patrol.ts'
import { peaHurts, peasMeet, shotHitsPea } from './foes/pea-shot.ts'
import { piranhaHurts, piranhaSpitsLeft, piranhaSpitsRight, shotHurts, shotsMeet } from './foes/piranha-fire.ts'
import {
  piranha2Hurts,
  piranha2SpitsLeft,
  piranha2SpitsRight,
  shotHitsNextPiranha2,
  shotHitsPiranha2,
} from './foes/second-piranha-fire.ts'
import { shotHitsSlime2, slime2Hurts, slime2TurnsLeft, slime2TurnsRight, slime2Walks } from './foes/second-slime.ts'
import {
  boneHurts,
  meetSkeleton,
  shotHitsBone,
  shotHitsSkeleton,
  shotMeetsBone,
  skeletonHurts,
  skeletonShoots,
  skeletonTurnsLeft,
  skeletonTurnsRight,
  skeletonWalks,
} from './foes/skeleton.ts'
import { goThroughDoor } from './ground/background-door.ts'
import { blockStopsShot, shotBreaksBlock } from './ground/breakable-block.ts'
import { pressSwitch, wakeHouses } from './ground/button-switch.ts'
import { hideMarkers, liftDown, liftUp, shuttleLeft, shuttleRight } from './ground/platform-shuttle.ts'
import { springThrows } from './ground/trampoline-bounce.ts'
import { floorVanishes } from './ground/vanishing-floor.ts'
import { wireKills } from './hazards/electric-hazard.ts'
import { flameHurts, violetFlameHurts, whiteFlameHurts } from './hazards/flame-hazard.ts'
import { restartFromPit } from './hazards/kill-floor.ts'
import { mineGoesOff, shotSetsOffMine } from './hazards/land-mine.ts'
import { followPlayer } from './level/camera-follow.ts'
import { loadInterstitial, showInterstitial } from './level/interstitial-ad.ts'
import { leaveCompleted, openNextLevel, reachGoal, stopTime } from './level/level-completion.ts'
import { startMusic } from './level/level-music.ts'
import { levelStart } from './level/level-start.ts'
import { leaveToMenu, pauseByButton, pauseByKey, pauseWhileAway, restartByButton, resume } from './level/pause-menu.ts'
import { storeProgress } from './level/progress-store.ts'
import {
  hidePad,
  padDown,
  padJump,
  padLeft,
  padRight,
  padUp,
  partTouchFromMouse,
  showLadderButtons,
} from './level/touch-pad.ts'
import { always, type LevelRule } from './level.ts'
import { ballsComeBack, takeAmmo } from './pickups/ammo-pickup.ts'
import { fadeCoins, removeCoins, showScore, takeCoins } from './pickups/coin-pickup.ts'
import { soundHeart, takeHeart } from './pickups/heart-pickup.ts'
import { takeStar } from './pickups/star-celebration.ts'
import { eatSunflower, showSunflowers } from './pickups/sunflower-collect.ts'
import { holdJumpPose } from './player/jump-pose.ts'
import { lookLeft, lookRight, soundJump } from './player/keyboard-controls.ts'
import { restartWithoutLife } from './player/life-bar-damage.ts'
import { placeSprite, showFall, showJump, showSteps } from './player/player-body.ts'
import { throwByKey, throwByTouch } from './player/player-shot.ts'
import { catchAtRope } from './player/rope-climb.ts'
import {
  shotHitsCastle,
  shotHitsFly,
  shotHitsGround,
  shotHitsNextPiranha,
  shotHitsNut,
  shotHitsPipe,
  shotHitsPiranha,
  shotHitsPlatform,
  shotHitsShot,
  shotHitsSlime,
  shotHitsSolid,
} from './player/shot-hits.ts'
import { leaveWater, swim } from './player/water-swim.ts'

/** The first rules of every level. The start menu has others instead, and runs only the rest behind its buttons. */
const beginning: readonly LevelRule[] = [
  levelStart,
  loadInterstitial,
  always(showInterstitial),
  storeProgress,
  placeSprite, // before all rules that ask what the player touches
  pauseWhileAway,
]

export const playRules: readonly LevelRule[] = [
  // the player
  soundJump,
  showJump,
  showFall,
  showSteps,
  lookLeft, // before throwByKey: a ball flies where she looks
  lookRight,
  followPlayer,
  shotsEnd, // after followPlayer: shots end at the sides of the picture

  // platforms and foes that go to and fro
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
  soundHeart, // before takeHeart, which removes it
  shotHitsPiranha, // before shotHitsNextPiranha, which lets the ball fly on; so with all plants
  shotHitsPiranha2,
  shotHitsPiranha3,
  shotHitsPiranha4,
  shotHitsPiranha5,
  shotHitsShot,
  shotsMeet, // before any plant spits: two shots may begin at the same place
  shotHitsBone, // before shotMeetsBone, which is for bones and balls that have just been thrown
  stompFish, // before fishHurts: a stomped fish is gone before it can hurt the player
  fishHurts,
  takeCoins,
  fadeCoins,
  removeCoins,
  showScore,

  // touch pad and shots
  hidePad,
  showLadderButtons,
  partTouchFromMouse,
  padLeft,
  padRight,
  padJump,
  padUp,
  padDown,
  throwByKey,
  throwByTouch,
  shotHitsSlime,

  // pause, music, goal and restart
  always(pauseByKey),
  always(resume),
  startMusic,
  shotHitsFly,
  reachGoal,
  stopTime, // before all rules that end a run: a player who reaches the goal on the same step has won
  always(restartByButton),
  pauseByButton,
  restartWithoutLife,
  always(leaveToMenu),
  shotHitsPlatform,
  shotHitsGround,
  shotHitsCastle,
  takeHeart,
  always(leaveCompleted),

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
  ballsComeBack,
  restartFromPit,
  always(openNextLevel),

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

  // from the sixth level on
  shotHitsBoss,
  shotHitsProtector,
  piranha3Spits,
  piranha3Hurts,
  shotHitsNextPiranha3,
  goThroughDoor,
  piranha4SpitsLeft,
  piranha4SpitsRight,
  piranha4Hurts,
  shotHitsNextPiranha4,
  bossFalls,
  shotBreaksBlock,
  blockStopsShot,
  skeletonTurnsLeft,
  skeletonTurnsRight,
  skeletonWalks,
  skeletonShoots,
  boneHurts,
  skeletonHurts,
  shotHitsSkeleton,
  meetSkeleton,

  // water, ropes and monkeys
  swim, // after showJump, showFall and showSteps: it has a pose of its own
  leaveWater,
  catchAtRope,
  meetMonkey,
  shotHitsMonkey,
  monkeyTurnsUp,
  monkeyTurnsDown,
  monkeyClimbs,

  // the garden at war
  shotHitsNut,
  peaHurts,
  mineGoesOff,
  shotSetsOffMine,
  chaserFlies,
  chaserBites,
  chaserRecovers,
  shotBlindsChaser,
  eatSunflower,
  showSunflowers,
  pressSwitch,
  wakeHouses,
  shotHitsPea,
  peasMeet, // after piranha3Spits: the two peas that it spits destroy each other at once

  // the last two worlds
  springThrows,
  takeStar,
  cannonHops,
  shotMeetsBone,
  wireKills,
  whiteFlameHurts,
  violetFlameHurts,

  shotHitsSolid, // after all rules for what a ball does to one kind of ground
]

export const levelRules: readonly LevelRule[] = [...beginning, ...playRules]
