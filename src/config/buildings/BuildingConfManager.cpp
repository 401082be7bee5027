/*
 * Holds one row for each kind of building and trap, fills the rows from the server's tables and
 * answers lookups on them. Init makes the rows from the marks on the members and indexes them by
 * id; ParseServerConf then fills those same objects, so Init has to come first. Level lists are
 * gathered from a kind when they are first asked for and then kept. For battles,
 * SetDefenseAdditions picks the additions in force, and GetAdditionAttack searches them for an
 * attacker and its target.
 */
#include "config/buildings/BuildingConfManager.h"

#include "config/buildings/BuildingConf.h"
#include "config/buildings/DefenseAdditionConf.h"
#include "config/buildings/DefenseItemBombConf.h"
#include "config/buildings/DefenseProductiveConf.h"
#include "config/buildings/LotSize.h"
#include "config/buildings/TownLimitedConfManager.h"
#include "config/buildings/WallRuneConf.h"
#include "config/core/GameplayConfManager.h"
#include "config/core/QuvIDAttribute.h"
#include "config/core/TableFile.h"
#include "game/buildings/QELBuilding.h"

namespace Conf {

// A new kind needs a member, its name in FIELDS and a MARK with its id. Without the mark InitDict
// has no id to file the row under, and FillDataToDict then passes over the kind's table rows.
DESCRIBE(BuildingConfManager, Conf::AConf) {
  FIELDS(townCenter, hut, goldMine, farm, goldStorage, barn, ironStorage, gemBox, barrack,
         militaryCamp, laboratory, shrine, wall, empireCastle, archerTower, fireBombard,
         vulcanStatue, jupiterStatue, ballistaTower, antiAirTower, smithy, vault, arch, alchemy,
         ship, darkOil, hellTower, guardianEagle, slimeTower, archSculpture, petRally,
         petTowwerConf, petTowwer2Conf, smithTemple, dungeonCastle, dungeonHeroRally, obstacleConf,
         defensePost, rallyPoint, trapper, bomb, bigBomb, goldenBomb, fireworkBomb, gFireworkBomb,
         powerSpring, trapperTime, bombTime, bigBombTime, goldenBombTime, fireworkBombTime,
         gFireworkBombTime, powerSpringTime, cnf_client_wall_runes, cnf_client_defense_productive,
         cnf_client_defense_additions, cnf_item_defense_bombs);
  MARK(townCenter, QuvIDAttribute{BID_TownCenter});
  MARK(hut, QuvIDAttribute{BID_Hut});
  MARK(goldMine, QuvIDAttribute{BID_GoldMine});
  MARK(farm, QuvIDAttribute{BID_Farm});
  MARK(goldStorage, QuvIDAttribute{BID_GoldStorage});
  MARK(barn, QuvIDAttribute{BID_Barn});
  MARK(ironStorage, QuvIDAttribute{BID_IronStorage});
  MARK(gemBox, QuvIDAttribute{BID_GemBox});
  MARK(barrack, QuvIDAttribute{BID_Barracks});
  MARK(militaryCamp, QuvIDAttribute{BID_MilitaryCamp});
  MARK(laboratory, QuvIDAttribute{BID_Laboratory});
  MARK(shrine, QuvIDAttribute{BID_Shrine});
  MARK(wall, QuvIDAttribute{BID_Wall});
  MARK(empireCastle, QuvIDAttribute{BID_EmpireCastle});
  MARK(archerTower, QuvIDAttribute{BID_ArcherTower});
  MARK(fireBombard, QuvIDAttribute{BID_FireBombard});
  MARK(vulcanStatue, QuvIDAttribute{BID_VulcanStatue});
  MARK(jupiterStatue, QuvIDAttribute{BID_JupiterStatue});
  MARK(ballistaTower, QuvIDAttribute{BID_BallistaTower});
  MARK(antiAirTower, QuvIDAttribute{BID_AntiAirTower});
  MARK(smithy, QuvIDAttribute{BID_Smithy});
  MARK(vault, QuvIDAttribute{BID_Vault});
  MARK(arch, QuvIDAttribute{BID_Arch});
  MARK(alchemy, QuvIDAttribute{BID_AlchemyFactory});
  MARK(ship, QuvIDAttribute{BID_VipShip});
  MARK(darkOil, QuvIDAttribute{BID_DarkOilFactory});
  MARK(hellTower, QuvIDAttribute{BID_HellTower});
  MARK(guardianEagle, QuvIDAttribute{BID_GuardianEagle});
  MARK(slimeTower, QuvIDAttribute{BID_SlimeTower});
  MARK(archSculpture, QuvIDAttribute{BID_ArchSculpture});
  MARK(petRally, QuvIDAttribute{BID_PetRally});
  MARK(petTowwerConf, QuvIDAttribute{BID_PetTower});
  MARK(petTowwer2Conf, QuvIDAttribute{BID_PetTower2});
  MARK(smithTemple, QuvIDAttribute{BID_SmithTemple});
  MARK(dungeonCastle, QuvIDAttribute{BID_Dungeon_Castle});
  MARK(dungeonHeroRally, QuvIDAttribute{BID_Dungeon_HeroRally});
  MARK(obstacleConf, QuvIDAttribute{BID_DungeonObstacle});
  MARK(defensePost, QuvIDAttribute{BID_DefensePost});
  MARK(rallyPoint, QuvIDAttribute{BID_RallyPoint});
  // Traps have TID_ ids but go into the same dictionary, so every lookup by id serves them as it
  // serves buildings.
  MARK(trapper, QuvIDAttribute{TID_Trapper});
  MARK(bomb, QuvIDAttribute{TID_Bomb});
  MARK(bigBomb, QuvIDAttribute{TID_BigBomb});
  MARK(goldenBomb, QuvIDAttribute{TID_GoldenBomb});
  MARK(fireworkBomb, QuvIDAttribute{TID_FireworkBomb});
  MARK(gFireworkBomb, QuvIDAttribute{TID_GFireworkBomb});
  MARK(powerSpring, QuvIDAttribute{TID_PowerSpring});
  // The _Time variants are kinds of their own, with rows and levels apart from those of the plain
  // traps.
  MARK(trapperTime, QuvIDAttribute{TID_Trapper_Time});
  MARK(bombTime, QuvIDAttribute{TID_Bomb_Time});
  MARK(bigBombTime, QuvIDAttribute{TID_BigBomb_Time});
  MARK(goldenBombTime, QuvIDAttribute{TID_GoldenBomb_Time});
  MARK(fireworkBombTime, QuvIDAttribute{TID_FireworkBomb_Time});
  MARK(gFireworkBombTime, QuvIDAttribute{TID_GFireworkBomb_Time});
  MARK(powerSpringTime, QuvIDAttribute{TID_PowerSpring_Time});
}

void BuildingConfManager::Init() {
  BaseConf::Init();
  InitDict();
}

void BuildingConfManager::InitDict() {
  // Both are emptied together: mDictUpgrade holds levels gathered from the old rows and would go
  // on serving them after new rows are made.
  mDict.clear();
  mDictUpgrade.clear();
  MakeMarkedRows<BuildingConf, QuvIDAttribute>(
      [this](const QuvIDAttribute& mark, const std::shared_ptr<BuildingConf>& row) {
        // The dictionary shares the row with the member, so data filled in through mDict also
        // shows up in the member.
        mDict[mark.Uid] = row;
      });
}

void BuildingConfManager::ParseServerConf(const std::string& bts) {
  const TableFile tables = DecodeTables(bts);
  // Two tables fill one dictionary. A row finds its kind by id, whichever of the two it stands in.
  FillDataToDict(RowsOf(tables, cAttacksKey));
  FillDataToDict(RowsOf(tables, cNoAttacksKey));
  // Comes after both tables so that it is given filled rows. It goes through the whole dictionary,
  // including kinds for which the tables had no row.
  for (const auto& [id, kind] : mDict) keepOnMap(*kind);
  cnf_client_wall_runes = ReadRows<WallRuneConf>(RowsOf(tables, cWallRunesKey));
  cnf_client_defense_productive =
      ReadRows<DefenseProductiveConf>(RowsOf(tables, cDefenseProductiveKey));
  // build_type is the key that ties level rows to their DefenseAdditionConf. GetAdditionUpConf
  // later takes the same path, first by build_type, then by level.
  CopyCombatDataToConfList<DefenseAdditionUpConf>(
      cnf_client_defense_additions, RowsOf(tables, cDefenseAddictionKey), {"build_type"},
      &BuildingConfManager::CheckEnumKeyVal);
  // When FindRows gives null, the bomb rows held so far stay as they are.
  if (const TableRows* const rows = FindRows(tables, cDefenseItemBombKey)) {
    CopyCombatDataToConfList<DefenseItemBombUpConf>(cnf_item_defense_bombs, *rows, {"item_code"},
                                                    &BuildingConfManager::CheckStringIntKey);
  }
}

void BuildingConfManager::FillDataToDict(const TableRows& rows) {
  for (const TableRow& row : rows) {
    QELObjectID id = ID_None;
    // A row without a readable id is skipped, and so is one whose id is not in mDict. The table
    // may therefore list kinds that the program does not know.
    if (!ReadKey(row, "id", id)) continue;
    if (const std::shared_ptr<BuildingConf> kind = mDict.get(id))
      CopyCombatDataToObject(row, kind, typeOf<BuildingUpgradeConf>());
  }
}

std::shared_ptr<BuildingConf> BuildingConfManager::GetData(QELObjectID id) { return mDict.get(id); }

// Returns a kind's levels as rows of the base class. The reference points into mDictUpgrade, which
// InitDict clears, so do not hold it across another Init.
const LevelsFrom0<BuildingUpgradeConf>& BuildingConfManager::GetUpgradeList(QELObjectID id) {
  if (const auto* known = mDictUpgrade.find(id)) return *known;
  // Static because a reference to it is returned; a plain local would be gone before the caller
  // could read it.
  static const LevelsFrom0<BuildingUpgradeConf> none;
  const std::shared_ptr<BuildingConf> kind = GetData(id);
  if (!kind) return none;
  const auto levels = LevelsOf<LevelsFrom0<BuildingUpgradeConf>>(kind);
  // The assignment belongs to the last branch alone. With no levels nothing is stored, so asking
  // before the tables have arrived does not fix an empty list, and the next call gathers again.
  return levels.empty() ? none : mDictUpgrade[id] = levels;
}

std::shared_ptr<BuildingUpgradeConf> BuildingConfManager::GetUpgradeData(QELObjectID id,
                                                                         int level) {
  return GetUpgradeList(id).find(level);
}

int BuildingConfManager::GetMaxLevel(QELObjectID id) {
  // An unknown kind has the empty list; the floor makes sure that its maximum is not negative.
  return std::max(0, GetUpgradeList(id).highest());
}

// The answer has two sources. From UseTownAllowLevel() 1 upwards, TownLimitedConfManager decides;
// below that, the building's own row does. A building at level 3 reads row 3, which holds what the
// step to level 4 needs.
int BuildingConfManager::GetBuildingTownLevel(QELObjectID id, int level) {
  if (GameplayConfManager::Instance()->UseTownAllowLevel() >= 1)
    return TownLimitedConfManager::Instance()->GetBuildingTownLevel(id, level);
  const std::shared_ptr<BuildingUpgradeConf> row = GetUpgradeData(id, level);
  // A kind without rows gives 0, which asks nothing of the town centre.
  return row ? row->townCenterLevel : 0;
}

// The wall runes can be found in two ways: by level here, by the code of the required item in the
// overload.
std::shared_ptr<WallRuneConf> BuildingConfManager::GetWallRuneConf(int level) {
  return Find<&WallRuneConf::level>(cnf_client_wall_runes, level);
}

std::shared_ptr<WallRuneConf> BuildingConfManager::GetWallRuneConf(const std::string& item_code) {
  return Find<&WallRuneConf::build_item_required>(cnf_client_wall_runes, item_code);
}

// Both columns must match, so one build_type can have a row for each fill_type. The first match
// counts, and null means there is none.
std::shared_ptr<DefenseProductiveConf> BuildingConfManager::GetDefenseProductive(int build_type,
                                                                                 int fill_type) {
  for (const std::shared_ptr<DefenseProductiveConf>& row : cnf_client_defense_productive) {
    if (row->build_type == build_type && row->fill_type == fill_type) return row;
  }
  return nullptr;
}

std::shared_ptr<DefenseAdditionConf> BuildingConfManager::GetAdditionConf(QELObjectID build_type) {
  return Find<&DefenseAdditionConf::build_type>(cnf_client_defense_additions, build_type);
}

std::shared_ptr<DefenseAdditionUpConf> BuildingConfManager::GetAdditionUpConf(
    QELObjectID build_type, int level) {
  const std::shared_ptr<DefenseAdditionConf> row = GetAdditionConf(build_type);
  return row ? row->UpConf(level) : nullptr;
}

// Replaces the whole set, so additions of an earlier battle do not linger. Null entries and
// buildings without an addition are passed over. The level is read at this moment; a later change
// counts only after another call.
void BuildingConfManager::SetDefenseAdditions(const std::vector<Ref<QELBuilding>>& buildings) {
  mAdditions.clear();
  for (const Ref<QELBuilding>& building : buildings) {
    const auto id = building ? building->objectID : ID_None;
    if (const auto row = building ? GetAdditionUpConf(id, building->level()) : nullptr)
      mAdditions.push_back(row);
  }
}

int BuildingConfManager::GetAdditionAttack(QELObjectID attacker, QELObjectID target) {
  for (const std::shared_ptr<DefenseAdditionUpConf>& row : mAdditions) {
    // Additions are not summed: the first row that gives something other than 0 wins. If the rows
    // give 0, 15 and 20, the result is 15, so the order of the buildings passed to
    // SetDefenseAdditions matters.
    if (const int attack = row->GetAdditionAttack(attacker, target)) return attack;
  }
  return 0;
}

std::shared_ptr<DefenseItemBombConf> BuildingConfManager::GetItemBombConf(
    const std::string& item_code) {
  return Find<&DefenseItemBombConf::item_code>(cnf_item_defense_bombs, item_code);
}

// Goes the opposite way to GetItemBombConf, from a building to a bomb that it can carry. If
// several fit, the order of the table decides.
std::shared_ptr<DefenseItemBombConf> BuildingConfManager::FindItemBombConfByTgtId(
    QELObjectID building) {
  for (const std::shared_ptr<DefenseItemBombConf>& row : cnf_item_defense_bombs) {
    if (row->CanEquip(building)) return row;
  }
  return nullptr;
}

}  // namespace Conf
