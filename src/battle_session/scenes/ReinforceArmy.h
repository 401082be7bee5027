// Troops of one kind and level in an alliance castle, as the server sends and takes them.
#pragma once

struct ArmyData;

struct ReinforceArmy {
  int avatar_id = 0;  // a QELObjectID
  int level = 0, num = 0;

  ReinforceArmy() = default;
  explicit ReinforceArmy(const ArmyData& army);
  virtual ~ReinforceArmy() = default;
  DESCRIBED(ReinforceArmy)
};
