// The base of war screens that give way to the next one when the war enters its next phase. The
// local clock only tells when to ask: a fresh calendar from the server decides.
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class EWarBaseState : public Component {
 public:
  enum class EWarSK : int { CoolDown = 0, UpdateCalendar = 1, Check = 2, NextState = 3, Done = 4 };

  void onFrame() override;
  virtual void OnEnterNextState() {}
  virtual void OnCalendarDataChanged() {}  // fresh, but the phase has not begun
  void OnCalendarReceived();

 protected:
  EWarSK mState = EWarSK::CoolDown;
  std::string mNextState;  // the phase that it waits for

 private:
  double mAskedAt = 0;  // real time
  DESCRIBED(EWarBaseState)
};

}  // namespace EWar
