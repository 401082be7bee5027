// Puts a copy of the pet into the fight for a while. Nobody can attack it.
#pragma once

#include "pets/skills/PetSkillConf.h"

class Node;

namespace QelPet {
class UIQelPet;
}  // namespace QelPet

namespace Conf {

struct MirrorOfDummyConf : PetSkillConf {
  void OnSkillDamage(QelPet::PetData* pet) override;
  void OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) override;
  int CustomSkillDamage(const QelPet::PetItem& pet) const override;
  int CustomUpSkillDamage(const QelPet::PetItem& pet) const override;
  float CustomSkillDuration(const QelPet::PetItem& pet) const override;
  float CustomUpSkillDuration(const QelPet::PetItem& pet) const override;

  float SurvivalTime() const { return skill_interval * float(skill_times); }
  int GetDirPosition(const Node& model) const;  // the cell in front of it
  Ref<QelPet::UIQelPet> NewBattlePet(const std::shared_ptr<QelPet::PetData>& decoy);
  DESCRIBED(MirrorOfDummyConf)
};

}  // namespace Conf
