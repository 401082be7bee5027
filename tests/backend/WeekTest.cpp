// Four players spend a week in one alliance. What each of them has in the end was worked out
// before, by hand: what belongs to all of them is counted once, and every day begins anew.
#include <gtest/gtest.h>

#include "tests/backend/Week.h"

TEST_F(Week, ComputersStayInTheAllianceThatRaisedThem) {
  const Member &anna = *members[0], &bob = *members[1];
  // Each founds an alliance named after herself or himself, so that two of them can claim the same
  // computer player.
  for (const Member* const one : {&anna, &bob})
    one->ask("union.createUnionV2", {{"name", one->device}, {"flag", 2}, {"restriction", -1}});
  const Value computer("900003");
  const ValueMap raised{{"member_uid", computer}, {"rsp_val", 3}};
  // Anna's message comes first, and with it he is hers: she may set his responsibility. Bob then
  // does exactly the same and is refused.
  anna.ask("message.sendUnionMessage", {{"receive_id", computer}});
  EXPECT_EQ(anna.code("union.updateMemberResponsibility", raised), 0);
  bob.ask("message.sendUnionMessage", {{"receive_id", computer}});
  EXPECT_LT(bob.code("union.updateMemberResponsibility", raised), 0) << "he is Anna's";
}

TEST_F(Week, WhatWasAskedIsGoneWithWhoAsked) {
  const Member &anna = *members[0], &bob = *members[1], &cato = *members[2], &dora = *members[3];
  constexpr int troops = 1, playerSeeksAlliance = 102;
  // Gives a signed size, so that it can be compared with plain numbers and with a count taken
  // earlier.
  const auto entries = [](const Member& member, const char* operation, const char* list) {
    return std::ssize(*member.ask(operation).get(list).list());
  };
  anna.ask("union.createUnionV2", {{"name", "Tenth Cohort"}, {"flag", 2}, {"restriction", -1}});
  join(bob);
  bob.ask("boardcast.broadcastSoliderRequest", {{"current", 0}, {"max", 20}});
  // Fills the chat with far more lines than usual. The open request must still be found among
  // them.
  for (int i = 0; i < 90; ++i) anna.ask("boardcast.broadcastUnionMessage", {{"message", "Hail"}});
  EXPECT_FALSE(anna.line(troops).map()->empty()) << "however much is said meanwhile";
  bob.ask("union.unionOp", {{"cmd", "quit"}});
  // The helper gives an empty map when there is no line of that kind, so this means that the
  // request is gone.
  EXPECT_TRUE(anna.line(troops).map()->empty()) << "nobody can help him any more";

  dora.ask("boardcast.boardcastUnionInvite", {{"type", playerSeeksAlliance}, {"message", "Hi"}});
  EXPECT_EQ(entries(bob, "boardcast.getInviteMessages", "message_list"), 1);
  join(dora);
  EXPECT_EQ(entries(bob, "boardcast.getInviteMessages", "message_list"), 0) << "she has found one";

  // Cato may have other mails already, so only the difference to this number is checked.
  const auto mails = entries(cato, "message.getUserMessages", "data");
  anna.ask("message.sendUnionMessage", {{"receive_id", cato.player}});
  EXPECT_EQ(entries(cato, "message.getUserMessages", "data"), mails + 1);
  // Bob has left before, so these two are the last members. With Anna the alliance ends, and its
  // invitation has to vanish from Cato's mails.
  for (const Member* const one : {&dora, &anna}) one->ask("union.unionOp", {{"cmd", "quit"}});
  EXPECT_EQ(entries(cato, "message.getUserMessages", "data"), mails) << "the alliance is gone";
}

TEST_F(Week, WhoWasAcceptedForAGiftKeepsHisPlaceAndGetsNoSecondOne) {
  const Member &anna = *members[0], &bob = *members[1], &cato = *members[2];
  anna.ask("union.createUnionV2", {{"name", "Tenth Cohort"}, {"flag", 2}, {"restriction", -1}});
  EXPECT_EQ(anna.code("unionemploy.sendRequest", {{"item_code", "2010001"}}), 0);
  // Asks for the list anew each time, so that the count of places read from it is never an old
  // one.
  const auto offer = [&] {
    const Value lines = anna.ask("boardcast.getInviteMessages").get("message_list");
    return *lines.list()->front().map();
  };
  const ValueMap gift{{"message_id", offer().get("id")}};
  const auto places = [&] { return numberIn(*offer().get("message_body").map(), "current"); };
  EXPECT_EQ(bob.code("unionemploy.applyRequest", gift), 0);
  // An application takes a place at once. Acceptance turns it into a lasting one without counting
  // it again, so the number stays 1 until Cato applies and makes it 2.
  EXPECT_EQ(places(), 1);
  ValueMap chosen = gift;
  chosen["apply_uid"] = bob.player;
  EXPECT_EQ(anna.code("unionemploy.acceptApply", chosen), 0);
  EXPECT_EQ(places(), 1);
  EXPECT_EQ(cato.code("unionemploy.applyRequest", gift), 0);
  EXPECT_EQ(places(), 2);
  // Leaving must not let him start afresh: he was accepted for this gift once, and a second
  // application is refused.
  bob.ask("union.unionOp", {{"cmd", "quit"}});
  EXPECT_LT(bob.code("unionemploy.applyRequest", gift), 0);
}

TEST_F(Week, BlessingsThatFindNoRoomAreNotCounted) {
  const Member& anna = *members[0];
  // Reads the number from the server at each call, so it can be compared before and after.
  const auto left = [&] { return numberIn(anna.ask("Blessing.getBlessingData"), "vip_times"); };
  const int before = left();
  anna.ask("Blessing.bless", {{"no_id", 1}});
  const ValueMap got = anna.ask("Blessing.vipBless");  // until the tray is full
  // One is taken for the single blessing and one for each item that the second request really
  // gave. With 10 before and 6 items, 3 would be left.
  EXPECT_EQ(left(), before - 1 - std::ssize(*got.get("items").list()));
}

TEST_F(Week, WhoIsSentAwayDuringAnAttackOfTheOlderWarHasWonItAllTheSame) {
  const Member &anna = *members[0], &bob = *members[1];
  anna.ask("union.createUnionV2", {{"name", "Tenth Cohort"}, {"flag", 2}, {"restriction", -1}});
  join(bob);
  const Value enemies = anna.ask("unionbattle.searchUnions").get("unions");
  const Value enemy = enemies.list()->front().map()->get("uid");
  EXPECT_EQ(anna.code("unionbattle.startUnionBattle", {{"uid", enemy}}), 0);
  // The attack is begun some time after the war was declared, not in the same moment.
  backend->moveClock(100);
  EXPECT_EQ(bob.code("unionbattle.startBattle"), 0);
  // Falls between the start and the end of Bob's attack, which is the case in question.
  anna.ask("union.unionOp", {{"cmd", "kick"}, {"kick_uid", bob.player}});
  const Value loot = bob.ask("unionbattle.endBattle", {{"star", 2}}).get("items");
  // The list is dereferenced next, so the test stops here if there is none.
  ASSERT_TRUE(loot.list());
  EXPECT_EQ(loot.list()->size(), 2);
  // The two stars count for the alliance that he fought for, although he is no longer in it.
  // Ending the same attack again is refused, so they cannot count twice.
  EXPECT_EQ(numberIn(anna.ask("unionbattle.getUnionBattleBaseInfo"), "ourstar"), 2);
  EXPECT_LT(bob.code("unionbattle.endBattle", {{"star", 2}}), 0);
}

TEST_F(Week, OfAnAllianceGivesEverybodyHisOwn) {
  const Member &anna = *members[0], &bob = *members[1], &cato = *members[2], &dora = *members[3];
  // Kinds of chat lines, by which the last one of each is looked up.
  constexpr int redPacket = 5, help = 11, troops = 1;

  goTo(0, 10);
  for (const auto& one : members) one->ask("event.getNextAwardTime");  // the week is known to all
  EXPECT_TRUE(
      anna.ask("union.createUnionV2", {{"name", "Tenth Cohort"}, {"flag", 2}, {"restriction", -1}})
          .get("ret")
          .as<bool>());
  join(bob);
  join(cato);

  // Challenges are bought for all, also for those who come later: 5, 10 and 20 gems, three in all.
  EXPECT_EQ(bob.code("union.buyChallenge"), 0);
  // The count says how many purchases this game knows of. One has been made, so 0 is out of date
  // and is refused instead of charging a price that he has not seen.
  EXPECT_EQ(bob.code("union.buyChallenge", {{"cnt", 0}}), -10) << "it costs more by now";
  EXPECT_EQ(bob.code("union.buyChallenge", {{"cnt", 1}}), 0);
  join(dora);
  EXPECT_EQ(dora.code("union.buyChallenge"), 0);
  EXPECT_EQ(cato.code("union.buyChallenge"), -6) << "three are enough";
  // Four succeed although three were bought, so one is there without buying. The fifth finds none
  // left.
  for (int i = 0; i < 4; ++i) EXPECT_EQ(anna.code("union.updateEmpireChallenge", {{"star", 3}}), 0);
  EXPECT_EQ(anna.code("union.updateEmpireChallenge", {{"star", 3}}), -2);
  for (const auto& one : members)
    EXPECT_EQ(numberIn(one->ask("union.getUserChallenge"), "donate_cnt"), 3) << one->device;

  // Help: asked for every five minutes, and given once by everybody.
  const std::int64_t ready = now() + 7200;
  // A copy of the building as it is stored. It keeps the end time set next, and so plays the part
  // of a game that has not heard of any help.
  ValueMap barracks = *cato.ask("api.getAllBuildData").get("1").map();
  barracks["update_end_time"] = ready;
  cato.ask("api.cmdsCall", {{"build_list", ValueList{barracks}}});
  const ValueMap building{{"build_id", 1}};
  EXPECT_EQ(cato.code("boardcast.broadcastHelpRequestV2", building), 0);
  EXPECT_LT(cato.code("boardcast.broadcastHelpRequestV2", building), 0) << "too early";
  // As with requests for troops, the request for help must outlast a long talk.
  for (int i = 0; i < 90; ++i) anna.ask("boardcast.broadcastUnionMessage", {{"message", "Hail"}});
  const ValueMap asked{{"message_id", bob.line(help).map()->get("id")}};
  EXPECT_EQ(bob.code("union.helpAccConstruction", asked), 0);
  EXPECT_LT(bob.code("union.helpAccConstruction", asked), 0) << "once";
  EXPECT_EQ(dora.code("union.helpAccConstruction", asked), 0);
  // Bob and Dora have each taken off 300 seconds. After the first round the old end time is
  // uploaded again; the second round shows that this neither undoes the help nor subtracts it once
  // more.
  for (int i = 0; i < 2; ++i) {
    const ValueMap built = *cato.ask("api.getAllBuildData").get("1").map();
    EXPECT_EQ(built.get("update_end_time").as<std::int64_t>(), ready - 2 * 300);
    cato.ask("api.cmdsCall", {{"build_list", ValueList{barracks}}});  // it has not heard of it yet
  }

  // Ten soldiers a day are rewarded with 100 gold.
  cato.ask("boardcast.broadcastSoliderRequest", {{"current", 0}, {"max", 30}});
  int rewards = 0;
  // Twelve are sent, within the 30 asked for, but only the first ten bring gold: 10 * 100 = 1000.
  // The last two still go through without a reward.
  for (int i = 0; i < 12; ++i) {
    rewards += numberIn(
        bob.ask("union.sendSoldierV2",
                {{"receive_id", cato.player},
                 {"message_id", bob.line(troops).map()->get("id")},
                 {"soldier_data", ValueMap{{"avatar_id", "202"}, {"level", "1"}, {"vol", 1}}}}),
        "gold");
  }
  EXPECT_EQ(rewards, 1000);

  // Two red packets for 60 gems each. Bob takes the first one; nobody opens the second.
  for (int i = 0; i < 2; ++i) {
    const Value bought = anna.ask("Newshop.buyItem", {{"shop_code", "packet1"}}).get("items");
    // The packet is sent by the guid of the item just bought, and it has a single share. So Bob's
    // taking it leaves nothing for Cato.
    const ValueMap one{{"guid", bought.list()->front().map()->get("item_guid")}, {"num", 1}};
    anna.ask("redpack.sendUnionPack", {{"items", ValueList{one}}, {"brack_num", 1}});
    // The second packet stays closed on purpose: its 60 gems are back with Anna in the final sum.
    if (i > 0) continue;
    const Value packet = bob.line(redPacket).map()->get("id");
    EXPECT_EQ(bob.code("redpack.getUnionPack", {{"redpack_id", packet}}), 0);
    EXPECT_LT(cato.code("redpack.getUnionPack", {{"redpack_id", packet}}), 0);
  }
  // The three calls are made by two players, and Cato, who has made none, is refused. So they are
  // counted for the alliance and not for each member.
  for (const Member* const one : {&anna, &bob, &anna})
    EXPECT_EQ(one->code("boardcast.boardcastUnionInvite", {{"type", 101}, {"message", "Join us"}}),
              0);
  EXPECT_LT(cato.code("boardcast.boardcastUnionInvite", {{"type", 101}, {"message", "Join us"}}), 0)
      << "the alliance's three calls are made";

  goTo(1, 100);
  EXPECT_EQ(numberIn(cato.ask("union.getUserChallenge"), "donate_cnt"), 0) << "a new day";
  EXPECT_EQ(cato.code("boardcast.boardcastUnionInvite", {{"type", 101}, {"message", "Join us"}}),
            0);
  // The time of Cato's last request for help is cleared with the new day as well.
  const Value status = cato.ask("union.getHelpStatus").get("items");
  EXPECT_EQ(numberIn(*status.list()->front().map(), "currentRequestTime"), 0);

  // A boss of 20,000: 12,000 by Anna, 5,000 by Bob, who fights at the same time, the rest by Cato.
  const auto raid = [](const Member& one, const char* operation, int left) {
    // The game tells how much is left of the boss as it sees it, and the reply tells what is left
    // for the whole alliance.
    return *one.ask(operation, {{"remain_hp", left}}).get("union").map();
  };
  // Both enter before either has struck, so each of their games starts from the full 20,000.
  for (const Member* const one : {&anna, &bob}) EXPECT_EQ(one->code("petraid.battleEnter"), 0);
  raid(anna, "petraid.cmdCalls", 8000);
  raid(bob, "petraid.cmdCalls", 15000);
  // The damage is added up, 20,000 - 12,000 - 5,000, and the lower of the two reports is not
  // simply taken over.
  EXPECT_EQ(numberIn(*cato.ask("petraid.battleEnter").get("union").map(), "remain_hp"), 3000);
  const ValueMap next = raid(cato, "petraid.battleEnd", 0);
  EXPECT_EQ(numberIn(next, "current_level"), 2);
  // In Bob's game the first boss still stands and falls from 15,000 to 1,000. Those 14,000 come
  // too late for it, and must not be taken from the second one either.
  const ValueMap overtaken = bob.ask("petraid.battleEnd", {{"remain_hp", 1000}});
  EXPECT_EQ(numberIn(*overtaken.get("union").map(), "remain_hp"), numberIn(next, "total_hp"))
      << "the next boss has not been fought";
  // He has dealt 19,000 of 20,000 in his own game, which is 95 percent. Half of that, rounded
  // down, is 47.
  EXPECT_EQ(numberIn(*overtaken.get("ui_items").list()->front().map(), "stack"), 95 / 2)
      << "he is paid for what he did in his own game";
  EXPECT_LT(cato.code("petraid.battleready"), 0) << "one a day";

  // In the war Bob razes a city of level 1, and Anna wins one star in that of level 2. He is sent
  // away before it is over, and has his part all the same.
  goTo(2, 30);
  // Signing up belongs to the first stage of the war, and the attacks below to a later one, so the
  // clock moves in between.
  EXPECT_EQ(anna.code("unionwar.signUp"), 0);
  goTo(2, 1000);
  const Value enemies = anna.ask("unionwar.getUnionWarData").get("opp_union");
  const Value targets =
      anna.ask("unionwar.getMembers", {{"union_id", enemies.map()->get("union_id")}})
          .get("join_members");
  // Fights one battle from challenge to report against the city at the given place of the enemies'
  // list. Its id links the two requests.
  const auto attack = [&](const Member& by, int place, int stars) {
    const Value victim = targets.list()->at(place).map()->get("uid");
    const Value id = by.ask("unionbattle.challenge", {{"challenge_uid", victim}}).get("battle_id");
    // Gives 99 for three stars and 33 for one.
    const ValueMap log{{"result", ValueMap{{"damageRatio", stars * 33}}}};
    EXPECT_EQ(by.code("unionbattle.cmdsCall", {{"saveBattleResult", ValueMap{{"battle_id", id}}},
                                               {"beAttackedShield", ValueMap{{"star", stars}}},
                                               {"saveBattleLog", log}}),
              0);
  };
  // Different cities are attacked, so their stars add up: 3 + 1 = 4 in the settlement.
  attack(bob, 0, 3);
  attack(anna, 1, 1);
  // Bob looks at the challenge while he is still a member. That is why one result is accepted
  // after he is sent away, and the next is not.
  EXPECT_EQ(bob.code("union.getUserChallenge"), 0);
  EXPECT_TRUE(
      anna.ask("union.unionOp", {{"cmd", "kick"}, {"kick_uid", bob.player}}).get("ret").as<bool>());
  EXPECT_EQ(bob.code("union.updateEmpireChallenge", {{"star", 3}}), 0) << "he had begun it";
  EXPECT_EQ(bob.code("union.updateEmpireChallenge", {{"star", 3}}), -1);
  EXPECT_EQ(bob.code("union.buyChallenge"), -1) << "other codes would end his session";
  goTo(2, 2950);
  const Value result = anna.ask("unionwar.getWarSettlement").get("result_summary");
  EXPECT_EQ(numberIn(*result.map(), "all_win_star"), 4);
  EXPECT_EQ(numberIn(*result.map(), "is_win"), 1);
  constexpr int welcome = 500;  // in the first mail
  // Nobody has read a mail before, so the welcome gold is in the sum. The rest is what the war has
  // sent, to Bob too, though he was sent away before its end.
  EXPECT_EQ(bob.readMails(), welcome + 2000);
  EXPECT_EQ(anna.readMails(), welcome + 3800);

  // The week is over: gems for places 1 to 4 of all players, for the first leader, and for the
  // members of the first alliance. The raid begins anew; who was in it still has her part.
  goTo(6, 86390);
  // She enters ten seconds before the week ends and finishes ten seconds into the next one.
  EXPECT_EQ(dora.code("petraid.battleEnter"), 0);
  goTo(7, 10);
  const ValueMap late = dora.ask("petraid.battleEnd", {{"remain_hp", 0}});
  EXPECT_FALSE(late.get("ui_items").list()->empty());
  // The mails are read last, because gems sent by mail reach the balance only then.
  for (const auto& one : members) {
    one->ask("event.getNextAwardTime");
    one->readMails();
  }
  // The old raid had come to its second boss. The new one starts at level 1, and Dora's late
  // victory has not moved it on.
  EXPECT_EQ(numberIn(*anna.ask("petraid.getStatus").get("union").map(), "current_level"), 1);
  constexpr int begin = 1000 + 20;  // with the first mail
  // 1020 - 120 for two packets + 60 for the unopened one + 700 in prizes = 1660.
  EXPECT_EQ(anna.roleVariable("gem"), begin - 2 * 60 + 60 + 200 + 200 + 300);
  // 1020 - 15 for two challenges + 60 from the packet + 150 for his place = 1215. He is in no
  // alliance at the end, so he gets nothing for one.
  EXPECT_EQ(bob.roleVariable("gem"), begin - 5 - 10 + 60 + 150);
  // Cato bought nothing: 1020 + 100 for his place + 80 as a member = 1200.
  EXPECT_EQ(cato.roleVariable("gem"), begin + 100 + 80);
  // Dora paid for the third and dearest challenge: 1020 - 20 + 70 + 80 = 1150.
  EXPECT_EQ(dora.roleVariable("gem"), begin - 20 + 70 + 80);
}

// What has no place in the layout stands where it does at home, or beside it when that is taken.
TEST_F(Week, AWarFindsTheCityAsItWasLaidOutForIt) {
  const Member &anna = *members[0], &bob = *members[1];
  const ValueMap home = bob.ask("api.getAllBuildData");
  const auto placeOf = [](const Value& building) { return numberIn(*building.map(), "position"); };
  const int moved = placeOf(home.get("2"));  // there stands another one at home
  const int kind = numberIn(*home.get("1").map(), "build_type");
  // The only entry of the layout puts building 1 where building 2 stands at home. All the others
  // have no place in it.
  const ValueMap place{{"uniqueID", 1}, {"objectID", kind}, {"leftTopPos", moved}};
  bob.ask("map.saveUnionWarMapSetting", {{"slot", 0}, {"mapSetting", ValueList{place}}});
  // The hero claims that same cell, and only after the layout was saved. So three want it, and
  // building 1 must get it.
  const ValueMap guard{{"hero_id", 604}, {"level", 1}, {"position", moved}};  // since then
  bob.ask("api.cmdsCall", {{"hero_list", ValueList{guard}}});
  const ValueMap city = anna.ask("map.getUnionWarMap", {{"uid", bob.player}});
  const Value map = city.get("map");
  // The hero's cell goes in first, so a building that stands on it is found by the loop below as
  // well.
  std::set<int> places{placeOf(city.get("hero_list").list()->front())};
  EXPECT_GE(*places.begin(), 0) << "he guards";
  for (const Value& building : *map.list()) {
    // The insertion fails when the cell is in the set already, which means that something else
    // stands there.
    EXPECT_TRUE(places.insert(placeOf(building)).second) << "two stand on one cell";
    if (numberIn(*building.map(), "build_id") == 1) {
      EXPECT_EQ(placeOf(building), moved);
    }
  }
  // Shows that the map held a real city: with few or no buildings the loop would have proved
  // little.
  EXPECT_GT(places.size(), 5u);
}
