/*
 * Moves through its states one step per frame: CoolDown waits until the known calendar shows the
 * awaited phase, UpdateCalendar asks for a fresh one, and Check compares again. If the phase has
 * begun, OnEnterNextState is called and the states rest at Done; if not, they start over.
 */
#include "alliance/war/EWarBaseState.h"

#include "alliance/war/EWarDataManager.h"
#include "alliance/war/UnionWarData.h"
#include "engine/time/Clock.h"

namespace EWar {

DESCRIBE(EWarBaseState, Component) { HANDLERS(OnCalendarReceived); }

void EWarBaseState::onFrame() {
  constexpr double patience = 10;  // seconds
  EWarDataManager& war = *EWarDataManager::Instance();
  const auto phase = war.ActiveCalendar();
  const bool begun = phase && phase->state == mNextState;
  switch (mState) {
    case EWarSK::CoolDown:
      if (!begun) return;
      mState = EWarSK::UpdateCalendar;
      mAskedAt = Clock::realNow();
      return war.LoadUsrEWarCalendarData({this, &EWarBaseState::OnCalendarReceived});
    case EWarSK::UpdateCalendar:
      // The answer may have been a refusal, or gone to another screen.
      if (Clock::realNow() - mAskedAt > patience) mState = EWarSK::CoolDown;
      return;
    case EWarSK::Check:
      mState = begun ? EWarSK::NextState : EWarSK::CoolDown;
      if (!begun) OnCalendarDataChanged();
      return;
    case EWarSK::NextState:
      mState = EWarSK::Done;  // the screen may begin to wait for the next phase
      return OnEnterNextState();
    case EWarSK::Done:
      return;
  }
}

// An answer that finds the state back at CoolDown, after the ten seconds, changes nothing here.
void EWarBaseState::OnCalendarReceived() {
  if (mState == EWarSK::UpdateCalendar) mState = EWarSK::Check;
}

DESCRIBE_ENUM(EWarBaseState::EWarSK) { MEMBERS(CoolDown, UpdateCalendar, Check, NextState, Done); }

}  // namespace EWar
