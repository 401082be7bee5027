// A skill as a component on a pet's model.
#pragma once

#include "engine/object/Component.h"

namespace Conf {
struct PetSkillConf;
}  // namespace Conf

namespace QelPet {

struct PetData;

class UIPetSkill : public Component {
 public:
  void onStart() override;
  void onFrame() override;
  void Trigger(const std::shared_ptr<PetData>& data);
  std::shared_ptr<Conf::PetSkillConf> SkillConf() const;

 protected:
  // Null until the first Trigger, and onFrame does nothing while it is.
  std::shared_ptr<PetData> mData;
  float mElapseTime = 0;
  // True from Trigger until the damage is reported or the skill ends, so one Trigger causes at
  // most one OnSkillDamage.
  bool mCanDamage = false;
  // Mutable because SkillConf is const and fills it on first demand.
  mutable std::shared_ptr<Conf::PetSkillConf> mSkCfg;
  DESCRIBED(UIPetSkill)
};

// The three classes from here on add no behaviour; each is a described type of its own.
class UICleavedSky : public UIPetSkill {
  DESCRIBED(UICleavedSky)
};
class UIForgetFog : public UIPetSkill {
  DESCRIBED(UIForgetFog)
};
class UITwinSnakeCure : public UIPetSkill {
  DESCRIBED(UITwinSnakeCure)
};

}  // namespace QelPet
