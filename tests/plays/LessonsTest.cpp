// Players who do as they like in the middle of a lesson. SEED=17 PLAYERS=20 plays that one and the
// next 19 in each, TAPS=200 for longer.
#include <gtest/gtest.h>

#include "tests/plays/Play.h"

namespace {

int setting(const char* name, int otherwise) {
  const char* const wanted = std::getenv(name);
  return wanted ? std::stoi(wanted) : otherwise;
}

// What players are led through, up to the moment from which one of them does as he likes. None may
// get stuck: he finds back to his city and builds there, and has the same after the next login.
struct Lesson {
  const char* name;
  std::vector<const char*> steps;
  std::vector<int> seeds;
};

const Lesson lessons[] = {
    {"FirstQuestion", {"home"}, {1}},
    {"Tutorial", {"home", "click No > Yes"}, {1, 2}},
    {"Arch",
     {"city 5", "set buildings.build_type=0.level 6", "set role.w_honor 100", "home",
      "sees You have enough warpoints"},
     {1}},
    {"WorldWar",
     {"city 5", "home", "select TownCenter", "click Upgrade > btnUpgrade > OK", "select TownCenter",
      "click Finish > btnPay"},
     {1}},
    {"Pets", {"home", "name Cato", "click Pets > Dungeon"}, {1}},
    {"Missions", {"home", "name Cato", "click SideMenu/Open > Entries/Goals"}, {1}},
};

void PrintTo(const Lesson& lesson, std::ostream* out) { *out << lesson.name; }

class Pupils : public testing::TestWithParam<Lesson> {
 protected:
  static void learn(const Lesson& lesson, int seed) {
    std::printf("%s, seed %d\n", lesson.name, seed);
    Play play(fmt::format("{}/{}{}", Files::data(), lesson.name, seed));
    std::string step;
    const auto take = [&](const std::string& next) { play.take(step = next); };
    try {
      for (const char* const each : lesson.steps) take(each);
      take("refused anything");
      for (int part = 0; part < 4; ++part) {
        if (part == 2) take("misbehave late seconds 2 times 2");
        take(fmt::format("chance {} {}", 4 * seed + part, setting("TAPS", 80) / 4));
      }
      take("settles Cato");
      take("upload");
      take("leave");
      take("home");
      take("upload");
      play.end();
    } catch (const std::exception& fault) {
      const std::string picture = fmt::format("/tmp/{}{}.png", lesson.name, seed);
      ADD_FAILURE() << lesson.name << ", seed " << seed << ", " << step << "\n" << fault.what();
      if (std::getenv("PLAYERS") && play.savePicture(picture))
        std::printf("It looked like %s\n", picture.c_str());
    }
  }
};

TEST_P(Pupils, FindBackToTheirCity) {
  const Lesson& lesson = GetParam();
  if (!std::getenv("SEED") && !std::getenv("PLAYERS")) {
    for (const int seed : lesson.seeds) learn(lesson, seed);
    return;
  }
  const int first = setting("SEED", 1);
  for (int seed = first; seed < first + setting("PLAYERS", 1); ++seed) learn(lesson, seed);
}

INSTANTIATE_TEST_SUITE_P(InEach, Pupils, testing::ValuesIn(lessons),
                         [](const auto& each) { return std::string(each.param.name); });

}  // namespace
