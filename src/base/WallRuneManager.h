#pragma once

#include "core/Singleton.h"

namespace QuvData {

struct IDefenseProductiveObserver {
  virtual ~IDefenseProductiveObserver() = default;
  DESCRIBED(IDefenseProductiveObserver)
};

struct WallRuneManager : Gof::Singleton<WallRuneManager> {
  DESCRIBED(WallRuneManager)
};

}  // namespace QuvData
