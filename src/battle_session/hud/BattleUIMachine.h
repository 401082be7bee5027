// Leads the battle screen from the first unit card to the result: ready, start, battle, a short
// delay, the wait for the server's answer to the last upload, result. The screen watches the record
// that it shares with the states and does what each change asks for.
#pragma once

#include "core/patterns/FSMMachine.h"

namespace Gof {
class QelObserverProxy;
}

enum class BattleUI_ResultSk : int {
  None = 0,
  Ready = 1,
  Start = 2,
  Battle = 3,
  EndBattle = 4,
  Synchronization = 5,
  Result = 6
};

namespace QuvData {

bool isEndAcknowledged();
void giveUpBattle();

class BattleUIRuntimeData {
 public:
  // What the last notice was about.
  enum class RtDataSk : int { None = 0, Enter = 1, Exit = 2 };

  bool battleStarted = false;
  bool battleEnded = false;  // the delay before the result runs
  float endbattleCountdown = 1;
  int playingStarAnimationCount = 0;  // they hold the delay up
  RtDataSk rtSk = RtDataSk::None;

  bool EndDelayIsOver();  // counts a frame of it; stars that still fly hold it up

  const std::shared_ptr<Gof::QelObserverProxy>& Observer();
  void Notify();
  void NotifyEnterState();
  void NotifyExitState();

 private:
  std::shared_ptr<Gof::QelObserverProxy> mObserver;
  DESCRIBED(BattleUIRuntimeData)
};

class BattleUIState : public Gof::FSMState {
 public:
  BattleUIState(std::shared_ptr<BattleUIRuntimeData> data, Gof::ITransition* transition);
  void OnStateEnter() override;
  void OnStateExit() override;
  virtual void ForceToFinish() {}

 protected:
  void GoTo(BattleUI_ResultSk state);

  std::shared_ptr<BattleUIRuntimeData> mData;
  DESCRIBED(BattleUIState)
};

struct BattleUINone : BattleUIState {
  using BattleUIState::BattleUIState;
  DESCRIBED(BattleUINone)
};

struct BattleUIReady : BattleUIState {
  using BattleUIState::BattleUIState;
  void Reason() override;
  DESCRIBED(BattleUIReady)
};

struct BattleUIStart : BattleUIState {
  using BattleUIState::BattleUIState;
  void Reason() override;
  void ForceToFinish() override;
  DESCRIBED(BattleUIStart)
};

class BattleUIBattle : public BattleUIState {
 public:
  using BattleUIState::BattleUIState;
  void OnStateEnter() override;
  void Reason() override;
  void ForceToFinish() override;  // without the delay

 private:
  void EnterNextState();
  DESCRIBED(BattleUIBattle)
};

struct BattleUIEndBattle : BattleUIState {
  using BattleUIState::BattleUIState;
  void Reason() override;
  DESCRIBED(BattleUIEndBattle)
};

struct BattleUISynchronization : BattleUIState {
  using BattleUIState::BattleUIState;
  void OnStateEnter() override;
  void OnStateExit() override;
  void Reason() override;
  DESCRIBED(BattleUISynchronization)
};

struct BattleUIResult : BattleUIState {
  using BattleUIState::BattleUIState;
  void Reason() override;
  DESCRIBED(BattleUIResult)
};

class BattleUIMachine : public Gof::FSMMachine {
 public:
  static std::shared_ptr<BattleUIMachine> NewInstance(std::shared_ptr<BattleUIRuntimeData> data);
  void InitStates() override;
  std::shared_ptr<BattleUIState> CurrentState() const;

 private:
  std::shared_ptr<BattleUIRuntimeData> mData;
  DESCRIBED(BattleUIMachine)
};

}  // namespace QuvData
