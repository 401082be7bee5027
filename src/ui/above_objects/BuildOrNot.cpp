/*
 * Runs the confirm and cancel buttons, and works only while a BuildSceneManager is the active
 * scene. Init binds both buttons to the ui, canBuild records whether confirming is allowed, and
 * the answers go to the scene.
 */
#include "ui/above_objects/BuildOrNot.h"

#include "base/scene/BuildSceneManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "game/scenes/QELCamera.h"
#include "ui/above_objects/ObjectUI.h"
#include "ui/controls/UIButtonEx.h"
#include "ui/controls/UIDisabled.h"

DESCRIBE(BuildOrNot, QELObjectUI) { HANDLERS(Confirm, Cancel); }

void BuildOrNot::Init(float yOffset) {
  if (!QELCamera::ActiveScene<BuildSceneManager>()) return;
  if (!mObjectUI) InitObjectUI(ObjectUIType::BuildOrNot);
  mYOffset = yOffset;
  mActiveNextFrame = true;
  // Confirm does nothing until canBuild(true) comes after this Init.
  mCanBuild = false;
  if (!mObjectUI) return;
  const auto listen = [&](const char* name, void (BuildOrNot::*answer)()) {
    Node* button = mObjectUI->ui->find(name);
    ClickListener::of(*button).click = {this, [this, answer](Node*) { (this->*answer)(); }};
  };
  listen("Confirm", &BuildOrNot::Confirm);
  listen("Cancel", &BuildOrNot::Cancel);
  mConfirmButton = mObjectUI->ui->find<UIButtonEx>("Confirm");
}

void BuildOrNot::canBuild(bool can) {
  mCanBuild = can;
  // The look is optional and only for show; Confirm goes by mCanBuild.
  if (UIDisabled* look = mConfirmButton ? mConfirmButton->get<UIDisabled>() : nullptr) {
    can ? look->Enable() : look->Disable();
  }
}

void BuildOrNot::Confirm() {
  // Asked again at each press, since the active scene may have changed since Init.
  const auto home = QELCamera::ActiveScene<BuildSceneManager>();
  if (mCanBuild && home) home->Build();
}

void BuildOrNot::Cancel() {
  if (const auto home = QELCamera::ActiveScene<BuildSceneManager>()) home->CancelBuild();
}

void BuildOrNot::onFrame() {
  QELObjectUI::onFrame();
  if (!mObjectUI || !mObjectUI->ui) return;
  const Vec3 scale = mObjectUI->ui->localScale();
  // Runs after the base's frame, so the floor has the last word: with a minimum of 1, a scale of
  // 0.6 becomes 1 in x and y, while z stays.
  if (scale.x <= minUiScale) mObjectUI->ui->localScale({minUiScale, minUiScale, scale.z});
}
