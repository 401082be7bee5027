/*
 * Lets a number rise for one second from a fixed place, fade near the end and then give its
 * widgets back. In each frame the base class places the widgets anew, and onFrame adds the rise
 * reached so far.
 */
#include "ui/above_objects/ResourceCount.h"

#include "base/scene/BuildSceneManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Label.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "ui/above_objects/ObjectUI.h"

DESCRIBE(ResourceCount, QELObjectUI) {}

namespace {

Color colorOf(Resource resource) {
  if (resource == RESOURCE_Gold) return {1, 0.922f, 0.016f, 1};
  if (resource == RESOURCE_Food || resource == RESOURCE_Iron) return Color::white();
  return {0.792f, 0.757f, 0, 1};
}

}  // namespace

void ResourceCount::Init(float yOffset, Resource resource, int count, Vec3 position) {
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  if (!dynamic_cast<BuildSceneManager*>(scene.get())) return;
  if (!mObjectUI) InitObjectUI(ObjectUIType::ResourceCount);
  if (!mObjectUI) return;
  mResource = resource;
  // An Init during the rise starts it again with the new count, on the same widgets.
  mTime = 0;
  mYOffset = yOffset;
  mOrginPos = position;
  mActiveNextFrame = true;
  if (!mCountLabel) mCountLabel = mObjectUI->ui->find<Label>("Label");
  mCountLabel->color = colorOf(resource);
  mCountLabel->text(std::to_string(count));
}

// Uses the position given to Init, not that of the node.
void ResourceCount::UpdateWorldPos() { mPos = mOrginPos + Vec3(0, mYOffset + 1.5f, 0); }

void ResourceCount::onFrame() {
  QELObjectUI::onFrame();
  if (!mObjectUI) return;
  // The limit of 1 makes a long frame end at the full height with an alpha of 0.
  mTime = num::clamp(mTime + Clock::frameTime(), 0.0f, 1.0f);
  Node& shown = *mObjectUI->ui;
  // The whole rise, not a step, since the position has just been reset: half a second gives 30
  // units at a zoom ratio of 1.
  const float rise = OFFEST_HEIGHT * mTime * QELCamera::instance()->GetOrthographicSizeRatio();
  shown.localPosition(shown.localPosition() + Vec3(0, rise, 0));
  // At 0.9 the alpha is 1 - 0.1 / 0.2, which is 0.5.
  if (mTime > ALPHA_TIME) mCountLabel->alpha(1 - (mTime - ALPHA_TIME) / (1 - ALPHA_TIME));
  if (mTime >= 1) Clear();
}

void ResourceCount::Clear() {
  QELObjectUI::Clear();
  if (mCountLabel) mCountLabel->text("");
  mCountLabel = nullptr;
}
