#include "heroes/data/ZVHeroDataEvent.h"

namespace QuvData {

DESCRIBE(ServerHeroSoulData, BaseServerData) {
  FIELDS(hero, used_items, hero_soul_list, ui_hero_soul_list, res);
}

ServerHeroSoulData::SoulList ServerHeroSoulData::UiHeroSouls() const { NOT_BUILT(); }

DESCRIBE(ZVHeroDataEvent, ZVSnsEvent) {}

void ZVHeroDataEvent::SetData(int /*heroId*/,
                              const std::vector<std::shared_ptr<Inv::Item>>& /*usedItems*/) {
  NOT_BUILT();
}

const std::shared_ptr<ServerHeroSoulData>& ZVHeroDataEvent::Data() { NOT_BUILT(); }

DESCRIBE(ZVHeroCompoundEvent, ZVHeroDataEvent) { CONSTANTS(api_name); }

DESCRIBE(ZVHeroUpgradeStarEvent, ZVHeroDataEvent) { CONSTANTS(api_name); }

}  // namespace QuvData
