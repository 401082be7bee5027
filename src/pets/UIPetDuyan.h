// The species whose attack is their own: what they do when they hit and when their skill strikes.
#pragma once

#include "pets/UIQelPet.h"

// Enough for the Ref<QELObject> in the declaration below; code that uses the targets needs the
// full class.
class QELObject;

namespace QelPet {

class UIPetDuyan : public UIQelPet {
 public:
  // An override of the UIQelPet hook, so a call through a UIQelPet pointer or reference lands in
  // the species class. The same holds for the other hooks marked override in these classes.
  void AttackDelegate() override;
  void PlayStartSkillEffect() override;
  void OnSkillDamage() override;
  // Not marked override, unlike the three hooks above: it belongs to this class and does not take
  // part in the UIQelPet dispatch.
  std::vector<Ref<QELObject>> AttackTargets() const;
  DESCRIBED(UIPetDuyan)
};

// The species are siblings, so behavior that should hold for all of them belongs in UIQelPet, and
// a change made here reaches Gemini alone.
class UIPetGemini : public UIQelPet {
 public:
  void AttackDelegate() override;
  void PlayStartSkillEffect() override;
  void OnSkillDamage() override;
  DESCRIBED(UIPetGemini)
};

class UIPetHawk : public UIQelPet {
 public:
  void AttackDelegate() override;
  void PlayStartSkillEffect() override;
  void OnSkillDamage() override;
  DESCRIBED(UIPetHawk)
};

class UIPetSnake : public UIQelPet {
 public:
  void AttackDelegate() override;
  void PlayStartSkillEffect() override;
  void OnSkillDamage() override;
  DESCRIBED(UIPetSnake)
};

class UIPetWolf : public UIQelPet {
 public:
  void AttackDelegate() override;
  void PlayStartSkillEffect() override;
  void OnSkillDamage() override;
  DESCRIBED(UIPetWolf)
};

}  // namespace QelPet
