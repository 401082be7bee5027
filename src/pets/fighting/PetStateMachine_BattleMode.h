// What a pet does in each state: in battle, at home, and behind its hero.
#pragma once

#include "game/objects/QELStateMachine.h"

enum QELStateID : int;
struct QELMessage;

namespace QelPet {
class UIQelPet;
}  // namespace QelPet

// Handles stun, weakness, springing and patrol besides its table; the other two machines have no
// such cases.
class PetStateMachine_BattleMode : public QELStateMachine {
 public:
  void onWake() override;
  bool Process(QELStateID state, QELMessage* message) override;

 private:
  Ref<QelPet::UIQelPet> mPet;
  DESCRIBED(PetStateMachine_BattleMode)
};

class PetStateMachine_BuildMode : public QELStateMachine {
 public:
  void onWake() override;
  bool Process(QELStateID state, QELMessage* message) override;
  // Puts another pet in place of the one that onWake found on the node.
  void SetArmy(QelPet::UIQelPet* unit);

 private:
  Ref<QelPet::UIQelPet> mPet;
  DESCRIBED(PetStateMachine_BuildMode)
};

// UIQelPet looks for this very type to know that it follows a hero, and then skips idle time and
// TraceSeek.
class PetStateMachine_FollowMode : public QELStateMachine {
 public:
  void onWake() override;
  bool Process(QELStateID state, QELMessage* message) override;
  void SetArmy(QelPet::UIQelPet* unit);

 private:
  Ref<QelPet::UIQelPet> mPet;
  DESCRIBED(PetStateMachine_FollowMode)
};
