// Objects that the scripts drop somewhere on the player's base. The player pays to have one
// removed; the scripts hear when that begins and when it is done, and decide what it brings.
#pragma once

#include "core/patterns/Singleton.h"
#include "game/buildings/BuildingData.h"
#include "game/objects/QELObjectID.h"
#include "game/player/Resource.h"

class Bundle;

namespace QuvLua {

class LuaGiftBuilding;

struct LuaGiftFactory_GiftData : BuildingData {
  std::string name;
  std::string assetName;  // of its template
  float uiYOffset = 2.2f;
  int buildingWidth = 0, buildingHeight = 0;  // in cells for buildings
  int colliderWidth = 0, colliderHeight = 0;  // in cells for units
  // What removing it takes.
  int clearTimeHour = 0, clearTimeMinute = 0, clearTimeSecond = 0;
  Resource clearResource = RESOURCE_Gold;
  int clearCost = 0;

  LuaGiftFactory_GiftData() { objectID = BID_Gift; }
  DESCRIBED(LuaGiftFactory_GiftData)
};

class LuaGiftFactory : public Gof::Singleton<LuaGiftFactory> {
 public:
  using GiftData = LuaGiftFactory_GiftData;

  static constexpr const char* cLuaName = "LuaGiftFactory";  // the script module
  static constexpr const char* cAtlasName = "LuaAtlasGift";  // bundles
  static constexpr const char* cPfbName = "LuaPfbGift";
  static constexpr int sRefGiftUid = 6666;  // the first unique id

  // None when the text or the record does not describe a gift.
  Ref<LuaGiftBuilding> CreateGift(const std::string& json);
  Ref<LuaGiftBuilding> CreateGift(const std::string& json, const std::string& atlas,
                                  const std::string& pfb);
  Ref<LuaGiftBuilding> CreateGift(const std::shared_ptr<GiftData>& record);
  Ref<LuaGiftBuilding> CreateGift(const std::shared_ptr<GiftData>& record, const std::string& atlas,
                                  const std::string& pfb);

  // Tell the script module.
  void Upgrade(int uid);
  void CompleteUpgrade(int uid);

 private:
  int sGiftUid = 0;  // gifts made so far
  Ref<Bundle> mAtlasGift, mPfbGift;
  DESCRIBED(LuaGiftFactory)
};

}  // namespace QuvLua
