/*
 * Shows the portrait, name and category signs of a gained hero. Open hands a function to
 * openInTurn, and that function creates the screen, places it and fills it; when no screen can be
 * made it returns null.
 */
#include "heroes/screens/UIHeroGainView.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/OpenInTurn.h"
#include "game/objects/QELObjectID.h"
#include "heroes/data/HeroData.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

namespace QuvUI {

DESCRIBE(UIHeroGainView, Component) {
  PARTS(categories, txtHint, txtCompoundHint, sprIcon);
  HANDLERS(OnCloseClick);
}

void UIHeroGainView::Open(const std::shared_ptr<HeroData>& hero, const std::string& eventName) {
  // A null hero, or an id that isn't a hero's, never enters the queue.
  if (!hero || !isHero(hero->objectID)) return;
  // Captures copies, so the hero and the event's name remain valid if this runs after Open has
  // returned.
  const auto open = [hero, eventName]() -> Node* {
    const auto view = openScreen<UIHeroGainView>("LegacyUis", "UIHeroGainView", dialogLayer());
    if (!view) return nullptr;
    view->node().localPosition({0, 0, 10});
    view->InitView(hero, eventName);
    return &view->node();
  };
  openInTurn({Owner::always(), open}, Turn::First);
}

void UIHeroGainView::Close() {
  if (*live<QuvUI::UIHeroGainView>) (*live<QuvUI::UIHeroGainView>)->node().destroy();
  *live<QuvUI::UIHeroGainView> = nullptr;
}

void UIHeroGainView::InitView(const std::shared_ptr<HeroData>& hero, const std::string& eventName) {
  const auto id = static_cast<QELObjectID>(hero->objectID);
  // The sprite's name comes from the enum's text: HID_Abc becomes AbcF.
  const std::string portrait = text::replace(enumText(id), "HID_", "") + "F";
  QuvUIUtility::AutoSetAtlasBySprite(sprIcon, portrait);
  sprIcon->picture(portrait);
  txtHint->text(QuvUIUtility::GetHeroName(id));
  for (const HeroCategory& category : categories) {
    // Categories without a sign in the layout are skipped; the others are switched on or off by
    // membership.
    if (Node* const sign = node().find("GpCategores/" + category.uiName)) {
      sign->active(std::ranges::count(category.heroes, id) > 0);
    }
  }
  txtCompoundHint->active(eventName == "Compound");
}

void UIHeroGainView::OnCloseClick() { node().destroy(); }

}  // namespace QuvUI
