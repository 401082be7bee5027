// The HUD of the home base, for a player made by hand, and what floats above objects.
#include "base/scene/BuildSceneManager.h"
#include "engine/store/Resources.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "tests/engine/store/Logged.h"
#include "tests/ui/Stage.h"
#include "ui/above_objects/BriefInfo.h"
#include "ui/above_objects/HealthBar.h"
#include "ui/above_objects/ObjectUI.h"
#include "ui/above_objects/ObjectUIPoolManager.h"
#include "ui/dialogs/GemPromptBox.h"
#include "ui/hud/BuildUI.h"
#include "ui/hud/CommomUI.h"
#include "ui/hud/LevelupAnimation.h"
#include "ui/hud/MenuScrollView.h"
#include "ui/windows/QuvUIUtility.h"

namespace {

// Sets up the village's managers, a camera and a player by hand, without a backend. The tests
// change the player and watch what the panels make of it.
struct Home : Stage {
  Home() {
    Node::create("SceneManager")->add<BuildSceneManager>();
    view = Node::create("Main Camera")->add<QELCamera>();
    view->mCam = view->add<Camera>();
    view->mCam->depth = -1;
    view->worldBottomLeft = Node::create("low");
    view->worldTopRight = Node::create("high");
    view->worldTopRight->position({90, 0, 90});
    Node::create("Players")->add<PlayerManager>();
    player = PlayerManager::instance()->Player;
    player->InitNickName("Marcus Aurelius");
    player->InitExp(1234);
    player->InitGem(815);
    player->InitGold(64250);
    player->InitGoldMax(100000);
    player->InitFood(18300);
    player->InitFoodMax(80000);
    player->InitIron(420);
    player->InitIronMax(2000);
    player->InitAcheivePoint(1302);
    game = Node::create("Game")->add<QuvGameManager>();
    // Switched off before its first frame. The tests only fill in the panels that other code looks
    // up through it.
    game->enabled(false);  // only its panels are wanted
  }
  template <class T>
  T* open(const std::string& name) {
    return Node::instantiate(Resources::load<T>(name), &screen);
  }

  QELCamera* view;
  QuvGameManager* game;
  std::shared_ptr<PlayerData> player;
};

TEST_F(Home, TheHudShowsThePlayer) {
  const Logged expected;
  auto* const resources = open<CommomUI>("CommomUI");
  auto* const hud = open<BuildUI>("BuildUI");
  Driver::wait(4);
  hud->UpdateWorkerNum(1, 2);
  EXPECT_EQ(hud->NameTxt->text(), "Marcus Aurelius");
  EXPECT_EQ(hud->GemNumTxt->text(), "815");
  EXPECT_EQ(resources->GoldNumTxt->text(), "64250");
  EXPECT_NEAR(resources->FoodBar->value(), 18300 / 80000.0f, 1e-4f);
  picture("hud");
  for (const char* const button : {"Attack", "Shop", "Train", "Heroes", "Ranks", "Options"}) {
    EXPECT_TRUE(Driver::sees(button)) << button;
  }

  // The new sum alone is not enough here; the flag set after it is what makes the HUD take it up.
  player->SetGold(64000);
  player->NeedUpdateGoldUI = true;
  Driver::wait(0.15f);
  const std::string shown = resources->GoldNumTxt->text();
  // The number runs down to its new value instead of jumping. Comparing text works because all the
  // sums have five digits.
  EXPECT_TRUE(shown < "64250" && shown > "64000") << shown;
  Driver::wait(1);
  EXPECT_EQ(resources->GoldNumTxt->text(), "64000");
}

TEST_F(Home, BarsFloatAboveTheirObjectsAndGoBack) {
  root->name = "InGameUI";
  Node::create("Pool", root)->add<ObjectUIPoolManager>();
  Driver::wait(0.1f);
  Node* const unit = Node::create("unit");
  // Placed as seen from the camera, 10 ahead of it, so it is in view wherever the camera stands.
  unit->position(view->node().toWorld({2, 1, 10}));
  auto* const bar = unit->add<HealthBar>();
  bar->Init(nullptr, 0, 200, true, false);
  bar->UpdateHP(50);
  auto* const name = unit->add<BriefInfo>();
  name->Init(1, "nottranslate_Town hall", 3);
  auto* const arrow = unit->add<TargetArrow>();
  arrow->Init(6);
  Driver::wait(0.2f);
  // Kept until the end of the test, to recognise the same node when the next bar gets it.
  const Ref<Node> shown = bar->objectUI()->ui;
  // 50 of 200 is a quarter.
  EXPECT_EQ(shown->get<Slider>()->value(), 0.25f);
  QuvUIUtility::sShowHpAndAtk() = true;
  bar->UpdateHP(40);
  EXPECT_EQ(shown->find<Label>("txtLv")->text(), "40/200 0") << "figures for developers";
  const Vec3 place = view->mCam->toScreen(unit->position());
  // Pixels are counted from a corner and units from the middle, so half the display (640 by 360)
  // is taken off. 720 pixels stand for 640 units, which makes 1.125 pixels to a unit.
  EXPECT_NEAR(shown->localPosition().x, (place.x - 640) / 1.125f, 1);
  EXPECT_NEAR(shown->localPosition().y, (place.y - 360) / 1.125f, 1);
  picture("above_objects");
  Driver::wait(3);
  EXPECT_FALSE(bar->active()) << "the bar of a friend hides after a while";
  EXPECT_FALSE(arrow->objectUI()) << "an arrow points once";
  // Gives the node back to the pool. The bar made next has to take this one over instead of
  // getting a new one.
  bar->Clear();
  auto* const next = Node::create("other")->add<HealthBar>();
  next->Init(nullptr, 0, 10, true, false);
  EXPECT_EQ(next->objectUI()->ui, shown);
}

TEST_F(Home, ANewLevelShinesAndGoes) {
  auto* const animation = open<LevelupAnimation>("LevelUp");
  // The second round starts from what the first has left behind, a finished animation on a hidden
  // node, and has to look the same.
  for (const int level : {7, 8}) {
    animation->Play(level);
    Driver::wait(1);
    picture("level-up");
    EXPECT_EQ(animation->m_LevelText->text(), std::to_string(level));
    EXPECT_EQ(animation->m_LevelText->alpha(), 1) << "at level " << level;
    EXPECT_EQ(animation->m_IconRoot->localScale().x, 1);
    Driver::wait(2);
    EXPECT_FALSE(animation->node().active());
  }
}

// Counts how often it was confirmed, and lets a test say that it is no longer wanted while the box
// is already open.
struct Purchase : GemPromptBox::IConfirmUseDiamond {
  explicit Purchase(int price) : price(price) {}
  void Confirm() override { ++bought; }
  int payDiamondCount() const override { return price; }
  bool stillNeeded() const override { return needed; }

  int price, bought = 0;
  bool needed = true;
};

TEST_F(Home, GemsAreSpentOnceThePlayerAgrees) {
  auto* const box = open<GemPromptBox>("GemPromptBox");
  game->gemPrompUI = box;
  // The player has 815 gems: enough for the first, too few for the second.
  const auto cheap = std::make_shared<Purchase>(50), dear = std::make_shared<Purchase>(2000);
  box->ConfirmUseDiamond(cheap, "Finish the research at once?", false);
  Driver::wait(0.6f);
  picture("pay");
  // The button shows the price, so that is the caption to click.
  Driver::click("50");
  Driver::wait(0.6f);
  EXPECT_EQ(cheap->bought, 1);
  EXPECT_EQ(player->GetGem(), 765);

  box->ConfirmUseDiamond(cheap);
  Driver::wait(0.6f);
  // Changed after the box has opened, so the need must be asked about again at the click.
  // Otherwise the player would pay another 50 for nothing.
  cheap->needed = false;  // it was done in the meantime
  Driver::click("50");
  Driver::wait(0.6f);
  EXPECT_EQ(cheap->bought, 1);
  EXPECT_EQ(player->GetGem(), 765);

  box->ConfirmUseDiamond(dear);
  Driver::wait(0.6f);
  Driver::click("2000");
  Driver::wait(0.6f);
  EXPECT_EQ(dear->bought, 0);
  EXPECT_EQ(player->GetGem(), 765);
  // Too few gems lead to an offer of the shop; nothing is bought and nothing is taken.
  EXPECT_TRUE(Driver::sees("To the shop"));
  picture("pay_shop");
}

TEST_F(Home, TheSideMenuClosesWhenABuildingIsSelected) {
  game->commomUI = open<CommomUI>("CommomUI");
  Node* const bar = Node::create("Bar", &screen);
  bar->localPosition({-200, 0});
  auto* const menu = bar->add<MenuScrollView>();
  for (const char* const name : {"Friends", "Mails", "Help"}) {
    menu->MenuList.push_back(Node::instantiate(Resources::load<Node>("hud/Button"), bar));
    menu->MenuList.back()->find<Label>("Caption")->text(name);
  }
  // From here on the name hides the fixture's open(), so the HUD's panel is fetched before this
  // line.
  Node& open = kit::node(*bar, "open", {-80, 0});
  kit::makeButton(open, "", {60, 60});
  // The method is bound by its name, so renaming it in the menu needs a change here too.
  open.add<Button>()->click = {menu, "OnClick"};
  menu->SP_Menu = &kit::picture(open, "Arrow", "previous", {}, {40, 40}, Color::white());
  Driver::wait(0.1f);
  const auto shown = [&] {
    return std::ranges::count_if(menu->MenuList, [](const auto& entry) { return entry->active(); });
  };
  // One frame is enough for the menu to hide its entries: it starts closed.
  EXPECT_EQ(shown(), 0);
  Driver::click("open");
  Driver::wait(0.5f);
  picture("menu");
  EXPECT_EQ(shown(), 3);
  EXPECT_TRUE(Driver::sees("Help"));
  // Stands for the selection of a building, which reaches the menu by way of the HUD's panel.
  game->commomUI->onSelectCommon();
  Driver::wait(0.2f);
  EXPECT_EQ(shown(), 0);
}

}  // namespace
