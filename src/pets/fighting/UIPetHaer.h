// The species that shoot: how their skills look and sound, and when an arrow flies.
#pragma once

#include "pets/fighting/UIQelPet.h"

namespace QelPet {

class UIPetAquarius : public UIQelPet {
 public:
  void OnSkillDamage() override;
  void AttackDelegate() override;
  DESCRIBED(UIPetAquarius)
};

class UIPetDragonBaby : public UIQelPet {
 public:
  void OnSkillDamage() override;
  void AttackDelegate() override;
  DESCRIBED(UIPetDragonBaby)
};

// Its strike effect lasts for the time of the buff, unlike that of the other kinds here.
class UIPetHaer : public UIQelPet {
 public:
  void PlayStartSkillEffect() override;
  void OnSkillDamage() override;
  void AttackDelegate() override;
  DESCRIBED(UIPetHaer)
};

class UIPetKalv : public UIQelPet {
 public:
  void OnSkillDamage() override;
  void AttackDelegate() override;
  DESCRIBED(UIPetKalv)
};

// The start effect runs for the whole skill, and the strike is only heard.
class UIPetSairen : public UIQelPet {
 public:
  void PlayStartSkillEffect() override;
  void OnSkillDamage() override;
  // May change the target before it shoots, where the other kinds call ShootTarget alone.
  void AttackDelegate() override;
  DESCRIBED(UIPetSairen)
};

// Shakes the camera on its strike, and is alone in that among these kinds.
class UIPetTitan : public UIQelPet {
 public:
  void PlayStartSkillEffect() override;
  void OnSkillDamage() override;
  void AttackDelegate() override;
  DESCRIBED(UIPetTitan)
};

class UIPetVirgo : public UIQelPet {
 public:
  // Calls the base class unchanged, so the start looks as it does without this override.
  void PlayStartSkillEffect() override;
  void OnSkillDamage() override;
  void AttackDelegate() override;
  DESCRIBED(UIPetVirgo)
};

}  // namespace QelPet
