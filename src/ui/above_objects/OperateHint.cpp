/*
 * Puts two sorts of text over scene objects, with widgets that QELObjectUI takes from the pool and
 * places. OperateHint works only in the base scene and stays in the shared hint list until Clear.
 * TextEffectHint plays a clip with its text, and a routine clears it after the clip's length.
 */
#include "ui/above_objects/OperateHint.h"

#include "base/scene/BuildSceneManager.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "scripting/SkrelManager.h"
#include "ui/above_objects/ObjectUI.h"
#include "ui/texts_and_pictures/UILabelEx.h"

DESCRIBE(OperateHint, QELObjectUI) {}

void OperateHint::Init(float yOffset, const std::string& content) {
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  // While the hint is in the list another Init changes nothing, so a new text needs Clear first.
  if (!dynamic_cast<BuildSceneManager*>(scene.get()) || inHintList()) return;
  if (!mObjectUI) InitObjectUI(ObjectUIType::OperateHint);
  if (!mObjectUI) return;
  // When createBuildingFromUI is true the hint still joins the list, but stays hidden until Show
  // is called.
  mActiveNextFrame = !scene->createBuildingFromUI();
  mYOffset = yOffset;
  if (!mNameLabel) mNameLabel = mObjectUI->ui->find<UILabelEx>("Name");
  if (content == "!!!") {
    mNameLabel->text(content);
  } else {
    mNameLabel->localizationId(content);
  }
  uiHintList().emplace_back(this);
}

void OperateHint::UpdateWorldPos() { mPos = node().position() + Vec3(0, mYOffset + 0.5f, 0); }

// The HUD has the builders in the middle of the upper edge. Words from further up would come to lie
// upon those of the next building.
void OperateHint::onFrame() {
  QELObjectUI::onFrame();
  constexpr float builders = 195, behind = 68;
  // x counts from the middle of the screen, so a hint at 194 to either side is checked against the
  // HUD and one at 195 is not.
  if (active() && std::abs(mObjectUI->ui->localPosition().x) < builders) StayBelowHud(behind);
}

void OperateHint::Clear() {
  LeaveHintList();
  QELObjectUI::Clear();
  // The label belongs to the pooled widgets; if it were kept, the next Init would write to widgets
  // that may serve another object.
  mNameLabel = nullptr;
}

namespace QuvUI {

DESCRIBE(TextEffectHint, QELObjectUI) {}

Ref<TextEffectHint> TextEffectHint::NewHint(Node* object, float yOffset, const std::string& text) {
  auto* hint = object->getOrAdd<TextEffectHint>();
  hint->Init(yOffset, text);
  return hint;
}

namespace {

Routine clearAfter(float time, Ref<TextEffectHint> hint) {
  co_await seconds(time);
  // The component may be gone when the wait ends.
  if (hint) hint->Clear();
}

}  // namespace

void TextEffectHint::Init(float yOffset, const std::string& text) {
  mYOffset = yOffset;
  mActiveNextFrame = true;
  if (!mObjectUI) InitObjectUI(ObjectUIType::TextEffectHint);
  // A running text takes the new offset set above, but keeps its words and its time.
  if (mInUsed || !mObjectUI) return;
  mInUsed = true;
  if (Label* label = mObjectUI->ui->find<Label>("rtOff/txtHint")) label->text(text);
  float length = 1;
  if (ClipPlayer* player = mObjectUI->ui->get<ClipPlayer>(); player && player->clip) {
    player->stop();
    player->play();
    length = player->clip->length();
  }
  // It goes on when this object is gone.
  const auto host = SkrelFramework::SkrelManager::Instance();
  host->run(clearAfter(length, this));
}

void TextEffectHint::Clear() {
  QELObjectUI::Clear();
  mInUsed = false;
}

}  // namespace QuvUI
