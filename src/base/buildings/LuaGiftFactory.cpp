/*
 * Makes gift buildings for the scripts and passes news of them back. The CreateGift overloads
 * narrow down to the last one, which takes a record and two bundle names, finds a template and a
 * place, fills in the record and hands it to a new LuaGiftBuilding. That building later calls
 * Upgrade and CompleteUpgrade, which go to the script module with the gift's uid.
 */
#include "base/buildings/LuaGiftFactory.h"

#include "base/buildings/LuaGiftBuilding.h"
#include "base/scene/BuildSceneManager.h"
#include "engine/object/Node.h"
#include "engine/store/Bundle.h"
#include "game/QELUtility.h"
#include "game/map/MapManager.h"
#include "game/scenes/QELCamera.h"
#include "scripting/QelCsProxy.h"
#include "scripting/SkrelAssetbundleManager.h"

namespace QuvLua {

DESCRIBE(LuaGiftFactory::GiftData, BuildingData) {
  FIELDS(name, assetName, uiYOffset, buildingWidth, buildingHeight, colliderWidth, colliderHeight,
         clearTimeHour, clearTimeMinute, clearTimeSecond, clearResource, clearCost);
}

DESCRIBE(LuaGiftFactory, Object) {
  FUNCTIONS(Instance, Upgrade, CompleteUpgrade);
  // The overloads share one name, so each is registered with its full signature.
  FUNCTION(CreateGift, Ref<LuaGiftBuilding>(const std::string&));
  FUNCTION(CreateGift,
           Ref<LuaGiftBuilding>(const std::string&, const std::string&, const std::string&));
  FUNCTION(CreateGift, Ref<LuaGiftBuilding>(const std::shared_ptr<GiftData>&));
  FUNCTION(CreateGift, Ref<LuaGiftBuilding>(const std::shared_ptr<GiftData>&, const std::string&,
                                            const std::string&));
}

Ref<LuaGiftBuilding> LuaGiftFactory::CreateGift(const std::string& json) {
  return CreateGift(json, cAtlasName, cPfbName);
}

Ref<LuaGiftBuilding> LuaGiftFactory::CreateGift(const std::string& json, const std::string& atlas,
                                                const std::string& pfb) {
  return CreateGift(QELUtility::ParseJsonObject<GiftData>(json), atlas, pfb);
}

Ref<LuaGiftBuilding> LuaGiftFactory::CreateGift(const std::shared_ptr<GiftData>& record) {
  return CreateGift(record, cAtlasName, cPfbName);
}

Ref<LuaGiftBuilding> LuaGiftFactory::CreateGift(const std::shared_ptr<GiftData>& record,
                                                const std::string& atlas, const std::string& pfb) {
  // Gifts need a build scene; without one, or without a record, nothing is made.
  const Ref<BuildSceneManager> scene = QELCamera::instance()->buildSceneManager();
  if (!record || !scene) return nullptr;
  // The bundles are loaded at the first gift and kept. While the atlas is held, later calls use
  // these two whatever names they pass.
  if (!mAtlasGift) {
    auto* bundles = SkrelFramework::SkrelAssetbundleManager::Instance();
    mAtlasGift = bundles->LoadBundle(atlas);
    mPfbGift = bundles->LoadBundle(pfb);
  }
  const Node* original = mPfbGift ? mPfbGift->load<Node>(record->assetName) : nullptr;
  // The search starts from a random cell, which scatters the gifts. Its answer may lie off the
  // map, so the border is checked below.
  const MapPos place =
      MapManager::instance()->FindEmptyPos({Random::between(1, 41), Random::between(1, 41)},
                                           record->buildingWidth, record->buildingHeight);
  const bool fits =
      record->buildingWidth > 0 && record->buildingHeight > 0 && MapManager::CheckMapBorder(place);
  if (!original || !fits) {
    Log::error("the gift {} cannot be put down: {}", record->assetName,
               original ? "the base has no place for it" : "it has no template");
    return nullptr;
  }
  // Place and id go into the record before InitGift, which reads both.
  record->leftTopPos = QELUtility::TwoDimenToOneDimen(place, OT_Building);
  // The counter grows with each try, so a taken id is skipped: if 6666 is in the scene, the next
  // try is 6667.
  do {
    record->uniqueID = sRefGiftUid + sGiftUid++;
  } while (scene->GetObjectFromID(record->uniqueID, false));
  auto* gift = Node::instantiate(original, scene->root)->get<LuaGiftBuilding>();
  gift->InitGift(record);
  // The gift joins the scene's state machines and lists after InitGift has given it its uID and
  // state.
  scene->AttachHomeStateMachine(gift);
  scene->AddBuildToDict(gift);
  return gift;
}

void LuaGiftFactory::Upgrade(int uid) {
  QelCsProxy::Instance()->CallModuleMethod(cLuaName, "Upgrade", {uid});
}

void LuaGiftFactory::CompleteUpgrade(int uid) {
  QelCsProxy::Instance()->CallModuleMethod(cLuaName, "CompleteUpgrade", {uid});
}

}  // namespace QuvLua
