#pragma once

struct ReinforceArmy {
  virtual ~ReinforceArmy() = default;
  DESCRIBED(ReinforceArmy)
};
