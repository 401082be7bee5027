/*
 * Creates a pet's model through the active scene and fits it under a screen's node. The result is
 * null without a scene or a model, so callers must check it.
 */
#include "pet_modes/cards/PetModel.h"

#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "game/animation/AnimControl.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

namespace QelPet {

Ref<Node> ShowPetModel(int objectId, Node* holder) {
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  const Ref<Node> model = scene ? scene->OnCreate(objectId, 0) : nullptr;
  if (!model) return nullptr;
  Node* const place = holder->find("3dRoot");
  // Parented before the resets below, which are relative to the new parent.
  model->parent(place ? place : holder);
  model->localPosition({});
  model->localRotation({});
  model->localScale(Vec3::one());
  for (Sprite2D* const picture : model->allBelow<Sprite2D>(true)) {  // faces the field's camera
    // Done after the model's own rotation is reset, so the pictures end up turned like the holder.
    picture->node().rotation(holder->rotation());
  }
  if (auto* const figure = model->firstBelow<AnimControl>(true)) {
    figure->DirectChange(1, 0, 0);  // half towards the player
  }
  if (Node* const collider = model->find("BuildingCollider")) collider->active(false);
  return model;
}

}  // namespace QelPet
