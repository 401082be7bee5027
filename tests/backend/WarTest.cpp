// Alliances that players have founded meet in the war: what one does counts for the other, whatever
// becomes of the server or of the alliances meanwhile.
#include <gtest/gtest.h>

#include "tests/backend/Game.h"
#include "tests/backend/SampleData.h"

namespace {

// Stays in the unnamed namespace, because Week.h has a global struct of the same name with other
// contents.
struct Member {
  Game game;

  Member(const RunningBackend& backend, const char* device) : game(backend) { game.logIn(device); }
  // A failed ASSERT leaves only this method, not the test that called it; it also requires a void
  // return type.
  void found(const char* alliance) const {
    const ValueMap founded =
        game.call("union.createUnionV2",
                  {{"name", alliance}, {"flag", 3}, {"slogan", ""}, {"restriction", -1}});
    ASSERT_TRUE(founded.get("ret").as<bool>()) << alliance;
    EXPECT_EQ(game.call("unionwar.signUp", {}).get("code").as<int>(), 0);
  }
  // A part of a reply by its path: "result_summary/is_win".
  Value told(const char* operation, std::string_view path, const ValueMap& request = {}) const {
    Value part = game.call(operation, request);
    for (const std::string& name : text::split(path, "/")) {
      // A step into something that is not a map gives an empty value instead of a crash, so a
      // missing part simply fails the comparison.
      part = part.map() ? part.map()->get(name) : Value();
    }
    return part;
  }
};

TEST(Backend, AlliancesOfPlayersMeetInTheWar) {
  const SampleData data;
  data.change("new_player.json", R"("gold": 1000)", R"("gold": 50000)");
  // Moves the start of the war into the past instead of moving the clock. Each change starts from
  // the original file, so the 0 is found again every time.
  const auto begin = [&](int secondsAgo) {
    data.change("wars.json", R"("begin": 0)",
                fmt::format(R"("begin": {})", std::time(nullptr) - secondsAgo));
  };
  // Seconds since the war began, each within another of its stages.
  constexpr int ready = 700, battle = 1000, over = 2710, next = 3620;
  begin(0);
  auto backend = std::make_unique<RunningBackend>(0, "--game " + data.folder);
  auto bob = std::make_unique<Member>(*backend, "his");
  auto eve = std::make_unique<Member>(*backend, "hers");
  bob->found("Hawks");
  eve->found("Owls");
  EXPECT_TRUE(bob->told("unionwar.getUnionWarData", "opp_union").isNone()) << "others may come";

  begin(ready);
  EXPECT_EQ(bob->told("unionwar.getUnionWarData", "opp_union/name"), Value("Owls"));
  EXPECT_EQ(eve->told("unionwar.getUnionWarData", "opp_union/name"), Value("Hawks"));
  // The number fits an int, but three times as much does not, so a sum over these riders could
  // overflow. The server must refuse them.
  const ValueMap riders{{"avatar_id", 205}, {"level", 1}, {"num", 858993460}};
  const ValueMap crowd{{"receive_id", eve->game.player}, {"soldier_data", riders}};
  EXPECT_LT(eve->told("unionwar.sendSoldier", "code", crowd).as<int>(), 0);

  begin(battle);
  const Value victim = eve->game.player;
  const ValueMap log{{"result", ValueMap{{"damageRatio", 1000000}}}};
  // Each call is a challenge of its own, whichever part of the reply is asked for. The number
  // keeps the requests different, since nothing here counts them as Week's ask does.
  const auto attack = [&](const char* told, int number) {
    return bob->told("unionbattle.challenge", told, {{"challenge_uid", victim}, {"n", number}});
  };
  Value id;
  // Of 2, 0 and a million stars only the best attack counts, cut to 3. A later, worse one takes
  // nothing away. The last id is kept for the replay.
  for (const int stars : {2, 0, 1000000}) {
    id = attack("battle_id", stars);
    bob->game.call("unionbattle.cmdsCall", {{"saveBattleResult", ValueMap{{"battle_id", id}}},
                                            {"beAttackedShield", ValueMap{{"star", stars}}},
                                            {"saveBattleLog", log}});
  }
  EXPECT_EQ(attack("code", 3), Value(-51003)) << "no attacks are left";
  EXPECT_EQ(eve->told("setting.getBattleReplay", "battle_result/nickname", {{"battle_id", id}}),
            bob->told("api.getRoleVar", "nickname", {{"var_name", "nickname"}}));
  // Eve changes to another alliance in the middle of the war. The log stays open to her, and the
  // result below still names the Owls.
  eve->game.call("union.unionOp", {{"cmd", "quit"}});
  eve->game.call("union.unionOp", {{"cmd", "add"}, {"union_id", "aventine"}});
  EXPECT_TRUE(eve->told("battle.getBattleLog", "log", {{"battle_id", id}}).map());

  // SIGKILL leaves no time to save anything, so the attacks must be stored already. It also waits
  // for the end, so two servers never use the folder at once.
  backend->end(SIGKILL);
  backend = std::make_unique<RunningBackend>(0, "--game " + data.folder);
  bob = std::make_unique<Member>(*backend, "his");
  begin(over);
  const char* const result = "unionwar.getWarSettlement";
  EXPECT_EQ(bob->told(result, "result_summary/is_win"), Value(1));
  EXPECT_EQ(bob->told(result, "result_summary/all_win_star"), Value(3)) << "the most for one city";
  EXPECT_EQ(bob->told(result, "result_summary/opp_union/name"), Value("Owls"));
  EXPECT_GT(bob->told(result, "all_reward/gold").as<int>(), 0);

  // Signing up again while the last result is still shown must count for the war that follows.
  EXPECT_EQ(bob->told("unionwar.signUp", "code"), Value(0)) << "for the next war";
  begin(next);
  EXPECT_EQ(bob->told("unionwar.getUnionWarData", "is_sign_up"), Value(1));
}

}  // namespace
