#include "config/buildings/BuildingConfManager.h"

#include "config/core/QuvIDAttribute.h"

namespace Conf {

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
  MARK(trapper, QuvIDAttribute{TID_Trapper});
  MARK(bomb, QuvIDAttribute{TID_Bomb});
  MARK(bigBomb, QuvIDAttribute{TID_BigBomb});
  MARK(goldenBomb, QuvIDAttribute{TID_GoldenBomb});
  MARK(fireworkBomb, QuvIDAttribute{TID_FireworkBomb});
  MARK(gFireworkBomb, QuvIDAttribute{TID_GFireworkBomb});
  MARK(powerSpring, QuvIDAttribute{TID_PowerSpring});
  MARK(trapperTime, QuvIDAttribute{TID_Trapper_Time});
  MARK(bombTime, QuvIDAttribute{TID_Bomb_Time});
  MARK(bigBombTime, QuvIDAttribute{TID_BigBomb_Time});
  MARK(goldenBombTime, QuvIDAttribute{TID_GoldenBomb_Time});
  MARK(fireworkBombTime, QuvIDAttribute{TID_FireworkBomb_Time});
  MARK(gFireworkBombTime, QuvIDAttribute{TID_GFireworkBomb_Time});
  MARK(powerSpringTime, QuvIDAttribute{TID_PowerSpring_Time});
}

void BuildingConfManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) {
  NOT_BUILT();
}

void BuildingConfManager::Init() { NOT_BUILT(); }

void BuildingConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<BuildingConf> BuildingConfManager::GetData(QELObjectID /*id*/) { NOT_BUILT(); }

const Rows<BuildingUpgradeConf>& BuildingConfManager::GetUpgradeList(QELObjectID /*id*/) {
  NOT_BUILT();
}

std::shared_ptr<BuildingUpgradeConf> BuildingConfManager::GetUpgradeData(QELObjectID /*id*/,
                                                                         int /*level*/) {
  NOT_BUILT();
}

int BuildingConfManager::GetMaxLevel(QELObjectID /*id*/) { NOT_BUILT(); }

int BuildingConfManager::GetBuildingTownLevel(QELObjectID /*id*/, int /*level*/) { NOT_BUILT(); }

std::shared_ptr<WallRuneConf> BuildingConfManager::GetWallRuneConf(int /*level*/) { NOT_BUILT(); }

std::shared_ptr<WallRuneConf> BuildingConfManager::GetWallRuneConf(
    const std::string& /*item_code*/) {
  NOT_BUILT();
}

std::shared_ptr<DefenseProductiveConf> BuildingConfManager::GetDefenseProductive(
    int /*build_type*/, int /*fill_type*/) {
  NOT_BUILT();
}

std::shared_ptr<DefenseAdditionConf> BuildingConfManager::GetAdditionConf(
    QELObjectID /*build_type*/) {
  NOT_BUILT();
}

std::shared_ptr<DefenseAdditionUpConf> BuildingConfManager::GetAdditionUpConf(
    QELObjectID /*build_type*/, int /*level*/) {
  NOT_BUILT();
}

void BuildingConfManager::SetDefenseAdditions(const std::vector<Ref<QELBuilding>>& /*buildings*/) {
  NOT_BUILT();
}

int BuildingConfManager::GetAdditionAttack(QELObjectID /*attacker*/, QELObjectID /*target*/) {
  NOT_BUILT();
}

std::shared_ptr<DefenseItemBombConf> BuildingConfManager::GetItemBombConf(
    const std::string& /*item_code*/) {
  NOT_BUILT();
}

std::shared_ptr<DefenseItemBombConf> BuildingConfManager::FindItemBombConfByTgtId(
    QELObjectID /*building*/) {
  NOT_BUILT();
}

void BuildingConfManager::InitDict() { NOT_BUILT(); }

void BuildingConfManager::FillDataToDict(const JsonList& /*rows*/) { NOT_BUILT(); }

}  // namespace Conf
