#pragma once

#include "core/Singleton.h"

namespace QuvData {

struct SkinDungeonArmyHelper : Gof::Singleton<SkinDungeonArmyHelper> {
  DESCRIBED(SkinDungeonArmyHelper)
};

}  // namespace QuvData
