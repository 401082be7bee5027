/*
 * Builds the nodes and components that a pet's unit has beyond a plain one. AddPetLook prepares a
 * template: it makes the icon, gives the picture a material of its own, hangs the effect places
 * below the model and loads the decoy's clips. AddPressed stands apart and gives a unit a box to
 * be hit on the ground.
 */
#include "pets/fighting/PetLook.h"

#include "engine/anim/Clip.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/camera/Collider.h"
#include "engine/camera/Layers.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "game/scenes/QELCamera.h"
#include "pets/effects/PetMaterialHelper.h"
#include "pets/effects/UIQelEffectRef.h"
#include "pets/fighting/UIQelPet.h"

namespace QelPet {

static void addEffectPlaces(Node& unit, Node& model) {
  const auto place = [&](const char* name, Vec3 position) {
    Node* const made = Node::create(name, &model);
    made->localPosition(position);
    return made;
  };
  auto& places = unit.add<UIQelEffectRef>()->posEffects;
  // Root and feet are the model itself, so effects there move with it; the other places are
  // children at fixed heights above it.
  places.tsfRoot = places.tsfFoot = places.tsfFootFollow = &model;
  places.tsfBody = places.tsfNoBody = place("Body", {0, 0.4f, 0});
  places.tsfBodyFront = place("BodyFront", {0, 0.4f, 0.3f});
  places.tsfHead = place("Head", {0, 0.8f, 0});
  places.tsfHeadAbove = place("HeadAbove", {0, 1.2f, 0});
}

void AddPetLook(Node& unit, Node& model) {
  constexpr float iconScale = 0.9f;  // about half the size of a pet that fights
  auto* const pet = unit.get<UIQelPet>();
  // The model must already have a sprite below it, because the picture is used further down
  // without a test.
  auto* const picture = model.firstBelow<Sprite2D>(true);
  pet->uiPetModel = &model;
  pet->uiPetIcon = Node::create("Icon", &unit);
  auto* const icon = pet->uiPetIcon->add<Sprite2D>();
  icon->picture = unit.name + "WalkR_0";
  icon->scale = Vec3::one() * iconScale;
  pet->iconShadowScale = 0.5f;

  picture->sharedMaterial(Material::create(""));  // others take its place for a while
  // Keeps the material together with the sprite that wears it, so that it can be put back.
  pet->matRenders = {{picture->sharedMaterial(), {picture}, {}}};
  addEffectPlaces(unit, model);

  unit.add<PetMaterialHelper>();
  auto* const clips = unit.add<ClipPlayer>();
  clips->playsOnActivation = false;
  for (const char* const name : {"DummyAppearAnim", "DummyNormalAnim", "DummyDeadAnim"}) {
    clips->clips.emplace_back(Resources::load<Clip>(name));
  }
}

// Flat on the ground, where the camera sees the pet, and as high as the boxes of buildings.
void AddPressed(Node& unit) {
  Node* const box = Node::create("PetCollider", &unit);
  box->setLayer(Layers::Obstacles);
  box->localPosition({0, 0.01f, 0});
  // Tipped by 90 degrees, the box has its y along the ground and its z upright: 1.2 is its length
  // and 0.1 its height. The second angle turns it the way the camera faces.
  box->rotation(Quat::euler({90, QELCamera::instance()->node().angles().y, 0}));
  auto* const collider = box->add<BoxCollider>();
  collider->size = {1, 1.2f, 0.1f};
  collider->center = {0, 0.5f, 0};
}

}  // namespace QelPet
