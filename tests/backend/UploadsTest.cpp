// What games tell of a city: their player's own, or one that they attack.
#include "game/buildings/BuildingData.h"
#include "game/buildings/BuildingKinds.h"
#include "game/layouts/LayoutEntry.h"
#include "game/objects/QELObjectID.h"
#include "tests/backend/Week.h"

namespace {

// Takes the list out of the reply's field of the same name as the variable. It is dereferenced
// unchecked, so the reply must hold a list there, though it may be empty.
ValueList troopsOf(const Member& player) {
  const Value troops =
      player.ask("api.getRoleVar", {{"var_name", "castle_soldiers"}}).get("castle_soldiers");
  return *troops.list();
}

// Adds up the soldiers, not the entries: one entry with num 3 counts as three, and an empty list
// gives 0.
int countOf(const ValueList& troops) {
  int count = 0;
  for (const Value& one : troops) count += numberIn(*one.map(), "num");
  return count;
}

// Turns each field into JSON text under its name. The map sorts the names, so the order of fields
// in a reply does not matter, while a missing, additional or differently typed field does.
std::map<std::string, std::string> fieldsOf(const Value& record) {
  std::map<std::string, std::string> fields;
  for (const auto& [name, value] : *record.map()) fields[name] = json::write(value);
  return fields;
}

}  // namespace

TEST(Backend, KeepsAllThatGamesTellOfACity) {
  const RunningBackend backend;
  Game game(backend);
  game.logIn();
  ValueMap city;
  ValueList buildings;
  for (const EnumType::Member& kind : enumOf<QELObjectID>().members) {
    // The enum is walked by name, and only members that begin with BID_ are taken as kinds of
    // buildings.
    if (!kind.name.starts_with("BID_")) continue;
    const auto record = BuildingKind::of(kind.value).newRecord();
    record->objectID = kind.value;
    // The list grows by one in each round, so the ids run 1000, 1001 and so on without a
    // duplicate. They are also the keys under which the reply is searched below.
    record->uniqueID = 1000 + int(buildings.size());
    const auto told = LayoutEntry::write(*record);
    city[std::to_string(record->uniqueID)] = told;
    buildings.push_back(told);
  }
  // Without this, a loop that matched no names would leave the city empty, and the comparison
  // below would pass without comparing anything.
  ASSERT_GT(buildings.size(), 40);
  ValueList queue;  // with another kind after each
  // The kinds go 202, 203, 202 and so on, so no two neighbours could be put together into one
  // entry with a greater num. All 560 must come back singly.
  for (int i = 0; i < 560; ++i)
    queue.push_back(ValueMap{{"avatar_id", 202 + i % 2}, {"level", 0}, {"num", 1}});
  const ValueMap upload{{"build_list", buildings},
                        {"trainingQueue", ValueMap{{"train_list", queue}}}};
  EXPECT_EQ(numberIn(game.call("api.cmdsCall", upload), "code"), 0);
  const ValueMap kept = game.call("api.getAllBuildData", {});
  // Only the uploaded buildings are looked up, by id. Others that the player has do not disturb
  // the test.
  for (const auto& [id, told] : city) EXPECT_EQ(fieldsOf(kept.get(id)), fieldsOf(told));
  const ValueMap training = game.call("train.getTrainingQueue", {});
  // Compared as one text, so the order and the number of the entries count too.
  EXPECT_EQ(json::write(training.get("train_list")), json::write(queue));
}

TEST(Backend, GivesBackTheGemsOfTheTutorial) {
  const RunningBackend backend;
  const Member anna(backend, "hers");
  anna.readMails();  // which welcome her
  // Taken after the first mails are read, so that nothing but the returned gems can raise it when
  // mails are read again.
  const int gems = anna.roleVariable("gem");
  anna.ask("api.cmdsCall", {{"gem", 20}, {"tutorial", 5}});
  anna.ask("api.cmdsCall", {{"tutorial", -2}});
  // The uploaded 20 is an amount spent, not a new balance. The end of the tutorial alone does not
  // restore it: the gems come back with the mail that is read next.
  EXPECT_EQ(anna.roleVariable("gem"), gems - 20);
  anna.readMails();
  EXPECT_EQ(anna.roleVariable("gem"), gems);
}

// Others send troops also while they are not looked at.
TEST_F(Week, TroopsStayThatCameSinceAGameHasSeenTheCastle) {
  const Member &anna = *members[0], &bob = *members[1], &cato = *members[2];
  anna.ask("union.createUnionV2", {{"name", "Tenth"}, {"flag", 2}, {"restriction", -1}});
  join(bob);
  bob.ask("boardcast.broadcastSoliderRequest", {{"current", 0}, {"max", 20}});
  // Gifts of troops name the chat line that they answer, so its id is kept for all the sends
  // below.
  const Value request = anna.line(1).map()->get("id");
  const auto send = [&] {
    const ValueMap soldier{{"avatar_id", "202"}, {"level", "2"}, {"vol", 1}};
    EXPECT_EQ(
        anna.code("union.sendSoldierV2",
                  {{"receive_id", bob.player}, {"message_id", request}, {"soldier_data", soldier}}),
        0);
  };
  // Tells, as the attacker's game does, which of the defender's troops are left. The list stands
  // for what that game knows, which may be less than the castle holds by now.
  const auto fight = [&](const ValueList& left) {
    cato.ask("battle.cmdsCall", {{"setRoleVar", ValueMap{{"castle_soldiers", left}}}});
  };
  send();
  send();
  bob.ask("api.offline");
  ASSERT_FALSE(cato.attack(bob.player).empty());
  // What the attacker's game was shown when the attack began: the two soldiers sent so far.
  const ValueList seen =
      *cato.ask("api.getBattleRoleVar", {{"uid", bob.player}}).get("castle_soldiers").list();
  EXPECT_EQ(countOf(seen), 2);
  // Comes during the attack, so it is not in the list that Cato's game has seen.
  send();
  // First nobody has fallen, then both have, then the same is told again. Each report must be
  // weighed against the two that were seen: three came and two fell, so one stays.
  fight(seen);
  fight({});
  fight({});  // told once more
  cato.ask("battle.endBattle", {{"uid", bob.player}});

  members[1]->logIn("Bob");
  EXPECT_EQ(countOf(troopsOf(bob)), 1) << "the third one has not fought";
  // Now Bob's own game learns of the one soldier left. Another one follows, and the empty list
  // that his game uploads then may remove only the first: 1 + 1 - 1 = 1.
  bob.ask("api.loginCmdCalls", {{"getRoleVar", ValueMap{{"var_name", "castle_soldiers"}}}});
  send();
  bob.ask("api.cmdsCall", {{"castle_soldiers", ValueList{}}});
  EXPECT_EQ(countOf(troopsOf(bob)), 1) << "his game has sent away the one that it knew";
}

TEST_F(Week, AttacksTakeOnlyWhatAFightCanTake) {
  const Member& bob = *members[1];
  // A copy, which logs in as five different players below without changing the fixture's third
  // member.
  Member thief = *members[2];
  ValueMap mine{{"build_id", 900},
                {"build_type", int(BID_GoldMine)},
                {"level", 1},
                {"position", 0},
                {"last_clear_time", now()}};
  bob.ask("api.cmdsCall", {{"build_list", ValueList{mine}}});
  backend->moveClock(86400);  // it is full
  members[1]->logIn("Bob");
  // Kept as text before the attacks, to show afterwards that no attacker has changed any hero.
  const std::string heroes = json::write(bob.ask("api.getRoleVar", {{"var_name", "hero_list"}}));
  bob.ask("api.offline");
  // The attackers claim that the mine has just been emptied, although the same upload reports no
  // loot. The clock moves only 50 seconds in the five rounds, so if the claim were kept as it is,
  // the check for more than 600 seconds would fail.
  mine["last_clear_time"] = now();
  const ValueMap hurt{
      {"hero_id", int(HID_Mercenary)}, {"hp", 0}, {"recover_start_time", now() + 86400}};
  // A level far beyond any real one. It has to be cut down before the battle is shown to the
  // defender.
  const ValueMap soldier{{"avatar_id", 202}, {"level", INT_MAX}, {"num", 1}};
  const ValueMap upload{
      {"saveBattleResult",
       ValueMap{{"loot_gold", 0}, {"loot_oil", 0}, {"attack_spend", ValueList{soldier}}}},
      {"setRoleVar", ValueMap{{"hero_list", ValueList{hurt}}}},
      {"setAndDeleteBuildDatas", ValueMap{{"build_list", ValueList{mine}}}},
      {"tombstone", ValueMap{{"dead_army", ValueList{}}, {"x", ValueList(2000, 0)}}}};
  for (int i = 0; i < 5; ++i) {
    thief.logIn(fmt::format("new {}", i).c_str());
    thief.ask("api.cmdsCall", {{"tutorial", -1}});
    ASSERT_FALSE(thief.attack(bob.player).empty());
    EXPECT_EQ(thief.code("battle.cmdsCall", upload), 0);
    thief.ask("battle.endBattle", {{"uid", bob.player}});
    // Gives each attack a time of its own. The check of their order below asks for a strictly
    // later timestamp.
    backend->moveClock(10);
  }
  members[1]->logIn("Bob");
  EXPECT_EQ(json::write(bob.ask("api.getRoleVar", {{"var_name", "hero_list"}})), heroes)
      << "nobody was on guard";
  const ValueMap left = *bob.ask("api.getAllBuildData").get("900").map();
  EXPECT_LT(numberIn(left, "last_clear_time"), now() - 600) << "some gold is left in the mine";
  const ValueMap told =
      bob.ask("api.loginCmdCalls", {{"getRoleVar", ValueMap{{"var_name", "gold"}}}});
  EXPECT_FALSE(told.contains("tombstone"));
  const Value attacks = bob.ask("battle.getFastBattleLog").get("data");
  // Ends the test if the list is short, before its front and back are read.
  ASSERT_EQ(attacks.list()->size(), 5u);
  EXPECT_GT(numberIn(*attacks.list()->front().map(), "timestamp"),
            numberIn(*attacks.list()->back().map(), "timestamp"))
      << "the last ones first: the window shows a few";
  const Value id = bob.ask("battle.getBattleIds").get("ids").list()->front().map()->get("id");
  const ValueMap battles =
      *bob.ask("battle.getBattleResult", {{"battle_ids", ValueList{id}}}).get("data").map();
  // The reply is keyed by the battle's id as text, whatever type the id itself has.
  const Value sent = battles.get(id.text()).map()->get("attack_spend");
  EXPECT_LE(numberIn(*sent.list()->front().map(), "level"), 100) << "the game draws as many stars";
}

TEST_F(Week, OfPetsThatAllWaitTheFirstOnesFight) {
  const Member &bob = *members[1], &cato = *members[2];
  const ValueMap wolf{{"pet_id", "4002"}, {"mode", 4}}, hawk{{"pet_id", "4001"}, {"mode", 5}},
      none{{"pet_id", "4012"}, {"mode", 1}};
  // Four entries shrink to two: 4012 is not his, and the second wolf repeats the first. The two
  // left were sent with modes 4 and 5, yet the first one is shown with mode 1.
  bob.ask("petbattle.saveDefenceList", {{"pet_battle_list", ValueList{none, wolf, wolf, hawk}}});
  const Value opponents = cato.ask("petbattle.getStatus").get("oppos");
  for (const Value& one : *opponents.list()) {
    if (one.map()->get("info").map()->get("uid") != bob.player) continue;
    const Value places = one.map()->get("pet_defence_list");
    ASSERT_EQ(places.list()->size(), 2u) << "only his, each of them once";
    EXPECT_EQ(places.list()->front().map()->get("mode"), Value(1));
    // Bob has been found and checked. Whoever gets past the loop has not seen him among the
    // opponents, which is a failure.
    return;
  }
  FAIL() << "three others have pets, and all of them are shown";
}
