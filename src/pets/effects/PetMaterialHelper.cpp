/*
 * Gives a decoy its ghostly look, and turns itself off on any other pet. Starting swaps the pet's
 * materials for new ones and plays the appearing clip; from then on mode, alpha and force go to
 * those materials on each frame. After five seconds a looping clip follows, unless the death
 * effect has stopped the wait.
 */
#include "pets/effects/PetMaterialHelper.h"

#include "config/pets/PetUsedCfxConf.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/anim/ClipState.h"
#include "engine/draw/Material.h"
#include "engine/draw/Renderer.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"

namespace QelPet {

DESCRIBE(PetMaterialHelper, Component) { PARTS(mode, alpha, force); }

void PetMaterialHelper::onStart() {
  auto* const pet = get<UIQelPet>();
  // The clip methods test this flag, so the pet must be a decoy before the component starts.
  mIsDummy = pet && pet->Data() && pet->Data()->IsDummy();
  enabled(mIsDummy);
  if (!mIsDummy) return;
  SetDummyMaterials();
  SetDummyStartEffect();
  pet->PlayUsedEffect(Conf::UsedApplySk::DummyAppear);
}

void PetMaterialHelper::onFrame() {
  for (const Ref<Material>& material : mCfxMats) {
    material->number("_Alpha", alpha);
    material->number("_Force", force);
    // Sent on a change only. mLastMode begins at 0, so a mode that stays 0 is not sent.
    if (mode != mLastMode) material->number("_Mode", static_cast<float>(mode));
  }
  // Stored after the loop, so that all the materials get a new mode and not just the first.
  mLastMode = mode;
}

void PetMaterialHelper::SetDummyMaterials() {
  auto* const pet = get<UIQelPet>();
  if (!pet) return;
  for (UIQelPet::MatRenderRef& part : pet->matRenders) {
    if (!part.sharedMat) continue;
    const Ref<Material> ghost = Material::create("QEL/DummyFadeEffect", part.sharedMat->texture);
    ghost->name = "DummyFadeEffect";
    part.efMat = part.sharedMat = ghost;
    for (const Ref<Renderer>& renderer : part.renders) renderer->sharedMaterial(ghost);
    mCfxMats.push_back(ghost);
  }
}

static Routine standLater(PetMaterialHelper* look) {
  co_await seconds(5);
  look->SetDummyNormalEffect();
}

void PetMaterialHelper::SetDummyStartEffect() {
  if (!mIsDummy) return;
  PlayDummyEftAnim("DummyAppearAnim", false);
  run(standLater(this));
}

void PetMaterialHelper::SetDummyNormalEffect() {
  if (mIsDummy) PlayDummyEftAnim("DummyNormalAnim", true);
}

void PetMaterialHelper::SetDummyDeadEffect() {
  if (!mIsDummy) return;
  // A decoy that dies in its first five seconds still has standLater waiting, which would replace
  // the death clip with the looping one.
  stopRoutines();
  PlayDummyEftAnim("DummyDeadAnim", false);
}

void PetMaterialHelper::PlayDummyEftAnim(const std::string& clip, bool loop) {
  auto* const clips = get<ClipPlayer>();
  const auto state = clips ? clips->state(clip) : nullptr;
  if (!state) return;
  clips->clip = state->clip;
  clips->playsOnActivation = false;
  clips->enabled(true);
  state->wrap = loop ? Wrap::Loop : Wrap::Once;
  clips->play(clip);
}

}  // namespace QelPet
