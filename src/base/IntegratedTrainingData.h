/*
 * Declares the training record and the army record it exposes as CArmyRef.
 */
#pragma once

namespace QuvData {

// Must come before the struct below, whose alias names this type.
struct IntegratedTrainingData_CArmyRef;

struct IntegratedTrainingData {
  using CArmyRef = IntegratedTrainingData_CArmyRef;
  DESCRIBED(IntegratedTrainingData)
};

struct IntegratedTrainingData_CArmyRef {
  DESCRIBED(IntegratedTrainingData_CArmyRef)
};

}  // namespace QuvData
