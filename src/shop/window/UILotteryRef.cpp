/*
 * Builds one prize cell from a prefab and hangs either an item icon or a resource icon under
 * rootRes, depending on the gift's type. UIRefresh later redraws whichever icon Create made.
 */
#include "shop/window/UILotteryRef.h"

#include "engine/object/Node.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/bag/UIResRef.h"
#include "shop/window/LotteryAssets.h"
#include "ui/windows/PrefabAssets.h"

DESCRIBE(UILotteryRef, Component) { PARTS(rootRes); }

Ref<UILotteryRef> UILotteryRef::Create(const std::shared_ptr<LotteryAssets_Gift>& gift) {
  const Ref<UILotteryRef> cell =
      Node::instantiate(PrefabAssets::Instance()->prefabUILotteryRef.get());
  cell->mGift = gift;
  if (gift->res == LotteryAssets_ResType::Item) {
    cell->mUiItem = UIItemRef::Create(gift->item_code, gift->level, gift->stack);
    // Both icon references are then null, which is why UIRefresh tests each of them.
    if (!cell->mUiItem) return cell;  // no table knows the item: its place stays empty
    cell->mUiItem->useDrag = cell->mUiItem->useScale = false;
  } else {
    cell->mUiRes = UIResRef::Create(gift->res, gift->stack, gift->quality);
  }
  // Past the early return exactly one icon exists, so the fallback to mUiRes is never taken for an
  // item.
  Node& icon = cell->mUiItem ? cell->mUiItem->node() : cell->mUiRes->node();
  icon.parent(cell->rootRes, false);
  return cell;
}

void UILotteryRef::UIRefresh() {
  if (mUiItem) mUiItem->refresh();
  if (mUiRes) mUiRes->refresh();
}
