/*
 * Shows which resource waits at a building and passes a press on to the city. Init binds the
 * click, picks one of three pictures and enters the icon in the shared hint list; onFrame then
 * colours the background by the player's stock. Clear takes it off the list and drops the
 * pictures.
 */
#include "ui/above_objects/CollectResource.h"

#include "base/scene/BuildSceneManager.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/Purse.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "ui/above_objects/ObjectUI.h"

DESCRIBE(CollectResource, QELObjectUI) { HANDLERS(SelectOnUI); }

namespace {

// A stock exactly at capacity counts as full, so 500 of 500 is. A resource without a purse or
// without a capacity is never full.
bool full(const PlayerData& player, Resource resource) {
  const Purse* purse = Purse::of(resource);
  return purse && purse->capacity && (player.*purse->amount)() >= (player.*purse->capacity)();
}

}  // namespace

void CollectResource::Init(float yOffset, Resource resource) {
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  // An icon already on the list is left as it is, which keeps it from being entered twice.
  if (!dynamic_cast<BuildSceneManager*>(scene.get()) || inHintList()) return;
  if (!mObjectUI) InitObjectUI(ObjectUIType::CollectResource);
  if (!mObjectUI) return;
  // Stays inactive if Init comes while a building is being placed from the UI.
  mActiveNextFrame = !scene->createBuildingFromUI();
  mYOffset = yOffset;
  mResource = resource;
  Node& shown = *mObjectUI->ui;
  if (auto* box = shown.firstBelow<BoxCollider>(true)) {
    ClickListener::of(box->node()).click = {this, [this](Node*) { SelectOnUI(); }};
  }
  // The four pictures are found and cleared together, so bg alone tells whether they are there.
  if (!bg) {
    bg = shown.find<Image>("BG");
    gold = shown.find<Image>("ResourceRoot/Gold");
    food = shown.find<Image>("ResourceRoot/Food");
    iron = shown.find<Image>("ResourceRoot/Iron");
  }
  gold->node().active(resource == RESOURCE_Gold);
  food->node().active(resource == RESOURCE_Food);
  iron->node().active(resource == RESOURCE_Iron);
  uiHintList().emplace_back(this);
  mPlayerData = PlayerManager::instance()->Player;
}

void CollectResource::UpdateWorldPos() { mPos = node().position() + Vec3(0, mYOffset + 1, 0); }

void CollectResource::onFrame() {
  QELObjectUI::onFrame();
  // Relies on Init having set bg and mPlayerData along with the ui.
  if (mObjectUI) bg->color = full(*mPlayerData, mResource) ? Color(1, 0, 0, 1) : Color::white();
}

void CollectResource::Clear() {
  // Without this the next Init would find the icon still listed and return early.
  LeaveHintList();
  QELObjectUI::Clear();
  bg = gold = food = iron = nullptr;
}

void CollectResource::SelectOnUI() { ownCity()->OnPress(&node(), {}); }
