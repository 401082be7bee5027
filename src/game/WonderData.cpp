/*
 * Describes WonderData as a BuildingData with three fields of its own.
 */
#include "game/WonderData.h"

DESCRIBE(WonderData, BuildingData) { FIELDS(wonder_id, exp, percent); }

std::shared_ptr<Conf::WonderConf> WonderData::DataConf() { NOT_BUILT(); }

bool WonderData::NeedRepair() { NOT_BUILT(); }

// Only a copy of the shared_ptr keeps the proxy alive; the reference alone does not.
const std::shared_ptr<Gof::QelObserverProxy>& WonderData::Observer() { NOT_BUILT(); }

void WonderData::Notify() { NOT_BUILT(); }
