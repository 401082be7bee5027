/*
 * Works out what a blessing is worth at a level, from a row with one column for each level.
 * GetTypeVal picks one of three value lists by type. Each list is gathered from its columns
 * through a Parsed member and read through atLevel. AntiTypeIsOk tells separately whether an
 * object is among the targets; the value getters do not check that.
 */
#include "config/modes/BlessingData.h"

#include "config/buildings/BuildingConf.h"

namespace Conf {

DESCRIBE(BlessingData) {
  FIELDS(ID, name, quality, type, sale, info, Category_1, lv_1, lv_2, lv_3, lv_4, lv_5, lv_6, lv_7,
         lv_8, lv_9, lv_10, lv_11, lv_12, lv_13, lv_14, lv_15, anti_types, anti_lv_1, anti_lv_2,
         anti_lv_3, anti_lv_4, anti_lv_5, anti_lv_6, anti_lv_7, anti_lv_8, anti_lv_9, anti_lv_10,
         anti_lv_11, anti_lv_12, anti_lv_13, anti_lv_14, anti_lv_15, anti_hp_lv_1, anti_hp_lv_2,
         anti_hp_lv_3, anti_hp_lv_4, anti_hp_lv_5, anti_hp_lv_6, anti_hp_lv_7, anti_hp_lv_8,
         anti_hp_lv_9, anti_hp_lv_10, anti_hp_lv_11, anti_hp_lv_12, anti_hp_lv_13, anti_hp_lv_14,
         anti_hp_lv_15, per);
}

// The type is the caller's, and the row's own type is not consulted. Any number besides 1, 2 and
// 3, even 0, ends up with the hit point values.
int BlessingData::GetTypeVal(int type, int lv) const {
  if (type == 1 || type == 2) return GetLevelVal(lv);
  return type == 3 ? GetAntiAtkVal(lv) : GetAntiHpVal(lv);
}

namespace {

// Must equal the number of columns in each list below, because atLevel takes its bound from here
// and not from the size of the vector.
constexpr int levels = 15;

// Levels count from 1 and the vector from 0: level 3 reads index 2, level 0 is taken as 1, and
// level 20 as 15.
int atLevel(const std::vector<int>& values, int lv) {
  return values[num::clamp(lv, 1, levels) - 1];
}

// An empty text is 0, and so is what is no number.
std::vector<int> numbersOf(const std::vector<std::string>& texts) {
  std::vector<int> numbers;
  for (const std::string& word : texts) {
    int number = 0;
    // A text that cannot be parsed still adds an entry. Leaving it out would move the values of
    // all later levels down by one.
    if (!text::parse(word, number)) number = 0;
    numbers.push_back(number);
  }
  return numbers;
}

}  // namespace

int BlessingData::GetLevelVal(int lv) const {
  return atLevel(lvs.get([this] {
    return std::vector<int>{lv_1, lv_2,  lv_3,  lv_4,  lv_5,  lv_6,  lv_7, lv_8,
                            lv_9, lv_10, lv_11, lv_12, lv_13, lv_14, lv_15};
  }),
                 lv);
}

int BlessingData::GetAntiAtkVal(int lv) const {
  return atLevel(mAntiAkts.get([this] {
    // The order of the columns ties a value to its level, so anti_lv_1 has to come first.
    return numbersOf({anti_lv_1, anti_lv_2, anti_lv_3, anti_lv_4, anti_lv_5, anti_lv_6, anti_lv_7,
                      anti_lv_8, anti_lv_9, anti_lv_10, anti_lv_11, anti_lv_12, anti_lv_13,
                      anti_lv_14, anti_lv_15});
  }),
                 lv);
}

int BlessingData::GetAntiHpVal(int lv) const {
  return atLevel(mAntiHps.get([this] {
    return numbersOf({anti_hp_lv_1, anti_hp_lv_2, anti_hp_lv_3, anti_hp_lv_4, anti_hp_lv_5,
                      anti_hp_lv_6, anti_hp_lv_7, anti_hp_lv_8, anti_hp_lv_9, anti_hp_lv_10,
                      anti_hp_lv_11, anti_hp_lv_12, anti_hp_lv_13, anti_hp_lv_14, anti_hp_lv_15});
  }),
                 lv);
}

bool BlessingData::AntiTypeIsOk(int id) const {
  const auto& types = mAntiTypes.get([this] { return BuildingConf::SplitIds(anti_types); });
  // An empty list of targets makes this false for every id.
  return std::ranges::count(types, id) > 0;
}

DESCRIBE(BlessingCategoryData) { FIELDS(QELObjectID, name, desc, Category); }

DESCRIBE(BlessingExpData) {
  FIELDS(quality, LV_1, LV_EAT_1, LV_PLAYER_1, LV_MAX_1, LV_2, LV_EAT_2, LV_PLAYER_2, LV_MAX_2,
         LV_3, LV_EAT_3, LV_PLAYER_3, LV_MAX_3, LV_4, LV_EAT_4, LV_PLAYER_4, LV_MAX_4, LV_5,
         LV_EAT_5, LV_PLAYER_5, LV_MAX_5, LV_6, LV_EAT_6, LV_PLAYER_6, LV_MAX_6, LV_7, LV_EAT_7,
         LV_PLAYER_7, LV_MAX_7, LV_8, LV_EAT_8, LV_PLAYER_8, LV_MAX_8, LV_9, LV_EAT_9, LV_PLAYER_9,
         LV_MAX_9, LV_10, LV_EAT_10, LV_PLAYER_10, LV_MAX_10, LV_11, LV_EAT_11, LV_PLAYER_11,
         LV_MAX_11, LV_12, LV_EAT_12, LV_PLAYER_12, LV_MAX_12, LV_13, LV_EAT_13, LV_PLAYER_13,
         LV_MAX_13, LV_14, LV_EAT_14, LV_PLAYER_14, LV_MAX_14, LV_15, LV_EAT_15, LV_PLAYER_15,
         LV_MAX_15);
}

DESCRIBE(GodData) { FIELDS(rank, name, icon, sale, sale2, sale_type1, sale_type2); }

}  // namespace Conf
