/*
 * Puts the souls of one server reply on cards in a dialog window. Open checks the reply, closes
 * the earlier window, lets InitView fill the new one and only then moves it on z; the close button
 * ends in the same Close.
 */
#include "heroes/data/UIHeroSoulGifts.h"

#include "engine/object/Node.h"
#include "heroes/data/UIHeroSoulRef.h"
#include "heroes/data/ZVHeroDataEvent.h"
#include "inventory/items/Consumable.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

namespace QuvUI {

DESCRIBE(UIHeroSoulGifts, Component) {
  PARTS(obtainHeroSoulRef);
  HANDLERS(OnCloseClick);
}

void UIHeroSoulGifts::Open(const std::shared_ptr<QuvData::ServerHeroSoulData>& reply) {
  if (!reply || reply->hero_soul_list.empty()) return;
  Close();
  const auto window = openScreen<UIHeroSoulGifts>("LegacyUis", "UIHeroSoulGifts", dialogLayer());
  if (!window) return;
  window->InitView(reply);
  window->node().localPosition({0, 0, -10});
}

void UIHeroSoulGifts::Close() {
  if (const Ref<UIHeroSoulGifts> window = std::exchange(*live<QuvUI::UIHeroSoulGifts>, {}))
    window->node().destroy();
}

void UIHeroSoulGifts::InitView(const std::shared_ptr<QuvData::ServerHeroSoulData>& reply) {
  if (reply->hero_soul_list.empty()) return;
  obtainHeroSoulRef->itRef = reply->hero_soul_list.front();
  obtainHeroSoulRef->refresh();
  // A soul whose add_stack is 0 gets no copy here, unless the server sent a ui list that names it.
  QuvUIUtility::NewCustomItemListEx2(mObtainCards, obtainHeroSoulRef.get(), reply->UiHeroSouls());
}

void UIHeroSoulGifts::OnCloseClick() { Close(); }

}  // namespace QuvUI
