#pragma once

#include "config/buildings/BuildingConf.h"
#include "config/core/BaseConf.h"

namespace Conf {

enum class NaturalSk : int {};

struct DecorationConf : BuildingConf {
  DESCRIBED(DecorationConf)
};

struct DecorationNaturalConfManager : Conf::BaseConf<DecorationNaturalConfManager> {
  DESCRIBED(DecorationNaturalConfManager)
};

struct NaturalBaseConf {
  virtual ~NaturalBaseConf() = default;
  DESCRIBED(NaturalBaseConf)
};

struct NaturalConf : NaturalBaseConf {
  DESCRIBED(NaturalConf)
};

struct RespawnConf : NaturalBaseConf {
  DESCRIBED(RespawnConf)
};

struct RespawnData {
  DESCRIBED(RespawnData)
};

}  // namespace Conf
