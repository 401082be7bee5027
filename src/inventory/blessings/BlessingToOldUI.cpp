/*
 * Writes the bonuses of blessings in green behind the values that older information panels already
 * show. Each public method picks the labels of one panel, and a Bonus asks BlessingItemManager for
 * the value and builds the text. Labels are added to, not rewritten, so the panel must fill them
 * first, and a second call without that adds the bonus twice.
 */
#include "inventory/blessings/BlessingToOldUI.h"

#include "base_ui/building_info/BuildingInfoAttriBar.h"
#include "base_ui/training/TrainingInfoUI.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "heroes/screens/HeroInfoUI.h"
#include "inventory/blessings/BlessingItemManager.h"

namespace {

using ItemPlace = BlessingItemManager::ItemPlace;

constexpr int attack = 1, hitPoints = 2;  // kinds of bonuses

struct Bonus {
  int target;
  ItemPlace place;
  int kind;

  // In green; empty when there is none.
  std::string suffix(const std::string& before, const std::string& after) const {
    BlessingItemManager& blessings = *BlessingItemManager::Instance();
    const std::string id = std::to_string(target);
    const std::string value = blessings.GetItemInfo(id, place, kind);
    if (value.empty()) return "";
    const bool percent = blessings.GetItemPre(id, place, kind) == "1";
    // A value of 15 in percent between "(+" and ")" becomes "[00FF00](+15%)". The colour is not
    // ended, so this must stay the last part of the label.
    return "[00FF00]" + before + value + (percent ? "%" : "") + after;
  }
};

void append(Label& label, const std::string& suffix) {
  if (suffix.empty()) return;
  // Without markup the colour code would show as plain text; labels without a bonus keep their
  // setting.
  label.markup = true;
  label.text(label.text() + suffix);
}

}  // namespace

DESCRIBE(BlessingToOldUI, Component) {}

void BlessingToOldUI::addToBuildingInfo(int uid, const std::string& hpIcon,
                                        const std::string& attackIcon) {
  for (BuildingInfoAttriBar* const bar : node().allBelow<BuildingInfoAttriBar>()) {
    const std::string& icon = bar->icon->picture();
    // The picture of the icon is the only sign of what a bar shows. Bars with other icons stay as
    // they are, and attack wins if both names are equal.
    if (icon != hpIcon && icon != attackIcon) continue;
    const Bonus bonus{uid, ItemPlace::InBuilding, icon == attackIcon ? attack : hitPoints};
    append(*bar->description, bonus.suffix("    ( + ", " )"));
  }
}

void BlessingToOldUI::addToSoldierInfo(int objectId) {
  const auto* const panel = get<TrainingInfoUI>();
  append(*panel->m_Damage, Bonus{objectId, ItemPlace::InArmy, attack}.suffix("    ( + ", " )"));
  append(*panel->m_Hp, Bonus{objectId, ItemPlace::InArmy, hitPoints}.suffix("    ( + ", " )"));
}

void BlessingToOldUI::addToHeroInfo(int objectId) {
  const auto* const panel = get<HeroInfoUI>();
  append(*panel->damageAppend, Bonus{objectId, ItemPlace::InHero, attack}.suffix("(+", ")"));
  append(*panel->hpAppend, Bonus{objectId, ItemPlace::InHero, hitPoints}.suffix("(+", ")"));
}
