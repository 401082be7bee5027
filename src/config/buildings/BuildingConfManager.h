// The rows of all kinds of buildings and traps, with their levels. A kind without a member here has
// no row. The same table brings what belongs to the defences as a whole: runes of walls, what
// defences produce, attack that one building adds to others, and bombs.
#pragma once

#include "config/core/BaseConf.h"

class QELBuilding;
enum QELObjectID : int;

namespace Conf {

struct AlchemyConf;
struct ArchConf;
struct ArchSculptureConf;
struct BarrackConf;
struct BuildingConf;
struct BuildingUpgradeConf;
struct CollectorConf;
struct DarkOilConf;
struct DefenceConf;
struct DefenseAdditionConf;
struct DefenseAdditionUpConf;
struct DefenseItemBombConf;
struct DefensePostConf;
struct DefenseProductiveConf;
struct DungeonCastleConf;
struct DungeonHeroRallyConf;
struct EmpireCastleConf;
struct GuaridianEagleConf;
struct HellTowerConf;
struct HutConf;
struct LaboratoryConf;
struct MilitaryCampConf;
struct ObstacleConf;
struct PetTowerConf;
struct PowerSpringConf;
struct PowerSpringTimeConf;
struct RallyPointConf;
struct ShrineConf;
struct SlimeTowerConf;
struct SmithyConf;
struct SmithyTempleConf;
struct StorageConf;
struct TownCenterConf;
struct TrapConf;
struct TrapTimeConf;
struct VaultConf;
struct VipShipConf;
struct WallConf;
struct WallRuneConf;

class BuildingConfManager : public BaseConf<BuildingConfManager> {
 public:
  static constexpr const char* CFG_KEY =
      "cnf_client_attacks-cnf_client_noattacks-cnf_client_wall_runes-cnf_client_defense_productive-"
      "cnf_client_defense_additions-cnf_item_defense_bombs";

  // One for each kind; their marks say which.
  std::shared_ptr<TownCenterConf> townCenter;
  std::shared_ptr<HutConf> hut;
  std::shared_ptr<CollectorConf> goldMine, farm;
  std::shared_ptr<StorageConf> goldStorage, barn, ironStorage, gemBox;
  std::shared_ptr<BarrackConf> barrack;
  std::shared_ptr<MilitaryCampConf> militaryCamp;
  std::shared_ptr<LaboratoryConf> laboratory;
  std::shared_ptr<ShrineConf> shrine;
  std::shared_ptr<WallConf> wall;
  std::shared_ptr<EmpireCastleConf> empireCastle;
  std::shared_ptr<DefenceConf> archerTower, fireBombard, vulcanStatue, jupiterStatue, ballistaTower,
      antiAirTower;
  std::shared_ptr<SmithyConf> smithy;
  std::shared_ptr<VaultConf> vault;
  std::shared_ptr<ArchConf> arch;
  std::shared_ptr<AlchemyConf> alchemy;
  std::shared_ptr<VipShipConf> ship;
  std::shared_ptr<DarkOilConf> darkOil;
  std::shared_ptr<HellTowerConf> hellTower;
  std::shared_ptr<GuaridianEagleConf> guardianEagle;
  std::shared_ptr<SlimeTowerConf> slimeTower;
  std::shared_ptr<ArchSculptureConf> archSculpture, petRally;
  std::shared_ptr<PetTowerConf> petTowwerConf, petTowwer2Conf;
  std::shared_ptr<SmithyTempleConf> smithTemple;
  std::shared_ptr<DungeonCastleConf> dungeonCastle;
  std::shared_ptr<DungeonHeroRallyConf> dungeonHeroRally;
  std::shared_ptr<ObstacleConf> obstacleConf;
  std::shared_ptr<DefensePostConf> defensePost;
  std::shared_ptr<RallyPointConf> rallyPoint;
  std::shared_ptr<TrapConf> trapper, bomb, bigBomb, goldenBomb, fireworkBomb, gFireworkBomb;
  std::shared_ptr<PowerSpringConf> powerSpring;
  std::shared_ptr<TrapTimeConf> trapperTime, bombTime, bigBombTime, goldenBombTime,
      fireworkBombTime, gFireworkBombTime;
  std::shared_ptr<PowerSpringTimeConf> powerSpringTime;

  Rows<WallRuneConf> cnf_client_wall_runes;
  Rows<DefenseProductiveConf> cnf_client_defense_productive;
  Rows<DefenseAdditionConf> cnf_client_defense_additions;
  Rows<DefenseItemBombConf> cnf_item_defense_bombs;

  void Init() override;
  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<BuildingConf> GetData(QELObjectID id);
  const LevelsFrom0<BuildingUpgradeConf>& GetUpgradeList(QELObjectID id);
  // Levels that the table lacks read as the nearest one; none only for a kind without rows.
  std::shared_ptr<BuildingUpgradeConf> GetUpgradeData(QELObjectID id, int level);
  int GetMaxLevel(QELObjectID id);
  // The town centre's level that the next level of a building needs.
  int GetBuildingTownLevel(QELObjectID id, int level);

  std::shared_ptr<WallRuneConf> GetWallRuneConf(int level);
  std::shared_ptr<WallRuneConf> GetWallRuneConf(const std::string& item_code);
  std::shared_ptr<DefenseProductiveConf> GetDefenseProductive(int build_type, int fill_type);
  std::shared_ptr<DefenseAdditionConf> GetAdditionConf(QELObjectID build_type);
  std::shared_ptr<DefenseAdditionUpConf> GetAdditionUpConf(QELObjectID build_type, int level);
  // A battle names the buildings on its map, and then asks what they add to each hit.
  void SetDefenseAdditions(const std::vector<Ref<QELBuilding>>& buildings);
  int GetAdditionAttack(QELObjectID attacker, QELObjectID target);
  std::shared_ptr<DefenseItemBombConf> GetItemBombConf(const std::string& item_code);
  std::shared_ptr<DefenseItemBombConf> FindItemBombConfByTgtId(QELObjectID building);

 private:
  static constexpr const char* cAttacksKey = "cnf_client_attacks";
  static constexpr const char* cNoAttacksKey = "cnf_client_noattacks";
  static constexpr const char* cWallRunesKey = "cnf_client_wall_runes";
  static constexpr const char* cDefenseProductiveKey = "cnf_client_defense_productive";
  static constexpr const char* cDefenseAddictionKey = "cnf_client_defense_additions";
  static constexpr const char* cDefenseItemBombKey = "cnf_item_defense_bombs";

  void InitDict();  // a new row for each member
  void FillDataToDict(const TableRows& rows);

  Dictionary<QELObjectID, std::shared_ptr<BuildingConf>> mDict;  // the members
  Dictionary<QELObjectID, LevelsFrom0<BuildingUpgradeConf>> mDictUpgrade;
  Rows<DefenseAdditionUpConf> mAdditions;  // of the present battle
  DESCRIBED(BuildingConfManager)
};

}  // namespace Conf
