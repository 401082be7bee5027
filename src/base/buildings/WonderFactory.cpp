/*
 * Turns wonder records into buildings on the active scene. Each CreateWonder overload ends in the
 * one that takes only a record: it finds a template and a place, settles the unique id, and then
 * introduces the new building to the state machine, the scene and the scripts. The record itself
 * changes on the way, since a missing position or id is written into it. Upgrades are only passed
 * on to the script module.
 */
#include "base/buildings/WonderFactory.h"

#include "base/buildings/WonderBuilding.h"
#include "config/buildings/WonderConfManager.h"
#include "engine/object/Node.h"
#include "engine/store/Bundle.h"
#include "game/QELUtility.h"
#include "game/buildings/BuildingTemplates.h"
#include "game/map/MapManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "game/scenes/WonderData.h"
#include "scripting/AssetbundleManager.h"
#include "scripting/QelCsProxy.h"

namespace QuvLua {

DESCRIBE(WonderFactory, Object) {
  FUNCTIONS(Instance, LoadAssetbundle, FreeAssetbundle, Upgrade, CompleteUpgrade);
  FUNCTION(CreateWonder, Ref<WonderBuilding>(const std::string&));
  FUNCTION(CreateWonder, Ref<WonderBuilding>(const std::string&, const std::string&));
  FUNCTION(CreateWonder, Ref<WonderBuilding>(const std::shared_ptr<WonderData>&));
  FUNCTION(CreateWonder,
           Ref<WonderBuilding>(const std::shared_ptr<WonderData>&, const std::string&));
}

void WonderFactory::LoadAssetbundle(const Action& onDone) {
  const auto loaded = [this, onDone](Ref<Bundle> bundle, const std::string&) {
    // The bundle is kept before onDone runs, so the callback can already create wonders from it.
    mAtlasWonders = bundle;
    onDone();
  };
  ZVTools::AssetbundleManager::Instance()->LoadAssetBundle(cAtlasName, "", {this, loaded});
}

void WonderFactory::FreeAssetbundle() {
  // From here on CreateWonder falls back to BuildingTemplates, until a bundle is loaded again.
  mAtlasWonders = nullptr;
  ZVTools::AssetbundleManager::Instance()->FreeAssetBundle(cAtlasName);
}

Ref<WonderBuilding> WonderFactory::CreateWonder(const std::string& json) {
  return CreateWonder(QELUtility::ParseJsonObject<WonderData>(json));
}

Ref<WonderBuilding> WonderFactory::CreateWonder(const std::string& json,
                                                const std::string& /*atlas*/) {
  return CreateWonder(json);
}

Ref<WonderBuilding> WonderFactory::CreateWonder(const std::shared_ptr<WonderData>& record,
                                                const std::string& /*atlas*/) {
  return CreateWonder(record);
}

// False when the map has no place for it.
static bool findPlace(WonderData& record, const Conf::WonderConf& row) {
  // Position 0 stands for "not placed yet". Any other position is only checked against the map and
  // never changed.
  if (record.leftTopPos != 0) {
    return !MapManager::IsBuildOutOfMap(record.leftTopPos, row.buildingWidth, row.buildingHeight);
  }
  const MapPos place = MapManager::instance()->FindEmptyPos(QELCamera::instance()->GetCenter(),
                                                            row.buildingWidth, row.buildingHeight);
  record.leftTopPos = QELUtility::TwoDimenToOneDimen(place, OT_Building);
  return MapManager::CheckMapBorder(place);
}

Ref<WonderBuilding> WonderFactory::CreateWonder(const std::shared_ptr<WonderData>& record) {
  // A null record ends here too, so the overload for text needs no check of its own.
  const auto row = record ? record->DataConf() : nullptr;
  if (!row) return nullptr;
  // Has to be worked out before findPlace and the numbering below fill in the two fields.
  const bool isNew = record->leftTopPos == 0 || record->uniqueID == 0;
  const Node* original = mAtlasWonders ? mAtlasWonders->load<Node>(row->pfbName) : nullptr;
  if (!original) original = BuildingTemplates::of(*row);
  if (!original || !findPlace(*record, *row)) {
    Log::error("the wonder {} cannot be put down: {}", row->pfbName,
               original ? "the map has no place for it" : "it has no template");
    return nullptr;
  }
  if (record->uniqueID == 0) {
    record->uniqueID = sRefWonderUid + sWonderUid++;
  } else {
    // Keeps new ids clear of those that records bring along: id 5560 lifts the counter to at least
    // 6, so the next new wonder gets 5561 or more.
    sWonderUid = std::max(sWonderUid, record->uniqueID - sRefWonderUid + 1);
  }
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  auto* wonder = Node::instantiate(original, scene->root)->get<WonderBuilding>();
  // The record goes in first, because the state machine, the scene and the scripts get to see the
  // building right after.
  wonder->InitGift(record);
  if (isNew) wonder->Dirty(true);
  scene->AttachHomeStateMachine(wonder);
  scene->AddBuildToDict(wonder);
  QelCsProxy::Instance()->OnWonderCreated(wonder);
  return wonder;
}

void WonderFactory::Upgrade(int uid) {
  QelCsProxy::Instance()->CallModuleMethod(cLuaName, "Upgrade", {uid});
}

void WonderFactory::CompleteUpgrade(int uid) {
  QelCsProxy::Instance()->CallModuleMethod(cLuaName, "CompleteUpgrade", {uid});
}

}  // namespace QuvLua
