/*
 * Drives a hero in battle by looking up the current state and message in a table of rules, each of
 * which calls a method of the hero or moves to another state. The usual round is seek, move,
 * attack, with MSG_ChangeState leading from one to the next.
 */
#include "battle/units/HeroStateMachine.h"

#include "battle/units/AttackMsg.h"
#include "battle/units/Hero.h"
#include "battle/units/StateRule.h"
#include "engine/object/Node.h"

DESCRIBE(HeroStateMachine, QELStateMachine) {}

void HeroStateMachine::onWake() { mHero = get<Hero>(); }

// Entering Move does nothing by itself; the walking is done on its updates. Seek searches on entry
// and searches again on its updates.
static constexpr StateRule<Hero> heroic[] = {
    {STATE_Gobal, MSG_RESERVED_Enter, go<STATE_Seek>},
    {STATE_Gobal, MSG_Attack,
     [](Hero& hero, QELMessage& hit) { hero.StateAttacked(dynamic_cast<AttackMsg*>(&hit)); }},
    {STATE_Gobal, MSG_ShockBack,
     [](Hero& hero, QELMessage& push) { hero.StateShockBack(dynamic_cast<ShockBackMsg*>(&push)); }},
    {STATE_Idle, MSG_RESERVED_Enter, [](Hero& hero, QELMessage&) { hero.StateIdle(); }},
    {STATE_Attack, MSG_RESERVED_Enter, [](Hero& hero, QELMessage&) { hero.StateAttack(); }},
    {STATE_Seek, MSG_RESERVED_Enter, [](Hero& hero, QELMessage&) { hero.StateSeek(); }},
    {STATE_Seek, MSG_RESERVED_Update, [](Hero& hero, QELMessage&) { hero.StateReseek(); }},
    {STATE_Seek, MSG_ChangeState, go<STATE_Move>},
    {STATE_Destroy, MSG_RESERVED_Enter,
     [](Hero& hero, QELMessage& order) { hero.StateDestory(order.sender); }},
    {STATE_Move, MSG_RESERVED_Enter, stay},
    {STATE_Move, MSG_RESERVED_Update, [](Hero& hero, QELMessage&) { hero.StateMove(); }},
    {STATE_Move, MSG_ChangeState, go<STATE_Attack>},
    {STATE_Skill, MSG_RESERVED_Enter, [](Hero& hero, QELMessage&) { hero.StateSkill(); }},
};

bool HeroStateMachine::Process(QELStateID state, QELMessage* message) {
  // Covers a hero that was not yet there when this component woke.
  if (!mHero) mHero = get<Hero>();
  // The two replay orders are handled before the table, which has no rows for them.
  if (state == STATE_ReplayChangedTarget) {
    mHero->StateReplayTarget(message);
    return true;
  }
  if (state == STATE_ReplayDestroy) {
    mHero->StateReplayDestroy(message);
    return true;
  }
  return applyRule(heroic, *mHero, state, *message);
}
