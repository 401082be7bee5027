/*
 * Defines the component between JSON layouts and object records. JsonToData and HashtableToData
 * take a JsonMap and return an ObjectData, and DataToJson has the opposite signature. Further
 * methods cover loading, saving and the setup of several kinds of map.
 */
#include "game/QELDataManager.h"

DESCRIBE(QELDataManager, Component) {}

Ref<QELDataManager> QELDataManager::instance() { NOT_BUILT(); }

void QELDataManager::InitData() { NOT_BUILT(); }

void QELDataManager::LoadFromString(const std::shared_ptr<JsonMap>& /*layout*/) { NOT_BUILT(); }

void QELDataManager::CreateBuildingDataByHashtable(const std::shared_ptr<JsonMap>& /*layout*/) {
  NOT_BUILT();
}

void QELDataManager::CreateBuildingData(Records /*records*/) { NOT_BUILT(); }

void QELDataManager::LoadLevelMap(const std::string& /*id*/) { NOT_BUILT(); }

void QELDataManager::SetupLocalLevel() { NOT_BUILT(); }

void QELDataManager::SetupServerSingleMap() { NOT_BUILT(); }

void QELDataManager::SetupPetDungeon() { NOT_BUILT(); }

void QELDataManager::SetupPetPvp() { NOT_BUILT(); }

// Two neighbouring bools: (true, false) and (false, true) both compile, so check the order at each
// call.
std::shared_ptr<JsonMap> QELDataManager::SaveToString(bool /*needAllUpdate*/, bool /*isPlayer*/) {
  NOT_BUILT();
}

std::shared_ptr<JsonMap> QELDataManager::MakeJsonData(bool /*needAllUpdate*/, bool /*isPlayer*/) {
  NOT_BUILT();
}

void QELDataManager::ScriptToData(bool /*needUpdateAll*/, bool /*isPlayer*/) { NOT_BUILT(); }

bool QELDataManager::SaveLevelLocal(const std::string& /*id*/) { NOT_BUILT(); }

// The id comes first and the layout second. Both are strings, so the compiler accepts them
// swapped.
bool QELDataManager::SaveToFile(const std::string& /*id*/, const std::string& /*layout*/) {
  NOT_BUILT();
}

std::shared_ptr<JsonMap> QELDataManager::DataToJson(const ObjectData& /*record*/) { NOT_BUILT(); }

std::shared_ptr<ObjectData> QELDataManager::JsonToData(const JsonMap& /*entry*/) { NOT_BUILT(); }

std::shared_ptr<ObjectData> QELDataManager::HashtableToData(const JsonMap& /*entry*/) {
  NOT_BUILT();
}

void QELDataManager::FreeSameWorkerFromBuilding(
    const std::vector<std::shared_ptr<HutData>>& /*huts*/) {
  NOT_BUILT();
}

bool QELDataManager::IsUpgrading(const std::vector<int>& /*buildings*/, int /*uid*/) {
  NOT_BUILT();
}

// An int result, so std::sort needs a wrapper that tests for below zero; used directly, -1 and 1
// would both count as true.
int QELDataManager::ComparerBuildData(const ObjectData& /*a*/, const ObjectData& /*b*/) {
  NOT_BUILT();
}

void QELDataManager::onWake() { NOT_BUILT(); }
