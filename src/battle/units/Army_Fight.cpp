// How a troop fights: its attack cycle, what it does when it is hit or slowed, and its death.
#include "base/buildings/EmpireCastle.h"
#include "battle/effects/AEffect.h"
#include "battle/effects/EffectManager.h"
#include "battle/units/Army.h"
#include "battle/units/AttackComponent.h"
#include "battle/units/AttackMsg.h"
#include "battle_session/BattleKinds.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "config/buildings/HellTowerConf.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/QELUtility.h"
#include "game/animation/AnimControl.h"
#include "game/buildings/QELBuilding.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "pet_modes/battle/PetDungeonScenemanager.h"
#include "pet_modes/battle/PetPvpScenemanager.h"
#include "pet_modes/battle/RAtkSk.h"
#include "pets/buffs/RuntimeBufData.h"

// Sender and receiver are both this troop, so the change passes through its state machine like an
// order from outside.
void Army::TellState(QELStateID state) {
  MessageRouter::instance()->SendSetStateMessage(state, uID, uID, 0);
}

// Starts the attack animation but deals no damage: that waits until the animation calls
// AttackDelegate. AttackCompleteDelegate then decides whether the troop stays in this state.
void Army::StateAttack() {
  // A positive counter falls to 0 and a negative one is kept: 3 becomes 0, -2 stays -2.
  mReplayCounter = std::min(mReplayCounter, 0);
  mCurState = STATE_Attack;
  if (!mTarget || !mAnim) return;
  mAnim->ActionChange(AnimationType::Attack, false);
  mAnim->AttackActionCompleteTime = mAttackComponent->interval();
  Face(mTarget->node().position() - node().position());
  // Handlers already in place are kept; StopAttack empties both, after which the next attack sets
  // them again.
  if (!mAnim->attackActionDelegate) mAnim->attackActionDelegate = {this, &Army::AttackDelegate};
  if (!mAnim->attackCompleteDelegate) {
    mAnim->attackCompleteDelegate = {this, &Army::AttackCompleteDelegate};
  }
  PlaySE(SEType::Attack);
}

void Army::AttackDelegate() {
  if (mTarget) {
    mAttackComponent->Attack();
    PlaySE(SEType::Hit);
  }
  // Tested after the blow, which may just have felled the target. In the attack state needReseek
  // drops the target at once but leaves the search to the end of the cycle.
  if (!mTarget || !mTarget->CanBeAttack()) needReseek(true);
}

// While the target stays in reach and no search is pending, the troop remains in the attack state.
// Otherwise it seeks, which also settles a search that needReseek had put off.
void Army::AttackCompleteDelegate() {
  if (mTarget && !mNeedReseek && Reaches(*mTarget)) return;
  TellState(STATE_Seek);
  mNeedReseek = false;
}

bool Army::needReseek() const { return mNeedReseek; }

// The target is dropped even when need is false. During an attack or a skill the wish is just
// noted in mNeedReseek, so that the running cycle is not cut short; in other states the order to
// seek goes out at once.
void Army::needReseek(bool need) {
  mNeedReseek = need;
  target(nullptr);
  if (!need || mCurState == STATE_Attack || mCurState == STATE_Skill) return;
  TellState(STATE_Seek);
  mNeedReseek = false;
}

void Army::StopAttack() {
  mAttackComponent->enabled(false);
  if (!mAnim) return;
  mAnim->attackActionDelegate = nullptr;
  mAnim->attackCompleteDelegate = nullptr;
}

void Army::PlaySE(SEType tp) {
  const auto music = QuvMusicManager::instance();
  switch (tp) {
    case SEType::Put:
      return music->PlayPutSE(objectID);
    case SEType::Attack:
      return music->PlayAttackSE(objectID);
    case SEType::Hit:
      return music->PlayFightHitSE(objectID);
    case SEType::Dead:
      return music->PlayDeadSE(objectID);
    case SEType::None:
      return;
  }
}

void Army::StateAttacked(AttackMsg* message) {
  QELAvatar::StateAttacked(message);
  const auto scene = QELCamera::ActiveScene();
  const bool hurts = message->damage >= 1;
  // Flamens are told to choose anew when the troop is hurt, and also when a harmless message finds
  // it at full hit points. A harmless message that leaves it below full changes nothing for them.
  if (hurts || mCurHP == mTotalHP) scene->TellFlamenReseek(this);
  if (!hurts) return;
  const Ref<QELObject> sender = scene->GetObjectFromID(message->sender, false);
  auto* army = dynamic_cast<Army*>(sender.get());
  if (!army) return;
  if (!mFriend) return StrikeBack(*army);
  // A troop of the attacking side does not turn round itself. If an enemy troop hits it while it
  // is busy with a building, and it has no favourite kind of target, it has the scene call the
  // army to its position.
  if (CheckStrikeBack(army, *message) && !army->friend_() &&
      dynamic_cast<QELBuilding*>(mTarget.get()) && mAttackComponent->favoriteTarget() == FTT_Any) {
    scene->TellArmyToAttackEnemy(node().position());
  }
}

bool Army::CheckStrikeBack(QELObject* sender, const AttackMsg& message) const {
  const auto conf = Conf::GameplayConfManager::Instance()
                        ->GetConfig<Conf::GameplayConfManager::FixedBattleConf>();
  // With no configuration, or with checkStrikeBack below 1, any hit counts. From 1 on, hits made
  // by a skill are left out.
  const bool anyHit = !conf || conf->checkStrikeBack < 1;
  return sender && (anyHit || message.atkType != static_cast<int>(QelPet::RAtkSk::Skill));
}

// A defender turns on its attacker, unless its present target is just as near.
void Army::StrikeBack(Army& attacker) {
  if (mBufData && mBufData->HasBlockAttack()) return;
  if (!attacker.CanStrikeback() || !mAttackComponent->CanReach(attacker.armyType())) return;
  const auto near = [this](const QELObject& object) {
    return QELUtility::InAttackRange(node().position(), object.node().position(),
                                     mAttackComponent->range());
  };
  // Without a target the defender turns on the attacker at any distance. With one, it turns only
  // if the attacker is in range and the target is not: at range 2, an attacker 1 away wins over a
  // target 3 away, but not over one 1.5 away.
  if (mTarget && (!near(attacker) || near(*mTarget))) return;
  target(&attacker);
  // In this mode the target has changed all the same, but no event is written.
  if (InRecordEventMode()) return;
  mSearchPos = node().position();
  RecordReplayChangeTargetEvent(&attacker);
}

// Asked of the one who struck, not of the one who was hit: defenders answer blows from the
// attacking side, not from each other.
bool Army::CanStrikeback() const { return mFriend; }

// The pool may give it to another troop next.
static void stop(Ref<AEffect>& effect) {
  // The field is emptied before Stop, so the troop keeps no hold on an effect that may soon serve
  // another. An empty field is left alone.
  if (const Ref<AEffect> shown = std::exchange(effect, nullptr)) shown->Stop();
}

void Army::StateDestory(int senderID) {
  stop(mDebuffEft);
  // The slowing effect is stopped even in this mode, but the losses and the sound are left out
  // here; StateReplayDestroy sees to them for a replayed death.
  if (InRecordEventMode()) return;
  QELAvatar::StateDestory(senderID);
  if (QELCamera::ActiveScene<BattleSceneManager>()) {
    SetConsumeArmy();
  } else if (const auto dungeon = QELCamera::ActiveScene<QelPet::PetDungeonScenemanager>()) {
    dungeon->SoldierDead(objectID, this);
  } else if (const auto pvp = QELCamera::ActiveScene<QelPet::PetPvpScenemanager>()) {
    pvp->SoldierDead(objectID, this);
  }
  PlaySE(SEType::Dead);
}

void Army::SetConsumeArmy() {
  // The loss is booked before the wave is updated. StateReplayDestroy calls Consume directly and
  // so leaves the wave alone. Both steps need an active battle scene.
  Consume();
  if (!mFriend) QELCamera::ActiveScene<BattleSceneManager>()->UpdateWave();
}

// The dead are taken off the list of whoever sent them. Whom a hero has called stands on none.
void Army::Consume() {
  const auto battle = QELCamera::ActiveScene<BattleSceneManager>();
  if (mFriend) return battle->SoldierDead(objectID, this);
  if (mIsSuccor || BattleKind::now().garrison != BattleKind::Garrison::Donated) return;
  if (const auto castle = battle->empireCastle()) castle->ConsumeArmy(this);
}

void Army::StateReplayDestroy(QELMessage* message) {
  QELAvatar::StateReplayDestroy(message);
  if (QELCamera::ActiveScene<BattleSceneManager>()) Consume();
  PlaySE(SEType::Dead);
}

// The delay passed in is not used: the tower's own attack interval goes to SetSlow, which doubles
// it, so an interval of 1.5 seconds slows for 3. An attacker that is not a building, or has other
// configurations, does nothing.
void Army::SetSlimeAttack(float /*delay*/, QELObject* attacker) {
  auto* tower = dynamic_cast<QELBuilding*>(attacker);
  if (!tower) return;
  const auto conf = std::dynamic_pointer_cast<Conf::SlimeTowerConf>(tower->BuildConf());
  const auto row =
      std::dynamic_pointer_cast<Conf::SlimeTowerUpgradeConf>(tower->BuildUpgradeConf());
  if (!conf || !row) return;
  SetSlow(conf->attackInterval, row->reduceSpeed, row->reduceAttackSpeed);
  MessageRouter::instance()->SendAttackMessage({.damage = row->attackValue,
                                                .receiver = uID,
                                                .sender = attacker->uID,
                                                .antiArmor = mAttackComponent->antiArmor()});
}

// A troop in the midst of striking keeps to its new interval from the next blow on.
static void strikeEvery(float seconds, AttackComponent& attack, AnimControl* strikes) {
  attack.interval(seconds);
  if (strikes) strikes->AttackActionCompleteTime = seconds;
}

// A new slow starts the time anew, but does not add to the one in force.
void Army::SetSlow(float delay, int reduceSpeed, int reduceAttackSpeed) {
  if (mCurState == STATE_Destroy || mCurState == STATE_ReplayDestroy) return;
  mSlowElapseTime = 0;
  mSlowDuration = 2 * delay;
  // The old values are kept only when none are held yet. A second slow therefore reckons from the
  // full speed: 2 at 50 percent gives 1, and 1 again, not 0.5.
  if (mCachedMovement <= 0) mCachedMovement = mMovementSpeed;
  if (mCachedInterval <= 0) mCachedInterval = mAttackComponent->interval();
  // The percentage is what remains of the speed, whereas the one for attacks is added to the
  // interval: 30 leaves 0.3 of the speed, and 50 turns an interval of 1 second into 1.5.
  mMovementSpeed = mCachedMovement * static_cast<float>(reduceSpeed) / 100;
  strikeEvery(static_cast<float>(reduceAttackSpeed + 100) / 100 * mCachedInterval,
              *mAttackComponent, mCurState == STATE_Attack ? mAnim.get() : nullptr);
  // The display comes last, when the new speeds are already in force.
  guarded("showing a slowed troop", [this] { ShowSlow(); });
}

void Army::ShowSlow() {
  const auto effects = EffectManager::instance();
  if (!effects) return;
  Node* feet = node().findBelow("dfRoot");
  if (!feet) feet = &node();
  if (const auto hit = effects->NewAttackEffect(this, &node(), AEffect::AtkType::Slime)) {
    hit->Play();
  }
  // The lasting effect is made once and played again at later hits, while the hit effect above is
  // requested each time.
  if (!mDebuffEft) {
    mDebuffEft = effects->NewAttackEffect(this, feet, AEffect::AtkType::SlimeDebuff);
  }
  if (mDebuffEft) mDebuffEft->Play();
}

void Army::UpdateSlow() {
  if (mSlowDuration <= 0) return;
  mSlowElapseTime += Clock::stepTime();
  if (mSlowElapseTime <= mSlowDuration) return;
  mSlowDuration = 0;
  // Setting the kept values to -1 marks them as empty, so that the next slow takes the speeds of
  // that time and not these.
  mMovementSpeed = std::exchange(mCachedMovement, -1);
  strikeEvery(std::exchange(mCachedInterval, -1), *mAttackComponent,
              mCurState == STATE_Attack ? mAnim.get() : nullptr);
  stop(mDebuffEft);
}

void Army::SetAeroliteAttack(float /*duration*/) { mCurState = STATE_Stun; }
