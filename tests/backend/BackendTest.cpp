/*
 * Plays the part of one or more games against a backend that runs as a process of its own, and
 * checks what players are told afterwards. Typically a test starts a RunningBackend, connects Game
 * objects to it, logs them in, and then compares balances, items or battles before and after a few
 * calls. Requests about a player's own data need that login first. Where other tables are needed,
 * a SampleData folder is changed and named with --game; it is declared before the backend, so it
 * outlives the process that reads it.
 */
#include <gtest/gtest.h>

#include <filesystem>

#include "engine/store/Codecs.h"
#include "engine/web/Form.h"
#include "game/player/Resource.h"
#include "tests/backend/Game.h"
#include "tests/backend/SampleData.h"

TEST(Backend, TellsItsPortAnswersAndEndsWhenAsked) {
  RunningBackend backend;
  const auto web = RunningBackend::finish(WebRequest::get(backend.address("health")));
  EXPECT_EQ(web->status(), 200) << web->error();
  EXPECT_NE(web->text().find("\"standIn\": true"), std::string::npos);

  // The second backend gets a data folder of its own, so the port is what it shares with the
  // first. The third is given no port and meets the first in the data folder. Each newcomer has to
  // end with 1, while the first goes on and still ends with 0 when asked.
  RunningBackend second(backend.port(), "--data " + Files::data() + "/other");
  EXPECT_EQ(second.exitCode(), 1) << "the port is taken";
  RunningBackend third;
  EXPECT_EQ(third.exitCode(), 1) << "another one writes the same players";
  EXPECT_EQ(backend.end(), 0);
}

TEST(Backend, FindsItsFilesWhereverItIsStarted) {
  const auto here = std::filesystem::current_path();
  // The working directory belongs to the whole process and is handed to the backend as it starts.
  // It is put back at once, or the tests that follow in this process would run from the root.
  std::filesystem::current_path("/");
  const RunningBackend backend;
  std::filesystem::current_path(here);
  Game game(backend);
  game.logIn();
  const ValueMap asked{{"getRoleVar", ValueMap{{"var_name", "gem"}}}};
  EXPECT_EQ(game.call("api.loginCmdCalls", asked).get("code"), Value(0));
}

TEST(Backend, KeepsWhatItAcknowledgedThroughACrash) {
  int gems = 0;
  {
    RunningBackend backend;
    Game game(backend);
    game.logIn();
    gems = game.roleVariable("gem");
    ValueMap upload = game.session;
    upload["api_name"] = "api.cmdsCall";
    upload["uid"] = game.player;
    upload["gold"] = 77;
    upload["gem"] = 20;  // spent
    // Packed once and sent twice, so both requests are equal to the byte and count as one. The two
    // amounts differ in kind: gold is the new balance, and 77 stays 77 however often it is stored,
    // while gem is what was spent, and a second round would take 40 instead of 20.
    const std::string body = Game::pack(upload);
    EXPECT_EQ(game.send(body).get("code").as<int>(), 0);
    game.send(body);  // the reply was lost; the game sends the same again
    EXPECT_EQ(game.roleVariable("gem"), gems - 20);

    // A broken record in the upload: nothing of it is kept.
    const ValueMap refused = game.call(
        "api.cmdsCall", {{"uid", game.player}, {"gold", 5}, {"build_list", ValueList{ValueMap{}}}});
    // The same upload also carried a gold of 5. Had that part been stored before the broken record
    // was met, the check after the restart would find 5 instead of 77.
    EXPECT_LT(refused.get("code").as<int>(), 0);
    // SIGKILL leaves the process no chance to write anything on its way out, so whatever the next
    // backend finds was stored before. The block closes here because two backends cannot share the
    // data folder.
    backend.end(SIGKILL);
  }
  RunningBackend backend;
  Game game(backend);
  EXPECT_GT(game.call("api.getRoleVar", {}).get("code").as<int>(), 0);  // nobody has logged in
  game.logIn();
  EXPECT_EQ(game.roleVariable("gold"), 77);
  EXPECT_EQ(game.roleVariable("gem"), gems - 20);
}

TEST(Backend, SellsAnOrderOnceThatWasSentAgain) {
  const RunningBackend backend;
  Game game(backend);
  game.logIn();
  // The transaction_id tells one order from another: "a" comes twice and is one sale, "b" is the
  // second, although player and package are the same in all three.
  for (const char* const order : {"a", "a", "b"}) {
    Form form;
    form.add("uid", game.player.text()).add("package_id", "starter").add("transaction_id", order);
    RunningBackend::finish(WebRequest::post(backend.address("order"), form));
  }
  int brought = 0;
  // Each call brings one sale until pay_result is no longer a map. The counter goes along as
  // question so that no two requests are alike and get taken for a repeat: 0 and 1 bring the
  // sales, 2 finds nothing and ends the loop.
  while (game.call("api.getPayNotification", {{"question", brought}}).get("pay_result").map())
    ++brought;
  EXPECT_EQ(brought, 2);
}

// Games avoid the bytes of their last requests only.
TEST(Backend, TakesOldBytesForANewRequest) {
  const RunningBackend backend;
  Game game(backend);
  game.logIn();
  ValueMap order = game.session;
  order["api_name"] = "Newshop.buyItem";
  order["shop_code"] = "silver";
  const std::string body = Game::pack(order);
  const int gems = game.roleVariable("gem");
  // Two equal requests in a row are one purchase, so 20 gems are gone and not 40.
  for (int i = 0; i < 2; ++i) game.send(body);
  EXPECT_EQ(game.roleVariable("gem"), gems - 20);
  // These requests push the purchase out of the backend's memory of recent ones. After that the
  // same bytes are a new order and cost another 20, which makes 40 in all.
  for (int i = 0; i < 32; ++i) game.roleVariable("gem");
  game.send(body);
  EXPECT_EQ(game.roleVariable("gem"), gems - 40);
}

// What a column of a table says counts in the game and here, also where the delivered tables say
// the same in every row.
TEST(Backend, ReadsTablesAsTheGameDoes) {
  const SampleData data;
  // The text to be replaced runs over a line break into "m_Id", which picks the right price_type
  // among others. The spaces at the start of the second line belong to it and have to match the
  // layout of the table.
  data.change("tables/cnf_client_shopitems.json", R"("price_type": "Gem",
     "m_Id")",
              R"("price_type": "Gold",
     "m_Id")");
  data.change("tables/cnf_client_formulas.json", R"("mass": 1000,)",
              R"("main_coefficient": 2, "mass": 1000,)");
  data.change("tables/cnf_blessing_price.json", R"("sale_type1": 0)", R"("sale_type1": 1)");
  // The row loses its list of prices by level and gets a single level and a plain number instead.
  // The last deal below reads it: type 2 is the row's factor, and its 7 is the price in gems.
  data.change("tables/cnf_client_productive.json",
              R"("levels": [1, 11], "time": 86400, "factor": 2, "res": "RESOURCE_Diamond",
     "num": [3, 4, 5, 6, 8, 10, 12, 15, 18, 21, 25])",
              R"("level": 0, "time": 86400, "factor": 2, "res": "RESOURCE_Diamond", "num": 7)");
  const RunningBackend backend(0, "--game " + data.folder);
  Game game(backend);
  game.logIn();
  struct Deal {
    const char* operation;
    ValueMap request;
    const char* resource;
    int price;
  };
  constexpr int centurion = 1601, twice = 2;
  const std::vector<Deal> deals = {{"shop.buyHero", {{"shop_code", centurion}}, "gold", 500},
                                   {"api.exchangeRes", {{"type", "oil"}, {"num", 200}}, "gem", 2},
                                   {"api.exchangeRes", {{"type", "iron"}, {"num", 500}}, "gem", 14},
                                   {"Blessing.bless", {{"no_id", 1}}, "oil", 100},
                                   {"api.accBuilding", {{"b_uid", 1}, {"type", twice}}, "gem", 7}};
  for (const Deal& deal : deals) {
    // Taken anew for each deal, because the deals share one player and an exchange may raise a
    // resource that a later deal spends. Only the difference counts, so the rows can stand in any
    // order.
    const int before = game.roleVariable(deal.resource);
    EXPECT_EQ(game.call(deal.operation, deal.request).get("code"), Value(0)) << deal.operation;
    EXPECT_EQ(game.roleVariable(deal.resource), before - deal.price) << deal.operation;
  }
}

TEST(Backend, KeepsTheBoostOfATrainingThatGoesOn) {
  const RunningBackend backend;
  Game game(backend);
  game.logIn();
  EXPECT_EQ(game.call("train.accTrainingQueue", {{"type", 3}}).get("code").as<int>(), 0);
  // The upload names a new start time but says nothing of acc_data. The start time has to be taken
  // over, while the boost that the call before has set must not vanish because the game left it
  // out.
  const ValueMap queue{{"train_start_time", 5}, {"train_list", ValueList{}}};
  game.call("api.cmdsCall", {{"uid", game.player}, {"trainingQueue", queue}});
  const ValueMap kept = game.call("train.getTrainingQueue", {});
  EXPECT_EQ(kept.get("train_start_time").as<int>(), 5);
  EXPECT_TRUE(kept.get("acc_data").map());
}

TEST(Backend, ShowsVisitorsWhoWaitsInSharedCamps) {
  const RunningBackend backend;
  // Two games with different devices are two players on one backend. What the guest sees of the
  // host must therefore come from what the host has uploaded.
  Game host(backend), guest(backend);
  host.logIn("the host's");
  guest.logIn("the guest's");
  const ValueMap footmen{{"avatar_id", 202}, {"level", 1}, {"num", 3}};
  const ValueMap queue{{"camp_military_list", ValueList{footmen}}};
  host.call("api.cmdsCall", {{"uid", host.player}, {"trainingQueue", queue}});
  const ValueMap seen =
      guest.call("api.getRoleVar", {{"uid", host.player}, {"var_name", "trainingQueue"}});
  ASSERT_TRUE(seen.get("trainingQueue").map());
  EXPECT_EQ(seen.get("trainingQueue").map()->get("camp_military_list").list()->size(), 1);
}

TEST(Backend, CountsTheWarPointsThatTheGameSpends) {
  const RunningBackend backend;
  Game game(backend);
  game.logIn();
  // A positive amount is spent and a negative one comes back. From nothing, 30 are returned and 20
  // spent, which leaves 10; the other way round there would be nothing to spend from. The food in
  // the same list must not be mixed in: two times 7 would turn the 10 into -4.
  for (const int spent : {-30, 20}) {  // 30 are returned first
    const ValueMap arch{{"cat", "build"}, {"type", RESOURCE_WarPoints}, {"amount", spent}};
    const ValueMap food{{"cat", "build"}, {"type", RESOURCE_Food}, {"amount", 7}};
    game.call("api.cmdsCall", {{"uid", game.player}, {"instructions", ValueList{arch, food}}});
  }
  EXPECT_EQ(game.roleVariable("w_honor"), 10);
}

TEST(Backend, PublishesTablesWithTheDigestsOfTheirBodies) {
  RunningBackend backend;
  Game game(backend);
  const auto get = [](const std::string& address) {
    return RunningBackend::finish(WebRequest::get(address))->body();
  };
  const Value index = json::read(
      SnsZlib::Instance()->decompressBytes(get(backend.address("load_config_new.php?key=keys"))));
  ASSERT_FALSE(index.list()->empty());
  for (const Value& row : *index.list()) {
    const std::string body = get(row.map()->get("url").text());
    // The digest belongs to the compressed bytes as they are sent, so it is compared before
    // anything is decompressed. Reading the body afterwards shows that it also holds JSON.
    EXPECT_EQ(codec::md5Text(body), row.map()->get("md5").text());
    json::read(SnsZlib::Instance()->decompressBytes(body));
  }
}

// Whoever adds a name to a list of the shop has to count it, too.
TEST(Backend, SaysWhichNamesOfATableItLeavesOut) {
  const SampleData data;
  const std::string log = Files::data() + "/log";
  // The options end in a redirection, which sends the error output of the backend to a file that
  // the test can read.
  const RunningBackend backend(0, fmt::format("--game {} 2>{}", data.folder, log));
  const auto leftOut = [&] {
    RunningBackend::finish(WebRequest::get(backend.address("load_config_new.php?key=keys")));
    const std::string said = Files::read(log).value_or("");
    // Without an error find gives npos, and substr would throw for a start behind the end. The
    // smaller of the two positions is then the size of the text, so the result is empty.
    return said.substr(std::min(said.size(), said.find("error: ")));
  };
  EXPECT_EQ(leftOut(), "");
  // The new name stands in the middle of the list while the count stays as it was. Everything
  // behind it moves back by one place, so the last name falls outside the count and has to be
  // reported. The backend is already running and must notice the changed table at the next
  // request.
  data.change("tables/cnf_client_shopitems.json", R"("BID_SmithTemple",)",
              R"("BID_SmithTemple", "BID_Arch",)");
  EXPECT_NE(leftOut().find(R"("BID_ArchSculpture" and whatever follows it in "m_Id")"),
            std::string::npos);
}

TEST(Backend, FindsAnOpponentWithABaseLikeThePlayersOwn) {
  RunningBackend backend;
  Game game(backend);
  game.logIn();
  const ValueMap found = game.call("battle.searchOpponentV2", {{"fliter_ids", ValueList{}}});
  const ValueMap opponent = game.call("api.getBattleRoleVar", {{"uid", found.get("opponent_id")}});
  EXPECT_EQ(opponent.get("town").as<int>(), game.roleVariable("town"));
  EXPECT_GT(opponent.get("gold").as<int>(), 0);
  ASSERT_GT(opponent.get("map").map()->size(), 10u);
  ASSERT_EQ(opponent.get("castle_soldiers").list()->size(), 1u);
  EXPECT_LT(game.call("api.getBattleRoleVar", {{"uid", 900099}}).get("code").as<int>(), 0);
  // Saving a result is what marks the opponent as fought. The next search sends an empty filter
  // again, so it is the backend that has to remember whom to leave out.
  const ValueMap result{{"battle_id", found.get("battle_id")}, {"loot_gold", 0}, {"loot_oil", 0}};
  game.call("battle.cmdsCall", {{"saveBattleResult", result}});
  const ValueMap next = game.call("battle.searchOpponentV2", {{"fliter_ids", ValueList{}}});
  EXPECT_NE(next.get("opponent_id").text(), found.get("opponent_id").text()) << "again";

  const ValueMap stage = game.call("single.getSingleMapData", {{"challenge_id", "Athena_2"}});
  EXPECT_GT(stage.get("map").map()->size(), 10u);
  EXPECT_TRUE(stage.get("hero_list").list()->empty());
  const ValueMap last = game.call("single.getSingleMapData", {{"challenge_id", "Athena_4"}});
  EXPECT_EQ(last.get("hero_list").list()->size(), 1u) << "the rival";
  const ValueMap duel = game.call("pet.getSingleMapData", {{"challenge_id", "embattle001"}});
  EXPECT_EQ(duel.get("map").map()->size(), 6u) << "places for three pets of each side";
}

TEST(Backend, SellsForWhatThePlayerHas) {
  RunningBackend backend;
  Game game(backend);
  game.logIn();
  const int gems = game.roleVariable("gem");
  const Value shop = game.call("api.getPackageAndNewShopList", {}).get("cnf_new_shop");
  ASSERT_FALSE(shop.list()->empty());
  const ValueMap bought = game.call("Newshop.buyItem", {{"shop_code", "hourglass"}});
  EXPECT_EQ(bought.get("gem").as<int>(), gems - 8);
  EXPECT_EQ(bought.get("items").list()->front().map()->get("item_code"), Value("2070001"));
  const ValueMap refused = game.call("Newshop.buyItem", {{"shop_code", "towerbomb"}});  // no iron
  // A refused purchase must leave no trace. New items go to the end of the list, so the hourglass
  // bought before is still the last one.
  EXPECT_NE(refused.get("code").as<int>(), 0);
  EXPECT_EQ(game.call("item.getItems", {}).get("items").list()->back().map()->get("item_code"),
            Value("2070001"));
}

TEST(Backend, MovesOnlyItemsThatThePlayerHas) {
  RunningBackend backend;
  Game game(backend);
  game.logIn();
  // The request claims more than a move: another item code, level 9 and a stack of 500. Of all
  // this only the position may be believed.
  const auto move = [&](const char* guid, const char* code) {
    const ValueMap item{{"item_guid", guid}, {"item_code", code}, {"level", 9},
                        {"place", 0},        {"position", 7},     {"stack", 500}};
    return game.call("item.moveItems", {{"items", ValueList{item}}}).get("code").as<int>();
  };
  EXPECT_NE(move("999", "1060001"), 0);
  EXPECT_EQ(move("1", "1060001"), 0);
  const Value items = game.call("item.getItems", {}).get("items");
  // Still three items, so the claimed code has not created a new one. The first has gone to
  // position 7 but keeps its own code, level 0 and stack of 1.
  ASSERT_EQ(items.list()->size(), 3u);
  const ValueMap& sword = *items.list()->front().map();
  EXPECT_EQ(sword.get("position"), Value(7));
  EXPECT_EQ(sword.get("item_code"), Value("1030001"));
  EXPECT_EQ(sword.get("level"), Value(0));
  EXPECT_EQ(sword.get("stack"), Value(1));
}

TEST(Backend, StagesCostEnergyAndKeepTheirBestStars) {
  RunningBackend backend;
  Game game(backend);
  game.logIn();
  const int energy = game.call("api.getSingleWorldData", {}).get("energy_num").as<int>();
  const ValueMap first = game.call(
      "api.setSingleLevelData", {{"id", "Stage1_S0M1_0"}, {"star", 2}, {"gold", 50}, {"oil", 0}});
  const ValueMap again = game.call(
      "api.setSingleLevelData", {{"id", "Stage1_S0M1_0"}, {"star", 1}, {"gold", 50}, {"oil", 0}});
  // Playing a stage again pays its gold again and costs energy again, one for each time. Its stars
  // are kept apart from that: 2 and then 1 leave one entry with the better 2.
  EXPECT_EQ(again.get("gold").as<int>(), first.get("gold").as<int>() + 50);
  const ValueMap stages = game.call("api.getSinglePlayData", {});
  EXPECT_EQ(stages.get("energy_num").as<int>(), energy - 2);
  const Value won = stages.get("level_data");
  ASSERT_EQ(won.list()->size(), 1u);
  EXPECT_EQ(won.list()->front().map()->get("star"), Value(2));
}

TEST(Backend, TellsPlayersOfTheAttacksOnThem) {
  const SampleData data;
  data.change("new_player.json", R"("tutorial": 0)", R"("tutorial": -1)");
  const RunningBackend backend(0, "--game " + data.folder);
  Game bob(backend), eve(backend);
  bob.logIn("his");
  eve.logIn("hers");
  EXPECT_TRUE(eve.attack(bob.player).empty()) << "he is there";
  bob.call("api.offline", {});
  const Value id = eve.attack(bob.player).get("battle_id");
  const ValueMap result{{"battle_id", id}, {"loot_gold", 70}, {"loot_oil", 9}};
  // One call carries all that belongs to the end of the attack. The gold in setRoleVar is the
  // defender's new balance, not the attacker's: bob finds 930 when he is back.
  EXPECT_EQ(eve.call("battle.cmdsCall", {{"saveBattleResult", result},
                                         {"beAttackedShield", ValueMap{{"star", 2}}},
                                         {"saveBattleLog", ValueMap{{"battle_rand_seed", 5}}},
                                         {"setRoleVar", ValueMap{{"gold", 930}}}})
                .get("code")
                .as<int>(),
            0);
  // Only what belongs to the attack may be changed.
  EXPECT_LT(eve.call("api.setRoleVar", {{"uid", 1}, {"gold", 0}}).get("code").as<int>(), 0);
  eve.call("battle.endBattle", {{"uid", bob.player}});  // until then he waits outside
  int fought = 0;
  const auto fightOthers = [&] {  // so many don't push it out
    for (int i = 0; i < 25; ++i) {
      // The filter names bob so that the search doesn't pick him again. The counter beside him
      // goes on over both rounds of 25, so no request equals an earlier one.
      const ValueMap others{{"fliter_ids", ValueList{bob.player, fought++}}};
      const Value other = eve.call("battle.searchOpponentV2", others).get("battle_id");
      const ValueMap result{{"battle_id", other}, {"loot_gold", 1}};
      eve.call("battle.cmdsCall", {{"saveBattleResult", result}});
    }
  };
  fightOthers();

  bob.logIn("his");
  EXPECT_EQ(bob.roleVariable("gold"), 930);
  // News of an attack is handed over once: the first question brings it, the next finds nothing.
  // The longer record is separate and still answers the questions below.
  EXPECT_EQ(bob.call("battle.getFastBattleLog", {}).get("data").list()->size(), 1u);
  EXPECT_TRUE(bob.call("battle.getFastBattleLog", {}).get("data").list()->empty());
  fightOthers();  // he may look back later, and take revenge
  const ValueMap known = bob.call("battle.getBattleIds", {});
  ASSERT_EQ(known.get("ids").list()->size(), 1u);
  const ValueMap told = bob.call("battle.getBattleResult", {{"battle_ids", ValueList{id}}});
  const ValueMap row = *told.get("data").map()->get(id.text()).map();
  EXPECT_EQ(row.get("attack_uid"), eve.player);
  EXPECT_EQ(row.get("loot_gold").as<int>(), 70);
  EXPECT_EQ(row.get("collect_star").as<int>(), 2);
  const ValueMap replay = bob.call("battle.getBattleLog", {{"battle_id", id}});
  EXPECT_EQ(replay.get("log").map()->get("battle_rand_seed").as<int>(), 5);
}

TEST(Backend, OffersNoReplayOfABattleWhoseRecordIsTooLong) {
  const SampleData data;
  data.change("new_player.json", R"("tutorial": 0)", R"("tutorial": -1)");
  const RunningBackend backend(0, "--game " + data.folder);
  Game bob(backend), eve(backend);
  eve.logIn("hers");
  // Written as JSON, each number takes eight characters with its comma: about 24,000 for the short
  // record and 2.4 million for the long one. The loot is told in both cases, and only the replay
  // depends on the size.
  for (const int units : {3000, 300000}) {
    bob.logIn("his");
    bob.call("api.offline", {});
    const Value id = eve.attack(bob.player).get("battle_id");
    const ValueMap log{{"playdata", ValueList(units, 1234567)}};
    eve.call("battle.cmdsCall",
             {{"saveBattleResult", ValueMap{{"battle_id", id}, {"loot_gold", 7}}},
              {"beAttackedShield", ValueMap{{"star", 0}}},
              {"saveBattleLog", log}});
    // The attack has to be over before bob can log in and ask about it.
    eve.call("battle.endBattle", {{"uid", bob.player}});
    bob.logIn("his");
    const ValueMap told = bob.call("battle.getBattleResult", {{"battle_ids", ValueList{id}}});
    const ValueMap row = *told.get("data").map()->get(id.text()).map();
    EXPECT_EQ(row.get("loot_gold"), Value(7));
    EXPECT_EQ(row.get("is_replay_available"), Value(units < 10000 ? 1 : 0)) << units;
  }
}
