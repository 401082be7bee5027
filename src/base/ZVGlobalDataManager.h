/*
 * Declares the manager as a singleton over its own type.
 */
#pragma once

#include "core/Singleton.h"

namespace QuvData {

struct ZVGlobalDataManager : Gof::Singleton<ZVGlobalDataManager> {
  DESCRIBED(ZVGlobalDataManager)
};

}  // namespace QuvData
