#pragma once

#include "core/Singleton.h"

namespace QuvData {

struct SkinDataManager : Gof::Singleton<SkinDataManager> {
  DESCRIBED(SkinDataManager)
};

}  // namespace QuvData
