// The one manager of a table: BuildingConfManager::Instance().
#pragma once

#include "config/core/AConf.h"

namespace Conf {

template <class T>
class BaseConf : public AConf {
 public:
  static T* Instance() {
    static Static<T> instance;
    return &instance.get();
  }
};

}  // namespace Conf
