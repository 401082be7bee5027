/*
 * Keeps a villager on an endless round by a table of rules: the global state leads to seeking,
 * seeking to moving, moving to idling, where the work is done, and idling back to seeking.
 * Entering a state starts its action, and a change message moves on to the next. The villager must
 * sit on the same object, since Process uses it unchecked.
 */
#include "battle/units/NPCStateMachine.h"

#include "battle/units/NPC.h"
#include "battle/units/StateRule.h"
#include "engine/object/Node.h"

DESCRIBE(NPCStateMachine, QELStateMachine) {}

void NPCStateMachine::onWake() { mNPC = get<NPC>(); }

// In replays villagers are found on a channel of their own.
template <QELStateID next>
static constexpr auto goNpc = [](NPC& npc, QELMessage& /*message*/) {
  MessageRouter::instance()->SendNpcSetStateMessage(next, npc.uID, npc.uID, 0);
};

static constexpr StateRule<NPC> touring[] = {
    {STATE_Gobal, MSG_RESERVED_Enter, goNpc<STATE_Seek>},
    {STATE_Idle, MSG_RESERVED_Enter, [](NPC& npc, QELMessage&) { npc.StateWork(); }},
    {STATE_Idle, MSG_ChangeState, goNpc<STATE_Seek>},
    {STATE_Seek, MSG_RESERVED_Enter, [](NPC& npc, QELMessage&) { npc.StateSeek(); }},
    {STATE_Seek, MSG_ChangeState, goNpc<STATE_Move>},
    {STATE_Move, MSG_RESERVED_Enter, stay},
    {STATE_Move, MSG_RESERVED_Update, [](NPC& npc, QELMessage&) { npc.StateMove(); }},
    {STATE_Move, MSG_ChangeState, goNpc<STATE_Idle>},
};

bool NPCStateMachine::Process(QELStateID state, QELMessage* message) {
  return applyRule(touring, *mNPC, state, *message);
}
