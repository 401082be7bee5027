// Ways on which gems, resources, items and souls change hands. Whatever becomes of the request, the
// player has all of the deal or nothing of it, and his screen shows what the server has kept.
// DEALS=all tries every way there is in every case, for some minutes; DEALS=Wall those with such a
// click.
#include <thread>

#include "alliance/window/EmpireAndRankUI.h"
#include "base/scene/BuildSceneManager.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/QELObjectID.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "net/session/SnsGameManager.h"
#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"
#include "tests/random_player/Amounts.h"
#include "tests/random_player/RichPlayer.h"
#include "tests/random_player/WholePlayer.h"

namespace {

// Clicks from the home base on, the last of which makes the deal. "@" selects a building, "#" opens
// a group of pages of the alliance window, "=" types. Deals without an operation of their own
// travel with the uploads.
struct Deal {
  // The change is compared letter by letter with what Amounts::to() gives, so its names stand in
  // sorted order and each number has a sign. It is empty if the deal moves none of the counted
  // amounts. The operation is the name under which the server is told to refuse; without one the
  // deal cannot be played as refused.
  const char *clicks, *change, *operation = nullptr;
};
// The order matters for the first five: without DEALS, each of them is played in the case with the
// same index, so the very first needs an operation.
constexpr Deal deals[] = {
    {"Gift|btnAccept", "gems +2 gold +200", "event.receiveLoginRewardV2"},
    {"Shop|Heroes and items|Silver Clover|btnPay", "gems -20 item 2040002 +1", "Newshop.buyItem"},
    {"Mail|Inbox2|Accept", "gems +20 gold +500", "message.readMessages"},
    {"Pets|Pet shop|5 Wolf Shards|btnPay", "gems -40 soul 7014001 +5", "pet.buyPetShopItem"},
    {"Shop|Shields|4 Hour Shield|btnPay", "gems -30", "api.cmdsCall"},
    {"Shop|Gems and resources|Starter Package|Test card", "gems +600 item 4020007 +1"},
    {"Shop|Heroes and items|Bronze Clover", "gold -1000 item 2040001 +1", "Newshop.buyItem"},
    {"Shop|Hero souls|10 Centurion Souls|btnPay", "gems -100 item 7020601 +10", "Newshop.buyItem"},
    {"Shop|Skins|Soul of Dawn|btnPay", "gems -20", "Newshop.buyItem"},
    {"Shop|Decorations|Column|BuildOrNot(Clone)/Confirm", "gold -5000"},
    {"Pets|Pet shop|Refresh", "gems -10", "pet.refreshPetShopItem"},
    {"Missions|Claim", "gems +1 gold +200", "mission.pickNewMission"},
    {"#4|Claim", "gems +5", "api.updateMission"},
    {"Blessing|Ceres", "gold -100", "Blessing.bless"},
    {"Train|10|Slot1/m_TrainingSoldierCardPrefab(Clone)", "food +10"},
    {"Train|10|btnTrainingCard", "item 2130001 -1", "build.accTraining"},
    {"Train|10|10-Btn-FinishNow|btnPay", "gems -1"},
    {"@BID_Laboratory|10-Research|itemCardPrefab(Clone)|infoRoot/Start", "food -2000"},
    {"@BID_Barracks|11-Accelerate|btnPay", "gems -10", "train.accTrainingQueue"},
    {"@BID_Farm|11-Accelerate|btnPay", "gems -21", "api.accBuilding"},
    {"@BID_Wall|03-Upgrade|btnUpgrade", "gold -10000"},
    {"@BID_Wall|19-SelectVol|06-MulUpgrade|btnPay", "gold -150000"},
    {"@BID_Farm|03-Upgrade|btnUpgrade|@BID_Farm|18-Cancel|btnStop", "gold +77500"},
    {"@BID_Wall|32-UpWallRune|btnUpgrade", "gold -20000 item 2050001 -1", "build.upgradeWall"},
    {"@NID_Bush2|05-Remove", "food -100"},
    {"@TID_GFireworkBomb|34-Sell|OK", ""},
    {"@BID_GoldMine|01-Collect", "gold +120000"},
    {"@BID_Farm|03-Upgrade|btnUpgrade|@BID_Farm|02-FinishNow|btnPay", "gems -290"},
    {"@BID_ArcherTower|36-DefenseItems|pfbAcc(Clone)|btnSelConfirm", "item 2060001 -1",
     "build.applyDefenseItem"},
    {"Shop|Resources|Harvest Package", "gems +200 item 2070001 +5", "pay.createorder"},
    {"Heroes|Smithy|Break down|rootUIEquipments/UIItemRef(Clone)|btnDecomposed",
     "item 1000001 -1 item 3010001 +1", "item.decomposeItems140909"},
    {"Heroes|Smithy|Break down|rootUIEquipments/UIItemRef(Clone)|btnDecomposed|btnClearCD|OK",
     "gems -30", "item.clearDecomposeCD"},
    {"Train|10|10-Btn-FinishNow|btnPay|Attack|m_MultiPanel/Find", "gold -1000",
     "battle.searchOpponentV2"},
    {"Train|10|10-Btn-FinishNow|btnPay|Ranks|Players|Challenge|Yes", "gems -10",
     "challenge.challenge"},
    {"@BID_Farm|03-Upgrade|btnUpgrade|@BID_Farm|12-MoreUpgrades|pfbAccItem(Clone)",
     "item 2070001 -1", "build.accConstruction"},
    {"Heroes|rootBagItems/UIItemRef(Clone)|btnGrids/btnConfirm", "", "item.moveEquipItem"},
    {"Heroes|returnBtn|Heal|recoverCardBtn", "item 2020001 -1", "item.useItem"},
    {"Shop|Heroes and items|Silver Clover|btnPay|m_BtnClose/Close|Lottery|Silver|Turn",
     "item 2040002 -1", "lottery.useItem"},
    {"Pets|Duels|goEmbattleRoot/Shop|Goods/pfbShopCard(Clone)/btnRoot",
     "pet coins -40 soul 7014001 +1", "petbattle.buyItem"},
    {"Pets|Dungeon|The Forest|Edge of the Forest|Sweep", "soul 7014001 +1", "pet.raidDungeon"},
    {"Pets|Raise|PetTab/Magics/pfbMagicCard(Clone)|Improve", "soul 7014011 -10",
     "pet.upgradePetMagic"},
    {"Pets|Raise|Feed souls|Souls/pfbReqCard(Clone)/soulRef|MannaRoot/btnUpgradeClick",
     "soul 7014011 -1", "pet.upgradePetLevel"},
    {"#2|Found|m_CreateEmpireName|=Tenth|m_BtnCreateEmpire/Found", "gold -40000",
     "union.createUnionV2"},
};

enum class Case { Refused, ReplyLost, Killed, ClickedTwice, GivenUp };
// Indexed by the value of Case, so both lists keep the same order and length. The test also takes
// the number of cases from here.
constexpr std::array names{"refused", "reply lost", "killed", "clicked twice and left", "given up"};

void select(const std::string& kind) {
  const auto home = QELCamera::instance()->buildSceneManager();
  // The first building of the kind is taken, and there has to be one. Deals that select
  // "@BID_Farm" twice count on getting the same farm again.
  const auto found = home->GetBuilding(enumOf<QELObjectID>().member(kind)->value);
  home->Selected(&found.front()->node());
  home->UpdateBuildingOperate();
}

void step(const std::string& what) {
  const std::string name = what.substr(1);
  if (what[0] == '@') {
    select(name);
  } else if (what[0] == '#') {
    using Group = EmpireAndRankUI::TabGroup;
    QuvGameManager::instance()->empireAndRankUI->Init(static_cast<Group>(std::stoi(name)));
  } else if (what[0] == '=') {
    // The GUID makes the typed name differ between the players, who all share one server.
    Driver::type(name + PlayerManager::instance()->Player->GUID);
  } else {
    Driver::click(what);
  }
  // The next step looks for something that this one brings up, so the game needs time to show it.
  Driver::wait(1.5f);
}

// Closes the window, if it can be closed now.
void leave() {
  for (const Driver::Choice& choice : Driver::choices()) {
    // Stops at the first one, as the other places were listed before this click and may be gone
    // after it.
    if (choice.texts == "X") return Driver::click(choice.place);
  }
}

struct Deals : testing::Test {
  Deals() {
    // Has to come first, because the player's file that it writes is read and changed again below.
    makeRich(data.folder);
    data.change("changing_shops.json", R"("offers": 8)", R"("offers": 99)");
    // Nothing that is found in a bush mixes with its price.
    data.change("tables/cnf_client_naturals.json", R"("clearTimeSecond": 15)",
                R"("clearTimeSecond": 900)");
    const std::string fresh = data.folder + "/new_player.json";
    // Still plenty for the dearest deal in the table, which takes 150000 gold.
    std::string player = text::replace(*Files::read(fresh), "9000000", "1000000");  // there is room
    player = text::replace(player, R"("challenge_data": []})",
                           R"("challenge_data": [{"id": "Forest_1", "star": 3}]})");
    // Repeats what richPlayer() writes for hero 601, with the same fields in the same order;
    // otherwise there is nothing to replace. The other heroes stay as they are.
    const std::string hero =
        R"("hero_id": 601, "level": 20, "slot_index": 0, "hp": -1, "exp": 0, )";
    player = text::replace(player, hero + R"("recover_start_time": 0)",
                           hero + R"("recover_start_time": 1900000000)");  // he was hurt
    Files::write(fresh, player);
    // The server starts only when its files are ready, which is why the member is optional and
    // filled here at the end.
    backend.emplace(0, "--game " + data.folder);
  }

  // Before the click.
  void arrange(const Deal& deal, Case fault) const {
    if (fault == Case::Refused) {
      // For "Blessing.bless" this writes {"Blessing.bless": {"code": -1}}; the doubled braces are
      // fmt's way to print single ones. The operation must not be null here, which the test sees
      // to.
      Files::write(data.folder + "/replies.json",
                   fmt::format(R"({{"{}": {{"code": -1}}}})", deal.operation));
    }
    if (fault == Case::ReplyLost) backend->misbehave("cut times 1");
    if (fault == Case::ClickedTwice) backend->misbehave("late seconds 1 times 3");
    // Without a number of times this goes on until logInAgain() tells the server to behave. A
    // killed game needs nothing here, as play() deals with it after the click.
    if (fault == Case::GivenUp) backend->misbehave("cut");
  }

  // After many tries he reads that the connection is lost, and logs in again.
  void logInAgain() const {
    // Deals without an operation of their own wait for an upload, so it is made now, while the
    // link is still broken.
    SnsGameManager::instance()->BindAllSendData();
    ASSERT_TRUE(FrameLoop::runUntil([] { return *SnsGlobal::isInResetMode; }, 300));
    // Before the click on OK, since logging in needs proper answers.
    backend->misbehave("well");
    Driver::click("dialogUI/Buttons/btnOK");
    Driver::wait(3);
    RunningGame::reachHome();
  }

  void play(const Deal& deal, Case fault) {
    SCOPED_TRACE(fmt::format("{}, {}", deal.clicks, names[std::size_t(fault)]));
    std::printf("%s, %s\n", deal.clicks, names[std::size_t(fault)]);
    // Flushed, so that the deal being played is known even if the process ends in it.
    std::fflush(stdout);
    // Every play has its own device and folder, so that no deal meets what an earlier one has
    // spent or left open.
    const std::string device = std::to_string(++devices);
    const RunningGame game(*backend, folder + "/" + device, device);
    game.name("Cato" + device);
    std::vector<std::string> clicks = text::split(deal.clicks, '|');
    const std::string last = clicks.back();
    clicks.pop_back();
    for (const std::string& click : clicks) step(click);
    // The steps that led here must reach the server before the fault begins. Otherwise they could
    // be lost together with the deal, and the amounts before it would not be those the server
    // starts from.
    Amounts::upload();
    const Amounts before = Amounts::shown();
    // Looked up once, before the click, as the button may be gone when the second click goes to
    // the same place.
    const Vec2 place = Driver::placeOf(last);
    arrange(deal, fault);
    Driver::click(place);
    if (fault == Case::ClickedTwice) {
      // The replies are late, so this click and the closing of the window can come while the first
      // request is still open.
      Driver::click(place);
      leave();
    }
    if (fault == Case::Killed) {
      // From here on the game has another address to send to. The sleep runs no frames, so the
      // game does nothing more, while the server can finish what has already arrived.
      ZVSnsProxy::Instance()->setSnsConfig("serverUrl", backend->address("nowhere"));
      std::this_thread::sleep_for(std::chrono::milliseconds(300));
      const std::string kept = before.to(Amounts::kept(folder));
      // The screen no longer counts, only the file. For the mail either nothing or "gems +20 gold
      // +500" will do; "gems +20" alone is half a deal and fails.
      EXPECT_TRUE(kept.empty() || kept == deal.change) << kept;
    } else if (fault == Case::GivenUp) {
      logInAgain();
      Amounts::upload();
      // After the new login both outcomes are allowed, as the request may have been carried out
      // though its reply was cut.
      const std::string change = before.to(Amounts::shown());
      EXPECT_TRUE(change.empty() || change == deal.change) << change;
      EXPECT_EQ(WholePlayer::differences(folder), "") << "the screen shows something else";
    } else {
      Driver::wait(3);
      Amounts::upload();
      // A lost reply or a second click must still make the deal exactly once: 5 Wolf Shards give
      // "gems -40 soul 7014001 +5", and "gems -80 soul 7014001 +10" would fail.
      EXPECT_EQ(before.to(Amounts::shown()), fault == Case::Refused ? "" : deal.change);
      EXPECT_EQ(WholePlayer::differences(folder), "") << "the screen shows something else";
    }
    App::end();
    // The data folder and the server serve all plays of the test, so the refusal and the
    // misbehaviour are taken back before the next player logs in.
    Files::remove(data.folder + "/replies.json");
    backend->misbehave("well");
  }

  const SampleData data;
  const std::string folder = Files::data();
  // Declared after the data, so that it is destroyed before them.
  std::optional<RunningBackend> backend;
  int devices = 0;
};

TEST_F(Deals, AreMadeAsAWholeOrNotAtAll) {
  const Logged expected;  // errors of the link
  const char* const wanted = std::getenv("DEALS");
  if (!wanted) {
    // Five plays instead of all pairs, with each case met once.
    for (std::size_t i = 0; i < names.size(); ++i) play(deals[i], Case(i));
    return;
  }
  for (const Deal& deal : deals) {
    // Any part of the clicks will do, in the same upper and lower case: "Wall" finds the three
    // deals that begin with "@BID_Wall".
    const bool has = std::string_view(deal.clicks).find(wanted) != std::string_view::npos;
    if (!has && wanted != std::string_view("all")) continue;
    for (std::size_t i = 0; i < names.size(); ++i) {
      // A deal without an operation is left out of the refused case only and played in the other
      // four.
      if (deal.operation || Case(i) != Case::Refused) play(deal, Case(i));
    }
  }
}

}  // namespace
