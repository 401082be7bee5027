/*
 * Heals troops by attacking them, and keeps after a patient who moves out of range. AttackDelegate
 * delivers the heal, and AttackCompleteDelegate then chooses between staying, following and
 * seeking anew. When the takeoff setting is on, a target that is not a troop is dropped and the
 * search repeated.
 */
#include "battle/units/Angel.h"

#include "battle/effects/EffectManager.h"
#include "battle/units/AttackComponent.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/scenes/LowLimitSceneManager.h"
#include "game/scenes/QELCamera.h"

DESCRIBE(Angel, Army) {}

static bool takesOff() {
  return Conf::GameplayConfManager::Instance()->GetConfField(Angel::cTakeoffKey) >= 1;
}

void Angel::Init(const std::shared_ptr<ObjectData>& data) {
  Army::Init(data);
  InitAttack(AttackComponent::AttackType::Fight);
}

void Angel::AttackDelegate() {
  // The patient and its wound are noted first, since the attack may change mTarget and heal the
  // wound. The effect is shown only for someone who was hurt.
  const Ref<QELObject> patient = mTarget;
  const auto* army = dynamic_cast<const Army*>(patient.get());
  const bool wasHurt = army && army->IsHurt();
  Army::AttackDelegate();
  if (army || !takesOff()) {
    if (wasHurt) {
      EffectManager::instance()->EffectHeal(patient->node().position(),
                                            mAttackComponent->areaRange());
    }
  } else if (mTarget) {
    // AttackCompleteDelegate acts on this request by going back to STATE_Seek.
    needReseek(true);
  }
}

// A healer goes after whom it heals instead of looking for somebody else.
void Angel::AttackCompleteDelegate() {
  if (!mTarget || mNeedReseek) {
    TellState(STATE_Seek);
    mNeedReseek = false;
  } else if (!QELUtility::InAttackRange(node().position(), mTarget->node().position(),
                                        mAttackComponent->range())) {
    TraceSeek();
  }
}

void Angel::StateMove() {
  Army::StateMove();
  // Remembers the last place outside a wall. Army::StateMove does this only with recorded events,
  // so this covers the other case.
  if (!InRecordEventMode() && !StandInWall(node().position())) mValidPos = node().position();
}

// With nobody to heal it may have been given a building: then it gets off the walls and looks
// again.
void Angel::FindTarget() {
  Army::FindTarget();
  if (!takesOff() || QELCamera::ActiveScene<LowLimitSceneManager>()) return;
  if (!mTarget || dynamic_cast<Army*>(mTarget.get())) return;
  // Army::ChooseTarget would hold on to a standing wall; without a target the second search is
  // free to choose.
  target(nullptr);
  if (StandInWall(node().position())) node().position(TakeoffWall());
  Army::FindTarget();
}
