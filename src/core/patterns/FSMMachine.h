// State machines with numbered states: of units in battle and of the battle screen. The machine
// owns its states; a state asks for another one through its transition.
#pragma once

namespace Gof {

struct ITransition {
  virtual ~ITransition() = default;
  virtual void SetState(int sid) = 0;
  DESCRIBED(ITransition)
};

// The steps do nothing here.
class FSMState {
 public:
  virtual ~FSMState() = default;
  virtual void OnStateEnter() {}
  virtual void OnStateUpdate() {}
  virtual void OnStateExit() {}
  virtual void Reason() {}  // after each update: decides whether another state follows

 protected:
  ITransition* mTransition = nullptr;  // set by the derived state when it is made
  DESCRIBED(FSMState)
};

class FSMMachine : public ITransition {
 public:
  virtual void OnUpdate();  // once per frame or step, by the owner
  // Leaves the current state and enters the new one, which may be the same. An unknown id is
  // ignored.
  void SetState(int sid) override;
  virtual void InitStates() = 0;  // fills mStateDict; factories call it after construction

 protected:
  FSMMachine() = default;

  Dictionary<int, std::shared_ptr<FSMState>> mStateDict;
  std::shared_ptr<FSMState> mCurState;
  DESCRIBED(FSMMachine)
};

}  // namespace Gof
