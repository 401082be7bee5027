/*
 * Creates a hero through the active scene, hangs it on a given node and dresses it for display in
 * a window. Models controlled in 3D get a fixed turn, drawn ones copy the rotation of the stand.
 */
#include "heroes/screens/HeroModel.h"

#include "battle/units/Hero.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "game/animation/AnimControl.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

Ref<Node> showHeroModel(int heroId, Node& stand, const std::shared_ptr<HeroData>& hero) {
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  const Ref<Node> model = scene ? scene->OnCreate(heroId, 1) : nullptr;
  if (!model) return nullptr;
  model->parent(&stand);
  // Reset after the new parent is set, as these values are relative to it.
  model->localPosition({});
  model->localScale(Vec3::one());
  auto* const anim = model->firstBelow<AnimControl>(true);
  if (anim && anim->Control3D) {
    model->localAngles({0, 160, 0});
  } else {  // drawn ones face the camera of the field
    for (Sprite2D* const picture : model->allBelow<Sprite2D>(true)) {
      picture->node().rotation(stand.rotation());
    }
    Node* const shadow = model->find("Shadow");
    if (shadow) shadow->active(false);  // windows have no ground
  }
  if (anim) {
    anim->DirectChange(1, 0, -1);  // towards the player
    anim->ActionChange(AnimationType::Idle, true);
  }
  if (auto* const unit = model->get<Hero>()) {
    unit->HeroInUI(true);
    // The record must be in place before decorations and textures are applied; without one they go
    // by the unit's defaults.
    if (hero) unit->SetHeroData(hero);
    unit->SetHeroDecorations();
    unit->SetHeroTextures();
  }
  return model;
}
