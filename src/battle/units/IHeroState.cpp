/*
 * Switches a hero between strolling and fighting. While idle, each update first looks for a target
 * and asks the hero for the battle state when there is one; in battle, each update asks for the
 * idle state once no living enemy is left. Both states call ClearOldState on entering and on
 * leaving, so neither works on what the other left behind.
 */
#include "battle/units/IHeroState.h"

#include "battle/units/Anthony.h"
#include "battle/units/HeroStateMachine.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/animation/AnimControl.h"
#include "game/animation/AnimationEvents.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/QELRandom.h"
#include "game/objects/RandomManager.h"
#include "game/scenes/QELCamera.h"

namespace Gof {

DESCRIBE(IHeroState) {}

IHeroState::IHeroState(Hero* hero) : mHero(hero) {}

}  // namespace Gof

namespace ZVTools {

DESCRIBE(BattleHeroState, Gof::IHeroState) {}

// It seeks at once.
void BattleHeroState::Enter() {
  mHero->ClearOldState();
  auto* machine = mHero->add<HeroStateMachine>();
  // Hero and machine must know each other before the state is set and the enter message goes out,
  // because that message starts the fight.
  machine->SetHero(mHero);
  mHero->SetStateMachine(machine);
  mHero->State(STATE_Gobal);
  MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, mHero->uID, mHero->uID, 0);
  if (const auto battle = QELCamera::ActiveScene<BattleSceneManager>()) battle->UpdateSupportAI();
  const Hero* hero = mHero;
  if (dynamic_cast<const Anthony*>(hero) || dynamic_cast<const Mercenary*>(hero)) {
    mHero->anim()->SetFirstAttack(false);
  }
}

void BattleHeroState::Update() {
  const auto battle = QELCamera::ActiveScene<BattleSceneManager>();
  // Without a battle scene nothing here ends the fight.
  if (battle && battle->GetAliveEnemyArmy() < 1) mHero->SetNewState(Hero::NewStateSk::Idle);
}

void BattleHeroState::Exit() { mHero->ClearOldState(); }

DESCRIBE(IdleHeroState, Gof::IHeroState) {}

IdleHeroState::IdleHeroState(Hero* hero) : IHeroState(hero), mBirthPos(hero->BirthPos()) {}

void IdleHeroState::Enter() {
  mInMoving = false;
  mHero->ClearOldState();
  if (!mAnimEvt) mAnimEvt = mHero->node().firstBelow<AnimationEvents>(true);
  if (mAnimEvt) mAnimEvt->ShowWeapon();
  if (const auto battle = QELCamera::ActiveScene<BattleSceneManager>()) battle->UpdateSupportIdle();
  // Moving with mInMoving false makes the next update choose a destination.
  mState = IdleSk::Move;
}

void IdleHeroState::Update() {
  if (mHero->FindSurroundTarget()) return mHero->SetNewState(Hero::NewStateSk::Battle);
  if (mState == IdleSk::Move) {
    UpdateMove();
  } else {
    UpdateStandby();
  }
}

void IdleHeroState::UpdateStandby() {
  mIdleElapseTime += Clock::stepTime();
  // After a little more than a second chance decides again, and it may well choose standing once
  // more.
  if (mIdleElapseTime <= 1) return;
  mIdleElapseTime = 0;
  NextAction();
}

// Where it strolls is part of the battle, so the hero's own chance decides.
void IdleHeroState::UpdateMove() {
  if (!mInMoving) {
    const auto away = [this] {
      const int part = RandomManager::instance()->Get(mHero->uID).Rand(1001);
      // The draw is shifted to lie around zero: with a range of 6, 0 gives -3, 500 gives 0 and
      // 1000 gives 3. The range is thus the full width of the area, not its radius.
      return (static_cast<float>(part) / 1000 - 0.5f) * mHero->PatrolRange();
    };
    mHero->ClearOldState();  // the scene gives every hero a machine after this state has begun
    mInMoving = true;
    mStartPos = mHero->node().position();
    // The draw for x comes before the one for z; swapping them would send the hero elsewhere in a
    // replay.
    const float x = away();
    mDesPos = {mBirthPos.x + x, 0, mBirthPos.z + away()};
    mMoveDir = (mDesPos - mStartPos).unit();
    mHero->anim()->ActionChange(AnimationType::Walk, false);
    mHero->anim()->DirectChange(mMoveDir.x, mMoveDir.y, mMoveDir.z);
    return;
  }
  const Vec3 step = mMoveDir * (mHero->MoveSpeed() * Clock::stepTime());
  mHero->node().position(mHero->node().position() + step);
  const Vec3 left = mDesPos - mHero->node().position();
  // Arrival means that what is left is no longer than one step, which also catches a small
  // overshoot. The hero stops there and isn't moved onto the exact point.
  if (left.lengthSquared() > step.lengthSquared()) return;
  mInMoving = false;
  NextAction();
}

void IdleHeroState::NextAction() {
  mInMoving = false;
  mIdleElapseTime = 0;
  const bool stands = RandomManager::instance()->Get(mHero->uID).Rand(2) == 0;
  mState = stands ? IdleSk::Standanby : IdleSk::Move;
  // Walking needs no animation here, since UpdateMove starts it together with the new destination.
  if (stands) mHero->anim()->ActionChange(AnimationType::Idle, false);
}

void IdleHeroState::Exit() {
  mInMoving = false;
  mHero->ClearOldState();
}

DESCRIBE_ENUM(IdleHeroState::IdleSk) { MEMBERS(None, Standanby, Move); }

}  // namespace ZVTools
