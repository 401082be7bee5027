// The species that strike at close quarters: how their skills look and sound.
#pragma once

#include "pets/fighting/UIQelPet.h"

namespace QelPet {

struct UIQelEffectRef_EffectPosRef;

// Shakes the camera when its skill strikes, as UIPetGemini does.
class UIPetDuyan : public UIQelPet {
 public:
  void PlayStartSkillEffect() override;
  void OnSkillDamage() override;
  // Searched anew around the pet's present place at each call.
  std::vector<Ref<QELObject>> AttackTargets() const;
  DESCRIBED(UIPetDuyan)
};

class UIPetGemini : public UIQelPet {
 public:
  void PlayStartSkillEffect() override;
  void OnSkillDamage() override;
  DESCRIBED(UIPetGemini)
};

// Overrides only the strike; the start of the skill stays that of UIQelPet.
class UIPetHawk : public UIQelPet {
 public:
  void OnSkillDamage() override;
  // Null while the pet has no effect component.
  UIQelEffectRef_EffectPosRef* PosRef() const;
  DESCRIBED(UIPetHawk)
};

// Its strike plays a sound without an effect.
class UIPetSnake : public UIQelPet {
 public:
  void OnSkillDamage() override;
  DESCRIBED(UIPetSnake)
};

class UIPetWolf : public UIQelPet {
 public:
  void OnSkillDamage() override;
  DESCRIBED(UIPetWolf)
};

}  // namespace QelPet
