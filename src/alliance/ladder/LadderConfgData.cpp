/*
 * Finds the row of a level and names its ladder. The name hangs on ladder_level alone, so levels
 * of one ladder share it.
 */
#include "alliance/ladder/LadderConfgData.h"

#include "config/core/Rows.h"
#include "l10n/LangMappingKeys.h"

DESCRIBE(LadderConfig) {
  FIELDS(level, ladder_level, h_entry, h_min, h_max, bouns_att_gold, bouns_att_food,
         promotion_bonus, sub_level, icon_pic, icon_bg, icon_lv);
}

// With ladder_level 3 the text under the key Ladder_3 is looked up.
std::string LadderConfig::Name() const {
  return Conf::LangMappingKeys::GetString("Ladder_" + std::to_string(ladder_level));
}

DESCRIBE(LadderConfgData) { FIELDS(code, upward_configs); }

void LadderConfgData::Sort() { Conf::SortByLevel(upward_configs); }

// Gives 1, 0 or -1; comparing instead of subtracting can't overflow.
int LadderConfgData::ConfigComparer(const LadderConfig& a, const LadderConfig& b) {
  return (a.level > b.level) - (a.level < b.level);
}

std::shared_ptr<LadderConfig> LadderConfgData::GetConfig(int lv) const {
  return Conf::FirstRow(upward_configs, &LadderConfig::level, lv);
}

DESCRIBE(UpwardsStateData) { FIELDS(upward_level, last_upward_level, is_reward); }
