/*
 * Drives the runes of all attackable walls together through one cycle: appear, stay, fade, stay
 * hidden, start over. Update adds up the frame time and moves to the next state when the time of
 * the present one is over, calling the matching animation on each wall. With mAnimOnce set the
 * cycle stops in Done until a reset.
 */
#include "base_ui/simulators/WallRuneSimulator.h"

#include "base/scene/HomeBase.h"
#include "base/walls_and_items/Wall.h"
#include "config/core/GameplayConfManager.h"
#include "engine/time/Clock.h"
#include "game/animation/WallAnim.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

namespace ZVTools {

DESCRIBE(WallRuneSimulator::AnimRuneConf) {
  FIELDS(WallRuneShowTime, WallRuneHideTime, WallRuneAttackedTime, WallRuneAnimAppearLength);
}

DESCRIBE(WallRuneSimulator, ASimulator) {}

DESCRIBE_ENUM(WallRuneSimulator::RuneState) { MEMBERS(None, Show, AnimDuration, Hide, Done); }

// Gathered anew on each call, so walls built or destroyed in between are accounted for. It needs
// an active scene, which Update checks but the public reset methods leave to their caller.
std::vector<Ref<WallAnim>> WallRuneSimulator::Walls() {
  std::vector<Ref<WallAnim>> walls;
  for (const auto& [uid, object] : QELCamera::ActiveScene()->Walls()) {
    const auto* const wall = dynamic_cast<const Wall*>(object.get());
    auto* const look =
        wall && wall->CanBeAttack() ? dynamic_cast<WallAnim*>(wall->anim().get()) : nullptr;
    if (look) walls.push_back(look);
  }
  return walls;
}

void WallRuneSimulator::Update() {
  if (!Active() || !QELCamera::ActiveScene()) return;
  mElapseTime += Clock::frameTime();
  // A configured time below this has no effect: a show time of 0.5 still lasts a second.
  if (mElapseTime < cCheckTime) return;
  const AnimRuneConf& times = *AnimConf();
  const auto goOn = [this](RuneState next, void (WallAnim::*act)() = nullptr) {
    // Each state counts from zero, so the times are lengths and not points in the cycle.
    mElapseTime = 0;
    mState = next;
    if (!act) return;
    for (const Ref<WallAnim>& wall : Walls()) (wall.get()->*act)();
  };
  if (mState == RuneState::None) {
    goOn(RuneState::Show, &WallAnim::PlayAppearAnim);
  } else if (mState == RuneState::Show && mElapseTime > times.WallRuneShowTime) {
    goOn(RuneState::AnimDuration, &WallAnim::PlayDisappearAnim);
  } else if (mState == RuneState::AnimDuration && mElapseTime > times.WallRuneAnimAppearLength) {
    goOn(RuneState::Hide, &WallAnim::HideWallRune);
  } else if (mState == RuneState::Hide && mElapseTime > times.WallRuneHideTime) {
    goOn(RuneState::Done);
  } else if (mState == RuneState::Done && !mAnimOnce) {
    // Keeps the elapsed time, so the runes appear again in the next frame. With the usual times a
    // cycle takes about 3 + 1.5 + 10 + 1 = 15.5 seconds.
    mState = RuneState::None;
  }
}

const std::shared_ptr<WallRuneSimulator::AnimRuneConf>& WallRuneSimulator::AnimConf() {
  if (mAnimCfg) return mAnimCfg;
  mAnimCfg = Conf::GameplayConfManager::Instance()->GetConfig<AnimRuneConf>();
  if (!mAnimCfg) mAnimCfg = std::make_shared<AnimRuneConf>();
  const auto usual = [](float& time, float value) {
    // Covers times left at 0 as well: a show time of 0 or 0.05 becomes 3.
    if (time < 0.1f) time = value;
  };
  usual(mAnimCfg->WallRuneShowTime, cShowTime);
  usual(mAnimCfg->WallRuneHideTime, cHideTime);
  usual(mAnimCfg->WallRuneAttackedTime, cAttackedTime);
  usual(mAnimCfg->WallRuneAnimAppearLength, cAnimTime);
  return mAnimCfg;
}

void WallRuneSimulator::ResetSimulator() {
  mState = RuneState::None;
  mElapseTime = 0;
  mAnimOnce = false;
  ClearSelectedWallRunes();
}

void WallRuneSimulator::SetAnimOnce(bool bonce) {
  // Must come first, as the reset sets mAnimOnce to false.
  ResetSimulator();
  mAnimOnce = bonce;
}

void WallRuneSimulator::ClearSelectedWallRunes() {
  for (const Ref<WallAnim>& wall : Walls()) wall->HideSelectedState();
}

}  // namespace ZVTools
