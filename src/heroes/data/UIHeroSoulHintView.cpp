/*
 * Tells the player about souls that are ready, beside sample souls for what his level has
 * unlocked. Open either hands the reply to the view that is already there or queues a function
 * that opens one when its turn comes and no QuvUIBase window is open. InitView then merges the
 * reply into mData, whose list remembers what has been told while the view lives, and draws both
 * groups of cards anew.
 */
#include "heroes/data/UIHeroSoulHintView.h"

#include "config/units/HeroItemConfManager.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/OpenInTurn.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "heroes/data/UIHeroSoulRef.h"
#include "heroes/data/ZVHeroDataEvent.h"
#include "inventory/items/Consumable.h"
#include "inventory/items/ItemDataManager.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIBase.h"
#include "ui/windows/QuvUIUtility.h"

using QuvData::ServerHeroSoulData;

namespace {

using QuvUI::UIHeroSoulRef;

void show(std::vector<Ref<UIHeroSoulRef>>& cards, const UIHeroSoulRef& first,
          const ServerHeroSoulData::SoulList& souls) {
  QuvUIUtility::NewCustomItemListEx2(cards, &first, souls);
  if (auto* const grid = first.node().parent()->get<UICenterGrid>()) grid->Reposition();
}

// As it lies in the bag.
std::shared_ptr<Inv::HeroSoul> current(const std::shared_ptr<Inv::HeroSoul>& soul) {
  // The soul in a reply may be out of date, so the bag is asked by guid; when it has none, or the
  // item is no HeroSoul, the reply's own soul is used.
  const auto item = ItemDataManager::Instance()->getItemByGuid(soul->item_guid);
  const auto own = std::dynamic_pointer_cast<Inv::HeroSoul>(item);
  return own ? own : soul;
}

}  // namespace

namespace QuvUI {

DESCRIBE(UIHeroSoulHintView, Component) {
  PARTS(obtainHeroSoulRef, pfbHeroSoulRef);
  HANDLERS(OnCloseClick);
}

void UIHeroSoulHintView::Open(const std::shared_ptr<QuvData::ServerHeroSoulData>& reply) {
  if (!reply || !reply->ui_hero_soul_list || reply->ui_hero_soul_list->empty()) return;
  if (*live<UIHeroSoulHintView>) return (*live<UIHeroSoulHintView>)->InitView(reply);
  const auto open = [reply]() -> Node* {
    auto& souls = *reply->ui_hero_soul_list;  // he may have used them since
    std::erase_if(souls, [](const auto& soul) { return !soul || !current(soul)->HasHint(); });
    if (souls.empty()) return nullptr;
    const auto view = openScreen<UIHeroSoulHintView>("LegacyUis", "UIHeroSoulHintView");
    if (!view) return nullptr;
    view->InitView(reply);
    view->node().localPosition({0, 0, -20});
    return &view->node();
  };
  // Souls bought in the shop are told when he has left it.
  openInTurn({Owner::always(), open}, Turn::Usual, [] { return !QuvUIBase::IsAnyOpen(); });
}

void UIHeroSoulHintView::InitView(const std::shared_ptr<QuvData::ServerHeroSoulData>& reply) {
  // A copy is needed, because on the first call mData becomes this very reply and the clear below
  // would empty the list that is about to be read.
  const ServerHeroSoulData::SoulList told = *reply->ui_hero_soul_list;
  if (!mData) {
    mData = reply;
    mData->ui_hero_soul_list->clear();
  }
  auto& held = *mData->ui_hero_soul_list;
  for (const auto& soul : told) {
    if (!soul) continue;  // no table has its code
    const auto shown = current(soul);
    // Compares pointers, so a soul named by two replies is held once if current finds the same bag
    // object for both.
    if (std::ranges::count(held, shown) == 0) held.push_back(shown);
  }
  show(mObtainCards, *obtainHeroSoulRef, *mData->ui_hero_soul_list);

  const int level = QELUtility::PlayerExp2Level(player().GetExp());
  ServerHeroSoulData::SoulList unlocked;
  for (const std::string& code : Conf::HeroItemConfManager::Instance()->GetUnlockHeroSouls(level)) {
    const auto soul = std::make_shared<Inv::HeroSoul>();
    soul->item_code = code;
    // As a sample it gets no new-hint on its card.
    soul->IsSample(true);
    unlocked.push_back(soul);
  }
  show(mUnlockCards, *pfbHeroSoulRef, unlocked);
}

void UIHeroSoulHintView::OnCloseClick() { node().destroy(); }

}  // namespace QuvUI
