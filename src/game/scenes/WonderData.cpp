/*
 * Finds a wonder's configuration and observer when first asked and keeps both, so callers need no
 * setup; a configuration lookup that gave null is tried again on the next call.
 */
#include "game/scenes/WonderData.h"

#include "config/buildings/WonderConfManager.h"

DESCRIBE(WonderData, BuildingData) { FIELDS(wonder_id, exp, percent); }

std::shared_ptr<Conf::WonderConf> WonderData::DataConf() {
  if (!mCfg) mCfg = Conf::WonderConfManager::Instance()->GetConf(wonder_id);
  return mCfg;
}

bool WonderData::NeedRepair() {
  const auto conf = DataConf();
  return conf && !conf->upgrade_cfgs.empty() && conf->upgrade_cfgs.front()->upgrade_cost > 0;
}

const std::shared_ptr<Gof::QelObserverProxy>& WonderData::Observer() {
  if (!mObserver) mObserver = Gof::QelObserverProxy::NewInstance();
  return mObserver;
}

void WonderData::Notify() { Observer()->OnDataChanged(); }
