/*
 * Hides a troop below the ground between its attacks. A new target, whether found or replayed,
 * leads to SetGroundCfxWhenFindTarget, which dives unless the troop is attacking, and StateAttack
 * brings it up again. ShowUnderGroundCfx changes mInUnderGrd, which CanBeAttack reads, together
 * with what is drawn.
 */
#include "battle/units/DigGhost.h"

#include "battle/units/AttackComponent.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/draw/Renderer.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "game/animation/AnimControl.h"
#include "game/scenes/LowLimitSceneManager.h"
#include "game/scenes/QELCamera.h"

namespace Pvp {

DESCRIBE(DigGhost, Army) {
  PART(CfxUnGrd, "CfxUnGrd");
  CLASS_MARK(FramesOnSteps{});  // it dives on the same step on every machine
}

void DigGhost::Init(const std::shared_ptr<ObjectData>& data) {
  Army::Init(data);
  InitAttack(AttackComponent::AttackType::Fight);
  mCanUnderGrd = true;
  mAttackComponent->SetCustomFavoriteTypes(
      Conf::AvatarConfManager::Instance()->GetConf(objectID)->CustomFavoriteTypes());
  CfxUnGrd = node().find("CfxUnGrd");
  ShowUnderGroundCfx(false);
  // Makes the next target start the delayed dive; later ones dive at once.
  mIsFirstUnder = true;
}

void DigGhost::FindTarget() {
  Army::FindTarget();
  SetGroundCfxWhenFindTarget();
}

void DigGhost::SetReplayTarget(ReplayChangedTargetMsg* message) {
  Army::SetReplayTarget(message);
  SetGroundCfxWhenFindTarget();
}

bool DigGhost::CanBeAttack() const { return Army::CanBeAttack() && !mInUnderGrd; }

void DigGhost::StateAttack() {
  ShowUnderGroundCfx(false);
  Army::StateAttack();
}

void DigGhost::ShowUnderGroundCfx(bool bShow) {
  // Set before the early return, so a troop without the effect node is still out of reach when
  // below.
  mInUnderGrd = bShow;
  if (!CfxUnGrd) return;
  // In this scene the model stays visible even while the troop counts as underground.
  const bool hidden = bShow && !QELCamera::ActiveScene<LowLimitSceneManager>();
  // Collected once, at the first call that finds an animator, and reused from then on.
  if (avtRenders.empty() && mAnim) {
    for (Renderer* part : mAnim->node().allBelow<Renderer>(true)) avtRenders.emplace_back(part);
  }
  for (const Ref<Renderer>& part : avtRenders) part->enabled(!hidden);
  if (mShadow) mShadow->active(!hidden);
  CfxUnGrd->active(hidden);
}

void DigGhost::SetGroundCfxWhenFindTarget() {
  const bool dives = mCurState != STATE_Attack;
  if (std::exchange(mIsFirstUnder, false)) {
    run(LaterShowUnderGround(dives));
  } else {
    ShowUnderGroundCfx(dives);
  }
}

// Seen for a moment before it dives, unless it has begun to attack by then.
Routine DigGhost::LaterShowUnderGround(bool bShow) {
  const int delay = Conf::AvatarConfManager::Instance()->GetConf(objectID)->firstUnderDelay;
  // The setting counts hundredths of a second: 50 waits 0.5 seconds, and anything below 1 waits
  // 0.3.
  co_await seconds(delay < 1 ? 0.3f : static_cast<float>(delay) / 100);
  ShowUnderGroundCfx(bShow && mCurState != STATE_Attack);
}

}  // namespace Pvp
