#include "core/patterns/FSMMachine.h"

namespace Gof {

DESCRIBE(ITransition) {}

DESCRIBE(FSMState) {}

DESCRIBE(FSMMachine, ITransition) {}

void FSMMachine::OnUpdate() {
  if (!mCurState) return;
  // Each is held for its call: it may ask for another state or fill the machine anew.
  const std::shared_ptr<FSMState> updated = mCurState;
  updated->OnStateUpdate();
  const std::shared_ptr<FSMState> current = mCurState;
  current->Reason();
}

void FSMMachine::SetState(int sid) {
  const std::shared_ptr<FSMState> next = mStateDict.get(sid);
  if (!next) return;
  if (const std::shared_ptr<FSMState> left = mCurState) left->OnStateExit();
  mCurState = next;
  next->OnStateEnter();
}

}  // namespace Gof
