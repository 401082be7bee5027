// Effects, sounds and colours of a pet, by the event that they belong to.
#include "config/pets/PetBuffConfManager.h"
#include "config/pets/PetConf.h"
#include "config/pets/PetEffectConf.h"
#include "config/pets/PetRepressConfManager.h"
#include "config/pets/PetUsedCfxConf.h"
#include "engine/draw/Material.h"
#include "engine/draw/Renderer.h"
#include "engine/object/Node.h"
#include "game/animation/AnimControl.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "pets/effects/EffectUtils.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"

using Conf::UsedApplySk;

namespace QelPet {

// Shows who dominates whom, once for each target.
void UIQelPet::PlayRepressEffect() {
  auto* const other = dynamic_cast<UIQelPet*>(mTarget.get());
  // None of these cases spends mShowRepress: without a target, with a target that is no pet, or
  // with a defence pet on either side, a later call can still show the effect.
  if (!other || !mShowRepress || IsDefensePet() || other->IsDefensePet()) return;
  // Spent before the checks below, so a dummy or a pet without its configuration row uses up the
  // one showing as well.
  mShowRepress = false;
  ClearRepressEffect();
  if (mData->IsDummy() || other->Data()->IsDummy()) return;
  const auto own = mData->BattleCnf(), its = other->Data()->BattleCnf();
  if (!own || !its) return;
  int level = Conf::PetRepressConfManager::Instance()->GetJobRepressLevel(own->profession_type,
                                                                          its->profession_type);
  // Different attack types double the level either way. A level of 1 becomes 2, which plays
  // Repress2 and sets "pet_eft_double"; -1 becomes -2, which still means "pet_eft_weak"; 0 stays 0
  // and shows nothing.
  if (own->attack_type != its->attack_type) level *= 2;
  if (level > 0) {
    const auto shown = PlayUsedEffect(level > 1 ? UsedApplySk::Repress2 : UsedApplySk::Repress);
    if (!shown.empty()) mEftRepress = shown.front();
  }
  if (level > 1) SetEffectMat("pet_eft_double");
  if (level < 0) SetEffectMat("pet_eft_weak");
}

// Puts the shared materials of all parts back, so a look set by SetGrayScale goes too. With the
// pointer cleared, a second call finds nothing left to destroy.
void UIQelPet::ClearRepressEffect() {
  RestoreMatEffect();
  if (mEftRepress) mEftRepress->destroy();
  mEftRepress = nullptr;
}

std::string UIQelPet::GetUsedCfxName(UsedApplySk kind) const {
  return EffectUtils::GetUsedCfxName(mData.get(), kind);
}

Ref<Node> UIQelPet::NewUsedCfxInst(UsedApplySk kind, bool identity) {
  return EffectUtils::NewUsedCfxInst(mData.get(), kind, identity);
}

std::vector<Ref<Node>> UIQelPet::PlayUsedEffect(UsedApplySk kind, float duration) {
  std::vector<Ref<Node>> shown;
  const auto row =
      mData ? Conf::PetBuffConfManager::Instance()->GetUsedEffectConf(mData->item->pet_id, kind)
            : nullptr;
  if (!row) return shown;
  // The row decides who wears the effect. An aim outside these three, or an mTarget or mCustomTgt
  // that is not set, leaves this empty and nothing plays.
  const Ref<QELObject> on = row->apply_aim == Conf::UsedApplyAim::MySelf   ? this
                            : row->apply_aim == Conf::UsedApplyAim::Target ? mTarget
                            : row->apply_aim == Conf::UsedApplyAim::Custom ? mCustomTgt
                                                                           : nullptr;
  if (!on) return shown;
  auto* const pet = dynamic_cast<UIQelPet*>(on.get());
  // Bound to the pet that wears the effect, not to the one that plays it, because the reference is
  // filed in the wearer's mEftRefs. A target that is no pet has no such list and gets an empty
  // callback.
  const EffectUtils::Done done =
      pet ? EffectUtils::Done(pet, &UIQelPet::ClearEffectRef) : EffectUtils::Done();
  for (const std::string& name : row->Cfxs()) {
    const Ref<Node> effect = EffectUtils::PlayEffect(on, name, duration, done);
    if (!effect) continue;
    if (pet) pet->AddEffectRef(enumText(kind), effect);
    shown.push_back(effect);
  }
  return shown;
}

void UIQelPet::AddEffectRef(const std::string& name, Node* inst) {
  auto& running = mEftRefs[name];
  if (std::find(running.begin(), running.end(), inst) == running.end()) running.emplace_back(inst);
}

void UIQelPet::RemoveEffectRef(const std::string& name) {
  const auto* const running = mEftRefs.find(name);
  if (!running) return;
  for (const Ref<Node>& effect : *running) {
    if (effect) effect->destroy();
  }
  mEftRefs.remove(name);
}

// Searches the lists of all names, since the caller gives only the instance. One that is not filed
// is left alone and not destroyed.
void UIQelPet::ClearEffectRef(Node* inst) {
  if (!inst) return;
  for (auto& [name, running] : mEftRefs) {
    if (std::erase(running, inst) == 0) continue;
    inst->destroy();
    // Removal changes the map under the loop, so the return has to follow at once. The name is
    // copied because it refers to the entry being removed.
    if (running.empty()) mEftRefs.remove(std::string(name));
    return;
  }
}

void UIQelPet::ClearAllEffectRef() {
  for (const auto& [name, running] : mEftRefs) {
    for (const Ref<Node>& effect : running) {
      if (effect) effect->destroy();
    }
  }
  mEftRefs.clear();
}

// Gives each part with a shared material and renderers its own copy, because the texture differs
// by part. sharedMat stays as it was, so RestoreMatEffect can go back to it. A null material
// changes nothing and returns an empty list.
std::vector<Ref<Material>> UIQelPet::SetMatEffect(Material* material) {
  std::vector<Ref<Material>> made;
  if (!material) return made;
  for (MatRenderRef& part : matRenders) {
    if (!part.sharedMat || part.renders.empty()) continue;
    part.efMat = material->copy();
    part.efMat->texture = part.sharedMat->texture;
    for (const Ref<Renderer>& renderer : part.renders) renderer->sharedMaterial(part.efMat);
    made.push_back(part.efMat);
  }
  return made;
}

void UIQelPet::SetEffectMat(const std::string& name) {
  if (name.empty()) return;
  SetMatEffect(Conf::PetBuffConfManager::Instance()->GetEffectPrefab<Material>(name));
}

void UIQelPet::RestoreMatEffect() {
  for (const MatRenderRef& part : matRenders) {
    if (!part.sharedMat) continue;
    for (const Ref<Renderer>& renderer : part.renders) {
      if (renderer) renderer->sharedMaterial(part.sharedMat);
    }
  }
}

void UIQelPet::SetGrayScale(float gray) {
  for (MatRenderRef& part : matRenders) {
    if (!part.sharedMat) continue;
    // Copied from sharedMat and not from efMat, so repeated calls do not add up: 0.3 and then 0.8
    // ends at 0.8. An effect material on the renderers is replaced.
    part.efMat = part.sharedMat->copy();
    part.efMat->number("_FadeLevel", gray);
    for (const Ref<Renderer>& renderer : part.renders) renderer->sharedMaterial(part.efMat);
  }
}

bool UIQelPet::HasDummyMaterials() const {
  return mData && mData->IsDummy() && !matRenders.empty();
}

void UIQelPet::PlayUsedSound(UsedApplySk kind) {
  if (mData) PlayUsedSound(mData->item->pet_id, kind);
}

void UIQelPet::PlayUsedSound(const std::string& petId, UsedApplySk kind) {
  const auto row =
      petId.empty() ? nullptr : Conf::PetBuffConfManager::Instance()->GetUsedSoundConf(petId, kind);
  if (!row) return;
  for (const std::string& name : {row->effect_1, row->effect_2}) {
    if (!name.empty()) QuvMusicManager::instance()->PlaySE(name);
  }
}

void UIQelPet::PlaySE(SEType tp) {
  // A dummy dies without a sound. The overload by petId has no PetData to ask and cannot make this
  // exception.
  if (mData && !(tp == SEType::Dead && mData->IsDummy())) PlaySE(mData->item->pet_id, tp);
}

void UIQelPet::PlaySE(const std::string& petId, SEType type) {
  switch (type) {
    case SEType::Put:
      return PlayUsedSound(petId, UsedApplySk::Put);
    case SEType::Attack:
      return PlayUsedSound(petId, UsedApplySk::StartAttack);
    case SEType::Hit:
      return PlayUsedSound(petId, UsedApplySk::Hitted);
    case SEType::Dead:
      return PlayUsedSound(petId, UsedApplySk::Dead);
    case SEType::None:
      return;
  }
}

void UIQelPet::ShowSkillStart() {
  if (!mData->IsSecondSkill()) return UIQelPet::PlayStartSkillEffect();
  PlayUsedEffect(UsedApplySk::SeckillStart);
  PlayUsedSound(UsedApplySk::SkillStart);
}

void UIQelPet::ShowSkillDamage(float duration) {
  PlayUsedEffect(UsedApplySk::SkillDamage, duration);
  PlayUsedSound(UsedApplySk::SkillDamage);
}

std::string UIQelPet::AnimationTypeToName(AnimationType type) const {
  switch (type) {
    case AnimationType::Idle:
      return "idle";
    case AnimationType::Walk:
      return "walk";
    case AnimationType::Attack:
      return "attack01";
    case AnimationType::Dead:
      return "die";
    case AnimationType::SAttack:
      return "attack02";
    default:
      // Types without a case give an empty name, which callers have to expect.
      return "";
  }
}

}  // namespace QelPet
