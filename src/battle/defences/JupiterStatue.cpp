/*
 * Keeps the statue hidden from others than its owner until it first attacks, then brings it up in
 * steps. StateAttack on a hidden statue starts ClearCover; the end of the door's animation leads
 * to AnimStep1, that of the stone's to AnimStep2, which calls StateAttack again for the real
 * attack. The smoke fades on its own clock in onStep.
 */
#include "battle/defences/JupiterStatue.h"

#include "engine/anim/ClipPlayer.h"
#include "engine/anim/SpriteAnimator.h"
#include "engine/draw/Material.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/animation/JupiterAnim.h"
#include "game/animation/ObjectAnim.h"
#include "game/player/PlayerManager.h"

DESCRIBE(JupiterStatue, Defence) {
  PARTS(showAnim, clipMoveShow, SmokeMaterial, clrCurVe, clrTime);
  PART(buildingDestroy, "BuildingDestory");
  PART(cfxBall, "ElectricityBall");
  PART(smoke, "smoke");
  PART(doorAnim, "doorAnim");
  PART(stoneAnim, "stoneAnim");
}

namespace {

template <class T>
T* partOf(const Node& root, const char* name) {
  const Node* part = root.findBelow(name);
  // Gives null when there is no such node, and show and Open then do without the part.
  return part ? part->get<T>() : nullptr;
}

template <class T>
void show(const Ref<T>& part, bool on) {
  if (part) part->node().active(on);
}

}  // namespace

void JupiterStatue::onWake() {
  Defence::onWake();
  buildingDestroy = node().findBelow("BuildingDestory");
  cfxBall = node().findBelow("ElectricityBall");
  smoke = partOf<Sprite2D>(node(), "smoke");
  doorAnim = partOf<SpriteAnimator>(node(), "doorAnim");
  stoneAnim = partOf<SpriteAnimator>(node(), "stoneAnim");
}

void JupiterStatue::onStart() {
  Defence::onStart();
  show(doorAnim, false);
  show(stoneAnim, false);
  // The owner's statue is never hidden here. For others it is, except during an upgrade, when it
  // stays in sight.
  if (OwnerLooks()) return;
  if (mCurState != STATE_Upgrade) {
    stealth(false);
    IsHide(true);
  }
  // The cast to a reference throws if the statue's animation is not a JupiterAnim.
  dynamic_cast<JupiterAnim&>(*mAnim).isHide(IsHide());
}

// buildingRoot stands for all the parts that the setter switches, and unlike there it must exist
// here.
bool JupiterStatue::stealth() const { return buildingRoot->active(); }

void JupiterStatue::stealth(bool visible) {
  for (const auto& part : {buildingRoot, buildingBG, cfxBall, buildingCollider}) {
    if (part) part->active(visible);
  }
}

void JupiterStatue::CompleteUpgrade() {
  Defence::CompleteUpgrade();
  PlayerManager::instance()->UpdateRecAchievements({73}, {1}, objectID);
}

void JupiterStatue::StateAttack() {
  // The first call only starts the uncovering; no attack is made until AnimStep2 calls again.
  if (IsHide()) {
    ClearCover();
  } else {
    Defence::StateAttack();
  }
}

// Without pictures of the door and the stone the statue stands there at once.
void JupiterStatue::ClearCover() {
  showSmoke = true;
  show(smoke, true);
  Open(doorAnim, &JupiterStatue::AnimStep1);
}

void JupiterStatue::Open(const Ref<SpriteAnimator>& part, void (JupiterStatue::*next)()) {
  // A missing part must not break the chain, so the next step runs at once.
  if (!part) return (this->*next)();
  part->node().active(true);
  // Set before play, so that the end of the animation finds its next step in place.
  part->completed = {this, next};
  part->play();
  part->wrap = Wrap::Once;
}

void JupiterStatue::AnimStep1() {
  // The statue may have fallen while the door was opening; the chain then ends here and the stone
  // is not played.
  if (!IsAlive()) return show(doorAnim, false);
  stealth(true);
  // Must be cleared before AnimStep2 calls StateAttack, or that would start the uncovering over
  // again.
  IsHide(false);
  dynamic_cast<JupiterAnim&>(*mAnim).isHide(false);
  mAnim->SetIdle();
  show(doorAnim, false);
  if (!mBuildAnim && showAnim && clipMoveShow) showAnim->play(clipMoveShow->name);
  Open(stoneAnim, &JupiterStatue::AnimStep2);
}

void JupiterStatue::AnimStep2() {
  show(stoneAnim, false);
  // Checked again, as the statue may fall while the stone's animation plays.
  if (IsAlive()) StateAttack();
}

// The smoke fades once in a battle.
void JupiterStatue::onStep() {
  Defence::onStep();
  if (!showSmoke) return;
  clrTime += Clock::stepTime();
  if (SmokeMaterial) {
    SmokeMaterial->color.a = clrCurVe.at(clrTime);
    if (smoke) smoke->sharedMaterial(SmokeMaterial);
  }
  // The smoke lasts until the curve's last key: with that at 1.5 s and steps of 0.5 s it ends in
  // the third step. A curve without keys ends it in the first.
  if (!clrCurVe.keys.empty() && clrTime < clrCurVe.keys.back().time) return;
  show(smoke, false);
  showSmoke = false;
}
