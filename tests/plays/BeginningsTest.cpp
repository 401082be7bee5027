// What was before does not matter: each battle, visit and replay begins after each other one as it
// does after a login, with the same buildings, troops, heroes, strength and loot.
// beginnings/kinds.txt has a row for each kind. KIND="a stage" takes only that one.
#include <gtest/gtest.h>

#include <filesystem>

#include "tests/plays/Play.h"
#include "tests/plays/Rows.h"

namespace {

std::string kindOf(const Row& row) { return row.name.substr(0, row.name.find(',')); }

std::vector<Row> kinds() {
  const char* const wanted = std::getenv("KIND");
  std::vector<Row> all = Row::of("beginnings/kinds.txt");
  std::erase_if(all, [&](const Row& row) {
    return row.name != kindOf(row) || (wanted && row.name != wanted);
  });
  return all;
}

// The folder of the players with whom each session begins.
const std::string& before() {
  static const std::string folder = [] {
    const std::string made = testing::TempDir() + "before";
    std::filesystem::remove_all(made);
    Play play(made);
    for (const std::string& step :
         text::split(*Files::read("tests/plays/beginnings/before.txt"), '\n'))
      play.take(step);
    play.end();
    return made;
  }();
  return folder;
}

class Session {
 public:
  Session() : play_(copied(), before() + "/game") { take("home"); }

  void begin(const Row& row) {
    for (const std::string& step : row.steps) take(step);
  }
  void take(const std::string& step) {
    try {
      play_.take(step);
    } catch (const std::exception& fault) {
      throw std::runtime_error(step + "\n" + fault.what());
    }
  }

 private:
  static std::string copied() {
    const std::string folder = testing::TempDir() + "session";
    std::filesystem::remove_all(folder);
    std::filesystem::copy(before(), folder, std::filesystem::copy_options::recursive);
    return folder;
  }
  Play play_;
};

class Beginnings : public testing::TestWithParam<Row> {};

TEST_P(Beginnings, AreTheSameWhateverWasBefore) {
  const Row& kind = GetParam();
  Session session;
  const auto look = [&](const Row& row) {
    session.begin(row);
    if (kindOf(row) == kind.name) session.take("meets " + kind.name);
    session.take("back");
  };
  std::string last = "a login";
  look(kind);
  for (const Row& other : Row::of("beginnings/kinds.txt")) {
    for (const Row& next : {other, kind}) {
      try {
        look(next);
      } catch (const std::exception& fault) {
        ADD_FAILURE() << next.name << " after " << last << ": " << fault.what();
        session.take("back");
      }
      last = next.name;
    }
  }
}

INSTANTIATE_TEST_SUITE_P(All, Beginnings, testing::ValuesIn(kinds()), [](const auto& each) {
  std::string name = each.param.name;
  std::ranges::replace_if(
      name, [](unsigned char letter) { return !std::isalnum(letter); }, '_');
  return name;
});

}  // namespace
