// The saved record of a wonder: what it is, where it stands, how far it has come.
#pragma once

#include "core/patterns/QelObserverProxy.h"
#include "game/buildings/BuildingData.h"

namespace Conf {
struct WonderConf;
}

struct WonderData : BuildingData {
  int wonder_id = 0;  // its row in the table
  int exp = 0;
  int percent = 0;  // of the level, for visitors

  std::shared_ptr<Conf::WonderConf> DataConf();
  bool NeedRepair();
  const std::shared_ptr<Gof::QelObserverProxy>& Observer();
  void Notify();

 private:
  std::shared_ptr<Conf::WonderConf> mCfg;
  std::shared_ptr<Gof::QelObserverProxy> mObserver;
  DESCRIBED(WonderData)
};
