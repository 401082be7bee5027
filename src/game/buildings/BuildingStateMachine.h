// The state machines of buildings, and of those that produce gold or food.
#pragma once

#include "game/objects/QELStateMachine.h"

class QELBuilding;
class ResourceCollector;
enum QELStateID : int;
struct QELMessage;

class BuildingStateMachine : public QELStateMachine {
 public:
  bool Process(QELStateID state, QELMessage* message) override;
  void onWake() override;

 private:
  Ref<QELBuilding> mBuilding;
  DESCRIBED(BuildingStateMachine)
};

class ResourceStateMachine : public QELStateMachine {
 public:
  bool Process(QELStateID state, QELMessage* message) override;
  void onWake() override;

 private:
  Ref<ResourceCollector> mResource;
  DESCRIBED(ResourceStateMachine)
};
