/*
 * Keeps the one blacksmith's window, reached through a shared live reference, and leads from it to
 * the heroes' screen. create makes the window beside the heroes' screen unless it exists; Open and
 * Close then only switch its node on and off. Each time it is switched on, onEnable decides anew
 * whether the refining tab is offered.
 */
#include "heroes/crafting/UIBlacksmithshopCreator.h"

#include "base/buildings/Shrine.h"
#include "base/scene/BuildSceneManager.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/crafting/Crafting.h"
#include "heroes/crafting/UIEnhancement.h"
#include "heroes/screens/HeroUI.h"
#include "l10n/LangMappingKeys.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/windows/PrefabAssets.h"

DESCRIBE(UIBlacksmithshopCreator, Component) {
  PARTS(pageNavigator, ckGoRefine);
  HANDLERS(OnCloseClick, OnOpenBag);
}

UIBlacksmithshopCreator* UIBlacksmithshopCreator::sInstance() {
  return live<UIBlacksmithshopCreator>->get();
}

void UIBlacksmithshopCreator::create() {
  if (*live<UIBlacksmithshopCreator>) return;
  const Ref<HeroUI> heroes = QuvGameManager::instance()->heroUI;
  *live<UIBlacksmithshopCreator> = Node::instantiate(
      PrefabAssets::Instance()->prefabBlacksmithshop.get(), heroes->node().parent());
  (*live<UIBlacksmithshopCreator>)->node().localPosition({});
  (*live<UIBlacksmithshopCreator>)->node().localScale(Vec3::one());
  (*live<UIBlacksmithshopCreator>)->node().active(true);
}

void UIBlacksmithshopCreator::Open() {
  // A window that is already open keeps the tab the player is on.
  if (node().active()) return;
  node().active(true);
  const UIEnhancement* const first = UIEnhancement::sInstance();
  if (!first) return;
  first->ckEnhancement->IsChecked(true);
  // The handler is called directly, so that the tab lists its items anew.
  first->ckEnhancement->onStateChanged(first->ckEnhancement.get());
}

void UIBlacksmithshopCreator::Close() {
  if (*live<UIBlacksmithshopCreator>) (*live<UIBlacksmithshopCreator>)->node().active(false);
}

void UIBlacksmithshopCreator::OnCloseClick() { Close(); }

void UIBlacksmithshopCreator::OnOpenBag() {
  const Ref<Shrine> shrine = ownCity()->shrine();
  // Without a shrine there is no hero to show, and this window stays open.
  if (!shrine) return showTip(Conf::LangMappingKeys::ITEM_NoHeroHint());
  Close();
  const Ref<HeroUI> heroes = QuvGameManager::instance()->heroUI;
  heroes->Init(shrine.get());
  const auto& slots = shrine->slotHeroList();
  // An empty list counts like -1 in the first slot: both lead to HID_Centurion.
  const int first = slots.empty() ? -1 : slots[0];
  heroes->GoToSub(first == -1 ? HID_Centurion : first);
}

void UIBlacksmithshopCreator::onWake() {
  // Also registers a window that was not made by create. One already registered is not replaced.
  if (!*live<UIBlacksmithshopCreator>) *live<UIBlacksmithshopCreator> = this;
}

void UIBlacksmithshopCreator::onEnable() {
  const auto& player = ::player();
  const bool allowed =
      Conf::GameplayConfManager::Instance()->GetConfField("IsArtifactCanRefine") >= 1;
  // Both are needed: the setting at 1 or more, and a hero with an extra slot.
  if (ckGoRefine) ckGoRefine->active(allowed && player.HasAnyHeroExistExtraSlot());
}
