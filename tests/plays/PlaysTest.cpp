// Plays every file below this folder. --gtest_filter='*/shop*' plays those in shop/.
#include <gtest/gtest.h>

#include <filesystem>
#include <iostream>

#include "tests/plays/Play.h"

namespace {

// Relative, so the plays are found only from the directory that holds tests/. The slash at the end
// counts, as names() cuts off exactly this many letters.
const std::string folder = "tests/plays/";

std::vector<std::string> names() {  // "shop/runes"
  std::vector<std::string> all;
  for (const auto& entry : std::filesystem::recursive_directory_iterator(folder)) {
    const std::string file = entry.path();
    if (file.ends_with(".play"))
      all.push_back(file.substr(folder.size(), file.rfind('.') - folder.size()));
  }
  // The directory iterator promises no order.
  std::ranges::sort(all);
  return all;
}

// Tests have no other letters in their names.
std::string plain(std::string name) {
  // "shop/runes" becomes "shop_runes". Two plays whose names differ only in such letters would
  // clash, as gtest wants unique names.
  std::ranges::replace_if(
      name, [](unsigned char letter) { return !std::isalnum(letter); }, '_');
  return name;
}

class Plays : public testing::TestWithParam<std::string> {};

TEST_P(Plays, GoWell) {
  const std::string file = folder + GetParam() + ".play";
  // Outside the try, so that the players are still there for the picture when a step throws.
  Play play(Files::data() + "/play");
  int number = 0;
  std::string line;
  try {
    for (const std::string& each : text::split(*Files::read(file), '\n')) {
      // Blank lines and comments count too, which keeps this the line number in the file.
      ++number;
      play.take(line = each);
    }
    line = "at the end";
    play.end();
  } catch (const std::exception& fault) {
    const std::filesystem::path pictures =
        std::filesystem::read_symlink("/proc/self/exe").parent_path() / "pictures";
    std::filesystem::create_directories(pictures);
    const std::string picture = pictures / (plain(GetParam()) + ".png");
    // This doesn't throw, so the picture still follows.
    ADD_FAILURE_AT(file.c_str(), number) << line << "\n" << fault.what();
    if (play.savePicture(picture)) std::cout << "It looked like " << picture << "\n";
  }
}

INSTANTIATE_TEST_SUITE_P(Written, Plays, testing::ValuesIn(names()),
                         [](const auto& each) { return plain(each.param); });

}  // namespace
