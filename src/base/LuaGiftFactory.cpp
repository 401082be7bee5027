/*
 * Describes a gift record and the factory that makes gift buildings from it. A gift starts from a
 * JSON string or a ready record, each with or without an atlas and a pfb string, which gives four
 * CreateGift overloads. Upgrades are addressed by uid instead of by object.
 */
#include "base/LuaGiftFactory.h"

#include "base/LuaGiftBuilding.h"

namespace QuvLua {

DESCRIBE(LuaGiftFactory::GiftData, BuildingData) {
  // The building and its collider have separate widths and heights, so one can be changed without
  // the other.
  FIELDS(name, assetName, uiYOffset, buildingWidth, buildingHeight, colliderWidth, colliderHeight,
         clearTimeHour, clearTimeMinute, clearTimeSecond, clearResource, clearCost);
}

DESCRIBE(LuaGiftFactory, Object) {
  FUNCTIONS(Instance, Upgrade, CompleteUpgrade);
  // CreateGift is overloaded, so the name alone does not pick a function and each line spells out
  // a full signature. Another overload would need its own line.
  FUNCTION(CreateGift, Ref<LuaGiftBuilding>(const std::string&));
  FUNCTION(CreateGift,
           Ref<LuaGiftBuilding>(const std::string&, const std::string&, const std::string&));
  FUNCTION(CreateGift, Ref<LuaGiftBuilding>(const std::shared_ptr<GiftData>&));
  FUNCTION(CreateGift, Ref<LuaGiftBuilding>(const std::shared_ptr<GiftData>&, const std::string&,
                                            const std::string&));
}

Ref<LuaGiftBuilding> LuaGiftFactory::CreateGift(const std::string& /*json*/) { NOT_BUILT(); }

// All three arguments are strings, so the compiler accepts them in any order; keep to json, atlas,
// pfb.
Ref<LuaGiftBuilding> LuaGiftFactory::CreateGift(const std::string& /*json*/,
                                                const std::string& /*atlas*/,
                                                const std::string& /*pfb*/) {
  NOT_BUILT();
}

Ref<LuaGiftBuilding> LuaGiftFactory::CreateGift(const std::shared_ptr<GiftData>& /*record*/) {
  NOT_BUILT();
}

Ref<LuaGiftBuilding> LuaGiftFactory::CreateGift(const std::shared_ptr<GiftData>& /*record*/,
                                                const std::string& /*atlas*/,
                                                const std::string& /*pfb*/) {
  NOT_BUILT();
}

void LuaGiftFactory::Upgrade(int /*uid*/) { NOT_BUILT(); }

void LuaGiftFactory::CompleteUpgrade(int /*uid*/) { NOT_BUILT(); }

}  // namespace QuvLua
