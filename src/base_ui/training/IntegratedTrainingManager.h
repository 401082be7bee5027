/*
 * Declares an enum without enumerators and a struct with its type description.
 */
#pragma once

enum class TrainingSK : int {};

struct IntegratedTrainingManager {
  DESCRIBED(IntegratedTrainingManager)
};
