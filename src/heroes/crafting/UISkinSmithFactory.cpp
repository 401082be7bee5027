/*
 * Runs the tabs of the skin window, each of which pairs a checkbox with a UISmithView. Open wires
 * the checkboxes and begins the first view; from then on a checkbox turned on begins its view and
 * one turned off ends it. The window can also close itself and lead to the skins on the hero
 * screen.
 */
#include "heroes/crafting/UISkinSmithFactory.h"

#include "base/buildings/Shrine.h"
#include "base/scene/BuildSceneManager.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/objects/QELObjectID.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/crafting/UISmithView.h"
#include "heroes/screens/HeroUI.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "ui/controls/UICheckboxEx.h"

namespace QuvUI {

DESCRIBE(UISkinSmithFactory, Component) {
  PARTS(skinSmithViews);
  HANDLERS(OnCloseClick, OnOpenSkinBag);
}

void UISkinSmithFactory::Open() {
  SnsGameManager::instance()->BindAllSendData();
  for (const SkinSmithViewRef& tab : skinSmithViews) {
    tab.ckTab->onStateChanged = {this, &UISkinSmithFactory::OnTabChanged};
  }
  // Begun by hand, without waiting for a checkbox to change. The other views begin when their tab
  // is checked.
  if (!skinSmithViews.empty()) GoTabView(skinSmithViews[0].skinView.get());
}

void UISkinSmithFactory::GoTabView(UISmithView* view) { view->BeginView(); }

void UISkinSmithFactory::OnCloseClick() { node().destroy(); }

void UISkinSmithFactory::OnOpenSkinBag() {
  const Ref<Shrine> shrine = ownCity()->shrine();
  // Tested before closing, so that without a shrine the window stays open under the tip.
  if (!shrine) return showTip(Conf::LangMappingKeys::ITEM_NoHeroHint());
  OnCloseClick();
  const Ref<HeroUI> heroes = QuvGameManager::instance()->heroUI;
  heroes->Init(shrine.get());
  const auto& slots = shrine->slotHeroList();
  const int first = slots.empty() ? -1 : slots[0];
  // Slots of 7 and 9 open hero 7; no slots, or -1 in the first, open HID_Centurion.
  heroes->GoToSub(first == -1 ? HID_Centurion : first);
  heroes->OnTabSkinClick();
}

void UISkinSmithFactory::onDestroy() {
  for (const SkinSmithViewRef& tab : skinSmithViews) {
    if (tab.ckTab) tab.ckTab->onStateChanged = nullptr;
  }
}

void UISkinSmithFactory::OnTabChanged(UICheckboxEx* tab) {
  for (const SkinSmithViewRef& one : skinSmithViews) {
    if (one.ckTab.get() != tab) continue;
    if (tab->IsChecked()) {
      one.skinView->BeginView();
    } else {
      one.skinView->EndView();
    }
  }
}

DESCRIBE_ENUM(UISkinSmithFactory::eSmithType) {
  MEMBERS(Compound, Enhance, Integrage, Decompose, Refine);
}

DESCRIBE(UISkinSmithFactory::SkinSmithViewRef) { FIELDS(tabName, ckTab, skinView); }

}  // namespace QuvUI
