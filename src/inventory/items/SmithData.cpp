/*
 * Works out what an item's smithing levels add in battle. SetSmithConf attaches the conf row for
 * the item's code; each level is then worth its smithing_rate as a percentage of that level's
 * max_val, and the sum goes into the one battle attribute that the conf names. Without a conf the
 * methods that need it fall back to hp, 0, -1 or null, so call SetSmithConf before trusting a
 * value. CopyProperties takes over the levels and leaves the conf as it was.
 */
#include "inventory/items/SmithData.h"

#include "config/items/ItemConfManager.h"
#include "config/items/SmithingConf.h"

namespace Inv {

DESCRIBE(SmithLevel) { FIELDS(smithing_level, smithing_rate, is_upgraded, is_show_upgrade_button); }

DESCRIBE(BattleSmithData) { FIELDS(armor, hp, damage, movement); }

DESCRIBE(SmithData) { FIELDS(item_guid, smith_levels); }

const BattleSmithData BattleSmithData::zero;

void SmithData::SetSmithConf(const std::string& item_code) {
  mSmConf = Conf::ItemConfManager::Instance()->GetSmithConf(item_code);
}

EConfig::Attrs SmithData::SmithAttr() const {
  return mSmConf ? mSmConf->att_type : EConfig::Attrs::hp;
}

int SmithData::AllowLevel() const { return mSmConf ? mSmConf->max_level : -1; }

std::shared_ptr<Conf::SmithingUpConf> SmithData::UpConf(int smLv) const {
  return mSmConf ? mSmConf->UpConf(smLv) : nullptr;
}

std::shared_ptr<SmithLevel> SmithData::GetSmLevelData(int level) const {
  return Conf::FirstRow(smith_levels, &SmithLevel::smithing_level, level);
}

int SmithData::GetSmLevelVal(const SmithLevel& lvDt) const {
  const auto row = UpConf(lvDt.smithing_level);
  if (!row) return 0;
  // Any rate above 99 gives the full max_val. Below that the fraction is dropped: rate 50 of
  // max_val 25 is 1250 / 100, which gives 12.
  return lvDt.smithing_rate > 99 ? row->max_val : lvDt.smithing_rate * row->max_val / 100;
}

int SmithData::GetSmLevelVal(int smLv) const {
  const auto level = GetSmLevelData(smLv);
  return level ? GetSmLevelVal(*level) : 0;
}

int SmithData::GetSmAttVal(EConfig::Attrs at) const {
  if (!mSmConf || mSmConf->att_type != at) return 0;
  int sum = 0;
  for (const auto& level : smith_levels) sum += GetSmLevelVal(*level);
  return sum;
}

int SmithData::MaxLevel() const {
  int reached = 0;
  for (const auto& level : smith_levels) {
    // The order of the levels does not matter, as a lower one never pulls the result down. An
    // upgraded level counts as the next: level 1 upgraded and level 2 not gives 2, and level 2
    // upgraded gives 3, unless max_level is lower. Without a conf the result is 0.
    if (level->smithing_level < reached) continue;
    reached = level->smithing_level + (level->is_upgraded > 0 ? 1 : 0);
  }
  return std::min(reached, mSmConf ? mSmConf->max_level : 0);
}

BattleSmithData SmithData::CalculateSmithData() const {
  BattleSmithData gained;
  const int value = GetSmAttVal(SmithAttr());
  switch (SmithAttr()) {
    case EConfig::Attrs::hp:
      gained.hp = value;
      break;
    case EConfig::Attrs::hit:
      gained.damage = value;
      break;
    case EConfig::Attrs::defense:
      gained.armor = value;
      break;
    case EConfig::Attrs::speed:
      gained.movement = float(value);
      break;
    // An attribute without a case above leaves the result all zero, even where the levels have a
    // value.
    default:
      break;
  }
  return gained;
}

}  // namespace Inv
