#include "ui/hud/MenuScrollView.h"

#include "base/scene/BuildSceneManager.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Image.h"
#include "game/OwnCity.h"
#include "game/scenes/QuvGameManager.h"
#include "ui/hud/CommomUI.h"

DESCRIBE(MenuScrollView, Component) {
  PARTS(MenuList, MenuBG, SP_Menu);
  HANDLERS(OnClick);
  FUNCTIONS(closeMenuList);
}

constexpr float turn = 0.02f;  // seconds from one entry to the next
constexpr float gap = 10;

void MenuScrollView::onStart() {
  for (int i = 0; i < static_cast<int>(MenuList.size()); ++i) Place(i, false);
  if (MenuBG) MenuBG->active(false);
  Finish();
  QuvGameManager::instance()->commomUI->onSelectCommon = {this, &MenuScrollView::closeMenuList};
}

void MenuScrollView::OnClick() {
  if (!isMoveOver) return;
  if (isShow) ownCity()->CancelSelect();
  isMoveOver = MenuList.empty();
  const bool opens = std::exchange(isShow, !isShow);
  const int count = static_cast<int>(MenuList.size());
  for (int i = 0; i < count; ++i) run(opens ? Show(i) : Hide(count - 1 - i));
}

Routine MenuScrollView::Show(int i) {
  if (i > 0) co_await seconds(static_cast<float>(i) * turn);
  Place(i, true);
  if (i + 1 == static_cast<int>(MenuList.size())) Finish();
}

// The last one first: the menu takes the next click while the others still go.
Routine MenuScrollView::Hide(int i) {
  const int count = static_cast<int>(MenuList.size());
  if (i + 1 < count) co_await seconds(static_cast<float>(count - 1 - i) * turn);
  Place(i, false);
  if (i + 1 == count) Finish();
}

void MenuScrollView::Place(int i, bool shown) {
  const Ref<Node> entry = MenuList[static_cast<std::size_t>(i)];
  entry->active(shown);
  if (!shown) return entry->localPosition({});
  const Vec3 place = entry->localPosition();
  const float width = Ref(entry->get<BoxCollider>())->size.x;
  entry->localPosition({static_cast<float>(i) * (width + gap), place.y, place.z});
}

// Hidden on the way, its entries are at once where they go.
void MenuScrollView::onDisable() {
  if (std::ranges::any_of(MenuList, std::logical_not())) return;  // the scene is left
  for (int i = 0; i < static_cast<int>(MenuList.size()); ++i) Place(i, !isShow);
  if (!isMoveOver) Finish();
}

// The picture on the button points to where the menu will go.
void MenuScrollView::Finish() {
  isMoveOver = true;
  const Vec3 scale = SP_Menu->node().localScale();
  SP_Menu->node().localScale({-scale.x, scale.y, scale.z});
}

void MenuScrollView::closeMenuList() {
  if (!isShow) OnClick();
}
