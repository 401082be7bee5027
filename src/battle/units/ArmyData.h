#pragma once

struct ArmyData {
  DESCRIBED(ArmyData)
};

struct ArmyLevel {
  DESCRIBED(ArmyLevel)
};
