/*
 * Spreads a list of items over pages of cells and makes their icons one at a time. open and a page
 * change only set changed; the owner then calls show with its items, followed by next until that
 * gives null. init must come first, since show and next need the cells, and show also needs the
 * navigator from open.
 */
#include "heroes/crafting/ItemPages.h"

#include "engine/object/Node.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/crafting/Crafting.h"
#include "inventory/items/ItemDataManager.h"
#include "ui/grids/UICell.h"
#include "ui/grids/UIPageNavigator.h"

void ItemPages::init(Node* cells, Node* iconRoot, Node* dragRoot) {
  cells_ = ItemDataManager::Instance()->getSortUICells(cells, true);
  iconRoot_ = iconRoot;
  dragRoot_ = dragRoot;
}

void ItemPages::open(Component* owner, UIPageNavigator* navigator) {
  navigator_ = navigator;
  navigator->onPageChanged = {owner, [this](int page) {
                                page_ = page;
                                changed = true;
                              }};
  changed = true;
}

void ItemPages::show(const std::vector<ItemPtr>& items) {
  items_ = items;
  crafting::destroyAll(icons);
  // At least 1, so that a grid without cells causes no division by zero. With 12 cells, 30 items
  // give 30 / 12 + 1 = 3 pages.
  const int perPage = std::max(static_cast<int>(cells_.size()), 1);
  const int pages = static_cast<int>(items_.size()) / perPage + 1;
  // The list may have shrunk since the page was chosen.
  page_ = std::min(page_, pages - 1);
  navigator_->initPage(page_, pages);
}

Ref<UIItemRef> ItemPages::next() {
  // The icons made so far tell the next place: on page 2 of 12 cells with 5 icons it is item 29.
  const std::size_t place = icons.size(), item = page_ * cells_.size() + place;
  if (place >= cells_.size() || item >= items_.size()) return nullptr;
  const Ref<UIItemRef> icon =
      ItemDataManager::Instance()->createUIItemRef(iconRoot_.get(), dragRoot_.get(), items_[item]);
  icon->cell = cells_[place];
  icon->refresh();
  icons.push_back(icon);
  return icon;
}
