// What the table says of a pet: one row for the pet, one for each of its levels. The bosses of
// dungeons and raids have rows of their own.
#pragma once

#include "config/units/AvatarConf.h"
#include "config/units/PetProfessionType.h"

namespace Conf {

enum class PetAttackType : int { None = 0, Physic = 1, Magic = 2 };

enum class StanceSk : int { None = 0, Front = 1, Rear = 2 };

struct PetUpgradeConf {
  int level = 0;
  std::string fbx_name;  // of the model at this level
  int attackValue = 0;
  int armorValue = 0;
  int hitPoints = 0;
  int def = 0;
  int normalHitPoints = 0, normalAttackValue = 0;
  int hero_ratio = 0;
  DESCRIBED(PetUpgradeConf)
};

struct PetConf : AvatarConf {
  int objectID = 0;
  int is_boss = -1;  // above 0 for the boss
  std::string pet_id;
  QELObjectID favor_hero = ID_None;
  std::string skill_id_1, skill_id_2, skill_id_3;
  std::string alias;
  std::string info;
  std::string asset_name;  // of the bundle with the model
  std::string pet_modes;   // how it can look; the first is the usual one
  std::string keep_distance;
  float move_speed = 0;
  PetAttackType attack_type = PetAttackType::None;
  PetProfessionType profession_type = PetProfessionType::None;
  StanceSk stance = StanceSk::None, priority = StanceSk::None;
  float bossAttackRange = 0;
  Rows<PetUpgradeConf> upgrade_cfgs;

  std::string DefaultMode() const;
  std::shared_ptr<PetUpgradeConf> GetUpgradeConf(int lv) const;  // or else the first one
  std::string ModeName(int lv) const;

 private:
  Parsed<std::vector<std::string>> mModes;
  DESCRIBED(PetConf)
};

}  // namespace Conf
