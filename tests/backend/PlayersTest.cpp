// What players owe each other: the server keeps it, also through a crash.
#include <gtest/gtest.h>

#include <filesystem>

#include "engine/web/Form.h"
#include "game/objects/QELObjectID.h"
#include "tests/backend/Game.h"
#include "tests/backend/SampleData.h"
#include "tests/backend/Week.h"

namespace {

int number(const ValueMap& reply, const char* name) { return reply.get(name).as<int>(); }

// Gives an empty map when there is no list or nothing in it, so that callers can follow the map()
// of the result without asking. They copy the map in the same statement, since the value it lies
// in is gone after that.
Value last(const ValueMap& reply, const char* list) {
  const Value all = reply.get(list);
  return all.list() && !all.list()->empty() ? all.list()->back() : Value(ValueMap{});
}

}  // namespace

TEST(Backend, KeepsWhatMembersOfAnAllianceGiveEachOther) {
  const SampleData data;
  // The data are changed before the backend starts, as it is given their folder then.
  data.letPlayersLeadAnAlliance();
  auto backend = std::make_unique<RunningBackend>(0, "--game " + data.folder);
  auto bob = std::make_unique<Game>(*backend), eve = std::make_unique<Game>(*backend);
  const auto logIn = [&] {
    bob->logIn("his");
    eve->logIn("hers");
  };
  logIn();
  bob->call("boardcast.broadcastSoliderRequest", {{"current", 0}, {"max", 5}});
  // Bob has just asked, so his request is the last message. The gift has to name its id.
  const ValueMap asks = *last(eve->call("boardcast.getUnionMessages", {}), "message_list").map();
  const ValueMap thanks =
      eve->call("union.sendSoldierV2",
                {{"receive_id", bob->player},
                 {"message_id", asks.get("id")},
                 {"soldier_data", ValueMap{{"avatar_id", "202"}, {"level", "2"}, {"vol", 1}}}});
  EXPECT_GT(number(thanks, "gold"), 0);
  // Read after the reward for the soldiers and before the purchase, so that the difference at the
  // end is the price of the packet alone.
  const int gems = eve->roleVariable("gem");
  const ValueMap packet =
      *last(eve->call("Newshop.buyItem", {{"shop_code", "packet1"}}), "items").map();
  const ValueMap chosen{{"guid", packet.get("item_guid")}, {"num", 1}};
  eve->call("redpack.sendUnionPack", {{"items", ValueList{chosen}}, {"brack_num", 1}});

  // A process can't catch SIGKILL, so it has no chance to save at its end. What the next backend
  // knows had been written before.
  backend->end(SIGKILL);
  backend = std::make_unique<RunningBackend>(0, "--game " + data.folder);
  bob = std::make_unique<Game>(*backend);
  eve = std::make_unique<Game>(*backend);
  logIn();
  const ValueMap troops =
      *last(bob->call("api.getRoleVar", {{"var_name", "castle_soldiers"}}), "castle_soldiers")
           .map();
  EXPECT_EQ(number(troops, "avatar_id"), 202);
  const ValueMap offer = *last(bob->call("boardcast.getUnionMessages", {}), "message_list").map();
  const int before = bob->roleVariable("gem");
  bob->call("redpack.getUnionPack", {{"redpack_id", offer.get("id")}});
  // The packet has one share, so he gains as much as she has paid: if she has 100 gems less, he
  // must have 100 more.
  EXPECT_EQ(bob->roleVariable("gem") - before, gems - eve->roleVariable("gem"));
}

// Also before the login, when the game can only name its device.
TEST(Backend, AnEMailAccountBringsTheCitiesOfItsDevice) {
  const SampleData data;
  data.letPlayersLeadAnAlliance();
  const RunningBackend backend(0, "--game " + data.folder);
  Game game(backend);
  // Sends a form as the page of the accounts would, with "register" at 1 for a new account and 0
  // for a known one. The reply has a uid if it went well.
  const auto prove = [&](const char* password, int enrols = 0) {
    Form form;
    form.add("email", "a@b.com").add("password", password).add("register", enrols);
    const auto reply = RunningBackend::finish(WebRequest::post(backend.address("email"), form));
    return *json::read(reply->text()).map();
  };
  // Leaves the session empty, so that the device is all that names the caller. Ordinary calls
  // after it need a new login.
  const auto ask = [&](const char* operation, const char* device, ValueMap request) {
    game.session.clear();
    request["device_id"] = device;
    return game.call(operation, request);
  };
  const Value first = prove("veni", 1).get("uid");
  // The device has no city yet, so there is nothing that the account could lead to. The login that
  // follows founds one.
  EXPECT_EQ(ask("api.loginSocial", "old", {{"sns_uid", first}}).get("sns_bind"), Value(false));
  game.logIn("old");
  const Value city = game.player;
  game.logIn("new");
  // A wrong password is refused, and so is a second registration of the same address, even with
  // the right password.
  EXPECT_NE(prove("vidi").get("code"), Value(0));
  EXPECT_NE(prove("veni", 1).get("code"), Value(0)) << "the address is taken";

  const Value account = prove("veni").get("uid");
  // The new device has a city of its own by now, so the reply must tell the two apart: it isn't
  // the same one, and the account leads to that of the old device.
  const ValueMap known = ask("api.loginSocial", "new", {{"sns_uid", account}});
  EXPECT_EQ(known.get("same"), Value(false));
  EXPECT_EQ(known.get("sns_bind_uid"), city);
  const ValueMap wish{{"uid", city}};
  // Both devices ask for the same city. The second has shown the account in the call before and
  // gets it, the first has shown nothing, and knowing the uid isn't enough.
  EXPECT_NE(ask("api.updateDeviceToken", "a thief's", wish).get("code"), Value(0));
  EXPECT_EQ(ask("api.updateDeviceToken", "new", wish).get("code"), Value(0));
  game.logIn("new");
  EXPECT_EQ(game.player, city);
  const ValueMap third = ask("api.loginSocial", "third", {{"sns_uid", prove("veni").get("uid")}});
  EXPECT_EQ(third.get("sns_bind_uid"), city) << "the account leads there from now on";
  game.logIn("new");
  game.call("api.cmdsCall", {{"nickname", "Julia"}});  // lists have no others
  const ValueMap alliance = game.call("union.unionOp", {{"cmd", "get"}, {"union_id", "cohort"}});
  EXPECT_EQ(alliance.get("cur_num"), Value(1)) << "nobody comes back to the city that was here";
  // The city has moved, so the old device gets another one, along with a mail that tells where the
  // first went.
  game.logIn("old");
  EXPECT_NE(game.player, city);
  EXPECT_NE(json::write(game.call("message.getUserMessages", {})).find("another device"),
            std::string::npos)
      << "nobody wonders where his city is";
}

TEST(Backend, EachDeviceLearnsThatItsPlayerIsOnANewerOne) {
  const RunningBackend backend;
  Game game(backend);
  game.logIn();
  const ValueMap first = game.session;
  // Three logins and not one, so that the session tried below isn't just the one before the
  // current. The server must still know it as an older one of this player.
  for (int i = 0; i < 3; ++i) game.logIn();
  game.session = first;
  constexpr int usedElsewhere = 8001;
  EXPECT_EQ(number(game.call("api.postHeartBeat", {}), "code"), usedElsewhere);
}

// On a bad line the game sends it again, and the first one may still come after that.
TEST(Backend, ALoginThatComesTwiceBeginsOneSession) {
  const RunningBackend backend;
  const Game game(backend);
  // The device and the server stay the same, so the time is all that tells a repeated login from a
  // new one. The reply's "u" stands for the session.
  const auto logIn = [&](int time) {
    return game
        .call("api.loginDevice", {{"device_id", "a device"}, {"server_id", 1}, {"server_ts", time}})
        .get("u");
  };
  const Value session = logIn(4000);
  EXPECT_EQ(logIn(4000), session);
  EXPECT_NE(logIn(5000), session);
}

// The server no longer sees who had sent the first one.
TEST(Backend, ALoginThatComesTwiceToAServerThatStandsStillIsHisOwn) {
  const RunningBackend backend;
  const Game game(backend);
  const ValueMap login{{"device_id", "a device"}, {"server_id", 1}, {"server_ts", 4000}};
  // A stopped process still has its socket open: the system takes the connection and keeps the
  // bytes until the process goes on. So the server reads the first login when its sender has
  // already hung up.
  kill(backend.process(), SIGSTOP);
  ValueMap first = login;
  first["api_name"] = "api.loginDevice";
  // Sent by hand, as game.call() waits for a reply, which a stopped process can't give.
  const auto givenUp = WebRequest::post(game.address, Game::pack(first));
  givenUp->send();
  // Time for the request to get out before it is given up.
  FrameLoop::run(0.3);
  givenUp->abort();
  kill(backend.process(), SIGCONT);
  // The second login has the same device and time as the first. The order then names the uid of
  // its reply and goes without a session.
  Form order;
  order.add("uid", game.call("api.loginDevice", login).get("uid").text());
  order.add("package_id", "starter");
  EXPECT_EQ(RunningBackend::finish(WebRequest::post(backend.address("order"), order))->text(),
            "none");
}

TEST(Backend, MembersOfTheComputerAnswerRequests) {
  const RunningBackend backend;
  Game game(backend);
  game.logIn();
  game.call("union.unionOp", {{"cmd", "add"}, {"union_id", "aventine"}});
  game.call("boardcast.broadcastSoliderRequest", {{"current", 0}, {"max", 5}});
  const ValueMap troops =
      *last(game.call("api.getRoleVar", {{"var_name", "castle_soldiers"}}), "castle_soldiers")
           .map();
  // Nobody else plays here, so all 5 that he asked for come from members that the computer plays,
  // and they are there by the next call.
  EXPECT_EQ(number(troops, "num"), 5);
}

// Won in challenges of the alliance; they count anew in the next one.
TEST(Backend, TellsHowManyStarsAMemberHasBroughtHisAlliance) {
  const RunningBackend backend;
  Game game(backend);
  game.logIn();
  const auto join = [&](const char* alliance) {
    game.call("union.unionOp", {{"cmd", "add"}, {"union_id", alliance}});
  };
  // Compares the uids as text, so that a number and a text with the same digits are equal. Gives
  // -1 for who isn't a member, so a result of 0 also shows that he has joined.
  const auto brought = [&](const char* alliance, const Value& member) {
    const Value members =
        game.call("union.unionOp", {{"cmd", "getMembers"}, {"union_id", alliance}}).get("members");
    for (const Value& one : *members.list()) {
      if (one.map()->get("uid").text() == member.text()) return number(*one.map(), "star");
    }
    return -1;
  };
  join("aventine");
  game.call("union.updateEmpireChallenge", {{"star", 2}});
  EXPECT_EQ(brought("aventine", game.player), 2);
  EXPECT_EQ(game.roleVariable("star"), 2) << "which the page of the challenges shows";
  // Members of the computer have brought some as well.
  EXPECT_GT(brought("aventine", "900007"), 0);
  // He must leave before he can join the next one. The 2 stars stay behind, and the new list shows
  // 0 for him.
  game.call("union.unionOp", {{"cmd", "quit"}});
  join("palatine");
  EXPECT_EQ(brought("palatine", game.player), 0);
}

TEST(Backend, LetsARankCommandOnlyLowerOnes) {
  const SampleData data;
  data.letPlayersLeadAnAlliance();
  const RunningBackend backend(0, "--game " + data.folder);
  Game bob(backend), eve(backend);
  bob.logIn("his");
  eve.logIn("hers");
  const auto code = [](const ValueMap& reply) { return reply.get("code").as<int>(); };
  // Gives the code of the reply, which is 0 if it was done and negative if the rank doesn't allow
  // it. The first player commands, the second is the one it is done to.
  const auto kick = [&](Game& by, const Game& whom) {
    return code(by.call("union.unionOp", {{"cmd", "kick"}, {"kick_uid", whom.player}}));
  };
  const auto raise = [&](Game& by, const Game& whom, int job) {
    return code(by.call("union.updateMemberResponsibility",
                        {{"member_uid", whom.player}, {"rsp_val", job}}));
  };
  constexpr int praetor = 3, caesar = 4;
  EXPECT_LT(kick(bob, eve), 0) << "both lead";
  // Who leaves and comes back has lost her lead, so from here on bob is above her.
  eve.call("union.unionOp", {{"cmd", "quit"}});
  eve.call("union.unionOp", {{"cmd", "add"}, {"union_id", "cohort"}});
  EXPECT_EQ(raise(bob, eve, praetor), 0);
  // The alliance is told of the new rank: op_type is the rank itself, here 3, and target_id is who
  // has got it.
  const ValueMap told = *last(bob.call("boardcast.getUnionMessages", {}), "message_list").map();
  EXPECT_EQ(number(*told.get("message_body").map(), "op_type"), praetor);
  EXPECT_EQ(told.get("message_body").map()->get("target_id").text(), eve.player);
  // She can't raise herself to 4, nor throw out bob, who is above her. The same kick by him works,
  // and a second one finds no member.
  EXPECT_LT(raise(eve, eve, caesar), 0);
  EXPECT_LT(kick(eve, bob), 0);
  EXPECT_EQ(kick(bob, eve), 0);
  EXPECT_LT(kick(bob, eve), 0) << "she has left";
}

// Tells of a victory with three stars and no loot, so that gold and oil stay as they are and a
// later change has another cause. The id comes from the reply to the attack. The battle isn't over
// until the caller sends battle.endBattle.
static void winBattle(Game& game, const Value& id) {
  game.call("battle.cmdsCall",
            {{"saveBattleResult", ValueMap{{"battle_id", id}, {"loot_gold", 0}, {"loot_oil", 0}}},
             {"beAttackedShield", ValueMap{{"star", 3}}}});
}

TEST(Backend, SendsSoulsByMailWhenTheBagIsFull) {
  const SampleData data;
  data.change("new_player.json", R"("capacity": 20)", R"("capacity": 3)");  // these are taken
  const RunningBackend backend(0, "--game " + data.folder);
  Game bob(backend);
  bob.logIn("his");
  Member eve(backend, "hers");
  eve.call("api.cmdsCall", {{"achieve_point", 100}});
  // An attack needs a victim who is through the tutorial and offline, so bob gets ready before eve
  // begins.
  bob.call("api.cmdsCall", {{"tutorial", -1}});
  bob.call("api.offline", {});
  winBattle(eve, eve.attack(bob.player).get("battle_id"));
  const ValueMap end = eve.call("battle.endBattle", {{"uid", bob.player}, {"status", "offline"}});
  // With no room in the bag, the reply names no souls. They have to be looked for in the mails.
  EXPECT_TRUE(end.get("hero_soul_list").list()->empty());
  const int gems = eve.roleVariable("gem");
  // Two rounds, because the first readMails() must not use up what it couldn't hand out. The
  // second finds the same mail again.
  for (int i = 0; i < 2; ++i) {  // they stay there until there is room
    const std::string mails = json::write(eve.ask("message.getUserMessages"));
    // The text has no closing quote, so that any code that begins with these digits will do.
    EXPECT_NE(mails.find("\"item_code\":\"70206"), std::string::npos) << mails;
    eve.readMails();
  }
  EXPECT_EQ(eve.roleVariable("gem"), gems) << "another mail has some, but not all can be read";
}

TEST(Backend, OpensAChestInAFullBag) {
  const SampleData data;
  data.change("new_player.json", R"("capacity": 20)", R"("capacity": 3)");  // these are taken
  const RunningBackend backend(0, "--game " + data.folder);
  Game game(backend);
  game.logIn("his");
  const ValueMap reply = game.call("item.useItem", {{"type", 3}, {"item_guid", "3"}});
  EXPECT_EQ(reply.get("code"), Value(0));
  // The code alone would also be 0 for a chest that was used up for nothing.
  EXPECT_FALSE(reply.get("gain_items").list()->empty());
}

TEST(Backend, PaysForAVictoryOnceAndShieldsTheLoser) {
  const SampleData data;
  // Set in the data, so that both players begin with it and bob can be attacked.
  data.change("new_player.json", R"("tutorial": 0)", R"("tutorial": -1)");
  const RunningBackend backend(0, "--game " + data.folder);
  Game bob(backend), eve(backend);
  bob.logIn("his");
  eve.logIn("hers");
  eve.call("api.cmdsCall", {{"achieve_point", 100}});
  bob.call("api.offline", {});
  const Value first = eve.attack(bob.player).get("battle_id");
  winBattle(eve, first);
  // Read after the victory was told, which brought no loot. What is added by the end of the battle
  // is thus the reward.
  const int gold = eve.roleVariable("gold");
  const ValueMap end = eve.call("battle.endBattle", {{"uid", bob.player}, {"status", "offline"}});
  EXPECT_EQ(last(end, "hero_soul_list").map()->get("add_stack"), Value(3)) << "one for each star";
  const int paid = eve.roleVariable("gold");
  EXPECT_GT(paid, gold) << "the ladder pays";
  // The extra entry makes this another request than the one before. A second end of the same
  // battle brings neither souls nor gold.
  const ValueMap again =
      eve.call("battle.endBattle", {{"uid", bob.player}, {"status", "offline"}, {"again", 1}});
  EXPECT_FALSE(again.contains("hero_soul_list"));
  EXPECT_EQ(eve.roleVariable("gold"), paid);

  bob.logIn("his");
  const int shieldEnd = bob.roleVariable("shield_end_time");
  EXPECT_GT(shieldEnd, std::time(nullptr) + 3600) << "for hours";
  // Sends what the game claims about its shield and returns the end that the server has kept.
  const auto shieldAfter = [&](const char* operation, const ValueMap& told) {
    bob.call(operation, told);
    return bob.roleVariable("shield_end_time");
  };
  // The first far end lies decades of seconds ahead, yet below 2,147,483,647, so it fits into an
  // int. The last one is long past, which means no shield.
  constexpr int fourHours = 4 * 3600, never = 2'000'000'000, gone = 60;
  const ValueList bought{int(IID_SHIELD_4Hours)};
  EXPECT_EQ(shieldAfter("api.cmdsCall", {{"timestamp", never}}), shieldEnd) << "only bought ones";
  // The other operation that sets a shield must not lengthen it either.
  EXPECT_EQ(shieldAfter("api.changeShield", {{"uid", bob.player}, {"timestamp", never}}),
            shieldEnd);
  // The game takes off a minute whenever it sets its shield.
  const int told = shieldEnd - 60 + fourHours - 60;
  // The server adds the four hours to its own end and doesn't take the one it is told. With an end
  // at 100000, the game would tell 100000 - 60 + 14400 - 60 = 114280, and 114400 must be kept.
  EXPECT_EQ(shieldAfter("api.cmdsCall", {{"timestamp", told}, {"item_list", bought}}),
            shieldEnd + fourHours);
  // A shorter shield is taken at its word. If the server added the hours of the item here, he
  // would have a shield that he has already given up.
  EXPECT_EQ(shieldAfter("api.cmdsCall", {{"timestamp", gone}, {"item_list", bought}}), gone)
      << "given up before the game told that it was bought";
  // The reply has the battles by the text of their ids. It must be the first battle, the one that
  // eve won, and not the answer to it.
  const auto isRevenged = [&] {
    const ValueMap told = bob.call("battle.getBattleResult", {{"battle_ids", ValueList{first}}});
    return told.get("data").map()->get(first.text()).map()->get("is_revenged").as<bool>();
  };
  const auto revenge = [&] {
    return bob.call("battle.revenge", {{"appoint_uid", eve.player}, {"battle_id", first}});
  };
  // She is still online and can't be attacked, so he gets a status and no battle. The revenge
  // isn't used up by that.
  EXPECT_EQ(revenge().get("data").map()->get("status"), Value("online"));
  eve.call("api.offline", {});
  const Value answer = revenge().get("data").map()->get("battle_id");
  EXPECT_FALSE(isRevenged()) << "he has not seen her yet";
  // Fetching her city is what uses up the revenge. Before it he can still turn back, after it even
  // a battle that he doesn't fight counts.
  bob.call("api.getBattleRoleVar", {{"uid", eve.player}});
  EXPECT_TRUE(isRevenged()) << "whatever he does now";
  winBattle(bob, answer);
  EXPECT_LT(number(revenge(), "code"), 0) << "one for each attack";
}

TEST(Backend, GivesTheChestOfAnOpponentByStars) {
  const SampleData data;
  // One opponent in one has a chest now, where it was one in six, so the search needs no luck.
  data.change("battles.json", R"("one_in": 6)", R"("one_in": 1)");
  const RunningBackend backend(0, "--game " + data.folder);
  Game game(backend);
  game.logIn();
  // The stars are the index into chest_golds: an attack without any gets entry 0, one with two
  // gets entry 2.
  for (const int stars : {0, 2}) {
    const ValueMap found = game.call("battle.searchOpponentV2", {{"fliter_ids", ValueList{}}});
    EXPECT_GT(number(found, "chest_state"), 0);
    const ValueMap result{{"battle_id", found.get("battle_id")}, {"loot_gold", 0}, {"loot_oil", 0}};
    game.call("battle.cmdsCall",
              {{"saveBattleResult", result}, {"beAttackedShield", ValueMap{{"star", stars}}}});
    // Read after the result was told and before the battle ends. The loot is 0, so the difference
    // is what the chest held.
    const int gold = game.roleVariable("gold");
    game.call("battle.endBattle", {{"uid", found.get("opponent_id")}, {"status", "offline"}});
    EXPECT_EQ(game.roleVariable("gold"),
              gold + found.get("chest_golds").list()->at(stars).as<int>());
  }
}

TEST(Backend, LetsOnePlayerAttackAnotherAndTakeOnlyWhatAnAttackCosts) {
  const SampleData data;
  data.change("new_player.json", R"("tutorial": 0)", R"("tutorial": -1)");
  const RunningBackend backend(0, "--game " + data.folder);
  Game bob(backend), eve(backend), max(backend);
  bob.logIn("his");
  // Compared at the end with what the attack has left him.
  const int gold = bob.roleVariable("gold"), food = bob.roleVariable("oil");
  const ValueMap city = bob.call("api.getAllBuildData", {});
  // Buildings are found by the text of their id. This one is sent back below with another level.
  const Value tower = city.get("1");
  bob.call("api.cmdsCall", {{"achieve_point", 100}});
  bob.call("api.offline", {});
  eve.logIn("hers");
  max.logIn("theirs");
  const Value id = eve.attack(bob.player).get("battle_id");
  // While eve's battle runs, the same city has no place for a second attacker, whose reply is
  // empty.
  EXPECT_TRUE(max.attack(bob.player).empty()) << "one at a time";
  const Value victim = bob.player;
  // Called directly and not by logIn(), as this login is turned away and the test wants to see the
  // reply: -1, and the time that he still has to wait.
  const ValueMap waits = bob.call("api.loginDevice", {{"device_id", "his"}, {"server_id", 1}});
  EXPECT_EQ(number(waits, "login"), -1);
  EXPECT_GT(number(waits, "left_time"), 60);

  ValueMap moved = *tower.map();
  moved["level"] = 99;
  // Mixes what an attack may change with what it may not. A little oil can be taken. All of the
  // gold is too much, and experience, name, tutorial and buildings are none of the attacker's
  // business.
  const ValueMap upload = {
      {"saveBattleResult", ValueMap{{"battle_id", id}, {"loot_gold", 1}, {"loot_oil", 1}}},
      {"beAttackedShield", ValueMap{{"star", 1}}},
      {"setRoleVar", ValueMap{{"uid", victim},
                              {"gold", 0},
                              {"oil", food - 10},
                              {"exp", 1000000},
                              {"nickname", "Nobody"},
                              {"tutorial", 3}}},
      {"setAndDeleteBuildDatas",
       ValueMap{{"build_ids", ValueList{2}}, {"build_list", ValueList{moved}}}}};
  EXPECT_EQ(number(eve.call("battle.cmdsCall", upload), "code"), 0);
  // The entry makes it another request, so the server has to see by the battle that it was already
  // told. The oil must go down by 10 and not by 20.
  ValueMap again = upload;  // games tell of a battle several times
  again["again"] = 1;
  EXPECT_EQ(number(eve.call("battle.cmdsCall", again), "code"), 0);
  // The same news from somebody who doesn't fight this battle are refused.
  EXPECT_EQ(number(max.call("battle.cmdsCall", upload), "code"), -1);
  eve.call("battle.endBattle", {{"uid", victim}, {"status", "offline"}});
  // He can come back now that the battle is over, and finds the city that he had.
  bob.logIn("his");
  EXPECT_EQ(bob.player, victim);
  EXPECT_EQ(bob.roleVariable("oil"), food - 10);
  // He had 100, so the attack has cost him 5.
  EXPECT_EQ(bob.roleVariable("achieve_point"), 95);
  // The attacker said that nothing is left, but a third is the limit: of 900 he keeps at least
  // 600, well above the 450 asked for here. He must have lost some, though.
  EXPECT_GT(bob.roleVariable("gold"), gold / 2) << "a third can be taken";
  EXPECT_LT(bob.roleVariable("gold"), gold);
  // These were in the upload too and must be as before, the buildings down to the last letter.
  EXPECT_EQ(bob.roleVariable("tutorial"), -1);
  EXPECT_LT(bob.roleVariable("exp"), 1000000);
  EXPECT_EQ(json::write(bob.call("api.getAllBuildData", {})), json::write(city));
  // Late news of the attack change nothing any more.
  eve.call("battle.cmdsCall", upload);
  // Another third would leave 400 of the 900, which is less than half.
  EXPECT_GT(bob.roleVariable("gold"), gold / 2);
}

TEST(Backend, VipLevelsBringTheirPrivilegesEveryDay) {
  const RunningBackend backend;
  Game game(backend);
  game.logIn();
  // The order comes from outside the game, with its values in the address and an empty body. The
  // player gets what he has paid for when his game asks for notifications, which is the next call.
  RunningBackend::finish(
      WebRequest::post(backend.address("order?package_id=starter&uid=" + game.player.text()), ""));
  game.call("api.getPayNotification", {});
  const ValueMap vip = *game.call("vip.getVip", {}).get("vip").map();
  // Stays 0 if there is no privilege of type 1, and then the check below fails.
  int sweeps = 0;
  for (const Value& one : *vip.get("privileges").list()) {
    if (number(*one.map(), "type") == 1) sweeps = number(*one.map(), "number");
  }
  EXPECT_GT(sweeps, 0);
  const int iron = game.roleVariable("iron");
  EXPECT_EQ(number(game.call("vip.getIron", {}), "code"), 0);
  EXPECT_GT(game.roleVariable("iron"), iron);
  // The second time on the same day is refused. The extra entry keeps it from being a mere copy of
  // the first request.
  EXPECT_LT(number(game.call("vip.getIron", {{"again", 1}}), "code"), 0);
  bool gifts = false;
  const Value mails = game.call("message.getUserMessages", {}).get("data");
  // Read one at a time, so that the count in the reply must be 1 for each mail. It is enough if
  // one of them has items.
  for (const Value& mail : *mails.list()) {
    const ValueMap read =
        game.call("message.readMessages", {{"ids", ValueList{mail.map()->get("msg_guid")}}});
    EXPECT_EQ(number(read, "return"), 1);
    gifts = gifts || read.contains("items");
  }
  EXPECT_TRUE(gifts) << "those of the day came by mail";
}

TEST(Backend, GiftsForMoneyAreBuiltWithinTheLimitsOfTheCity) {
  const RunningBackend backend;
  Game game(backend);
  game.logIn();
  // The reply holds other entries beside the buildings, such as its code, and these aren't maps.
  const auto huts = [&] {
    int count = 0;
    const ValueMap city = game.call("api.getAllBuildData", {});
    for (const auto& [id, building] : city) {
      if (building.map()) count += number(*building.map(), "build_type") == 1;
    }
    return count;
  };
  // The order names a place that is taken, so the server has to deal with that when it builds.
  const ValueMap place{{"build_id", 0}, {"position", 500}};  // of another building
  const ValueMap order{{"award_id", "builder"},
                       {"award_parameters", ValueMap{{"build_list", ValueList{place}}}}};
  const int before = huts();
  // At most nine are tried, so that a server that refuses none can't keep the test in its loop.
  int ordered = 0;
  while (ordered < 9 && number(game.call("pay.createorder", order), "code") == 0) ++ordered;
  // The orders are placed but not yet delivered, so the gems are counted before the notifications.
  // There are nine of these, at least as many as orders, so that none is left over.
  const int gems = game.roleVariable("gem");
  for (int i = 0; i < 9; ++i) game.call("api.getPayNotification", {});
  EXPECT_EQ(huts(), 2) << "as many as the first town center allows";
  // Orders that still wait have to count for the limit. With one hut at first, a single order is
  // taken and the second refused, which makes 2 huts and 100 gems more.
  EXPECT_EQ(before + ordered, 2);
  EXPECT_EQ(game.roleVariable("gem"), gems + 100 * ordered);
}

TEST(Backend, GivesBackAChallengeThatTheGameDidNotLiveToFight) {
  const RunningBackend backend;
  Game game(backend);
  game.logIn();
  const int gems = game.roleVariable("gem");
  game.call("challenge.challenge", {{"challenge_uid", "900010"}});
  // The challenge is paid for at its start. No result follows, as if the game had ended there.
  EXPECT_LT(game.roleVariable("gem"), gems);
  // The first login pays the gems back. The second must not do it again, so the number stays the
  // same.
  for (int login = 0; login < 2; ++login) {
    game.logIn();
    game.call("api.loginCmdCalls", {{"getRoleVar", ValueMap{{"var_name", "gem"}}}});
    EXPECT_EQ(game.roleVariable("gem"), gems);
  }
}

// Also for a game that ends before it has put the soldiers into their camp.
TEST(Backend, ATrainingCardEndsTheTraining) {
  const SampleData data;
  // Puts a training card where another item was in the bag of new players. It has the guid "1"
  // there, which is used below.
  data.change("new_player.json", R"("item_code": "1030001")", R"("item_code": "2130001")");
  const RunningBackend backend(0, "--game " + data.folder);
  Game game(backend);
  game.logIn();
  // Asks the server anew at each call and returns a copy, so the test sees what is kept and not
  // what it has sent.
  const auto barracks = [&] {
    const ValueMap city = game.call("api.getAllBuildData", {});
    for (const auto& [id, one] : city) {
      if (one.map() && one.map()->get("build_type") == Value(int(BID_Barracks))) return *one.map();
    }
    return ValueMap();
  };
  ValueMap trains = barracks();
  // Anything but 0 means that a training has begun. The rest of the building goes back unchanged.
  trains["train_start_time"] = 5;
  game.call("api.cmdsCall", {{"uid", game.player}, {"build_list", ValueList{trains}}});
  // If this had not been kept, the 0 at the end would prove nothing.
  ASSERT_EQ(barracks().get("train_start_time"), Value(5));
  game.call("build.accTraining", {{"item_guid", "1"}, {"build_id", trains.get("build_id")}});
  EXPECT_EQ(barracks().get("train_start_time"), Value(0));
}

TEST(Backend, WhoseFileIsDamagedIsAgainAsSomeMinutesBefore) {
  Value player;
  // The first start finds nothing wrong. It leaves a file that is cut short for the second, and
  // that one leaves a file that can't be read at all for the third. Both must bring the same
  // player back and tell him by mail.
  for (int start = 0; start < 3; ++start) {
    const RunningBackend backend;
    Game game(backend);
    game.logIn();
    if (start == 0) player = game.player;
    EXPECT_EQ(game.player, player) << "nobody finds himself in a new city";
    const std::string mails = json::write(game.call("message.getUserMessages", {}));
    EXPECT_EQ(mails.find("was damaged") != mails.npos, start > 0);
    const std::string file = Files::data() + "/backend/players/" + player.text() + ".json";
    // The backend still runs here and ends with this round. It must not write the player once more
    // at its end, or the next start would find nothing damaged.
    Files::write(file, "{");
    if (start == 0) continue;
    // The link can't be made while something has its name.
    Files::remove(file);
    std::filesystem::create_symlink("/proc/self/mem", file);  // as a bad spot on the disk
  }
  // A start and an end without any login in between must not lose the older state that he is
  // restored from.
  RunningBackend();  // nobody comes
  const RunningBackend backend;
  Game game(backend);
  game.logIn();
  EXPECT_EQ(game.player, player);
}

// Such as one that belongs to root. It isn't damaged, and he would find himself in a new city.
TEST(Backend, DoesNotStartWithoutAFileThatItMayNotRead) {
  const std::string players = Files::data() + "/backend/players";
  Files::makeFolder(players);
  // Opening this file works, but reading from its beginning fails, even for root. So the test
  // doesn't depend on who runs it.
  std::filesystem::create_symlink("/proc/self/mem", players + "/1001.json");  // nobody can read it
  // It ends with an error and leaves the file where it is, so that the player is back once it can
  // be read.
  EXPECT_EQ(RunningBackend().exitCode(), 1);
  EXPECT_TRUE(Files::exists(players + "/1001.json"));
}

// A backup, or what a folder that two machines share keeps of both.
TEST(Backend, ACopyOfAFileIsNoPlayer) {
  Files::write(Files::data() + "/backend/players/common (copy).json", "{}");
  const RunningBackend backend;
  // An answer to any request shows that the start got past the odd file name.
  EXPECT_TRUE(Game(backend).call("api.getVirtualServers", {}).contains("servers"));
}

// The disk is nearly full: it takes the note about several players, but not the file of one.
TEST(Backend, KeepsWhatOnlyItsNoteHadRoomFor) {
  const SampleData data;
  data.letPlayersLeadAnAlliance();
  auto backend = std::make_unique<RunningBackend>(0, "--game " + data.folder);
  auto bob = std::make_unique<Game>(*backend), eve = std::make_unique<Game>(*backend);
  bob->logIn("his");
  eve->logIn("hers");
  // A folder with the name of the new file keeps the backend from writing it, which fails as on a
  // full disk without filling one. It stays empty, so it can be removed again.
  const auto isFull = [](const std::string& file, bool is) {
    const std::string place = Files::data() + "/backend/players/" + file + ".new";
    is ? std::filesystem::create_directory(place) : std::filesystem::remove(place);
  };
  const auto troops = [&] {
    return json::write(bob->call("api.getRoleVar", {{"var_name", "castle_soldiers"}}));
  };
  bob->call("boardcast.broadcastSoliderRequest", {{"current", 0}, {"max", 5}});
  const ValueMap asks = *last(eve->call("boardcast.getUnionMessages", {}), "message_list").map();
  const std::string file = bob->player.text() + ".json";
  // From here on bob's own file can't be written, but the note can. The gift changes both players
  // and must still succeed, as the note keeps it.
  isFull(file, true);
  EXPECT_EQ(
      number(
          eve->call("union.sendSoldierV2",
                    {{"receive_id", bob->player},
                     {"message_id", asks.get("id")},
                     {"soldier_data", ValueMap{{"avatar_id", "202"}, {"level", "2"}, {"vol", 1}}}}),
          "code"),
      0);
  // Now the note has no room either, so nothing can be kept. The change must be refused with an
  // error, and the gift from before must still be there.
  isFull("unfinished", true);
  constexpr int noRoom = 10028;
  EXPECT_EQ(number(bob->call("api.cmdsCall", {{"gold", 77}}), "code"), noRoom);
  EXPECT_NE(troops().find("202"), std::string::npos) << "that was kept before";

  backend->end(SIGKILL);
  // Starts while both are still blocked, so it has to get along with the note alone. Room is made
  // only after that.
  backend = std::make_unique<RunningBackend>(0, "--game " + data.folder);
  isFull(file, false);
  isFull("unfinished", false);
  bob = std::make_unique<Game>(*backend);
  bob->logIn("his");
  EXPECT_NE(troops().find("202"), std::string::npos);
  // What was refused must not come back after the crash.
  EXPECT_NE(bob->roleVariable("gold"), 77);
}

// The computer's clock was a day ahead when he played last.
TEST(Backend, ItsTimeNeverGoesBack) {
  const auto time = [](const Game& game) {
    return game.call("api.getServerTS", {}).get("server_ts").as<double>();
  };
  double before = 0;
  {
    const RunningBackend backend;
    Game game(backend);
    // A day ahead, and before the login, so that what is kept of the player has that time.
    backend.moveClock(86400);
    game.logIn();
    before = time(game);
  }
  const RunningBackend backend;
  // The second backend has the right clock again, which is 86400 seconds behind. The 10 seconds
  // allow for some tolerance and are far too few to hide that.
  EXPECT_GT(time(Game(backend)), before - 10);
}

// The program was killed while it wrote the files of several players.
TEST(Backend, FinishesWhatItWasWriting) {
  const std::string players = Files::data() + "/backend/players/";
  // Maps the id of a player to the whole text of his file, which is the form of the note.
  ValueMap note;
  {
    RunningBackend backend;
    Game game(backend);
    for (const char* const device : {"first", "second"}) {
      game.logIn(device);
      const std::string id = game.player.text();
      // The files keep their 500 gems and the note says 501, so the number shows which of them was
      // used.
      note[id] =
          text::replace(*Files::read(players + id + ".json"), R"("gem": 500)", R"("gem": 501)");
    }
  }
  // Written when the first backend has ended, so that it has no part in it. The next one finds the
  // note at its start.
  Files::write(players + "unfinished", json::write(note));
  const RunningBackend backend;
  Game game(backend);
  for (const char* const device : {"first", "second"}) {
    game.logIn(device);
    EXPECT_EQ(game.roleVariable("gem"), 501);
  }
  // If the note stayed, a later start would put these old files over newer ones.
  EXPECT_FALSE(Files::exists(players + "unfinished"));
}

TEST(Backend, RivalsAttackWhoIsAway) {
  const SampleData data;
  // With no time to be away and a chance of 100, the first look for victims is sure to find him.
  Files::write(data.folder + "/rivals.json",
               text::replace(text::replace(*Files::read("backend/data/rivals.json"),
                                           R"("away": 7200)", R"("away": 0)"),
                             R"("chance": 75)", R"("chance": 100)"));
  data.change("new_player.json", R"("tutorial": 0)", R"("tutorial": -1)");
  Value victim;
  {
    // Founds the city and ends, so that its player is away when the next backend starts.
    const RunningBackend backend(0, "--game " + data.folder);
    Game game(backend);
    game.logIn();
    victim = game.player;
  }
  setenv("GAME_DEVICE", "somebody", 1);                      // as who names his own for ./play
  const RunningBackend backend(0, "--game " + data.folder);  // looks for victims at its start
  // The backend has it from its start. It is taken back so that it has no effect on the games made
  // here.
  unsetenv("GAME_DEVICE");
  Game game(backend);
  // While the attack lasts, a login is turned away and the player isn't the victim yet. So it
  // tries again, with a pause of 200 milliseconds, until he gets his own city or the time is up.
  FrameLoop::runUntil(
      [&] {
        std::this_thread::sleep_for(std::chrono::milliseconds(200));
        game.logIn();
        return game.player == victim;
      },
      60);
  // He must find who attacked him, and a recording of the battle under the last id.
  const ValueMap attack = *last(game.call("battle.getFastBattleLog", {}), "data").map();
  EXPECT_FALSE(attack.get("nickname").text().empty());
  const Value id = last(game.call("battle.getBattleIds", {}), "ids").map()->get("id");
  EXPECT_TRUE(game.call("battle.getBattleLog", {{"battle_id", id}}).get("log").map());
}

TEST(Backend, PetsOfOlderPlayersAreCalledByTheirNumbers) {
  const auto pets = [](const Game& game) {
    return json::write(game.call("pet.getPets", {}).get("pet_list"));
  };
  std::string before;
  Value player;
  {
    const RunningBackend backend;
    Game game(backend);
    game.logIn();
    player = game.player;
    before = pets(game);
    // Otherwise the replacement below would change nothing and the test would pass without a
    // reason.
    ASSERT_NE(before.find("4002"), std::string::npos);
  }
  const std::string file = Files::data() + "/backend/players/" + player.text() + ".json";
  // Makes the file look like an older one, with a name in the place of the number. The block above
  // has ended its backend, so nothing overwrites it.
  Files::write(file, text::replace(*Files::read(file), "\"4002\"", "\"Wolf\""));
  const RunningBackend backend;
  Game game(backend);
  game.logIn();
  // If the pet were still known by its name, the server would miss it and let him make a second
  // one.
  EXPECT_LT(number(game.call("pet.compound", {{"pet_id", "4002"}}), "code"), 0)
      << "is there already";
  EXPECT_EQ(pets(game), before);
}

TEST(Backend, PaysForSpellsThatAreNoLongerMade) {
  const RunningBackend backend;
  Game game(backend);
  game.logIn();
  // The factory holds two kinds of spells, of which one is no longer made. The laboratory is busy
  // with a study of that same one.
  const ValueMap factory{
      {"build_id", 900},
      {"build_type", int(BID_AlchemyFactory)},
      {"level", 3},
      {"position", 0},
      {"train_list", ValueList{}},
      {"alchemy_list",
       ValueList{ValueMap{{"avatar_id", int(TMID_MagicRage)}, {"level", 2}, {"num", 2}},
                 ValueMap{{"avatar_id", int(TMID_MagicHeal)}, {"level", 1}, {"num", 1}}}}};
  const ValueMap laboratory{{"build_id", 901},     {"build_type", int(BID_Laboratory)},
                            {"level", 6},          {"position", 0},
                            {"is_research", true}, {"research_id", int(TMID_MagicRage)}};
  game.call("api.setBuildDatas", {{"build_list", ValueList{factory, laboratory}}});
  game.call("api.cmdsCall", {{"magic_levels", ValueList{1, 1, 2, 1, 1, 1}}});
  // Logs in first, as the payment comes with the login. The reply has all letters, so two of them
  // can be compared as a whole.
  const auto mails = [&] {
    game.logIn();
    return json::write(game.call("message.getUserMessages", {}));
  };
  const std::string letters = mails();
  // Both sums must be there: one for what he had learned, and one for the running study together
  // with the spells in the factory.
  for (const char* const paid :
       {"60000", "130400"})  // the first study; the next one and two spells
    EXPECT_NE(letters.find(fmt::format("\"num\":{}", paid)), std::string::npos) << letters;
  EXPECT_EQ(mails(), letters) << "nobody is paid twice";
  const Value kept = game.call("api.getAllBuildData", {{"uid", game.player}})
                         .get("900")
                         .map()
                         ->get("alchemy_list");
  // Of the two entries, the one with a single spell is left.
  EXPECT_EQ(std::ssize(*kept.list()), 1) << "spells that are made stay";
}
