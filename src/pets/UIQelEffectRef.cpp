/*
 * Describes a component that gathers a pet's effect names, effect positions and sounds, along with
 * two small records, one for positions and one for a sound with its delay. Its methods cover the
 * begin, attack, hit and shoot stages of a skill, each taking a target object. Method bodies
 * consist of NOT_BUILT().
 */
#include "pets/UIQelEffectRef.h"

namespace QelPet {

DESCRIBE(UIQelEffectRef::EffectPosRef) {
  FIELDS(tsfNone, tsfRoot, tsfHead, tsfBody, tsfFoot, tsfHeadAbove, tsfBodyFront, tsfFootFollow,
         tsfNoBody);
}

// The kind argument selects the position, and the method is const, so a lookup leaves the record
// as it was.
Ref<Node> UIQelEffectRef_EffectPosRef::GetEffectTransform(Conf::HittedSk /*kind*/) const {
  NOT_BUILT();
}

DESCRIBE(UIQelEffectRef::SoundRef) { FIELDS(name, delay); }

DESCRIBE(UIQelEffectRef, Component) {
  PARTS(efSkillBeginName, posEffects, efSkillAttackName, efSkillHittedName, efSkillShootName,
        efAttackShootName, cSounds, sPutSound, sSkillStartSound, sSkillAttackSound, sAttackSound);
}

void UIQelEffectRef::PlaySkillBeginEffect(QELObject* /*target*/) { NOT_BUILT(); }

void UIQelEffectRef::PlaySkillAttackEffect(QELObject* /*target*/) { NOT_BUILT(); }

void UIQelEffectRef::PlaySkillHittedEffect(QELObject* /*target*/) { NOT_BUILT(); }

void UIQelEffectRef::PlaySkillShootEffect(QELObject* /*target*/) { NOT_BUILT(); }

// Takes a sound by name, whereas the UIQelPet methods called PlaySE choose by SEType.
void UIQelEffectRef::PlaySE(const std::string& /*name*/) { NOT_BUILT(); }

void UIQelEffectRef::AutoDestroyEffect(Node* /*instance*/, float /*delay*/) { NOT_BUILT(); }

}  // namespace QelPet
