/*
 * Reads heroes, the level limits set by the town centre and the ratios for followers from one
 * message, and looks them up by hero or town level. The slot requirements take another way:
 * SlotUnlockReqs gets them from the gameplay constants through SlotConf.
 */
#include "config/units/HeroConfManager.h"

#include "config/core/GameplayConfManager.h"
#include "config/core/TableFile.h"
#include "config/units/HeroConf.h"

namespace Conf {

DESCRIBE(RestrictionConf) { FIELDS(cityLevel, heroLevel); }

DESCRIBE(HeroFollowRestrictionConf) { FIELDS(hero_id, hp_ratio, atk_ratio, battle_delay); }

DESCRIBE(SlotConf) { FIELDS(slotUnlockReqs); }

DESCRIBE(HeroConfManager, Conf::AConf) {}

void HeroConfManager::ParseServerConf(const std::string& bts) {
  const TableFile tables = DecodeTables(bts);
  CopyCombatDataToConfList<HeroUpgradeConf>(mHeroCfgs, RowsOf(tables, "cnf_client_heros"), {"id"},
                                            &HeroConfManager::CheckEnumKeyVal);
  mRstCfgs = ReadRows<RestrictionConf>(RowsOf(tables, "cnf_client_hero_restriction"));
  // Unlike the two tables above, this one may be absent from the message.
  ReadRowsIfThere(tables, "cnf_hero_follow_restriction", cnf_hero_follow_restriction);
}

std::shared_ptr<HeroConf> HeroConfManager::GetConf(QELObjectID id) {
  return Find<&HeroConf::id>(mHeroCfgs, id);
}

// This is the end of the hero's own level rows; the town centre's limit comes separately from
// GetMaxHeroLevel.
int HeroConfManager::GetMaxLevel(QELObjectID objectID) {
  const std::shared_ptr<HeroConf> hero = GetConf(objectID);
  return hero ? hero->upgradeData.highest() : 0;
}

// The town level needs a row of its own: one that is not listed gives 0, not the limit of the next
// lower level.
int HeroConfManager::GetMaxHeroLevel(int /*objID*/, int townLv) {
  const auto row = Find<&RestrictionConf::cityLevel>(mRstCfgs, townLv);
  return row ? row->heroLevel : 0;
}

// The row for -1 is only remembered during the search, so a hero's own row wins wherever it
// stands. With rows for -1 and then 5, hero 5 gets the second and hero 7 the first. Without either
// the result is null.
std::shared_ptr<HeroFollowRestrictionConf> HeroConfManager::GetFollowRestrictionConf(
    QELObjectID hid) {
  std::shared_ptr<HeroFollowRestrictionConf> others;
  for (const std::shared_ptr<HeroFollowRestrictionConf>& row : cnf_hero_follow_restriction) {
    if (row->hero_id == hid) return row;
    if (row->hero_id == -1) others = row;
  }
  return others;
}

const std::vector<int>& SlotConf::Requirements() const {
  return mRequirements.get([this] { return text::splitInts(slotUnlockReqs); });
}

const std::vector<int>& HeroConfManager::SlotUnlockReqs() {
  // Static because the caller receives a reference, which has to outlive this call.
  static const std::vector<int> none;  // the settings have not come yet
  const auto conf = GameplayConfManager::Instance()->GetConfig<SlotConf>();
  return conf ? conf->Requirements() : none;
}

}  // namespace Conf
