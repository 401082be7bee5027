/*
 * Lets a troop fall, lie for two seconds, climb up for one and fight on with 30% of its health.
 * CheakDeath turns the first death into Reborn and sends a later one on as STATE_Destroy;
 * hasReborned tells them apart, and mIsReborning covers the three seconds between.
 */
#include "battle/units/Tauren.h"

#include "battle/effects/EffectManager.h"
#include "battle/units/AttackComponent.h"
#include "battle/units/AttackMsg.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "game/animation/AnimControl.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "ui/above_objects/HealthBar.h"

DESCRIBE(Tauren, Army) {
  PARTS(mScaleRoot);
  CLASS_MARK(FramesOnSteps{});  // it rises on the same step on every machine
}

void Tauren::Init(const std::shared_ptr<ObjectData>& data) {
  Army::Init(data);
  InitAttack(AttackComponent::AttackType::Fight);
  hasReborned = false;
}

void Tauren::CheakDeath(AttackMsg* message) {
  if (mCurHP > 0) return;
  if (!std::exchange(hasReborned, true)) return Reborn();
  // Hits on the lying body must not destroy it, and in record event mode the destruction is not
  // sent from here.
  if (mIsReborning || InRecordEventMode()) return;
  MessageRouter::instance()->SendSetStateMessage(STATE_Destroy, message->receiver, message->sender,
                                                 0);
}

// Until it stands again it counts as destroyed, so nobody aims at it.
void Tauren::Reborn() {
  mCurState = STATE_Destroy;
  DoDestroy(false);
  mIsReborning = true;
  Show(AnimationType::Fall);
  run(StartReborn());
}

Routine Tauren::StartReborn() {
  constexpr float keptShare = 0.3f;
  co_await seconds(2);
  Show(AnimationType::ClimbUp);
  if (mScaleRoot) mScaleRoot->localScale(Vec3::one() * 0.8f);
  EffectManager::instance()->RebornEffect(node().position());
  co_await seconds(1);
  mIsReborning = false;
  node().active(true);
  // With mTotalHP 1000 and mExtraHp 100 both fields become 330, so the maximum falls too.
  mTotalHP = mCurHP = num::toInt(static_cast<float>(mTotalHP + mExtraHp) * keptShare);
  mHealthBar->UpdateHP(mCurHP, mTotalHP + mExtraHp);
  Show(AnimationType::Idle);
  // Ends the STATE_Destroy set by Reborn; without it the unit would go on counting as destroyed.
  mCurState = IsBattleEnd() ? STATE_Idle : STATE_Seek;
  if (mCurState == STATE_Idle) co_return;
  MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, uID, uID, 0);
  if (const auto battle = QELCamera::ActiveScene<HighLimitSceneManger>()) battle->UpdateAI();
}
