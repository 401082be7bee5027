/*
 * Declares the blessing manager, its place enum and its config records, tying the file-scope types
 * to the manager through aliases.
 */
#pragma once

/* These declarations come first because the aliases inside the manager name types that are defined
   further down. The enum's underlying type must be int in both places. */
enum class BlessingItemManager_ItemPlace : int;
struct BlessingItemManager_BlessingSettingConf;
struct BlessingItemManager_BuildingIgnoreConf;

/* The numbers are written out, so reordering the names does not change any value. */
enum class BlessingItemManager_ItemPlace : int {
  OnUI = 0,
  InBag = 1,
  InHero = 2,
  InArmy = 3,
  InBuilding = 4,
  Other = 5
};

struct BlessToBag {
  DESCRIBED(BlessToBag)
};

struct BlessingItemManager {
  using ItemPlace = BlessingItemManager_ItemPlace;
  using BlessingSettingConf = BlessingItemManager_BlessingSettingConf;
  using BuildingIgnoreConf = BlessingItemManager_BuildingIgnoreConf;
  DESCRIBED(BlessingItemManager)
};

struct BlessingItemManager_BlessingSettingConf {
  DESCRIBED(BlessingItemManager_BlessingSettingConf)
};

struct BlessingItemManager_BuildingIgnoreConf {
  DESCRIBED(BlessingItemManager_BuildingIgnoreConf)
};

struct BlessingSwith {
  DESCRIBED(BlessingSwith)
};
