/*
 * Turns a blessing into the name, level and effect that are shown, mostly by finding its
 * configuration row through the item code. A blessing without a row gets an empty name and effect,
 * while its level needs no row. Experience comes from a second table, found by quality.
 */
#include "inventory/blessings/BlessingTexts.h"

#include "config/modes/BleesingConfigManager.h"
#include "config/modes/BlessingData.h"
#include "inventory/blessings/BlessingItemData.h"
#include "l10n/LangMappingKeys.h"

using Conf::BleesingConfigManager;
using Conf::LangMappingKeys;

std::shared_ptr<Conf::BlessingData> BlessingTexts::rowOf(const BlessingItemData& item) {
  return BleesingConfigManager::Instance()->GetHoroscopeData(item.item_code);
}

std::string BlessingTexts::nameOf(const BlessingItemData& item) {
  const auto row = rowOf(item);
  return row ? LangMappingKeys::GetString("BS_Name_" + row->ID) : "";
}

std::string BlessingTexts::levelOf(const BlessingItemData& item) {
  return text::format(LangMappingKeys::IET_PRE_LV(), {std::to_string(item.level)});
}

std::string BlessingTexts::effectOf(const BlessingItemData& item) {
  const auto row = rowOf(item);
  if (!row) return "";
  constexpr int givesExperience = 3;
  // Type 3 shows what it gives when taken in, read from column LV_EAT_1 of its quality whatever
  // its own level; others show the value at their level.
  const int value = row->type == givesExperience ? experience(item.quality, "LV_EAT_", 1)
                                                 : row->GetLevelVal(item.level);
  return text::format(LangMappingKeys::GetString("BS_Info_" + row->ID), {std::to_string(value)});
}

int BlessingTexts::experience(int quality, const std::string& column, int level) {
  const auto row = BleesingConfigManager::Instance()->GetExpData(quality);
  // The column is found by name, so "LV_EAT_" and 1 read LV_EAT_1.
  const Field* const field =
      row ? typeOf<Conf::BlessingExpData>().field(column + std::to_string(level)) : nullptr;
  return field ? field->get(row.get()).as<int>() : 0;
}
