// Long lists that keep only a few rows alive.
#include "alliance/guild/GuildRankData.h"
#include "alliance/window/PlayerTopCardUI.h"

#include "tests/engine/store/Logged.h"
#include "tests/ui/Stage.h"
#include "ui/lists/DeferredCardsCreator.h"
#include "ui/lists/InfiniteScrollView.h"
#include "ui/lists/ScrollItem.h"

namespace {

// Fills scrolling lists and checks that only a few rows exist, stand without gaps and follow the
// data. The fixture builds a template row, the list makes its rows from it, and each row writes
// its number and name when it is initialised. Tests then wipe with a simulated finger or remove
// entries, run frames and read the rows back. The last test uses no such list but a creator that
// adds cards over several frames.
class Row : public ZVTools::ScrollItem {
 public:
  Ref<Label> text;
  void Init(const Value& data, int index) override {
    ScrollItem::Init(data, index);
    text->text(fmt::format("{}. {}", index + 1, data.text()));
  }
  DESCRIBED(Row)
};
DESCRIBE(Row, ZVTools::ScrollItem) { PARTS(text); }

struct ScrollList : Stage {
  static constexpr float height = 70, view = 420;

  ScrollList() {
    kit::picture(screen, "Frame", "Frame", {}, {520, view + 40}, kit::frame);
    auto* const panel = Node::create("List", &screen)->add<ScrollPanel>();
    panel->clipSize = {480, view};
    list = panel->add<ZVTools::InfiniteScrollView>();

    prefab = Node::create("Row", &panel->node())->add<Row>();
    prefab->mSize = {0, height};
    Node& row = prefab->node();
    // The collider lets a finger hit the row, and the forwarder passes the drag on to the panel
    // around it.
    row.add<BoxCollider>()->size = {480, height};
    row.add<DragForwarder>();
    kit::picture(row, "Plate", "Slot", {}, {470, height - 8}, kit::raised);
    prefab->text = &kit::label(row, "text", "", {-210, 0}, 26, kit::text, Pivot::Left);
    // The template is a child of the list itself, so it must not be seen; it also counts among the
    // children and outlasts Clear.
    row.active(false);
  }
  void fill(int count) {
    std::vector<Value> names;
    for (int i = 0; i < count; ++i) names.emplace_back(fmt::format("Player {}", i * 7919 % 1000));
    list->InitData(names, prefab, {});
    FrameLoop::frame(1.0 / 30);
  }
  // The numbers of the rows, first and last; all between them must stand where they belong.
  std::pair<int, int> rows() const {
    const auto& rows = list->ViewList();
    for (std::size_t i = 1; i < rows.size(); ++i) {
      EXPECT_EQ(rows[i]->Index(), rows[i - 1]->Index() + 1);
      EXPECT_NEAR(rows[i]->node().localPosition().y, rows[i - 1]->node().localPosition().y - height,
                  0.01f);
    }
    return {rows.front()->Index(), rows.back()->Index()};
  }
  // How much of the window shows no row.
  float gap() const {
    const Rect window = list->get<ScrollPanel>()->window();
    const auto& rows = list->ViewList();
    // Rows are placed by their middle, so half a height leads to their edges. A first row whose
    // upper edge is 20 below the window's top gives a gap of 20.
    const float top = rows.front()->node().localPosition().y + height / 2,
                bottom = rows.back()->node().localPosition().y - height / 2;
    return std::max(window.top() - top, 0.0f) + std::max(bottom - window.y, 0.0f);
  }
  // The finger wipes over the list and lets go; gives the widest gap until it stands still.
  float wipe(float pixels, int frames) {
    float widest = 0;
    for (int i = 0; i <= frames + 25; ++i) {
      // With 360 pixels in 5 frames the finger goes from 180 to 540 in steps of 72. It is lifted
      // in the frame after, and the other frames let the list run out.
      const float way =
          pixels * static_cast<float>(std::min(i, frames)) / static_cast<float>(frames);
      Input::feedPointer({640, 360 - pixels / 2 + way}, i <= frames);
      FrameLoop::frame(1.0 / 30);
      widest = std::max(widest, gap());
    }
    return widest;
  }

  ZVTools::InfiniteScrollView* list;
  Row* prefab;
};

TEST_F(ScrollList, ShowsHundredsOfRowsWithAFewObjects) {
  list->pfbReused = true;
  fill(300);
  EXPECT_EQ(rows(), std::pair(0, 9));
  // Counted before any scrolling. However far the list goes, at most one more object may appear.
  const int objects = list->node().childCount();
  picture("list_start");
  float widest = 0;
  for (int i = 0; i < 3; ++i) widest = std::max(widest, wipe(360, 5));
  EXPECT_LT(widest, 1);
  EXPECT_GT(rows().first, 15);
  EXPECT_LE(list->node().childCount(), objects + 1);
  picture("list_later");
  // Twice as many wipes as before, so the list surely meets its start and has to come to rest
  // there without a gap.
  for (int i = 0; i < 6; ++i) wipe(-360, 5);
  EXPECT_EQ(rows(), std::pair(0, 9));
  EXPECT_LT(gap(), 1);
}

TEST_F(ScrollList, ClosesTheGapOfARemovedRow) {
  fill(12);
  const Ref<Node> third = &list->ViewList()[2]->node();
  // One row is removed by its data and the other by its object.
  list->RemoveItem(list->ViewList()[2]->Data());
  list->RemoveItem(list->ViewList().front().get());
  FrameLoop::frame(1.0 / 30);
  EXPECT_FALSE(third);
  EXPECT_EQ(rows(), std::pair(0, 9)) << "two more rows have joined";
  EXPECT_EQ(list->ViewList().front()->node().localPosition().y, 0);
  // Rows 0 and 2 are gone, so the third one now was index 4, and 4 * 7919 % 1000 = 676. Its index
  // is new, but the text keeps the old 5 because the row was not initialised again.
  EXPECT_EQ(list->ViewList()[2]->get<Row>()->text->text(), "5. Player 676");
  list->ResetData({"alone"});
  FrameLoop::frame(1.0 / 30);
  EXPECT_EQ(rows(), std::pair(0, 0));
  list->Clear();
  FrameLoop::frame(1.0 / 30);
  EXPECT_TRUE(list->IsEmpty());
  EXPECT_EQ(list->node().childCount(), 1) << "the template";
}

TEST_F(Stage, LongListsOfCardsGrowBetweenFrames) {
  const Logged expected;
  auto* const creator = Node::create("Creator")->add<DeferredCardsCreator>();
  auto* const panel = Node::create("Panel", &screen)->add<ScrollPanel>();
  auto* const grid = Node::create("Grid", &panel->node())->add<Grid>();
  auto* const prefab = Node::create("Card")->add<PlayerTopCardUI>();
  std::vector<std::shared_ptr<PlayerRankData>> players(20);
  for (auto& player : players) player = std::make_shared<PlayerRankData>();
  const auto begin = [&] {
    const auto cards = std::make_shared<std::vector<Ref<Component>>>();
    const auto process =
        creator->SetTopPlayerCards(nullptr, players, grid, &grid->node(), prefab, panel, cards, 6);
    return std::pair(cards, process);
  };
  const auto [cards, whole] = begin();
  const auto [few, stopped] = begin();
  // Of 20 players 14 are left to add, at most six in a frame. The second run is stopped at its
  // first six, and this must not hold up the other.
  for (const std::size_t expected : {0, 6, 12, 14, 14}) {  // the screen itself has built six
    FrameLoop::frame(1.0 / 30);
    EXPECT_EQ(cards->size(), expected);
    if (expected == 6) stopped->Stop();
  }
  EXPECT_EQ(few->size(), 6U);
  EXPECT_FALSE(creator->enabled()) << "nothing is left to do";
}

}  // namespace
