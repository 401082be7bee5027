// A stamp that hurts and dizzies all around. The second one belongs to bosses.
#pragma once

#include "pets/PetSkillConf.h"

// Forward declarations are enough here because the types appear only behind pointers and
// references. A .cpp that reads their members needs the full definitions.
class QELObject;

namespace QelPet {
struct PetData;
struct PetItem;
struct RCmdSkillDamage;
}  // namespace QelPet

namespace Conf {

struct TrampleConf : PetSkillConf {
  std::string buff_id;
  // Both ranges start at 0, so a row that supplies neither leaves them at zero instead of at an
  // undefined value.
  float range = 0, boss_range = 0;
  int oppo_rate = 0;

  // With override the compiler checks the signature against a virtual method of PetSkillConf, so
  // changing a parameter here alone stops the build instead of quietly adding a new method.
  void OnSkillDamage(QelPet::PetData* pet) override;
  void OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) override;
  // Damage is an int and duration below is a float. A computed 12.5 would come back as 12 from
  // here, but stay 12.5 from CustomSkillDuration.
  int CustomSkillDamage(const QelPet::PetItem& pet) const override;
  int CustomUpSkillDamage(const QelPet::PetItem& pet) const override;
  float CustomSkillDuration(const QelPet::PetItem& pet) const override;
  float CustomUpSkillDuration(const QelPet::PetItem& pet) const override;

  float TrampleRange() const;
  void AddDizzyBuffToPet(QelPet::PetData* pet, QELObject* target);
  DESCRIBED(TrampleConf)
};

struct TrampleSecConf : PetSkillConf {
  std::string buff_id;
  // Same zero defaults as in TrampleConf, but declared separately, so changing a default there
  // does not change it here.
  float range = 0, boss_range = 0;
  int oppo_rate = 0;

  void OnSkillDamage(QelPet::PetData* pet) override;
  void OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) override;
  int CustomSkillDamage(const QelPet::PetItem& pet) const override;
  int CustomUpSkillDamage(const QelPet::PetItem& pet) const override;
  float CustomSkillDuration(const QelPet::PetItem& pet) const override;
  float CustomUpSkillDuration(const QelPet::PetItem& pet) const override;

  float TrampleRange() const;
  void AddDizzyBuffToPet(QelPet::PetData* pet, QELObject* target);
  DESCRIBED(TrampleSecConf)
};

}  // namespace Conf
