// A layout of the base is edited, saved and found again, against the server program.
#include "base/scene/BuildSceneManager.h"
#include "base_ui/layout_editor/CustomMapSceneManager.h"
#include "base_ui/layout_editor/UIBuildCard.h"
#include "base_ui/layout_editor/UIBuildCardManager.h"
#include "base_ui/layout_editor/VirtualSceneSimulator.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Widget.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/ObjectData.h"
#include "game/objects/QELObjectID.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "tests/boot/NewPlayer.h"
#include "tests/boot/PlayedGame.h"

namespace {

using ZVTools::VirtualSceneSimulator;

// Plays the layout editor through its buttons against a running server. A case starts server and
// game, waits for the city scene, begins a new player and then enters the editor, most often
// through open(). editor() casts the active scene, so it may be called only while the editor's
// scene is the active one.
struct LayoutEditor : PlayedGame {
  static CustomMapSceneManager& editor() {
    return dynamic_cast<CustomMapSceneManager&>(*QELCamera::ActiveScene());
  }
  // The simulator must exist and know its map mode before the scene changes and the cards open.
  // The function has to return void, because ASSERT_TRUE leaves it with a plain return.
  static void open() {
    ZVTools::SimulatorManager::Instance()->AddSimulator<VirtualSceneSimulator>()->SetMapMode(
        VirtualSceneSimulator::MapMode::Home, 1);
    QuvGameManager::instance()->BuildToCustomMap();
    QuvUI::UIBuildCardManager::Open();
    // The cards come with the stored layout, whose buildings then appear one after the other.
    const Node& cards = QuvUI::UIBuildCardManager::sInstance()->gdCard->node();
    ASSERT_TRUE(FrameLoop::runUntil([&] { return cards.children().size() > 1; }, 60));
    FrameLoop::run(2);
  }
};

TEST_F(LayoutEditor, KeepsWhatThePlayerHasLaidOut) {
  serve();
  start();
  ASSERT_TRUE(reaches("2dtest"));
  NewPlayer::begin("Julia");
  // Counted before the editor opens, while the city is still there to be asked.
  const auto home = QELCamera::instance()->buildSceneManager()->GetBuildingList().size();
  open();
  EXPECT_TRUE(editor().GetBuildingList().empty()) << "nothing is saved yet";
  picture("layout empty");
  Driver::click("As at home");
  Driver::click("Yes");
  FrameLoop::run(1);
  picture("layout as at home");
  const auto placed = editor().GetBuildingList().size();
  EXPECT_GT(placed, 5u);
  // Not everything at home has to find its way into the layout, but nothing may be added to it.
  EXPECT_LE(placed, home);
  Driver::click("Leave");
  Driver::click("OK");
  FrameLoop::run(4);
  EXPECT_FALSE(QuvUI::UIBuildCardManager::sInstance());
  open();
  // The editor was closed in between, so the same number now can only come from the layout that
  // was saved.
  EXPECT_EQ(editor().GetBuildingList().size(), placed);
  Driver::click("Leave");
  Driver::click("No");
  FrameLoop::run(4);
  EXPECT_FALSE(QuvUI::UIBuildCardManager::sInstance());
}

TEST_F(LayoutEditor, DrawsARuneOnItsWall) {
  serve();
  start();
  ASSERT_TRUE(reaches("2dtest"));
  NewPlayer::begin("Livia");
  open();
  const auto editor = QuvUI::UIBuildCardManager::sInstance();
  const auto walls = std::make_shared<QuvUI::UIBuildCard::BuildCardData>();
  walls->type = BID_Wall;
  walls->level = walls->rune_level = 1;
  walls->data = {std::make_shared<ObjectData>()};
  auto* const card = Node::instantiate(editor->pfbCard.get(), &editor->gdCard->node());
  card->Init(walls, {});
  // The bounds take in whatever is drawn below iconRoot, so a rune that is too large would make
  // them wider than the icon. One unit is allowed for rounding.
  EXPECT_LT(Widget::boundsBelow(*card->iconRoot).size().x, card->iconSize.x + 1);
}

// The reply to an earlier visit must not become the layout of this one, nor an empty one be kept.
TEST_F(LayoutEditor, SavesNothingBeforeTheLayoutHasCome) {
  serve();
  start();
  ASSERT_TRUE(reaches("2dtest"));
  NewPlayer::begin("Marcus");
  const auto layout = ZVTools::SimulatorManager::Instance()->AddSimulator<VirtualSceneSimulator>();
  layout->SetMapMode(VirtualSceneSimulator::MapMode::Home, 1);
  QuvGameManager::instance()->BuildToCustomMap();
  // open() would wait for the stored layout. Here saving is tried right after the change of scene,
  // with no frame in which a reply could be taken in, and it has to be refused.
  EXPECT_FALSE(layout->SaveMapToServer());
}

}  // namespace
