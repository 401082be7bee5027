/*
 * Plays an animator state on an effect; a play that has a callback and does not loop is stopped
 * after its delay.
 */
#include "battle/effects/AEffect.h"

#include "engine/anim/StateAnimator.h"
#include "engine/object/Node.h"
#include "engine/object/ObjectPool.h"
#include "engine/time/Routine.h"

DESCRIBE(AEffect, Component) { PARTS(cachedNumber, type); }

DESCRIBE_ENUM(AEffect::AtkType) { MEMBERS(None, Slime, Bomb, SlimeDebuff, PetTowerProductive); }

void AEffect::Play(const std::string& aName, bool isLoop, float delay, const Action& dlg) {
  if (!mAnim) mAnim = get<StateAnimator>();
  if (mAnim) {
    mAnim->enabled(true);
    mAnim->play(aName);
  }
  mDlg = dlg;
  if (dlg && !isLoop) run(StopAfter(delay));
}

Routine AEffect::StopAfter(float delay) {
  co_await seconds(delay);
  Stop();
  // The member is emptied before the call, so a callback that starts another play keeps its new
  // callback.
  std::exchange(mDlg, nullptr)();
}

void AEffect::Stop() {
  if (mAnim) mAnim->enabled(false);
}

void AEffect::Exit() { ObjectPool::giveBack(&node()); }
