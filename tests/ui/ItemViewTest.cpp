// Grids of items: pages, selection, and icons that are dragged from cell to cell.
#include "engine/store/Resources.h"
#include "heroes/bag/UIItemRef.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemConfig.h"
#include "tests/ui/Stage.h"
#include "ui/grids/UICell.h"
#include "ui/grids/UIPageNavigator.h"
#include "ui/lists/ZVCustomListView.h"
#include "ui/lists/ZVMovableItemView.h"
#include "unmade/ui/lists/ZVBagView.h"

namespace {

using ItemPtr = std::shared_ptr<Inv::Item>;

// Puts ten cells on the Stage display, hangs a view with its items on them, and feeds in the
// pointer moves a player would make. The view and the items are made by templates, so one fixture
// serves the movable grid, the paged list and the hero's bag. Cells are placed in UI units and
// aimed at in display pixels by two formulas that must change together. After input the tests let
// time pass, then compare items, icons and cells.
struct ItemGrid : Stage {
  ItemGrid() { kit::picture(screen, "Frame", "Frame", {}, {560, 300}, kit::frame); }
  // Two rows of five.
  std::vector<Ref<UICell>> cells(Node& parent) {
    std::vector<Ref<UICell>> cells;
    for (int i = 0; i < 10; ++i) {
      cells.push_back(Node::instantiate(Resources::load<UICell>("parts/UICell"), &parent));
      // Counted from the parent's middle: cell 0 is at (-200, 50) and cell 7 at (0, -50).
      cells[i]->node().localPosition({100.0f * float(i % 5) - 200, i < 5 ? 50.0f : -50.0f});
      cells[i]->position = i;
    }
    return cells;
  }
  template <class T>
  T* view() {
    T* const view = Node::create("View", &screen)->template add<T>();
    view->uiCells = cells(view->node());
    view->pfbItem = Resources::load<UIItemRef>("parts/UIItemRef");
    // It is given no offset, so an icon in it and a cell of the view can be compared by local
    // position.
    view->tsfItemRoot = Node::create("Icons", &view->node());
    return view;
  }
  template <class T = Inv::Item>
  static std::vector<ItemPtr> items(int count) {  // of all sorts
    const char* const pictures[] = {"sword", "shield", "gem", "IconFood", "star", "crown"};
    std::vector<ItemPtr> items;
    for (int i = 0; i < count; ++i) {
      const auto row = std::make_shared<ItemConfig>();
      row->sprite = pictures[i % 6];
      row->quality = EConfig::QType(i % 8);
      const auto item = std::make_shared<T>();
      item->ItCf(row);
      // Positions run on through the pages: with ten cells, item 11 belongs to the second cell of
      // page two.
      item->position = i;
      item->stack = i + 1;
      item->level = i % 3;
      items.push_back(item);
    }
    return items;
  }
  // On the display; a cell is 100 units wide, and 640 units are 720 pixels high.
  static Vec2 cell(int i) {
    // Cell 8 lies 100 to the right of the middle and 50 below it; times 720 / 640 = 1.125 that is
    // the pixel (752.5, 303.75).
    return Vec2{640, 360} + Vec2{100.0f * float(i % 5) - 200, i < 5 ? 50.0f : -50.0f} * 1.125f;
  }
};

// Moves what is dropped on a cell there.
struct Mover : Component, ICellDropEvent {
  void OnCellEvent(QuvUI::ZVItemView* /*view*/, UICell* cell, UIItemRef* dragged) override {
    // Only the item changes here. Moving the icon is left to the view, and that is what the test
    // looks at.
    dragged->itRef->position = cell->position;
  }
  DESCRIBED(Mover)
};
DESCRIBE(Mover, Component, ICellDropEvent) {}

TEST_F(ItemGrid, ADraggedIconStaysWhereItsItemGoes) {
  auto* const grid = view<QuvUI::ZVMovableItemView>();
  grid->rootDragging = Node::create("Dragged", &screen);
  grid->SetCellDropObserver(grid->add<Mover>());
  const std::vector<ItemPtr> bag = items(7);
  grid->InitView(bag);
  Driver::wait(0.5f);
  const Ref<UIItemRef> sword = grid->UIItems().front();
  ASSERT_EQ(grid->UIItems().size(), 7U);

  // The pointer stays down over three places and ends 10 pixels off the middle of cell 8, so the
  // icon must snap to the cell instead of staying where it was let go.
  Input::feedPointer(cell(0), true);
  Driver::wait(0.1f);
  Input::feedPointer(cell(4), true);
  Driver::wait(0.1f);
  Input::feedPointer(cell(8) + Vec2{10, -10}, true);
  Driver::wait(0.1f);
  picture("drag");
  Input::feedPointer(cell(8) + Vec2{10, -10}, false);
  Driver::wait(0.1f);
  picture("dropped");
  EXPECT_EQ(bag[0]->position, 8);
  EXPECT_EQ(sword->node().localPosition(), grid->uiCells[8]->node().localPosition());

  // This point is 340 pixels below the grid's middle, where there is no cell, so the icon has to
  // go back.
  Driver::drag(cell(1), {640, 20});
  Driver::wait(0.1f);
  EXPECT_EQ(grid->UIItems()[1]->node().localPosition(), grid->uiCells[1]->node().localPosition());
}

TEST_F(ItemGrid, SelectsItemsOfAllPages) {
  auto* const list = view<QuvUI::ZVCustomListView>();
  auto* const pages = Node::create("Pages", &screen)->add<UIPageNavigator>();
  pages->txtPage = &kit::label(screen, "Page", "", {0, -125}, 20, kit::text);
  // The names given here are also those by which Driver::click finds the buttons below.
  for (const bool next : {false, true}) {
    Node& button = kit::node(screen, next ? "next" : "previous", {next ? 80.0f : -80.0f, -125});
    kit::makeButton(button, next ? ">" : "<", {50, 36});
    (next ? pages->btnNext : pages->btnPre) = &ClickListener::of(button);
  }
  list->pageNavigator = pages;
  const std::vector<ItemPtr> bag = items(13);
  list->InitSettings(true);
  list->InitView(bag);
  Driver::wait(0.6f);
  // The second click on cell 2 takes its item out again, which leaves bag[3].
  Driver::click(cell(2));
  Driver::click(cell(3));
  Driver::click(cell(2));
  picture("selected");
  // Thirteen items make two pages, and going back from the first leads to the last. Cell 1 holds
  // item 10 + 1 = 11 there.
  Driver::click("previous");
  Driver::wait(0.6f);
  EXPECT_EQ(pages->txtPage->text(), "2/2");
  Driver::click(cell(1));
  picture("last_page");
  EXPECT_EQ(list->SelectedItems(), (std::vector<ItemPtr>{bag[3], bag[11]}));
  Driver::click("next");
  Driver::wait(0.6f);
  // Sums the positions of the marked icons: bag[3] alone gives 3, while a mark left on bag[2]
  // would give 5.
  int marked = 0;
  for (const Ref<UIItemRef>& icon : list->UIItems()) {
    if (icon->IsSelected()) marked += icon->itRef->position;
  }
  EXPECT_EQ(marked, 3);
}

struct Weapon : Inv::Item {
  int hero = 0;
  int EquipHeroId() const override { return hero; }
  EConfig::Parts EquipParts() const override { return EConfig::Parts::weapon; }
  DESCRIBED(Weapon)
};
DESCRIBE(Weapon, Inv::Item) {}

struct HeroBag : QuvUI::ZVBagView {
  Ref<UIItemRef> FindPrefab(const ItemPtr& /*item*/) override {
    return Resources::load<UIItemRef>("parts/UIItemRef");
  }
  Ref<Node> FindItemRoot(const ItemPtr& /*item*/) override { return &node(); }
  // The base decides whether the item fits. Only after its consent is the item changed, and the
  // icons are refreshed last because they show the new place and hero.
  bool ProcessEquipEvent(UICell* cell, UIItemRef* dragged) override {
    const auto weapon = std::dynamic_pointer_cast<Weapon>(dragged->itRef);
    if (!ZVBagView::ProcessEquipEvent(cell, dragged)) return false;
    weapon->place = Inv::Item::InTheHero;
    weapon->hero = hero_id;
    RefreshUis();
    return true;
  }
  const std::vector<Ref<UIItemRef>>& worn() const { return mUiEquips; }
  DESCRIBED(HeroBag)
};
DESCRIBE(HeroBag, QuvUI::ZVBagView) {}

TEST_F(ItemGrid, AHeroWearsWhatIsDraggedThere) {
  auto* const view = Node::create("View", &screen)->add<HeroBag>();
  view->bagCells = cells(view->node());
  // The tenth cell becomes the weapon's place. It is taken out of the bag afterwards but stays
  // where cell(9) points.
  view->equipCells = {view->bagCells.back()};
  view->equipCells[0]->mParts = EConfig::Parts::weapon;
  view->bagCells.pop_back();
  view->typeWhiteLst = {std::string(typeOf<Weapon>().name)};
  const std::vector<ItemPtr> bag = items<Weapon>(4);
  view->InitView(bag, 7);
  Driver::wait(0.5f);
  Driver::drag(cell(1), cell(9));
  Driver::wait(0.1f);
  picture("equipped");
  EXPECT_EQ(bag[1]->place, Inv::Item::InTheHero);
  ASSERT_EQ(view->worn().size(), 1U);
  EXPECT_EQ(view->worn()[0]->node().localPosition(), view->equipCells[0]->node().localPosition());
  // The weapon still belongs to hero 7, so its icon stays in the list but is hidden.
  view->SetHeroId(8);
  EXPECT_FALSE(view->worn()[0]->node().active()) << "another hero has other things";
}

}  // namespace
