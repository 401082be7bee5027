/*
 * Registers the fields of the building records and finds buildings and their levels by object id.
 * BuildDict goes through the named members once and fills two dictionaries together, one with the
 * kinds and one with the levels of each kind. GetData and GetUpgradeData call it themselves, while
 * GetMaxLevel reads what is already there and so needs one of the others to have run. After
 * loading, refresh writes the ids back into the records and lets each level update itself.
 */
#include "unmade/config/BuildingPredefinedData.h"

#include "core/logs/ZVGdb.h"
#include "game/objects/QELObjectID.h"
#include "unmade/config/DefencePredefinedData.h"
#include "unmade/config/EmpireCastlePredefinedData.h"
#include "unmade/config/GuaridianEaglePredefinedData.h"
#include "unmade/config/HellTowerPredefinedData.h"
#include "unmade/config/TrapPredefinedData.h"

// Fields shared by the levels of all kinds. The descriptions below name this type as their base
// and list only what they add.
DESCRIBE(BuildingUpgradePredefinedData) {
  FIELDS(buildTimeMinute, buildTimeSecond, townCenterLevel, hitPoints, buildCost, buildTimeDay,
         buildTimeHour);
}

DESCRIBE(BuildingBasePredefinedData) {
  FIELDS(id, name, uiYOffset, buildResource, buildingWidth, buildingHeight, colliderWidth,
         colliderHeight, colliderCenterX, colliderCenterY, destoryRate, proType);
}

DESCRIBE(TownCenterUpgradePredefinedData, BuildingUpgradePredefinedData) {
  FIELDS(m_maxStoredGold, m_maxStoredFood);
}

DESCRIBE(TownCenterPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

// Adds no fields; a hut level has just those of the base.
DESCRIBE(HutUpgradePredefinedData, BuildingUpgradePredefinedData) {}

DESCRIBE(HutPredefinedData, BuildingBasePredefinedData) { FIELDS(gemNeed, upgradeData); }

DESCRIBE(BarrackUpgradePredefinedData, BuildingUpgradePredefinedData) { FIELDS(m_unitProduction); }

DESCRIBE(BarrackPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(DarkOilUpgradePredefinedData, BuildingUpgradePredefinedData) { FIELDS(m_unitProduction); }

DESCRIBE(DarkOilPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(StorageUpgradePredefinedData, BuildingUpgradePredefinedData) { FIELDS(m_maxStored); }

DESCRIBE(StoragePredefinedData, BuildingBasePredefinedData) {
  FIELDS(storageResource, upgradeData);
}

DESCRIBE(VaultpgradePredefinedData, BuildingUpgradePredefinedData) { FIELDS(m_maxStored); }

DESCRIBE(VaultPredefinedData, BuildingBasePredefinedData) {
  FIELDS(storageResource, m_returnRate, upgradeData);
}

DESCRIBE(ShrineUpgradePredefinedData, BuildingUpgradePredefinedData) {}

DESCRIBE(ShrinePredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(SmithypgradePredefinedData, BuildingUpgradePredefinedData) {}

DESCRIBE(SmithyPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(AlchemyUpgradePredefinedData, BuildingUpgradePredefinedData) { FIELDS(m_housingSpace); }

DESCRIBE(AlchemyPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(WallPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(CollectorPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(MilitaryCampPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(LaboratoryPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(ArchUpgradePredefinedData, BuildingUpgradePredefinedData) {
  FIELDS(m_dailyReward, m_heroHpBonus);
}

DESCRIBE(ArchPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(VipShipPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(RallyPointUpgradePredefinedData, BuildingUpgradePredefinedData) {}

DESCRIBE(RallyPointPredefinedData, BuildingBasePredefinedData) { FIELDS(attackRange, upgradeData); }

// A new building needs its member in the header, its name in this list and a call of file in
// BuildDict; without that call no lookup by id finds it.
DESCRIBE(BuildingPredefinedData, DataAsset) {
  FIELDS(townCenter, goldMine, goldStorage, farm, barn, barrack, militaryCamp, archerTower, wall,
         empireCastle, laboratory, fireBombard, hut, ballistaTower, jupiterStatue, vulcanStatue,
         antiAirTower, shrine, trapper, trapperTime, bomb, bombTime, bigBomb, bigBombTime,
         goldenBomb, goldenBombTime, fireworkBomb, fireworkBombTime, gFireworkBomb,
         gFireworkBombTime, gemBox, rallyPoint, smithy, vault, arch, alchemy, ship, darkOil,
         ironStorage, hellTower, guardianEagle);
}

// Files every kind that has values under its object id.
const Dictionary<int, std::shared_ptr<BuildingBasePredefinedData>>&
BuildingPredefinedData::BuildDict() {
  // Keeps the levels from being added twice: file appends to mDictUpgrade, so a second pass would
  // double each list.
  if (!mDict.empty()) return mDict;
  // Generic, because the kinds have no common type with an upgradeData; each declares its own
  // list. The ids passed in must differ, since a repeated one would replace the kind but append
  // its levels to those of the first.
  const auto file = [this](int id, const auto& kind) {
    // A kind without values gets no entry in either dictionary, so looking it up is the same as
    // looking up an unknown id.
    if (!kind) return;
    mDict[id] = kind;
    // Makes the entry even if the kind has no levels, which is why GetUpgradeData also checks for
    // an empty list.
    auto& levels = mDictUpgrade[id];
    for (auto& level : kind->upgradeData) {
      // Chosen at compile time for each kind: a shared pointer to a level converts to a pointer to
      // the base and can be pushed, a level held by value cannot.
      if constexpr (requires { levels.push_back(level); }) {
        levels.push_back(level);
      } else {
        // The new pointer leads to the level inside the array but shares ownership of the whole
        // kind, so the kind lives as long as any of its levels is in use. The array must not be
        // resized afterwards, or these pointers would be left behind.
        levels.emplace_back(kind, &level);  // some kinds hold their levels themselves
      }
    }
  };
  file(BID_TownCenter, townCenter);
  file(BID_Hut, hut);
  file(BID_GoldMine, goldMine);
  file(BID_Farm, farm);
  file(BID_GoldStorage, goldStorage);
  file(BID_Barn, barn);
  file(BID_Barracks, barrack);
  file(BID_MilitaryCamp, militaryCamp);
  file(BID_Laboratory, laboratory);
  file(BID_Shrine, shrine);
  file(BID_Wall, wall);
  file(BID_EmpireCastle, empireCastle);
  file(BID_ArcherTower, archerTower);
  file(BID_FireBombard, fireBombard);
  file(BID_VulcanStatue, vulcanStatue);
  file(BID_JupiterStatue, jupiterStatue);
  file(BID_BallistaTower, ballistaTower);
  file(BID_AntiAirTower, antiAirTower);
  file(BID_Smithy, smithy);
  file(BID_Vault, vault);
  file(BID_Arch, arch);
  file(BID_AlchemyFactory, alchemy);
  file(BID_VipShip, ship);
  file(BID_DarkOilFactory, darkOil);
  file(BID_IronStorage, ironStorage);
  file(BID_HellTower, hellTower);
  file(BID_GuardianEagle, guardianEagle);
  file(BID_RallyPoint, rallyPoint);
  file(BID_GemBox, gemBox);
  // Both arrays have to keep the same order, as one index serves a trap and its timed form.
  const std::shared_ptr<TrapPredefinedData> traps[] = {trapper,    bomb,         bigBomb,
                                                       goldenBomb, fireworkBomb, gFireworkBomb};
  const std::shared_ptr<TrapTimePredefinedData> timed[] = {
      trapperTime, bombTime, bigBombTime, goldenBombTime, fireworkBombTime, gFireworkBombTime};
  // The timed form of a trap has its id plus 50: bigBomb, at index 2, is filed under 703 and
  // bigBombTime under 753.
  constexpr int firstTrap = 701, firstTimed = 751;
  for (int i = 0; i < 6; ++i) {
    file(firstTrap + i, traps[i]);
    file(firstTimed + i, timed[i]);
  }
  return mDict;
}

std::shared_ptr<BuildingBasePredefinedData> BuildingPredefinedData::GetData(int objectID) {
  return BuildDict().get(objectID);
}

std::shared_ptr<BuildingUpgradePredefinedData> BuildingPredefinedData::GetUpgradeData(int objectID,
                                                                                      int level) {
  // Called only to make sure that mDictUpgrade is filled; the kinds it returns are not needed.
  BuildDict();
  const auto* levels = mDictUpgrade.find(objectID);
  // Has to come before the clamp, which for an empty list would get an upper bound of -1.
  if (!levels || levels->empty()) return nullptr;
  const int last = static_cast<int>(levels->size()) - 1;
  // Only a level that is too high is logged. With three levels, 5 is logged and gives the record
  // at 2, while -1 gives the one at 0 without a message.
  if (level > last) ZVTools::ZVGdb::W("level is out of range, notice!!!");
  return (*levels)[static_cast<std::size_t>(num::clamp(level, 0, last))];
}

int BuildingPredefinedData::GetMaxLevel(int objectID) const {
  // Does not fill the dictionary, so BuildDict has to run first; until then each id gives 0. With
  // four levels the result is 3, the index of the last.
  const auto* levels = mDictUpgrade.find(objectID);
  return levels ? static_cast<int>(levels->size()) - 1 : 0;
}

void BuildingPredefinedData::refresh() {
  // The dictionary key decides the id, whatever the record held before. This loop also has to come
  // first, as its call of BuildDict fills the levels that the next one visits.
  for (const auto& [id, kind] : BuildDict()) kind->id = id;
  for (const auto& [id, levels] : mDictUpgrade) {
    // Virtual, so a level type with values to work out can do it here; the base does nothing.
    for (const auto& level : levels) level->refresh();
  }
}
