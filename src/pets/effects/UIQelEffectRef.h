// Where effects sit on a pet's model, and which effects and sounds it has.
#pragma once

#include "engine/object/Component.h"

class QELObject;
namespace Conf {
// The fixed underlying type lets this header pass the enum by value without including its
// definition.
enum class HittedSk : int;
}

namespace QelPet {

// Places on the model, one for each kind of hit. Any of them may be unset.
struct UIQelEffectRef_EffectPosRef {
  Ref<Node> tsfNone, tsfRoot, tsfHead, tsfBody, tsfFoot, tsfHeadAbove, tsfBodyFront, tsfFootFollow,
      tsfNoBody;

  Ref<Node> GetEffectTransform(Conf::HittedSk kind) const;
  DESCRIBED(UIQelEffectRef_EffectPosRef)
};

struct UIQelEffectRef_SoundRef {
  std::string name;
  // Seconds to wait before the sound; 0 or less means none.
  float delay = 0;
  DESCRIBED(UIQelEffectRef_SoundRef)
};

struct UIQelEffectRef_HittedRef {
  Ref<Node> tsf;
  Vec3 pos, tgtPos;
  DESCRIBED(UIQelEffectRef_HittedRef)
};

class UIQelEffectRef : public Component {
 public:
  using EffectPosRef = UIQelEffectRef_EffectPosRef;
  using SoundRef = UIQelEffectRef_SoundRef;
  using HittedRef = UIQelEffectRef_HittedRef;

  static constexpr float cMaxDuration = 500;

  Ref<Node> efRelativeTsfHitted, efAbsoluteTsfHitted;
  std::string efSkillBeginName;
  EffectPosRef posEffects;
  std::string efSkillAttackName, efSkillHittedName, efSkillShootName, efAttackShootName;
  // Holds delays only. A sound that should play at once needs no entry, as PlaySE plays any name
  // it is given.
  std::vector<SoundRef> cSounds;
  // PlaySE matches these against the names in cSounds, so a spelling that differs loses the delay
  // but not the call.
  std::string sPutSound, sSkillStartSound, sSkillAttackSound, sAttackSound;

  // May be null; an arrow then aims at the node of the pet itself.
  Ref<Node> GetEffectTransform(Conf::HittedSk kind) const {
    return posEffects.GetEffectTransform(kind);
  }
  void PlaySkillBeginEffect(QELObject* target);
  void PlaySkillAttackEffect(QELObject* target);
  void PlaySkillHittedEffect(QELObject* target);
  void PlaySkillShootEffect(QELObject* target);
  void PlaySE(const std::string& name);
  void PlayPutSE() { PlaySE(sPutSound); }
  void PlaySkillStartSE() { PlaySE(sSkillStartSound); }
  void PlaySkillAttackSE() { PlaySE(sSkillAttackSound); }
  void PlayAttackSound() { PlaySE(sAttackSound); }
  void AutoDestroyEffect(Node* instance, float delay);
  DESCRIBED(UIQelEffectRef)
};

}  // namespace QelPet
