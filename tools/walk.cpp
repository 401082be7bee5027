// Plays by written steps, without a window, against a server of its own:
//   walk FOLDER [STEP or FILE...]     steps come from the standard input when none is given
// The steps are those of the plays in tests/plays/, whose README.md tells about them; the name of
// such a file takes all of its steps. FOLDER keeps the players and the server's files, so that a
// later walk goes on where this one ended. After a step that fails the last picture is
// FOLDER/failed.png; it ends the walk, except on the standard input. GAME=folder plays with other
// game data than backend/data.
#include <iostream>

#include "tests/plays/Play.h"

namespace {

bool succeeds(Play& play, const std::string& line, const std::string& folder) {
  std::cout << "- " << line << std::endl;
  try {
    play.take(line);
    return true;
  } catch (const std::exception& error) {
    std::cout << "! " << error.what() << std::endl;
    play.savePicture(folder + "/failed.png");
    return false;
  }
}

std::vector<std::string> stepsOf(const std::string& argument) {
  if (!argument.ends_with(".play")) return {argument};
  const std::optional<std::string> file = Files::read(argument);
  // What cannot be read is no step either, and said to be none.
  return file ? text::split(*file, '\n') : std::vector{argument};
}

}  // namespace

int main(int argc, char** argv) {
  if (argc < 2 || argv[1][0] == '-') {  // "--help" is no folder
    std::cerr << "walk FOLDER [STEP or FILE...]\n\n" << Play::help();
    return 2;
  }
  const std::string folder = argv[1];
  const char* const game = std::getenv("GAME");
  Play play(folder, game ? game : "backend/data");
  bool well = true;
  for (int i = 2; i < argc && well; ++i) {
    for (const std::string& line : stepsOf(argv[i])) well = well && succeeds(play, line, folder);
  }
  for (std::string line; argc == 2 && std::getline(std::cin, line);)
    well &= succeeds(play, line, folder);
  return !well;
}
