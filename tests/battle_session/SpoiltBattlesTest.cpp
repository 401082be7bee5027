// Bases and records of battles come from other players and may hold anything. The game goes on with
// them, the way home stays open, and what is wrong in the own base costs nothing more. SEED=7
// ROUNDS=50 spoils them otherwise and more often; SHARE=10 spoils one value of ten.
#include <gtest/gtest.h>

#include "alliance/window/EmpireAndRankUI.h"
#include "battle_session/replay/ReplayManager.h"
#include "engine/store/Json.h"
#include "game/scenes/QuvGameManager.h"
#include "net/requests/ZVSnsEvent.h"
#include "net/session/SnsGameManager.h"
#include "tests/api/Attack.h"
#include "tests/api/RunningGame.h"
#include "tests/api/Spoil.h"
#include "tests/backend/SampleData.h"
#include "tests/engine/store/Logged.h"

namespace {

// Reads a number from the environment. A variable that is set but does not begin with a number, an
// empty one too, makes std::stoi throw, so the test fails before it plays.
int setting(const char* name, int otherwise) {
  const char* const wanted = std::getenv(name);
  return wanted ? std::stoi(wanted) : otherwise;
}

struct SpoiltBases : testing::Test {
  SpoiltBases() {
    // The spoilt player is built from the text of the ordinary one and goes into the folder that
    // serve() names to the server. Every new player of these tests thus begins with this larger
    // base, and the files under backend/data stay as they are.
    std::string player = *Files::read("backend/data/new_player.json");
    player = text::replace(player, R"("town": 1)", R"("town": 7)");
    player = text::replace(player, R"("castle_soldiers": [])",
                           R"("castle_soldiers": [{"avatar_id": 203, "level": 4, "num": 8}])");
    player = text::replace(player, R"("hero_list": [)",
                           R"("hero_list": [
        {"hero_id": 601, "level": 10, "slot_index": 1, "hp": -1, "exp": 0,
         "recover_start_time": 0, "position": 960, "star": 1},)");
    Files::write(data.folder + "/new_player.json", player);
    Files::write(data.folder + "/new_player.txt", *Files::read("backend/data/maps/town7.txt"));
  }

  // A player is attacked only while he is not online, so each play has a server of its own.
  std::unique_ptr<RunningBackend> serve() const {
    // Goes back to the folder noted when the fixture was built. Each server of a test so starts
    // from the same place and finds the players that an earlier one has stored.
    Files::data(home);
    return std::make_unique<RunningBackend>(0, "--game " + data.folder);
  }

  // Adds one handler that changes each decoded reply before the game goes on with it. The handler
  // reads spoil, pet and isUnreadable anew at each reply, so a test changes these between battles
  // and need not add it again.
  void spoilReplies(unsigned seed) {
    spoil = Spoil(seed);
    *ZVSnsEvent::onDecodeTrigger +=
        {Owner::always(), [this](const std::shared_ptr<JsonMap>& reply) {
           for (const char* const part :
                {"map", "log", "hero_list", "hero_list_attack", "castle_soldiers"}) {
             if (reply->contains(part)) spoil.each((*reply)[part], share);
           }
           // Comes after the random spoiling and replaces its result, so this case does not depend
           // on the seed.
           if (isUnreadable && reply->contains("hero_list"))
             (*reply)["hero_list"] = JsonList{JsonMap{{"equipment_list", JsonList{"x"}}}};
           const JsonList strangers{JsonMap{{"pet_id", "9999"}, {"build_id", 1}}};
           for (const char* const pets : {"opponent_pets", "pet_defence"}) {
             if (reply->contains(pets))
               (*reply)[pets] = JsonMap{{"pet_list", strangers}, {"pet_defense_list", strangers}};
           }
           // The log may itself have been spoilt into something that is no map, hence the question
           // before each step down into it. What is written here reaches the reply, since the map
           // is shared and not copied.
           const JsonValue log = reply->get("log");
           const JsonList unknown{JsonMap{{"rType", 1}}};
           if (log.map()) (**log.get<Value::Map>())["petCmds"] = unknown;
           const JsonValue units = log.map() ? log.map()->get("playdata") : JsonValue();
           if (!pet || !units.list()) return;
           for (JsonValue& unit : **units.get<Value::List>()) {
             if (unit.map()) (**unit.get<Value::Map>())["oid"] = pet;
           }
         }};
  }

  const SampleData data;
  // Taken before serve() sets the folder for the first time, as members are initialised before a
  // test body runs.
  const std::string home = Files::data();
  const int first = setting("SEED", 1), rounds = setting("ROUNDS", 2), share = setting("SHARE", 30);
  Spoil spoil{0};
  int pet = 0;                // takes the place of all units in records
  bool isUnreadable = false;  // what a battle begins with
  const Logged log;           // each wrong value may be told once
};

// Three plays in turn: the first makes the victim, the second attacks it, and the third is the
// victim again, who watches the records of these attacks.
TEST_F(SpoiltBases, CanBeAttackedAndSeenAgain) {
  std::string victim;
  {
    // The server is declared before the game, so at the end of the block the game goes first and
    // still has its server while it closes.
    const auto server = serve();
    const RunningGame game(*server, home + "/victim");
    game.name("Livia");
    victim = game.player().GUID;
  }
  {
    const auto server = serve();
    const RunningGame game(*server, home + "/attacker", std::string(32, 'a'));
    game.name("Marcus");
    SnsGameManager::instance()->AttackPlayerWithID(victim, "", false);
    Driver::waitFor("End battle", 30);
    Driver::wait(5);
    for (int i = 0; i < 3; ++i) putDown(AID_Titan);
    ASSERT_TRUE(comesHome());
    // The battle above ran with replies as the server sent them. Only from here on are they
    // spoilt.
    spoilReplies(0);
    for (int seed = first; seed < first + rounds; ++seed) {
      const std::size_t before = log.lines.size();
      // A fresh generator for each round makes a round depend on its seed alone. If seed 7 fails,
      // SEED=7 ROUNDS=1 plays just that one.
      spoil = Spoil(seed);
      fight({AID_Titan, AID_Archer, HID_Centurion, AID_Flamen, TMID_MagicHeal});
      ASSERT_TRUE(comesHome()) << "seed " << seed << "\n" << Driver::screen();
      // A wrong value that is told again in each frame would soon pass this limit.
      EXPECT_LT(log.lines.size() - before, 200u) << "seed " << seed;
    }
    isUnreadable = true;
    fight({});
    ASSERT_TRUE(comesHome()) << Driver::screen();
    // The handler added in the third play reads the same flag, so it must be off again by then.
    isUnreadable = false;
  }
  const auto server = serve();
  const RunningGame game(*server, home + "/victim");
  ASSERT_TRUE(comesHome());  // past the news of the attack
  spoilReplies(0);
  for (int seed = first; seed < first + rounds; ++seed) {
    const std::size_t before = log.lines.size();
    QuvGameManager::instance()->empireAndRankUI->Init(EmpireAndRankUI::TabGroup::Mail);
    Driver::wait(2);
    // Seeded only once the mail is open. Replies that come while it opens draw from the earlier
    // generator and do not shift what this seed does to the record.
    spoil = Spoil(seed);
    // Odd seeds turn all units of the record into this pet, even ones leave them. With the usual
    // seeds 1 and 2 both kinds are seen.
    pet = seed % 2 ? 4002 : 0;
    Driver::click("Replay");
    // Goes on after the wait even if no replay has begun. What counts is only that the way home
    // stays open.
    FrameLoop::runUntil([] { return ReplayManager::instance()->isReplay; }, 15);
    Driver::wait(30);
    ASSERT_TRUE(comesHome()) << "seed " << seed << "\n" << Driver::screen();
    EXPECT_LT(log.lines.size() - before, 200u) << "seed " << seed;
  }
}

TEST_F(SpoiltBases, OfThePlayerLoseNothingMore) {
  std::string file;
  {
    const auto server = serve();
    const RunningGame game(*server, home + "/game");
    game.name("Livia");
    file = home + "/backend/players/" + game.player().GUID + ".json";
  }
  // Read after the block has closed game and server, so nothing writes to the file any more.
  const std::string good = *Files::read(file);
  const auto part = [](const Value& player, const char* name) {
    return *player.map()->get(name).map();
  };
  for (int seed = first; seed < first + rounds; ++seed) {
    SCOPED_TRACE(seed);
    spoil = Spoil(seed);
    // Each round starts from the good text again, so damage does not add up from seed to seed.
    const Value stored = json::read(good);
    // Shares its contents with stored: what is spoilt here is also in the text written to the file
    // below.
    Value buildings = stored.map()->get("buildings");
    spoil.each(buildings, share);
    // Sent through text and back, which gives a copy of its own in the form that the file will
    // have.
    const ValueMap before = part(json::read(json::write(stored)), "buildings");
    Files::write(file, json::write(stored));
    {
      const auto server = serve();
      const RunningGame game(*server, home + "/game");
      if (Scene::name() != "2dtest") continue;  // without a town center nobody plays
      Driver::wait(35);                         // longer than two uploads
    }
    const Value after = json::read(*Files::read(file));
    // These may grow while the game runs but not shrink: 100 gold may become 120, not 90. They
    // belong to the role, which is not spoilt.
    for (const char* const amount : {"gold", "oil", "town", "exp"}) {
      EXPECT_GE(part(after, "role").get(amount).as<int>(),
                part(stored, "role").get(amount).as<int>())
          << amount;
    }
    const ValueMap now = part(after, "buildings");
    for (const auto& [id, building] : before) {
      if (!building.map()) continue;
      // Compared as text, so that a spoilt value of any type can be held against what was stored.
      // It has to come back unchanged, not repaired.
      for (const char* const key :
           {"build_type", "level", "position", "update_end_time", "military_list"}) {
        EXPECT_EQ(json::write(now.get(id).map()->get(key)), json::write(building.map()->get(key)))
            << key << " of " << id;
      }
    }
  }
}

}  // namespace
