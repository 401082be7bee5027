/*
 * Runs the panel with two tabs about one chosen skin. Both ways in get the panel from NewInstance,
 * fill their page at once, start the routine that checks the matching tab, and close the hero
 * screen. The tabs are connected only after that first check; from then on a change of tab fills
 * its page from mSelItem, which NewInstance sets when it creates the panel.
 */
#include "heroes/screens/UICosplayItemManager.h"

#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/crafting/UISkinSacrificeView.h"
#include "heroes/screens/HeroUI.h"
#include "heroes/screens/UICosplayView.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/windows/OpenScreen.h"

namespace QuvUI {

DESCRIBE(UICosplayItemManager, Component) {
  PARTS(tabEnhance, tabCosplay, uiEnhance, uiCosplay);
  HANDLERS(OnCloseClick);
}

Ref<UICosplayItemManager> UICosplayItemManager::OpenWithEnhance(const ItemPtr& item) {
  const auto panel = NewInstance(item);
  // With no panel the hero screen stays open, so the player isn't left without either.
  if (!panel) return {};
  panel->InitEnhance(item);
  panel->run(panel->LaterOpenTab(panel->tabEnhance));
  QuvGameManager::instance()->heroUI->OnCloseClick();
  return panel;
}

Ref<UICosplayItemManager> UICosplayItemManager::OpenWithCosplay(const ItemPtr& item) {
  const auto panel = NewInstance(item);
  if (!panel) return {};
  panel->InitCosplay(item);
  panel->run(panel->LaterOpenTab(panel->tabCosplay));
  QuvGameManager::instance()->heroUI->OnCloseClick();
  return panel;
}

Ref<UICosplayItemManager> UICosplayItemManager::NewInstance(const ItemPtr& item) {
  // A panel that is already open is handed back as it is, without a second Init.
  if (*live<UICosplayItemManager>) return *live<UICosplayItemManager>;
  const auto screen = openScreen<UICosplayItemManager>("UiHeroSkins", "UICosplayItemManager");
  if (screen) screen->Init(item);
  return screen;
}

void UICosplayItemManager::InitEnhance(const ItemPtr& item) {
  // The page is given its skin before InitUi, so that it is set up with that skin in place.
  uiEnhance->uiFinalItemRef->itRef = item;
  uiEnhance->node().active(true);
  uiEnhance->InitUi();
}

void UICosplayItemManager::InitCosplay(const ItemPtr& item) { uiCosplay->InitView(item); }

void UICosplayItemManager::OnCloseClick() { node().destroy(); }

// The page is filled already, so the tabs report only from then on.
Routine UICosplayItemManager::LaterOpenTab(Ref<UICheckboxEx> tab) {
  co_await endOfFrame();
  tab->IsChecked(true);
  InitTabEvents();
}

void UICosplayItemManager::InitTabEvents() {
  tabEnhance->onStateChanged =
      tabCosplay->onStateChanged = {this, &UICosplayItemManager::OnTabChanged};
}

void UICosplayItemManager::OnTabChanged(UICheckboxEx* tab) {
  // A tab that was switched off is ignored; the one now checked does the filling.
  if (!tab->IsChecked()) return;
  if (tab == tabEnhance.get()) {
    InitEnhance(mSelItem);
  } else {
    InitCosplay(mSelItem);
  }
}

}  // namespace QuvUI
