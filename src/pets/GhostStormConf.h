// A storm of ghosts that drains all in its range. The second one belongs to bosses.
#pragma once

#include "pets/PetSkillConf.h"

// Forward declarations are enough, since this header uses these types only through pointers and
// references.
class QELObject;

namespace QelPet {
struct PetData;
struct PetItem;
struct RCmdSkillDamage;
}  // namespace QelPet

namespace Conf {

struct GhostStormConf : PetSkillConf {
  std::string buff_id;
  // Starts at 0, as do both ranges, so a new object never holds stray values.
  float skill_hp_rate = 0;
  float range = 0, boss_range = 0;

  // Being in range is the only test made here.
  bool CanUseSkillEx(QelPet::PetData* pet) override { return IsInSkillRange(pet); }
  void OnSkillDamage(QelPet::PetData* pet) override;
  void OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) override;
  int CustomSkillDamage(const QelPet::PetItem& pet) const override;
  int CustomUpSkillDamage(const QelPet::PetItem& pet) const override;

  float GhostRange() const;
  // Handles one target per call and returns nothing.
  void AddGhostStreamToTarget(QelPet::PetData* pet, QELObject* target);
  DESCRIBED(GhostStormConf)
};

// Holds its own copies of the fields, so a value set on a GhostStormConf object does not reach
// this one.
struct GhostStormSecConf : PetSkillConf {
  std::string buff_id;
  float skill_hp_rate = 0;
  float range = 0, boss_range = 0;

  bool CanUseSkillEx(QelPet::PetData* pet) override { return IsInSkillRange(pet); }
  void OnSkillDamage(QelPet::PetData* pet) override;
  void OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) override;
  int CustomSkillDamage(const QelPet::PetItem& pet) const override;
  int CustomUpSkillDamage(const QelPet::PetItem& pet) const override;

  float GhostRange() const;
  void AddGhostStreamToTarget(QelPet::PetData* pet, QELObject* target);
  DESCRIBED(GhostStormSecConf)
};

}  // namespace Conf
