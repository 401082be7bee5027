// A song that charms those around.
#pragma once

#include "pets/skills/PetSkillConf.h"

class QELObject;

namespace QelPet {
struct PetData;
struct PetItem;
struct RCmdSkillDamage;
}  // namespace QelPet

namespace Conf {

struct CharmSingConf : PetSkillConf {
  std::string buff_id;
  // CharmRange picks between the two at each call, by whether the scene is in boss mode.
  float range = 0, boss_range = 0;

  void OnSkillDamage(QelPet::PetData* pet) override;
  void OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) override;
  float CustomSkillDuration(const QelPet::PetItem& pet) const override;
  float CustomUpSkillDuration(const QelPet::PetItem& pet) const override;

  float CharmRange() const;
  // Neither pet nor target may be null. The duration is used as given, so the caller applies
  // bonuses and the crit factor first.
  void AddCharmSingleBuff(QelPet::PetData* pet, QELObject* target, float duration);
  DESCRIBED(CharmSingConf)
};

}  // namespace Conf
