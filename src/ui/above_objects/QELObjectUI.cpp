/*
 * Keeps pooled widgets over a scene object. A derived Init takes them with InitObjectUI and sets
 * mActiveNextFrame; onFrame then shows, places and scales them until Clear hides them and gives
 * them back. The HUD root, its height and the hint list are shared by all instances.
 */
#include "ui/above_objects/QELObjectUI.h"

#include "engine/camera/Camera.h"
#include "engine/draw/Display.h"
#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/widgets/UiRoot.h"
#include "game/scenes/QELCamera.h"
#include "ui/above_objects/ObjectUI.h"
#include "ui/above_objects/ObjectUIPoolManager.h"

DESCRIBE(QELObjectUI, Component) {}

void QELObjectUI::onWake() {
  // The root is shared, so the search is skipped once one has been found.
  if (mRoot()) return;
  const Node* const found = Scene::find("InGameUI");
  mRoot() = found ? found->get<UiRoot>() : nullptr;
  if (mRoot()) mUICameraHeight() = static_cast<int>(mRoot()->activeHeight);
}

void QELObjectUI::UpdateWorldPos() { mPos = node().position() + Vec3(0, mYOffset, 0); }

void QELObjectUI::onFrame() {
  if (!mObjectUI || !mObjectUI->ui) return;
  const QELCamera* const view = QELCamera::instance();
  // Without a camera there is no place to compute, so mActiveNextFrame stays set and the widgets
  // wait.
  if (!view || !view->camera()) return;
  if (mActiveNextFrame) Show();
  if (mRoot()) mUICameraHeight() = static_cast<int>(mRoot()->activeHeight);  // windows are resized
  UpdateWorldPos();
  const Vec3 point = view->camera()->toScreen(mPos);
  const Vec2 screen = Display::size();
  // The width in UI units follows from the screen's shape: 1920 x 1080 with a height of 640 gives
  // 1137. A point at x 1440 is 480 right of the middle and lands at 480 * 1137 / 1920, about 284.
  const int width = static_cast<int>(screen.x) * mUICameraHeight() / static_cast<int>(screen.y);
  mObjectUI->ui->localPosition({(point.x - screen.x * 0.5f) * float(width) / screen.x,
                                (point.y - screen.y * 0.5f) * float(mUICameraHeight()) / screen.y,
                                0});
  // Starts from the original scale each time; from the current one the zoom would multiply frame
  // by frame.
  mObjectUI->ui->localScale(mObjectUI->orginalScale * view->GetOrthographicSizeRatio());
}

void QELObjectUI::StayBelowHud(float behind) {
  if (!active()) return;
  constexpr float hud = 84;  // its height
  const float highest = float(mUICameraHeight()) / 2 - hud;
  const Vec3 place = mObjectUI->ui->localPosition();
  // With a height of 640 highest is 236. At scale 1 and behind 160, a y between 236 and 396 is set
  // to 236; from 396 on the widget keeps its place.
  if (place.y > highest && place.y < highest + behind * mObjectUI->ui->localScale().y) {
    mObjectUI->ui->localPosition({place.x, highest, place.z});
  }
}

void QELObjectUI::Clear() {
  if (!mObjectUI) return;
  // Hidden before the flag is reset and the pointer dropped, because Hide needs the pointer and
  // the next taker expects hidden widgets.
  Hide();
  mObjectUI->used = false;
  mObjectUI = nullptr;
}

void QELObjectUI::Show() {
  if (!mObjectUI || !mObjectUI->ui) return;
  mObjectUI->ui->active(true);
  mActiveNextFrame = false;
}

void QELObjectUI::Hide() {
  if (!mObjectUI || !mObjectUI->ui) return;
  mObjectUI->ui->active(false);
  // Also cancels a showing that was still to come.
  mActiveNextFrame = false;
}

bool QELObjectUI::active() const { return mObjectUI && mObjectUI->ui && mObjectUI->ui->active(); }

std::vector<Ref<QELObjectUI>>& QELObjectUI::uiHintList() {
  static Static<std::vector<Ref<QELObjectUI>>> list;
  return *list;
}

bool QELObjectUI::inHintList() const {
  const auto& list = uiHintList();
  return std::find(list.begin(), list.end(), this) != list.end();
}

// One whose object is being destroyed is known to no handle any more.
void QELObjectUI::LeaveHintList() {
  std::erase_if(uiHintList(), [this](const auto& hint) { return !hint || hint == this; });
}

// Call it only while mObjectUI is empty, as the derived classes do; widgets replaced here would
// stay marked as used in the pool.
void QELObjectUI::InitObjectUI(ObjectUIType type) {
  ObjectUIPoolManager* const pool = ObjectUIPoolManager::instance();
  mObjectUI = pool ? pool->GetUI(type) : nullptr;
  if (mObjectUI) mObjectUI->used = true;
}

Ref<UiRoot>& QELObjectUI::mRoot() {
  static Static<Ref<UiRoot>> root;
  return *root;
}

int& QELObjectUI::mUICameraHeight() {
  struct Height {
    int units = 640;
  };
  static Static<Height> height;
  return height->units;
}
