/*
 * Finds the places on a pet's model where effects go, and plays the effects and sounds named in
 * its fields. The effects go straight to EffectUtils with the target and a name. Sounds pass
 * through PlaySE, which looks in cSounds for a delay and either plays at once or leaves the sound
 * to a routine.
 */
#include "pets/effects/UIQelEffectRef.h"

#include "config/pets/PetEffectConf.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/objects/QELObject.h"
#include "pets/effects/EffectUtils.h"

namespace QelPet {

DESCRIBE(UIQelEffectRef::EffectPosRef) {
  FIELDS(tsfNone, tsfRoot, tsfHead, tsfBody, tsfFoot, tsfHeadAbove, tsfBodyFront, tsfFootFollow,
         tsfNoBody);
}

Ref<Node> UIQelEffectRef_EffectPosRef::GetEffectTransform(Conf::HittedSk kind) const {
  switch (kind) {
    case Conf::HittedSk::Root:
      return tsfRoot;
    case Conf::HittedSk::Head:
      return tsfHead;
    case Conf::HittedSk::Body:
      return tsfBody;
    case Conf::HittedSk::Foot:
      return tsfFoot;
    case Conf::HittedSk::HeadAbove:
      return tsfHeadAbove;
    case Conf::HittedSk::BodyFront:
      return tsfBodyFront;
    case Conf::HittedSk::FootFollow:
      return tsfFootFollow;
    case Conf::HittedSk::NoBody:
      return tsfNoBody;
    default:
      // A kind without a place of its own gives null, as does a place that was not set, so callers
      // need a fallback.
      return nullptr;
  }
}

DESCRIBE(UIQelEffectRef::SoundRef) { FIELDS(name, delay); }

DESCRIBE(UIQelEffectRef::HittedRef) { FIELDS(tsf, pos, tgtPos); }

DESCRIBE(UIQelEffectRef, Component) {
  PARTS(efRelativeTsfHitted, efAbsoluteTsfHitted, efSkillBeginName, posEffects, efSkillAttackName,
        efSkillHittedName, efSkillShootName, efAttackShootName, cSounds, sPutSound,
        sSkillStartSound, sSkillAttackSound, sAttackSound);
}

void UIQelEffectRef::PlaySkillBeginEffect(QELObject* target) {
  EffectUtils::PlayEffect(target, efSkillBeginName);
}

void UIQelEffectRef::PlaySkillAttackEffect(QELObject* target) {
  EffectUtils::PlayEffect(target, efSkillAttackName);
}

void UIQelEffectRef::PlaySkillHittedEffect(QELObject* target) {
  EffectUtils::PlayEffect(target, efSkillHittedName);
}

void UIQelEffectRef::PlaySkillShootEffect(QELObject* target) {
  // Unlike the other three, this effect is given a duration, cMaxDuration, in place of the
  // default.
  EffectUtils::PlayEffect(target, efSkillShootName, cMaxDuration);
}

// Takes the name by value: the routine outlives the call, and a reference could be dangling when
// the delay ends.
static Routine soundLater(std::string name, float delay) {
  co_await seconds(delay);
  QuvMusicManager::instance()->PlaySE(name);
}

void UIQelEffectRef::PlaySE(const std::string& name) {
  // The first entry of that name counts. A sound without an entry, or with a delay of 0 or less,
  // plays at once.
  const auto sound = std::ranges::find(cSounds, name, &SoundRef::name);
  if (sound != cSounds.end() && sound->delay > 0) {
    run(soundLater(name, sound->delay));
  } else {
    QuvMusicManager::instance()->PlaySE(name);
  }
}

void UIQelEffectRef::AutoDestroyEffect(Node* instance, float delay) {
  if (instance) instance->destroyAfter(delay);
}

}  // namespace QelPet
