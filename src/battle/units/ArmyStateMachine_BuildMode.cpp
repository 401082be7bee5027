/*
 * Routes messages for a troop at peace through a table of state and message that forms a loop:
 * seek, move, idle and seek again, each step taken on MSG_ChangeState. The attack state has no
 * row, so arriving somewhere leads to a pause and not to a blow.
 */
#include "battle/units/ArmyStateMachine_BuildMode.h"

#include "battle/units/Army.h"
#include "battle/units/AttackMsg.h"
#include "battle/units/StateRule.h"
#include "engine/object/Node.h"

DESCRIBE(ArmyStateMachine_BuildMode, QELStateMachine) {}

void ArmyStateMachine_BuildMode::onWake() { mArmy = get<Army>(); }

static constexpr StateRule<Army> strolling[] = {
    {STATE_Gobal, MSG_RESERVED_Enter, go<STATE_Seek>},
    {STATE_Gobal, MSG_Attack,
     [](Army& army, QELMessage& hit) { army.StateAttacked(dynamic_cast<AttackMsg*>(&hit)); }},
    {STATE_Idle, MSG_RESERVED_Enter, [](Army& army, QELMessage&) { army.StateIdle(); }},
    {STATE_Idle, MSG_ChangeState, go<STATE_Seek>},
    {STATE_Seek, MSG_RESERVED_Enter, [](Army& army, QELMessage&) { army.StateSeek(); }},
    {STATE_Seek, MSG_ChangeState, go<STATE_Move>},
    {STATE_Destroy, MSG_RESERVED_Enter,
     [](Army& army, QELMessage& order) { army.StateDestory(order.sender); }},
    {STATE_Move, MSG_RESERVED_Enter, stay},
    {STATE_Move, MSG_RESERVED_Update, [](Army& army, QELMessage&) { army.StateMove(); }},
    {STATE_Move, MSG_ChangeState, go<STATE_Idle>},
};

bool ArmyStateMachine_BuildMode::Process(QELStateID state, QELMessage* message) {
  // Both replay states pass on whatever message arrives, so they are handled here and not in the
  // table, whose rows match one message each.
  if (state == STATE_ReplayChangedTarget) {
    mArmy->StateReplayTarget(message);
    return false;
  }
  if (state == STATE_ReplayDestroy) {
    mArmy->StateReplayDestroy(message);
    return false;
  }
  return applyRule(strolling, *mArmy, state, *message);
}
