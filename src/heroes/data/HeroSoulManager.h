#pragma once

#include "core/Singleton.h"

namespace QuvData {

enum class HeroSoulManager_cSoulEvtNames : int;

enum class HeroSoulManager_cSoulEvtNames : int {
  None = 0,
  ShowHint = 1,
  Compound = 2,
  BuyHero = 3,
  UpStar = 4
};

struct HeroSoulManager : Gof::Singleton<HeroSoulManager> {
  using cSoulEvtNames = HeroSoulManager_cSoulEvtNames;
  DESCRIBED(HeroSoulManager)
};

}  // namespace QuvData
