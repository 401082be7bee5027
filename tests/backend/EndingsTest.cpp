// Whatever ends at a time ends by one rule, and prices are taken for what was told. Tables of
// cases: a new kind of battle, or a new offer, is a row.
#include <gtest/gtest.h>

#include "tests/backend/Week.h"

namespace {

// An attempt at something that closes: who has begun it may end it.
struct Attempt {
  const char* what;
  std::function<int()> open;                     // gives the seconds until it closes
  // Zero means that the backend agreed. Both take the member, because one of them begins in time
  // and the other too late.
  std::function<int(const Member&)> begin, end;  // these give codes
  // Asked only after everything is over: whether the result has reached the member, by mail or by
  // rank.
  std::function<bool(const Member&)> counts;
};

// Asks the backend anew each time and looks for the words anywhere in the text of a mail, so a
// part of a sentence is enough.
bool hasMail(const Member& member, const char* words) {
  const Value mails = member.ask("message.getUserMessages").get("data");
  return std::ranges::any_of(*mails.list(), [&](const Value& mail) {
    return mail.map()->get("content").text().find(words) != std::string::npos;
  });
}

}  // namespace

TEST_F(Week, WhoeverHasBegunInTimeEndsItAndIsPaidWhereverHeIs) {
  const Member &anna = *members[0], &bob = *members[1], &cato = *members[2];
  goTo(0, 30);
  anna.ask("union.createUnionV2", {{"name", "Tenth Cohort"}, {"flag", 2}, {"restriction", -1}});
  Value battle;
  const std::vector<Attempt> attempts = {
      {"the war of alliances",
       [&] {
         EXPECT_EQ(anna.code("unionwar.signUp"), 0);
         backend->moveClock(1000);
         // The attacks close 2700 seconds into the hour. If the clock stands at 1030 after the
         // move, 1670 are left.
         return static_cast<int>(2700 - now() % 3600);
       },
       [&](const Member& by) {
         const ValueMap begun = by.ask("unionbattle.challenge", {{"challenge_uid", "900101"}});
         // The id is kept only when the battle has really begun. The refused attempt of the second
         // member would otherwise overwrite it, and the first could not end his own battle.
         if (numberIn(begun, "code") == 0) battle = begun.get("battle_id");
         return numberIn(begun, "code");
       },
       [&](const Member& by) {
         return by.code("unionbattle.cmdsCall",
                        {{"saveBattleResult", ValueMap{{"battle_id", battle}}},
                         {"beAttackedShield", ValueMap{{"star", 2}}}});
       },
       [](const Member& by) { return hasMail(by, "What you won in the war"); }},
      {"the older war",
       [&] {
         const Value enemies = anna.ask("unionbattle.searchUnions").get("unions");
         const Value enemy = enemies.list()->front().map()->get("uid");
         EXPECT_EQ(anna.code("unionbattle.startUnionBattle", {{"uid", enemy}}), 0);
         // The fighting closes three days and a minute after the declaration.
         return 60 + 3 * 86400;
       },
       [](const Member& by) { return by.code("unionbattle.startBattle"); },
       [](const Member& by) {
         return by.code("unionbattle.endBattle", {{"star", 2}});
       },
       [](const Member& by) { return hasMail(by, "with 2 to 18 stars"); }},
      {"the qualifiers of pets",
       [&] {
         // Looking at the board and preparing must not count as taking part: both stay without a
         // rank until somebody has fought.
         for (const Member* const one : {&bob, &cato}) {
           EXPECT_EQ(numberIn(one->ask("petchampion.getQualifierLeaderBoard"), "my_rank"), 0);
           const ValueMap side = *one->ask("petchampion.prepare").get("player").map();
           EXPECT_EQ(numberIn(*side.get("info").map(), "rank"), -1) << "nobody has fought";
         }
         return 600;
       },
       [&](const Member& by) {
         const ValueMap begun = by.ask("petchampion.prepare");
         if (numberIn(begun, "code") != 0) return numberIn(begun, "code");
         const Value id = begun.get("battle_data").map()->get("battle_id");
         // A prepared battle has not started yet, so ending it here must fail. Otherwise three
         // stars could be had without a fight.
         EXPECT_NE(by.code("petchampion.end", {{"star", 3}}), 0) << "nobody has fought";
         return by.code("petchampion.start",
                        {{"battle_id", id}, {"pet_attack_position", ValueList{}}});
       },
       [](const Member& by) {
         return by.code("petchampion.end", {{"star", 3}});
       },
       [](const Member& by) {
         return numberIn(by.ask("petchampion.getQualifierLeaderBoard"), "my_rank") == 1;
       }}};
  for (const Attempt& one : attempts) {
    SCOPED_TRACE(one.what);
    // Both are thrown out further down, so they have to join again for every row.
    for (const Member* const each : {&bob, &cato}) join(*each);
    // The clock stops ten seconds before the end, where bob can still begin. Fifteen more put it
    // five seconds past the end, where cato is refused.
    backend->moveClock(one.open() - 10);
    EXPECT_EQ(one.begin(bob), 0);
    backend->moveClock(15);
    EXPECT_NE(one.begin(cato), 0) << "it is closed";
    // Whoever is fighting loses his alliance in the middle of it. Neither this nor the 195 seconds
    // since the closing may keep bob from ending his battle and being paid.
    for (const Member* const each : {&bob, &cato})
      anna.ask("union.unionOp", {{"cmd", "kick"}, {"kick_uid", each->player}});
    backend->moveClock(190);
    EXPECT_EQ(one.end(bob), 0);
    backend->moveClock(100);
    // The pay must not depend on bob's own visit. Another player's request comes first, and the
    // result has to reach bob all the same.
    anna.ask("message.getUserMessages");  // whoever comes first
    EXPECT_TRUE(one.counts(bob));
  }
}

TEST_F(Week, BothSidesRememberAWarHoweverManyFollow) {
  const Member &anna = *members[0], &bob = *members[1];
  goTo(0, 30);
  for (const Member* const one : {&anna, &bob}) {
    // Each alliance bears the name of its leader's device, by which the history can be checked
    // below.
    one->ask("union.createUnionV2", {{"name", one->device}, {"flag", 2}, {"restriction", -1}});
    EXPECT_EQ(one->code("unionwar.signUp"), 0);
  }
  backend->moveClock(1000);
  const ValueMap begun = anna.ask("unionbattle.challenge", {{"challenge_uid", bob.player}});
  EXPECT_EQ(numberIn(begun, "code"), 0);
  const ValueMap battle{{"battle_id", begun.get("battle_id")}};
  anna.ask("unionbattle.cmdsCall",
           {{"saveBattleResult", battle}, {"beAttackedShield", ValueMap{{"star", 1}}}});
  // Only anna's side goes on with new wars; each pass ends one war and signs up for the next. For
  // bob the one war he took part in must stay, with its opponent, however many she adds.
  for (int war = 0; war < 11; ++war) {
    backend->moveClock(3600);
    EXPECT_EQ(anna.code("unionwar.signUp"), 0);
  }
  const Value own = bob.ask("api.getRoleVar", {{"var_name", "union"}}).get("union");
  const Value wars =
      bob.ask("unionwar.getHistory", {{"union_id", own.map()->get("union_id")}}).get("history");
  ASSERT_EQ(wars.list()->size(), 1u);
  const ValueMap& war = *wars.list()->front().map();
  // A lost war is told as -1. One star against none was enough for anna.
  EXPECT_EQ(numberIn(war, "is_win"), -1);
  EXPECT_EQ(war.get("opp_union").map()->get("name"), Value("Anna"));
  EXPECT_TRUE(hasMail(anna, "What you won in the war"));
}

// Badges that were taken make room for those that wait, and wars without a fight for those with
// one.
TEST_F(Week, ThePresentOfAWonWarWaitsForWhoComesLate) {
  const Member &anna = *members[0], &bob = *members[1], &cato = *members[2];
  constexpr int praetor = 3, battle = 1000, war = 3600;
  goTo(0, 30);
  anna.ask("union.createUnionV2", {{"name", "Tenth Cohort"}, {"flag", 2}, {"restriction", -1}});
  join(bob);
  // The rank lets bob sign the alliance up, which he does for the later wars.
  anna.ask("union.updateMemberResponsibility", {{"member_uid", bob.player}, {"rsp_val", praetor}});
  const Value own = anna.ask("api.getRoleVar", {{"var_name", "union"}}).get("union");
  const ValueMap alliance{{"union_id", own.map()->get("union_id")}};
  // Fights one whole war: signs up, waits until the attacks are open, takes three stars from each
  // of the first two enemies and lets the rest of the hour pass. When it returns, the war is over
  // and its badge is there.
  const auto win = [&](const Member& leader) {
    EXPECT_EQ(leader.code("unionwar.signUp"), 0);
    backend->moveClock(battle);
    const Value enemy = leader.ask("unionwar.getUnionWarData").get("opp_union");
    const Value targets =
        leader.ask("unionwar.getMembers", {{"union_id", enemy.map()->get("union_id")}})
            .get("join_members");
    for (const int place : {0, 1}) {
      const Value victim = targets.list()->at(place).map()->get("uid");
      const Value id =
          leader.ask("unionbattle.challenge", {{"challenge_uid", victim}}).get("battle_id");
      leader.ask("unionbattle.cmdsCall", {{"saveBattleResult", ValueMap{{"battle_id", id}}},
                                          {"beAttackedShield", ValueMap{{"star", 3}}}});
    }
    backend->moveClock(war - battle);
  };
  const auto badges = [&] { return anna.ask("unionwar.getBadgeList", alliance).get("bagde_list"); };
  const auto waiting = [&] {
    const Value all = badges();
    // A badge counts as waiting as long as its reward can still be given.
    return std::ranges::count_if(
        *all.list(), [](const Value& one) { return numberIn(*one.map(), "can_reward") > 0; });
  };
  for (int i = 0; i < 8; ++i) {
    win(anna);
    const Value last = badges().list()->back().map()->get("index");
    // The newest badge is the last of the list. Giving its reward at once means that none of these
    // eight is waiting.
    EXPECT_EQ(anna.code("unionwar.sendBadgeReward", {{"index", last}}), 0);
  }
  for (int i = 0; i < 4; ++i) win(bob);
  // Eight taken and four waiting make twelve badges for ten places. Two of the taken ones have to
  // go, so all four that wait are still there.
  EXPECT_EQ(badges().list()->size(), 10u) << "the page has no more cards";
  EXPECT_EQ(waiting(), 4);
  // Signing up without an attack gives wars that nobody has won. They may push out neither the
  // waiting badges nor the war with a record.
  for (int i = 0; i < 11; ++i) {
    EXPECT_EQ(bob.code("unionwar.signUp"), 0);
    backend->moveClock(war);
  }
  EXPECT_EQ(waiting(), 4);
  for (const Member* const one : {&anna, &cato}) {
    const Value wars = one->ask("unionwar.getHistory", alliance).get("history");
    // Both ask for the same alliance, but cato is not in it. He sees its wars and is told that
    // there is no record for him.
    EXPECT_EQ(numberIn(*wars.list()->back().map(), "have_record"), one == &anna)
        << "games ask for it by its number alone, and see their own alliance's";
  }
}

TEST_F(Week, AWarEndsAlsoWhereNobodyIsLeftWhoSignedUp) {
  const Member &anna = *members[0], &bob = *members[1];
  goTo(0, 30);
  anna.ask("union.createUnionV2", {{"name", "Tenth Cohort"}, {"flag", 2}, {"restriction", -1}});
  EXPECT_EQ(anna.code("unionwar.signUp"), 0);
  // She was its only member, so the alliance is left empty in the middle of a war. The war then
  // ends during the request of a player who has nothing to do with it, and that request must still
  // succeed.
  anna.ask("union.unionOp", {{"cmd", "quit"}});
  backend->moveClock(3600);
  EXPECT_EQ(bob.code("message.getUserMessages"), 0);
}

TEST_F(Week, WhoeverLeavesHisAllianceAndComesBackHasLostHisStarsAllTheSame) {
  const Member &anna = *members[0], &bob = *members[1];
  goTo(0, 30);
  anna.ask("union.createUnionV2", {{"name", "Tenth Cohort"}, {"flag", 2}, {"restriction", -1}});
  join(bob);
  EXPECT_EQ(anna.code("unionwar.signUp"), 0);
  const auto starsLost = [&] {
    const Value state = anna.ask("unionwar.getMembers").get("state_data");
    return numberIn(*state.map(), "opp_win_star");
  };
  backend->moveClock(900);
  EXPECT_EQ(starsLost(), 0);
  backend->moveClock(1600);
  const int lost = starsLost();
  // The comparison at the end needs stars that were really lost; with 0 on both sides it would
  // show nothing.
  EXPECT_GT(lost, 0);
  // The clock stands still while he leaves and returns, so no new attack can change the count.
  // What the enemy has won belongs to the war and may not go with the member.
  bob.ask("union.unionOp", {{"cmd", "quit"}});
  join(bob);
  EXPECT_EQ(starsLost(), lost);
}

TEST_F(Week, WhoCannotBePaidCostsNobodyElse) {
  const Member &anna = *members[0], &bob = *members[1];
  const int port = backend->port();
  // The backend has to be down while its files are changed, since it would neither notice the
  // change nor keep from writing over it. The next one takes the same port, so the members reach
  // it at the address they know.
  backend->end();
  const auto damage = [](const Member& member, const char* part, const Value& wrong) {
    const std::string file =
        fmt::format("{}/backend/players/{}.json", Files::data(), member.player.text());
    // Reads the stored player, puts a value of the wrong kind in place of one part and writes
    // everything back. The other parts stay as they were.
    ValueMap record = *json::read(Files::read(file).value_or("")).map();
    record[part] = wrong;
    Files::write(file, json::write(record));
  };
  // Anna can get no mail, because a number stands where her list should be. Bob's list is sound,
  // but his championships are not. Each is a stumbling block at a different payment.
  damage(anna, "mails", 5);
  damage(bob, "championships", ValueMap{{"players", 5}});
  backend = std::make_unique<RunningBackend>(port, "--game " + data.folder);

  goTo(0, 30);
  anna.ask("union.createUnionV2", {{"name", "Tenth Cohort"}, {"flag", 2}, {"restriction", -1}});
  join(bob);
  const Value enemies = anna.ask("unionbattle.searchUnions").get("unions");
  const Value enemy = enemies.list()->front().map()->get("uid");
  EXPECT_EQ(anna.code("unionbattle.startUnionBattle", {{"uid", enemy}}), 0);
  EXPECT_EQ(anna.code("unionwar.signUp"), 0);
  backend->moveClock(1000);
  int left = 20000;  // of the raid's boss
  for (const Member* const one : {&anna, &bob}) {
    one->ask("event.getNextAwardTime");
    const Value battle =
        one->ask("unionbattle.challenge", {{"challenge_uid", "900101"}}).get("battle_id");
    EXPECT_EQ(
        one->code("unionbattle.cmdsCall", {{"saveBattleResult", ValueMap{{"battle_id", battle}}},
                                           {"beAttackedShield", ValueMap{{"star", 2}}}}),
        0);
    EXPECT_EQ(one->code("petraid.battleEnter"), 0);
    // Anna leaves the boss 11000 and bob 2000. It is still alive, so the raid can only break off,
    // and its pay has to come by mail.
    EXPECT_EQ(one->code("petraid.cmdCalls", {{"remain_hp", left -= 9000}}), 0);
  }
  goTo(7, 10);
  const auto mails = [&] {
    return std::ssize(*bob.ask("message.getUserMessages").get("data").list());
  };
  // The count is taken before the four searches, each of which asks for the mails again. If one of
  // these requests paid a second time, the last comparison would show it.
  const auto first = mails();
  for (const char* const words : {"number 2 of all players", "What you won in the war",
                                  "with 0 to 18 stars", "the raid that broke off"})
    EXPECT_TRUE(hasMail(bob, words)) << words;
  EXPECT_EQ(mails(), first) << "nobody is paid twice";
}

TEST_F(Week, ARaidThatBreaksOffPaysByMail) {
  Member& anna = *members[0];
  anna.ask("union.createUnionV2", {{"name", "Tenth Cohort"}, {"flag", 2}, {"restriction", -1}});
  EXPECT_EQ(anna.code("petraid.battleEnter"), 0);
  EXPECT_EQ(anna.code("petraid.cmdCalls", {{"remain_hp", 0}}), 0);
  // Logging in again stands for a game that was closed before it could report the end of the raid.
  anna.logIn(anna.device);
  anna.ask("api.loginCmdCalls", {{"getRoleVar", ValueMap{{"var_name", "gem"}}}});
  EXPECT_TRUE(hasMail(anna, "the raid that broke off"));
  // The mail has already paid for the raid, so the late report must be refused.
  EXPECT_NE(anna.code("petraid.battleEnd", {{"remain_hp", 0}}), 0) << "once";
}

// What nobody was told, or what has come by itself since, costs nothing.
TEST_F(Week, NobodyPaysForWhatHeHasOrWasNotTold) {
  const Member& anna = *members[0];
  data.change("changing_shops.json", R"("offers": 8)", R"("offers": 20)");  // there are no others
  anna.ask("pet.getPetShop");
  anna.ask("union.createUnionV2", {{"name", "Tenth Cohort"}, {"flag", 2}, {"restriction", -1}});
  // One star is bought before the first snapshot, so that the offers are tried on an alliance that
  // has already got something.
  anna.ask("union.buyStar", {{"number", 1}});
  const ValueMap duel{{"defence_uid", "900001"}, {"pet_battle_list", ValueList{}}};
  struct Offer {
    const char* operation;
    ValueMap request;
    // Whether the answer is 0, not whether something is paid. Gems and energy have to stay the
    // same in both cases.
    bool isTaken;
  };
  const std::vector<Offer> offers = {{"union.levelupV2", {{"level", 3}}, false},
                                     {"pet.refreshPetShopItem", {}, true},
                                     {"petbattle.buyEnergy", {}, true},
                                     {"pet.buyEnergy", {}, true},
                                     {"api.buyEnergy", {}, true},
                                     {"item.clearDecomposeCD", {{"use_gem", 30}}, true},
                                     {"vip.heroRecovery", {{"hero_id", 604}}, true},
                                     {"petbattle.start", duel, true}};
  // Puts gems, alliance, energy and the time of the next duel into one text, so a single
  // comparison shows whether any of them has changed.
  const auto owned = [&] {
    const Value duels = anna.ask("petbattle.getStatus").get("status");
    const Value dungeon = anna.ask("pet.getSingleChallengeData").get("singleChallengeData");
    return json::write(anna.ask("api.getRoleVar", {{"var_name", "gem,union"}})) +
           fmt::format("{} {} {}", numberIn(*duels.map(), "energy_num"),
                       numberIn(*duels.map(), "next_attack_ts"),
                       numberIn(*dungeon.map(), "energy_num"));
  };
  const std::string before = owned();
  for (const Offer& offer : offers) {
    EXPECT_EQ(anna.code(offer.operation, offer.request) == 0, offer.isTaken) << offer.operation;
    // Compared with the state before the first offer, not before this one, so small changes cannot
    // add up unseen.
    EXPECT_EQ(owned(), before) << offer.operation;
  }
}

TEST_F(Week, WhoPaysForAnotherGetsAnother) {
  const Member& anna = *members[0];
  anna.ask("union.createUnionV2", {{"name", "Tenth Cohort"}, {"flag", 2}, {"restriction", -1}});
  const Value enemies = anna.ask("unionbattle.searchUnions").get("unions");
  // The last of the list is the smallest alliance. With few opponents to choose from, a draw that
  // may repeat itself would soon do so.
  const Value smallest = enemies.list()->back().map()->get("uid");
  EXPECT_EQ(anna.code("unionbattle.startUnionBattle", {{"uid", smallest}}), 0);
  backend->moveClock(100);
  EXPECT_EQ(anna.code("unionbattle.startBattle"), 0);
  // Enough gold for all the changes below, so that none is refused for lack of money.
  anna.ask("api.cmdsCall", {{"gold", 50000}});
  EXPECT_EQ(anna.code("herobattle.changeOpponent"), 0);
  EXPECT_EQ(anna.code("herobattle.lockOpponent"), 0);
  const auto bonuses = [](const ValueMap& reply) {  // in whatever order
    const Value own = reply.get("buffs").map()->get("player");
    // The set sorts the kinds and keeps duplicates: 3, 1, 3 becomes "1 3 3". The same bonuses in
    // another order are then equal, and count as no change.
    std::multiset<int> kinds;
    for (const Value& one : *own.list()) kinds.insert(numberIn(*one.map(), "id"));
    return fmt::format("{}", fmt::join(kinds, " "));
  };
  // Each row pairs an operation with the part of its reply that has to differ from one call to the
  // next.
  const std::pair<const char*, std::function<std::string(const ValueMap&)>> changes[] = {
      {"unionbattle.changeOpponent",
       [](const ValueMap& reply) { return reply.get("opponent_id").text(); }},
      {"herobattle.changeOpponent",
       [](const ValueMap& reply) {
         return reply.get("oppo").map()->get("status").map()->get("nickname").text();
       }},
      {"herobattle.changeBuffer", bonuses}};
  for (const auto& [operation, chosen] : changes) {
    std::string before;
    for (int i = 0; i < 12; ++i) {
      const std::string now = chosen(anna.ask(operation));
      // Each choice is compared with the one just before it, so an earlier one may come back
      // later. At the first pass the other side is empty, which also shows that something was
      // chosen at all.
      EXPECT_NE(now, before) << operation;
      before = now;
    }
  }
}
