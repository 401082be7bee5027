/*
 * Sends a hero's id with the items to be used up, and parses the answer that the compound and star
 * requests share. Data parses once and keeps the record; UiHeroSouls picks from it what a window
 * should show.
 */
#include "heroes/data/ZVHeroDataEvent.h"

#include "game/QELUtility.h"
#include "heroes/data/HeroData.h"
#include "inventory/items/Consumable.h"
#include "net/requests/Reply.h"

namespace QuvData {

DESCRIBE(ServerHeroSoulData, BaseServerData) {
  FIELDS(hero, used_items, hero_soul_list, ui_hero_soul_list, res);
}

ServerHeroSoulData::SoulList ServerHeroSoulData::UiHeroSouls() const {
  // A list from the server wins even when it is empty.
  if (ui_hero_soul_list) return *ui_hero_soul_list;
  SoulList gained;
  for (const std::shared_ptr<Inv::HeroSoul>& soul : hero_soul_list) {
    if (soul->add_stack <= 0) continue;
    // The reply's soul keeps its full stack, so the number is changed on a copy: a stack of 30
    // with add_stack 5 is shown as 5.
    const auto copy = std::make_shared<Inv::HeroSoul>();
    QELUtility::CloneSameProperties(copy, soul);
    copy->stack = soul->add_stack;
    gained.push_back(copy);
  }
  return gained;
}

DESCRIBE(ZVHeroDataEvent, ZVSnsEvent) {}

void ZVHeroDataEvent::SetData(int heroId,
                              const std::vector<std::shared_ptr<Inv::Item>>& usedItems) {
  addJsonData("hero_id", heroId);
  addJsonData("used_items",
              VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(usedItems));
}

const std::shared_ptr<ServerHeroSoulData>& ZVHeroDataEvent::Data() {
  if (!mData) {
    mData = recordOf<ServerHeroSoulData>(RecvData());
    const std::shared_ptr<HeroData>& hero = mData->hero;
    // An id of -1 leaves objectID as it was parsed.
    if (hero && hero->hero_id != -1) hero->objectID = hero->hero_id;
  }
  return mData;
}

DESCRIBE(ZVHeroCompoundEvent, ZVHeroDataEvent) { CONSTANTS(api_name); }

DESCRIBE(ZVHeroUpgradeStarEvent, ZVHeroDataEvent) { CONSTANTS(api_name); }

}  // namespace QuvData
