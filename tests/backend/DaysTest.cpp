// What shows only later: after the end of a season, past midnight, and when there is no room.
#include <gtest/gtest.h>

#include "tests/backend/Game.h"
#include "tests/backend/SampleData.h"

namespace {

int number(const ValueMap& reply, const char* name) { return reply.get(name).as<int>(); }

// Adds up the gems attached to all mails of the player, where a gift with the id 400 is gems and
// its num the amount. Mails with nothing attached are passed over. The caller's number only makes
// the request differ from others.
int gemsInMails(const Game& game, int asked) {
  const Value mails = game.call("message.getUserMessages", {{"asked", asked}}).get("data");
  int gems = 0;
  for (const Value& mail : *mails.list()) {
    const Value attached = mail.map()->get("attach");
    if (!attached.list()) continue;
    for (const Value& gift : *attached.list())
      gems += number(*gift.map(), "id") == 400 ? number(*gift.map(), "num") : 0;
  }
  return gems;
}

}  // namespace

// His last attack of each round ends after the round.
TEST(Days, TheChampionHasHisTitleAndPrizesWithoutAsking) {
  const SampleData data;
  // The sum of prizes below needs him to win all five rounds, so the rivals get no chance.
  data.change("rivals.json", R"("chance": 75)", R"("chance": 0)");
  const RunningBackend backend(0, "--game " + data.folder);
  Game game(backend);
  game.logIn();
  game.call("championship.getPlayerScoreBoard", {});
  // The attack begins 950 seconds into the round and ends at 1130. The 70 seconds that remain fill
  // up the 1200, so every pass of the loop starts at the same point of its round.
  constexpr int untilLate = 60 + 890, attack = 180, restOfRound = 1200 - untilLate - attack;
  for (int round = 0; round < 5; ++round) {
    backend.moveClock(untilLate);
    const Value id = game.call("championship.start", {{"round", round}}).get("battle_id");
    ASSERT_FALSE(id.isNone()) << round;
    backend.moveClock(attack);
    const ValueMap log{{"result", ValueMap{{"damageRatio", 100}}}};
    game.call("championship.cmdsCall", {{"saveBattleResult", ValueMap{{"battle_id", id}}},
                                        {"beAttackedShield", ValueMap{{"star", 3}}},
                                        {"saveBattleLog", log}});
    backend.moveClock(restOfRound);
  }
  constexpr int welcome = 20;
  // One prize for each round won, 350 together, and 20 from the welcome make 370. The mails are
  // read before the championship is asked for anything again, so the prizes have to come by
  // themselves.
  EXPECT_EQ(gemsInMails(game, 1), welcome + 10 + 20 + 40 + 80 + 200);
  game.call("api.loginCmdCalls", {{"getRoleVar", ValueMap{{"var_name", "gem"}}}});
  // Two more seasons pass without him. The title he has won must outlast them.
  for (int season = 0; season < 2; ++season) {  // others win these
    backend.moveClock(3 * 3600);
    game.call("championship.getPlayerScoreBoard", {{"season", season}});
  }
  const Value titles = game.call("api.getAvatarTitleList", {}).get("avatar_title_list");
  EXPECT_EQ(titles.list()->back().map()->get("title"), Value("Gladiator"));
}

TEST(Days, ABattleOfTheLastSeasonDoesNotCountInTheNextOne) {
  const RunningBackend backend;
  Game game(backend);
  game.logIn();
  game.call("championship.getPlayerScoreBoard", {});
  backend.moveClock(60);
  const Value id = game.call("championship.start", {}).get("battle_id");
  backend.moveClock(3 * 3600);
  game.call("championship.cmdsCall", {{"saveBattleResult", ValueMap{{"battle_id", id}}},
                                      {"beAttackedShield", ValueMap{{"star", 3}}}});
  const Value all = game.call("championship.getPlayerScoreBoard", {}).get("positionList");
  for (const Value& one : *all.list()) {
    const bool own = one.map()->get("uid") == Value(game.player);
    // He may be missing from the list or stand there without stars; both are right. The stars are
    // read only from his own row.
    EXPECT_FALSE(own && number(*one.map(), "star") > 0);
  }
}

TEST(Days, TheWheelGivesThePrizesThatItShows) {
  const RunningBackend backend;
  Game game(backend);
  game.logIn();
  const ValueMap clover =
      *game.call("Newshop.buyItem", {{"shop_code", "bronze"}}).get("items").list()->front().map();
  const ValueMap shown = game.call("lottery.requestItems", {});
  const int midnight = number(shown, "nextTime");
  // The backend's own times are used, so the clock lands 60 seconds past midnight whenever the
  // test runs.
  backend.moveClock(midnight - number(shown, "time") + 60);
  const ValueMap won =
      game.call("lottery.useItem",
                {{"item_guid", clover.get("item_guid")}, {"time", shown.get("time")}, {"type", 5}});
  // The turn names the time of the prizes that were shown and is judged by them, not by those of
  // the new day. The next_time in the answer has then already passed.
  EXPECT_EQ(number(won, "next_time"), midnight) << "these prizes are over: the game asks anew";
}

TEST(Days, WhatWasPaidForComesAlsoToAFullBag) {
  const SampleData data;
  data.change("new_player.json", R"("capacity": 20)", R"("capacity": 3)");  // these are taken
  const RunningBackend backend(0, "--game " + data.folder);
  Game game(backend);
  game.logIn();
  const int gems = game.roleVariable("gem");
  for (const char* const order : {"a", "b"}) {
    // The order travels in the address here, with an empty body, and has to work as well as a
    // form.
    RunningBackend::finish(WebRequest::post(
        backend.address(fmt::format("order?package_id=starter&uid={}&transaction_id={}",
                                    game.player.text(), order)),
        ""));
    game.call("api.getPayNotification", {{"order", order}});
  }
  EXPECT_EQ(game.roleVariable("gem"), gems + 2 * 600);
  const Value mails = game.call("message.getUserMessages", {}).get("data");
  // The gems are paid at once since they need no place. Each chest finds the bag full and goes
  // into a mail of its own.
  EXPECT_EQ(mails.list()->size(), 3u) << "two chests behind the welcome";
}

// An item was taken out of the tables, or its number is wrong there.
TEST(Days, AnItemThatNobodyKnowsKeepsBackNothingElse) {
  const SampleData data;
  // One unknown number is in the package that is sold, the other among the gifts for the day.
  // Neither may stop the gems or gifts beside it.
  data.change("shop.json", R"("4020007")", R"("4020077")");
  data.change("tables/cnf_client_vips.json", R"("4020008")", R"("4020088")");
  const RunningBackend backend(0, "--game " + data.folder);
  Game game(backend);
  game.logIn();
  const int gems = game.roleVariable("gem");
  for (const char* const order : {"a", "b"}) {
    RunningBackend::finish(WebRequest::post(
        backend.address(fmt::format("order?package_id=starter&uid={}&transaction_id={}",
                                    game.player.text(), order)),
        ""));
    game.call("api.getPayNotification", {{"order", order}});
  }
  EXPECT_EQ(game.roleVariable("gem"), gems + 2 * 600);
  // Asking for the VIP state is what brings the day's gifts into the mails, so it comes before
  // they are listed.
  game.call("vip.getVip", {});
  ValueList ids;
  const Value mails = game.call("message.getUserMessages", {}).get("data");
  for (const Value& mail : *mails.list()) ids.push_back(mail.map()->get("msg_guid"));
  EXPECT_EQ(ids.size(), 2u) << "the welcome and the day's gifts";
  const Value found = game.call("message.readMessages", {{"ids", ids}}).get("items");
  ASSERT_TRUE(found.list());
  // The unknown gift is left out and the one beside it arrives. The 20 gems of the welcome are
  // paid in the same call.
  EXPECT_EQ(found.list()->size(), 1u);
  EXPECT_EQ(game.roleVariable("gem"), gems + 2 * 600 + 20);
}
