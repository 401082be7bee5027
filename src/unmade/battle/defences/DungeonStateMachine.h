// Turns messages into what a castle of a hero dungeon does.
#pragma once

#include "game/objects/QELStateMachine.h"

struct QELMessage;
enum QELStateID : int;
namespace ZVTools {
class DungeonCastle;
}

class DungeonStateMachine : public QELStateMachine {
 public:
  bool Process(QELStateID state, QELMessage* message) override;
  void onWake() override;

 private:
  Ref<ZVTools::DungeonCastle> mCastle;
  DESCRIBED(DungeonStateMachine)
};
