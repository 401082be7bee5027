/*
 * Shows the icon that fits the resource and colours the number by whether the player can pay; an
 * unlisted resource hides the icons and counts as unaffordable.
 */
#include "base_ui/building_buttons/PriceTag.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "shop/window/ShopItemCard.h"

bool showPrice(Label& label, Resource resource, int cost, const std::vector<PriceIcon>& icons) {
  bool known = false;
  for (const PriceIcon& each : icons) {
    const bool shown = each.resource == resource;
    if (each.icon) each.icon->active(shown);
    known = known || shown;
  }
  const bool enough = known && QELUtility::CheckEnoughResource(resource, cost);
  // The new colour brings its own alpha, so the label's is kept and put back.
  const float alpha = label.alpha();
  label.color =
      enough ? ShopItemCard::sNormalResourceColor : ShopItemCard::sUnavailableResourceColor;
  label.alpha(alpha);
  label.text(std::to_string(cost));
  return enough;
}
