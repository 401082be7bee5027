/*
 * Declares a map component, its tile states and its limits record.
 */
#pragma once

#include "engine/object/Component.h"

struct NaturalManager_NaturalLimitedConf;

class NaturalManager : public Component {
 public:
  /* UNOCCUPIED is 0, so zero-initialised tiles read as free. */
  enum class TileState : int { UNOCCUPIED = 0, OCCUPANCY = 1 };
  using NaturalLimitedConf = NaturalManager_NaturalLimitedConf;
  DESCRIBED(NaturalManager)
};

struct NaturalManager_NaturalLimitedConf {
  DESCRIBED(NaturalManager_NaturalLimitedConf)
};
