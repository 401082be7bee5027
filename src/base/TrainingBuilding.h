/*
 * Declares TrainingBuilding and the enum for its train state.
 */
#pragma once

#include "game/QELBuilding.h"

/* The fixed underlying type int is what lets the enum be declared before it is defined; both
   declarations must keep the same type. */
enum class TrainingBuilding_TrainState : int;

enum class TrainingBuilding_TrainState : int {};

class TrainingBuilding : public QELBuilding {
 public:
  using TrainState = TrainingBuilding_TrainState;
  DESCRIBED(TrainingBuilding)
};
