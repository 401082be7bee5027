/*
 * Draws a debug button that makes up an item from item_code and hands it to fortune. OpenPage is a
 * handler and opens page in the browser.
 */
#include "unmade/shop/rewards/UIFortuneTest.h"

#include "engine/web/Browser.h"
#include "engine/widgets/DebugGui.h"
#include "inventory/items/Item.h"
#include "shop/rewards/UIFortune.h"

DESCRIBE(UIFortuneTest, Component) {
  PARTS(fortune, item_code, page);
  HANDLERS(OpenPage);
}

void UIFortuneTest::onFrame() {
  DebugGui::panel(*this, [this] {
    if (!DebugGui::button("OpenSlot", {0, 40})) return;
    // Each press gets an item of its own, so nothing carries over from the last opening.
    const auto gift = std::make_shared<Inv::Item>();
    gift->item_code = item_code;
    gift->stack = 10;
    fortune->OpenSlot(gift);
  });
}

void UIFortuneTest::OpenPage() { Browser::open(page); }
