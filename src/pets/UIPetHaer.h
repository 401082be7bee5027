// The other species.
#pragma once

#include "pets/UIQelPet.h"

namespace QelPet {

// Has the same three hooks as its siblings below, so any of them can be driven through a UIQelPet
// pointer without knowing the species.
class UIPetAquarius : public UIQelPet {
 public:
  void AttackDelegate() override;
  // The override mark ties this to the base signature: if UIQelPet's hook gains a parameter, every
  // species class has to follow before the code builds again.
  void PlayStartSkillEffect() override;
  void OnSkillDamage() override;
  DESCRIBED(UIPetAquarius)
};

class UIPetDragonBaby : public UIQelPet {
 public:
  void AttackDelegate() override;
  void PlayStartSkillEffect() override;
  void OnSkillDamage() override;
  DESCRIBED(UIPetDragonBaby)
};

class UIPetHaer : public UIQelPet {
 public:
  void AttackDelegate() override;
  void PlayStartSkillEffect() override;
  void OnSkillDamage() override;
  DESCRIBED(UIPetHaer)
};

class UIPetKalv : public UIQelPet {
 public:
  void AttackDelegate() override;
  void PlayStartSkillEffect() override;
  void OnSkillDamage() override;
  DESCRIBED(UIPetKalv)
};

class UIPetSairen : public UIQelPet {
 public:
  void AttackDelegate() override;
  void PlayStartSkillEffect() override;
  void OnSkillDamage() override;
  DESCRIBED(UIPetSairen)
};

class UIPetTitan : public UIQelPet {
 public:
  void AttackDelegate() override;
  void PlayStartSkillEffect() override;
  void OnSkillDamage() override;
  DESCRIBED(UIPetTitan)
};

// Derives from UIQelPet, not from another species, so nothing set up in the classes above carries
// over to it.
class UIPetVirgo : public UIQelPet {
 public:
  void AttackDelegate() override;
  void PlayStartSkillEffect() override;
  void OnSkillDamage() override;
  DESCRIBED(UIPetVirgo)
};

}  // namespace QelPet
