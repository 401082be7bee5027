// Blessings, which heroes, troops and buildings wear: what each one does at each of its levels, who
// can wear it, how it grows, and the gods who grant it.
#pragma once

#include "config/core/Rows.h"

enum QELObjectID : int;

namespace Conf {

struct BlessingData {
  std::string ID;  // the item code
  std::string name;
  int quality = 0;
  int type = 0;  // nobody wears two of one type
  int sale = 0;
  std::string info;
  std::string Category_1;
  int lv_1 = 0, lv_2 = 0, lv_3 = 0, lv_4 = 0, lv_5 = 0, lv_6 = 0, lv_7 = 0, lv_8 = 0, lv_9 = 0,
      lv_10 = 0, lv_11 = 0, lv_12 = 0, lv_13 = 0, lv_14 = 0, lv_15 = 0;
  std::string anti_types;  // object ids that the values below work against
  std::string anti_lv_1, anti_lv_2, anti_lv_3, anti_lv_4, anti_lv_5, anti_lv_6, anti_lv_7,
      anti_lv_8, anti_lv_9, anti_lv_10, anti_lv_11, anti_lv_12, anti_lv_13, anti_lv_14, anti_lv_15;
  std::string anti_hp_lv_1, anti_hp_lv_2, anti_hp_lv_3, anti_hp_lv_4, anti_hp_lv_5, anti_hp_lv_6,
      anti_hp_lv_7, anti_hp_lv_8, anti_hp_lv_9, anti_hp_lv_10, anti_hp_lv_11, anti_hp_lv_12,
      anti_hp_lv_13, anti_hp_lv_14, anti_hp_lv_15;
  int per = 1;  // 1: the values of the levels are percentages

  // By type: 1 and 2 have values by level, 3 attack, all others hit points against chosen targets.
  int GetTypeVal(int type, int lv) const;
  int GetLevelVal(int lv) const;
  int GetAntiAtkVal(int lv) const;
  int GetAntiHpVal(int lv) const;
  bool AntiTypeIsOk(int id) const;

 private:
  Parsed<std::vector<int>> lvs, mAntiAkts, mAntiHps;
  Parsed<std::vector<QELObjectID>> mAntiTypes;
  DESCRIBED(BlessingData)
};

// One kind of object that can wear the blessings of a category.
struct BlessingCategoryData {
  int QELObjectID = 0;
  std::string name, desc;
  std::string Category;
  DESCRIBED(BlessingCategoryData)
};

// Experience by quality: of each level, and what a blessing of that level gives to the one it is
// merged into (EAT).
struct BlessingExpData {
  int quality = 0;
  int LV_1 = 0, LV_EAT_1 = 0, LV_PLAYER_1 = 0, LV_MAX_1 = 0;
  int LV_2 = 0, LV_EAT_2 = 0, LV_PLAYER_2 = 0, LV_MAX_2 = 0;
  int LV_3 = 0, LV_EAT_3 = 0, LV_PLAYER_3 = 0, LV_MAX_3 = 0;
  int LV_4 = 0, LV_EAT_4 = 0, LV_PLAYER_4 = 0, LV_MAX_4 = 0;
  int LV_5 = 0, LV_EAT_5 = 0, LV_PLAYER_5 = 0, LV_MAX_5 = 0;
  int LV_6 = 0, LV_EAT_6 = 0, LV_PLAYER_6 = 0, LV_MAX_6 = 0;
  int LV_7 = 0, LV_EAT_7 = 0, LV_PLAYER_7 = 0, LV_MAX_7 = 0;
  int LV_8 = 0, LV_EAT_8 = 0, LV_PLAYER_8 = 0, LV_MAX_8 = 0;
  int LV_9 = 0, LV_EAT_9 = 0, LV_PLAYER_9 = 0, LV_MAX_9 = 0;
  int LV_10 = 0, LV_EAT_10 = 0, LV_PLAYER_10 = 0, LV_MAX_10 = 0;
  int LV_11 = 0, LV_EAT_11 = 0, LV_PLAYER_11 = 0, LV_MAX_11 = 0;
  int LV_12 = 0, LV_EAT_12 = 0, LV_PLAYER_12 = 0, LV_MAX_12 = 0;
  int LV_13 = 0, LV_EAT_13 = 0, LV_PLAYER_13 = 0, LV_MAX_13 = 0;
  int LV_14 = 0, LV_EAT_14 = 0, LV_PLAYER_14 = 0, LV_MAX_14 = 0;
  int LV_15 = 0, LV_EAT_15 = 0, LV_PLAYER_15 = 0, LV_MAX_15 = 0;
  DESCRIBED(BlessingExpData)
};

struct GodData {
  int rank = 0;
  std::string name;  // a text key
  std::string icon;
  int sale = -1;        // price of a blessing
  int sale2 = -1;       // price of a summon, in diamonds
  int sale_type1 = -1;  // the Resource that is paid for a blessing
  int sale_type2 = -1;  // below 0 there is no summon
  DESCRIBED(GodData)
};

}  // namespace Conf
