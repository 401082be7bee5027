// The game logs in against the server program, changes what it knows of its player, uploads that
// and starts again: everything is there.
#include <gtest/gtest.h>

#include "api/InvGetItemsEvent.h"
#include "api/InvUseItemEvent.h"
#include "engine/device/App.h"
#include "engine/draw/Display.h"
#include "engine/object/Scene.h"
#include "engine/object/TemplateFile.h"
#include "engine/store/Files.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Driver.h"
#include "game/PlayerData.h"
#include "game/PlayerManager.h"
#include "game/QELObjectID.h"
#include "heroes/data/HeroData.h"
#include "inventory/BagItemData.h"
#include "inventory/Item.h"
#include "inventory/ItemDataManager.h"
#include "net/CmdCallEvent.h"
#include "net/ZVSnsProxy.h"
#include "tests/backend/RunningBackend.h"

namespace {

// One run of the game, from its first scene into the home base.
struct Game {
  Game(const RunningBackend& backend, const std::string& folder) {
    Statics::reset();
    Log::printing(false);
    App::info().version = "1.0.0";
    App::info().gateway = backend.address();
    Files::application("assets");
    Files::data(folder);
    Clock::setWall(1.8e9, 0);
    Display::open(1280, 720, false);
    TemplateFile::offerScenes();
    Scene::load(0);
    for (int i = 0; i < 400 && Scene::name() != "2dtest"; ++i) {
      Driver::wait(0.25f);
      for (const char* const button : {"Continue", "Rome"}) {
        if (Driver::sees(button)) Driver::click(button);
      }
    }
    Driver::wait(2);  // the home base appears
  }

  PlayerData& player() const { return *PlayerManager::instance()->Player; }

  template <class Request>
  static int send(const std::shared_ptr<Request>& request) {
    bool answered = false;
    request->SetSnsDlg({Owner::always(), [&](const auto&) { answered = true; }});
    ZVSnsProxy::Instance()->addToSendQueue(request);
    FrameLoop::runUntil([&] { return answered; });
    return request->CodeErr();
  }
};

BagItemData& bag() { return *ItemDataManager::Instance()->SelfData(); }

}  // namespace

TEST(Login, BringsBackWhatWasUploadedBefore) {
  const std::string folder = Files::data() + "/login";
  const RunningBackend backend;
  std::string id;
  {
    Game game(backend, folder);
    ASSERT_EQ(Scene::name(), "2dtest") << Driver::screen();
    PlayerData& player = game.player();
    id = player.GUID;
    EXPECT_EQ(player.GetGold(), 1000);
    ASSERT_TRUE(player.GetHeroData(HID_Mercenary));

    player.SetNickName("Cato");
    player.SetGold(4321);
    player.SetFood(99);
    HeroData& hero = *player.GetHeroData(HID_Mercenary);
    hero.level = 2;
    hero.exp = 7;
    hero.IsDirty(true);
    player.SetSoldierLevel(AID_Archer, 2);
    player.SetTutorial(5);
    const auto upload = std::make_shared<CmdCallEvent>();
    ASSERT_TRUE(upload->setData());
    EXPECT_EQ(Game::send(upload), 0);

    // The first item of the bag is a sword, the second bread.
    const auto sword = bag().items.at(0), bread = bag().items.at(1);
    const auto learn = std::make_shared<InvUseItemEvent>();
    learn->setTargetAndGuid(InvUseItemEvent::ToWhat::Hero, HID_Mercenary, bread->item_guid);
    EXPECT_EQ(Game::send(learn), 0);
    EXPECT_EQ(learn->Data()->hero->left_exp, 7 + 100);
    EXPECT_EQ(bread->stack, 4);
    sword->place = Inv::Item::InTheHero;
    const auto wear = std::make_shared<InvMoveEquipItemEvent>();
    wear->setTargetAndItems(HID_Mercenary, {sword});
    EXPECT_EQ(Game::send(wear), 0);
  }
  Game again(backend, folder);
  ASSERT_EQ(Scene::name(), "2dtest") << Driver::screen();
  PlayerData& player = again.player();
  EXPECT_EQ(player.GUID, id);
  EXPECT_EQ(player.GetNickName(), "Cato");
  EXPECT_EQ(player.GetGold(), 4321);
  EXPECT_EQ(player.GetFood(), 99);
  const auto hero = player.GetHeroData(HID_Mercenary);
  ASSERT_TRUE(hero);
  EXPECT_EQ(hero->level, 2);
  EXPECT_EQ(hero->exp, 7 + 100);
  ASSERT_EQ(hero->equipment_list->size(), 1);
  EXPECT_EQ(hero->equipment_list->at(0), bag().items.at(0));
  EXPECT_EQ(bag().items.at(1)->stack, 4);
  EXPECT_EQ(player.GetSoldierLevel(AID_Archer), 2);
  EXPECT_EQ(player.GetTutorial(), 5);
}
