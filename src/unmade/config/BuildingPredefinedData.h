// Built-in values of the buildings, one record for each kind with one more for each of its levels.
// The game itself reads the configuration tables.
#pragma once

#include "config/buildings/ProType.h"
#include "engine/store/DataAsset.h"
#include "game/player/Resource.h"

// Declared only, which is enough for the shared pointers below. Code that reads the members of
// such a kind has to include its own header, as BuildDict does to reach upgradeData.
struct DefencePredefinedData;
struct EmpireCastlePredefinedData;
struct GuaridianEaglePredefinedData;
struct HellTowerPredefinedData;
struct TrapPredefinedData;
struct TrapTimePredefinedData;

// What a level of any building has. The level number is not stored: it is the index in
// upgradeData, counted from 0. The build time is split over four separate fields, from days down
// to seconds.
struct BuildingUpgradePredefinedData {
  int buildTimeMinute = 0, buildTimeSecond = 0;
  int townCenterLevel = 0;
  int hitPoints = 0, buildCost = 0;
  int buildTimeDay = 0, buildTimeHour = 0;

  // Levels of all types are handed out as pointers to this base, so it needs a virtual destructor.
  virtual ~BuildingUpgradePredefinedData() = default;
  // Called for each level by BuildingPredefinedData::refresh; a level type overrides it if it has
  // something to update.
  virtual void refresh() {}
  DESCRIBED(BuildingUpgradePredefinedData)
};

// Holds pointers, so BuildDict can put the same level objects into its own lists, and a change to
// one is seen through both.
template <class T>
using LevelData = Array<std::shared_ptr<T>>;  // by level

// What a building has whatever its level. It has no upgradeData, because the element type differs
// from kind to kind; code that has only this base gets the levels through GetUpgradeData.
struct BuildingBasePredefinedData {
  // Overwritten with the dictionary key by BuildingPredefinedData::refresh.
  int id = 0;
  std::string name;
  float uiYOffset = 0;
  Resource buildResource = RESOURCE_Gold;
  int buildingWidth = 0, buildingHeight = 0;  // in cells for buildings
  int colliderWidth = 0, colliderHeight = 0;  // in cells for units
  int colliderCenterX = 0, colliderCenterY = 0;
  int destoryRate = 1;
  Conf::ProType proType = Conf::ProType::None;

  // The only virtual function here, and so also what allows a dynamic cast from the base that
  // GetData returns to the kind itself.
  virtual ~BuildingBasePredefinedData() = default;
  DESCRIBED(BuildingBasePredefinedData)
};

// Has a limit for each of the two resources, where the levels of a storage have a single one.
struct TownCenterUpgradePredefinedData : BuildingUpgradePredefinedData {
  int m_maxStoredGold = 0, m_maxStoredFood = 0;
  int maxStoredGold() const { return m_maxStoredGold; }
  int maxStoredFood() const { return m_maxStoredFood; }
  DESCRIBED(TownCenterUpgradePredefinedData)
};
struct TownCenterPredefinedData : BuildingBasePredefinedData {
  LevelData<TownCenterUpgradePredefinedData> upgradeData;
  DESCRIBED(TownCenterPredefinedData)
};

// Adds nothing to the base, but gives the levels of a hut a type of their own.
struct HutUpgradePredefinedData : BuildingUpgradePredefinedData {
  DESCRIBED(HutUpgradePredefinedData)
};
struct HutPredefinedData : BuildingBasePredefinedData {
  // Belongs to the hut as a whole and not to a level, so it is not reached through GetUpgradeData.
  Array<int> gemNeed;
  LevelData<HutUpgradePredefinedData> upgradeData;
  DESCRIBED(HutPredefinedData)
};

// Production depends on the level, so it is here and not in BarrackPredefinedData.
struct BarrackUpgradePredefinedData : BuildingUpgradePredefinedData {
  int m_unitProduction = 0;
  int unitProduction() const { return m_unitProduction; }
  DESCRIBED(BarrackUpgradePredefinedData)
};
struct BarrackPredefinedData : BuildingBasePredefinedData {
  LevelData<BarrackUpgradePredefinedData> upgradeData;
  DESCRIBED(BarrackPredefinedData)
};

struct DarkOilUpgradePredefinedData : BuildingUpgradePredefinedData {
  int m_unitProduction = 0;
  int unitProduction() const { return m_unitProduction; }
  DESCRIBED(DarkOilUpgradePredefinedData)
};
struct DarkOilPredefinedData : BuildingBasePredefinedData {
  LevelData<DarkOilUpgradePredefinedData> upgradeData;
  DESCRIBED(DarkOilPredefinedData)
};

// The limit alone; which resource it applies to is said once for all levels, in
// StoragePredefinedData.
struct StorageUpgradePredefinedData : BuildingUpgradePredefinedData {
  int m_maxStored = 0;
  int maxStored() const { return m_maxStored; }
  DESCRIBED(StorageUpgradePredefinedData)
};
// Serves goldStorage, barn, ironStorage and gemBox, which differ in their values and not in their
// type.
struct StoragePredefinedData : BuildingBasePredefinedData {
  // Gold unless the record says otherwise, so a storage for another resource has to set it.
  Resource storageResource = RESOURCE_Gold;
  LevelData<StorageUpgradePredefinedData> upgradeData;
  DESCRIBED(StoragePredefinedData)
};

struct VaultpgradePredefinedData : BuildingUpgradePredefinedData {
  int m_maxStored = 0;
  int maxStored() const { return m_maxStored; }
  DESCRIBED(VaultpgradePredefinedData)
};
// Like a storage, with a return rate that is the same at each level while the limit grows with the
// level records.
struct VaultPredefinedData : BuildingBasePredefinedData {
  Resource storageResource = RESOURCE_Gold;
  float m_returnRate = 0;
  LevelData<VaultpgradePredefinedData> upgradeData;
  float returnRate() const { return m_returnRate; }
  DESCRIBED(VaultPredefinedData)
};

struct ShrineUpgradePredefinedData : BuildingUpgradePredefinedData {
  DESCRIBED(ShrineUpgradePredefinedData)
};
struct ShrinePredefinedData : BuildingBasePredefinedData {
  LevelData<ShrineUpgradePredefinedData> upgradeData;
  DESCRIBED(ShrinePredefinedData)
};

struct SmithypgradePredefinedData : BuildingUpgradePredefinedData {
  DESCRIBED(SmithypgradePredefinedData)
};
struct SmithyPredefinedData : BuildingBasePredefinedData {
  LevelData<SmithypgradePredefinedData> upgradeData;
  DESCRIBED(SmithyPredefinedData)
};

// Unlike most level types with a value of their own, this one has no accessor; the field is read
// directly.
struct AlchemyUpgradePredefinedData : BuildingUpgradePredefinedData {
  int m_housingSpace = 0;
  DESCRIBED(AlchemyUpgradePredefinedData)
};
struct AlchemyPredefinedData : BuildingBasePredefinedData {
  LevelData<AlchemyUpgradePredefinedData> upgradeData;
  DESCRIBED(AlchemyPredefinedData)
};

// Uses the common level type directly, as a wall level has no values of its own. The collector,
// camp, laboratory and ship below do the same.
struct WallPredefinedData : BuildingBasePredefinedData {
  LevelData<BuildingUpgradePredefinedData> upgradeData;
  DESCRIBED(WallPredefinedData)
};

// Serves both goldMine and farm. There is no field for what is collected, so the two are told
// apart by their id.
struct CollectorPredefinedData : BuildingBasePredefinedData {
  LevelData<BuildingUpgradePredefinedData> upgradeData;
  DESCRIBED(CollectorPredefinedData)
};
struct MilitaryCampPredefinedData : BuildingBasePredefinedData {
  LevelData<BuildingUpgradePredefinedData> upgradeData;
  DESCRIBED(MilitaryCampPredefinedData)
};
struct LaboratoryPredefinedData : BuildingBasePredefinedData {
  LevelData<BuildingUpgradePredefinedData> upgradeData;
  DESCRIBED(LaboratoryPredefinedData)
};

// Both values change with the level and add to the common ones.
struct ArchUpgradePredefinedData : BuildingUpgradePredefinedData {
  int m_dailyReward = 0, m_heroHpBonus = 0;
  int dailyReward() const { return m_dailyReward; }
  int heroHpBonus() const { return m_heroHpBonus; }
  DESCRIBED(ArchUpgradePredefinedData)
};

struct ArchPredefinedData : BuildingBasePredefinedData {
  LevelData<ArchUpgradePredefinedData> upgradeData;
  DESCRIBED(ArchPredefinedData)
};

struct VipShipPredefinedData : BuildingBasePredefinedData {
  LevelData<BuildingUpgradePredefinedData> upgradeData;
  DESCRIBED(VipShipPredefinedData)
};

struct RallyPointUpgradePredefinedData : BuildingUpgradePredefinedData {
  DESCRIBED(RallyPointUpgradePredefinedData)
};

struct RallyPointPredefinedData : BuildingBasePredefinedData {
  float attackRange = 0;
  // Held by value and not by pointer, unlike the lists of the kinds above. BuildDict makes
  // pointers into this array, so it must not grow or shrink once that has run.
  Array<RallyPointUpgradePredefinedData> upgradeData;
  DESCRIBED(RallyPointPredefinedData)
};

// One pointer for each kind of building. A null one means no values, and BuildDict skips it. The
// lookups work on dictionaries made from these members, so replacing a member after the first
// lookup has no effect on them.
struct BuildingPredefinedData : DataAsset {
  std::shared_ptr<TownCenterPredefinedData> townCenter;
  std::shared_ptr<CollectorPredefinedData> goldMine;
  std::shared_ptr<StoragePredefinedData> goldStorage;
  std::shared_ptr<CollectorPredefinedData> farm;
  std::shared_ptr<StoragePredefinedData> barn;
  std::shared_ptr<BarrackPredefinedData> barrack;
  std::shared_ptr<MilitaryCampPredefinedData> militaryCamp;
  std::shared_ptr<DefencePredefinedData> archerTower;
  std::shared_ptr<WallPredefinedData> wall;
  std::shared_ptr<EmpireCastlePredefinedData> empireCastle;
  std::shared_ptr<LaboratoryPredefinedData> laboratory;
  std::shared_ptr<DefencePredefinedData> fireBombard;
  std::shared_ptr<HutPredefinedData> hut;
  std::shared_ptr<DefencePredefinedData> ballistaTower, jupiterStatue, vulcanStatue, antiAirTower;
  std::shared_ptr<ShrinePredefinedData> shrine;
  // Each trap is followed by its timed form, a record of another type with an id of its own: 701
  // for trapper and 751 for trapperTime.
  std::shared_ptr<TrapPredefinedData> trapper;
  std::shared_ptr<TrapTimePredefinedData> trapperTime;
  std::shared_ptr<TrapPredefinedData> bomb;
  std::shared_ptr<TrapTimePredefinedData> bombTime;
  std::shared_ptr<TrapPredefinedData> bigBomb;
  std::shared_ptr<TrapTimePredefinedData> bigBombTime;
  std::shared_ptr<TrapPredefinedData> goldenBomb;
  std::shared_ptr<TrapTimePredefinedData> goldenBombTime;
  std::shared_ptr<TrapPredefinedData> fireworkBomb;
  std::shared_ptr<TrapTimePredefinedData> fireworkBombTime;
  std::shared_ptr<TrapPredefinedData> gFireworkBomb;
  std::shared_ptr<TrapTimePredefinedData> gFireworkBombTime;
  std::shared_ptr<StoragePredefinedData> gemBox;
  std::shared_ptr<RallyPointPredefinedData> rallyPoint;
  std::shared_ptr<SmithyPredefinedData> smithy;
  std::shared_ptr<VaultPredefinedData> vault;
  std::shared_ptr<ArchPredefinedData> arch;
  std::shared_ptr<AlchemyPredefinedData> alchemy;
  std::shared_ptr<VipShipPredefinedData> ship;
  std::shared_ptr<DarkOilPredefinedData> darkOil;
  std::shared_ptr<StoragePredefinedData> ironStorage;
  std::shared_ptr<HellTowerPredefinedData> hellTower;
  std::shared_ptr<GuaridianEaglePredefinedData> guardianEagle;

  // Not const, as it may have to fill the dictionaries first.
  std::shared_ptr<BuildingBasePredefinedData> GetData(int objectID);
  // A level outside the list is moved to the nearest one that exists; null means that the kind is
  // unknown or has no levels.
  std::shared_ptr<BuildingUpgradePredefinedData> GetUpgradeData(int objectID, int level);
  // Const, so it cannot fill the dictionaries and relies on an earlier call of one that does.
  int GetMaxLevel(int objectID) const;
  const Dictionary<int, std::shared_ptr<BuildingBasePredefinedData>>& BuildDict();
  // To be called again if the records are replaced by others only after the dictionaries are
  // renewed, since it visits what they hold.
  void refresh();

 private:
  // Both are made when they are first asked for.
  Dictionary<int, std::shared_ptr<BuildingBasePredefinedData>> mDict;
  // Lists of base pointers, so that levels of all kinds can be looked up in the same way. Filled
  // in the same pass as mDict, whose being empty stands for both.
  Dictionary<int, std::vector<std::shared_ptr<BuildingUpgradePredefinedData>>> mDictUpgrade;
  DESCRIBED(BuildingPredefinedData)
};
