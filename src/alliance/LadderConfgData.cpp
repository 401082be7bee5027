/*
 * Describes the ladder's configuration rows, the table that holds them and the player's ladder
 * state. The table looks rows up by level and has its own comparer for sorting.
 */
#include "alliance/LadderConfgData.h"

DESCRIBE(LadderConfig) {
  FIELDS(level, ladder_level, h_entry, h_min, h_max, bouns_att_gold, bouns_att_food,
         promotion_bonus, sub_level, icon_pic, icon_bg, icon_lv);
}

std::string LadderConfig::Name() const { NOT_BUILT(); }

DESCRIBE(LadderConfgData) { FIELDS(code, upward_configs); }

void LadderConfgData::Sort() { NOT_BUILT(); }

int LadderConfgData::ConfigComparer(const LadderConfig& /*a*/, const LadderConfig& /*b*/) {
  NOT_BUILT();
}

std::shared_ptr<LadderConfig> LadderConfgData::GetConfig(int /*lv*/) const { NOT_BUILT(); }

// Keeps the current and the last level side by side, so a rise or a fall can be told from one
// record.
DESCRIBE(UpwardsStateData) { FIELDS(upward_level, last_upward_level, is_reward); }
