// Players whom several things meet at once: what has waited for them, and what comes by itself,
// wherever they are then. A seed draws which, from the lists in chance/. Whatever meets, they get
// back to their cities and build there, the game logs no error, and the server has kept what the
// screen shows.
#include <gtest/gtest.h>

#include <filesystem>
#include <iostream>
#include <random>

#include "tests/plays/Play.h"
#include "tests/plays/Rows.h"

namespace {

using Steps = std::vector<std::string>;

std::vector<Row> rowsOf(const std::string& list) { return Row::of("chance/" + list + ".txt"); }

// One player and what happens to him. What is drawn does not depend on what comes of it.
class Life {
 public:
  Life(const std::string& name, int seed)
      : name_(fmt::format("{}{}", name, seed)),
        chance_(std::accumulate(name.begin(), name.end(), static_cast<unsigned>(seed))),
        play_(Files::data() + "/" + name_) {}

  int from(int least, int most) {
    return least + static_cast<int>(chance_() % static_cast<unsigned>(most - least + 1));
  }
  const Row& oneOf(const std::vector<Row>& rows) {
    return rows[from(0, static_cast<int>(rows.size()) - 1)];
  }

  std::vector<Row> several(std::vector<Row> rows) {
    std::ranges::shuffle(rows, chance_);
    rows.resize(from(3, 6));
    return rows;
  }

  void takes(const Steps& steps) {
    for (const std::string& step : drawn(steps)) take(step);
  }
  void meets(const Row& row) {
    std::cout << name_ << " meets " << row.name << "\n";
    takes(row.steps);
  }

  // As far as it goes: in his city there may be no such thing, or something lies over it.
  void mayMeet(const Row& row) {
    try {
      meets(row);
    } catch (const Player::Fault&) {
      throw;
    } catch (const std::exception&) {
      taken_.pop_back();
    }
    take("player Cato");
  }

  void ends() {
    taken_.push_back("# at the end");
    play_.end();
  }

  // Keeps the steps that led there, as a play.
  std::string failed(const std::exception& fault) {
    const auto folder = std::filesystem::read_symlink("/proc/self/exe").parent_path() / "pictures";
    std::filesystem::create_directories(folder);
    const std::string file = folder / name_;
    Files::write(file + ".play", text::join(taken_, "\n") + "\n");
    play_.savePicture(file + ".png");
    return fmt::format("{}\n{}\nThe way there is {}.play, and {}.png is how it looked.",
                       taken_.back(), fault.what(), file, name_);
  }

 private:
  Steps drawn(Steps steps) {
    for (std::string& step : steps) {
      for (std::size_t begin; (begin = step.find('<')) != step.npos;) {
        const std::size_t end = step.find('>', begin);
        step.replace(begin, end - begin + 1, choice(step.substr(begin + 1, end - begin - 1)));
      }
    }
    return steps;
  }

  std::string choice(const std::string& all) {  // "3..9" or "this|that"
    const std::size_t dots = all.find("..");
    if (dots != all.npos)
      return std::to_string(from(std::stoi(all), std::stoi(all.substr(dots + 2))));
    const std::vector<std::string> parts = text::split(all, '|');
    return parts[from(0, static_cast<int>(parts.size()) - 1)];
  }

  void take(const std::string& step) {
    std::cout << "- " << step << std::endl;
    taken_.push_back(step);
    play_.take(step);
  }

  const std::string name_;
  std::mt19937 chance_;
  Steps taken_;
  Play play_;
};

const std::string troops =
    R"(set buildings.build_type=7.military_list [{"avatar_id": 202, "level": 1, "num": 9}])";

std::string inAlliance(int rank) {
  return R"(set role.union {"union_id": "cohort", "name": "Tenth Cohort", "flag": 2, "slogan": "",)"
         R"( "restriction": -1, "level": 3, "stars": 40, "role_grade": )" +
         std::to_string(rank) + "}";
}

std::string pet(const std::string& id) {
  return text::replace(
      R"(add role.pet.pet_list {"item_guid": "ID", "item_code": "ID", "pet_id": "ID", "star": 5, )"
      R"("evolution": 1, "pet_level": 30, "stack": 1, "magicList": []})",
      "ID", id);
}

// At midnight much begins anew, and more with a new week. Brutus leads an alliance.
const Steps before = {"clock <12:00|12:00|23:57|23:57 Sunday>",
                      "player Brutus",
                      "city 6",
                      inAlliance(4),
                      troops,
                      "player Cato"};
// Cato is in that alliance, and has what most places ask for.
const Steps city = {"city <3|4|5|5|5|6|8|9|10|rich>",
                    inAlliance(1),
                    troops,
                    "set role.hero_list.hero_id=604.slot_index 1",
                    "set role.hero_list.hero_id=604.level 40",
                    pet("4008"),
                    pet("4009"),
                    pet("4010"),
                    R"(set pet_dungeon.challenge_data [{"id": "Forest_1", "star": 3}])"};
const Steps taps = {"chance <0..99999> <8..40>"};
const Steps undisturbed = {"misbehave well", "misbehave game well", "answer"};
const Steps goesHome = {"settles", "<leave|quits>", "home", "settles"};

void play(const std::string& name, int seed, const std::function<void(Life&)>& meetings) {
  Life life(name, seed);
  try {
    life.takes({"refused anything"});
    life.takes(before);
    meetings(life);
    life.takes(undisturbed);
    life.takes(goesHome);
    life.ends();
  } catch (const std::exception& fault) {
    ADD_FAILURE() << life.failed(fault);
  }
}

// SEED=17 plays that one, PLAYERS=20 the next 19, too.
std::vector<int> seeds(const std::vector<int>& usual) {
  const char *const first = std::getenv("SEED"), *const players = std::getenv("PLAYERS");
  if (!first && !players) return usual;
  std::vector<int> all(players ? std::stoi(players) : 1);
  std::iota(all.begin(), all.end(), first ? std::stoi(first) : 1);
  return all;
}

class Players : public testing::TestWithParam<int> {};

TEST_P(Players, GetHomeWhateverMeets) {
  static const std::vector<Row> earlier = rowsOf("earlier"), waiting = rowsOf("waiting"),
                                places = rowsOf("places"), arriving = rowsOf("arriving");
  play("Player", GetParam(), [](Life& life) {
    life.takes(city);
    life.meets(life.oneOf(earlier));
    for (const Row& row : life.several(waiting)) life.meets(row);
    life.takes({"home"});
    life.takes(taps);
    for (int i = life.from(1, 3); i > 0; --i) {
      life.takes({"settles"});
      life.mayMeet(life.oneOf(places));
      life.mayMeet(life.oneOf(arriving));
      life.takes(taps);
      life.takes(undisturbed);
    }
  });
}

INSTANTIATE_TEST_SUITE_P(Chance, Players, testing::ValuesIn(seeds({727, 731, 740})),
                         testing::PrintToStringParamName());

class Pupils : public testing::TestWithParam<std::tuple<Row, int>> {};

TEST_P(Pupils, FindBackToTheirCity) {
  static const std::vector<Row> arriving = rowsOf("arriving");
  const auto& [lesson, seed] = GetParam();
  play(lesson.name, seed, [&](Life& life) {
    life.meets(lesson);
    for (int i = 0; i < 2; ++i) {
      life.takes(taps);
      life.mayMeet(life.oneOf(arriving));
      life.takes(taps);
    }
  });
}

INSTANTIATE_TEST_SUITE_P(Chance, Pupils,
                         testing::Combine(testing::ValuesIn(rowsOf("lessons")),
                                          testing::ValuesIn(seeds({1}))),
                         [](const auto& each) {
                           return fmt::format("{}{}", std::get<0>(each.param).name,
                                              std::get<1>(each.param));
                         });

}  // namespace
