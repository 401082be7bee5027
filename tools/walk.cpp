// Plays the game by written steps, without a window, against a server of its own:
//   walk FOLDER [STEP...]         steps come from the standard input when none is given
// The folder keeps the player and the server's files, so that a later walk goes on where this one
// ended; an empty one starts a new player. After a step that fails the last picture is
// FOLDER/failed.png; it ends the walk, except on the standard input. Errors and exceptions that the
// game logs are told behind the step, and the walk has not gone well.
// With SERVER=http://127.0.0.1:PORT/ it plays against a server that runs already, as players do who
// meet each other, each with a folder of his own.
#include <filesystem>
#include <iostream>
#include <thread>

#include "engine/device/App.h"
#include "engine/draw/Display.h"
#include "engine/object/Scene.h"
#include "engine/object/TemplateFile.h"
#include "engine/store/Files.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Driver.h"
#include "tests/backend/RunningBackend.h"
#include "tests/boot/NewPlayer.h"

namespace {

constexpr const char* usage =
    "walk FOLDER [STEP...]\n"
    "\n"
    "  home             through the login into the home base\n"
    "  name NAME        a new player wants no tutorial and chooses a name\n"
    "  click WHAT       by its text, name or path; also: for WHAT (until it can be clicked)\n"
    "  hold WHAT        for a second\n"
    "  tap X Y          pixels from the bottom left; also: drag X Y X Y\n"
    "  type TEXT        into the input that was clicked\n"
    "  wait SECONDS\n"
    "  scene NAME       loads it, such as the developers' own\n"
    "  display W H      another shape of the screen, in pixels\n"
    "  shot FILE.png    saves a picture\n"
    "  screen           prints everything that can be clicked\n";

void home() {
  for (int i = 0; i < 400 && Scene::name() != "2dtest"; ++i) {
    Driver::wait(0.25f);
    for (const char* const button : {"Continue", "Rome"}) {
      if (Driver::sees(button)) Driver::click(button);
    }
    // The city may be under attack. The server fights that in real time.
    if (Driver::sees("dialogUI/Buttons/btnOK"))
      std::this_thread::sleep_for(std::chrono::milliseconds(200));
  }
  Driver::wait(2);
}

Vec2 point(std::istringstream& numbers) {
  float x = 0, y = 0;
  numbers >> x >> y;
  return {x, y};
}

void tap(const std::string& numbers) {
  std::istringstream read(numbers);
  Driver::click(point(read));
}

void drag(const std::string& numbers) {
  std::istringstream read(numbers);
  const Vec2 from = point(read);
  Driver::drag(from, point(read));
}

void display(const std::string& numbers) {
  std::istringstream read(numbers);
  const Vec2 size = point(read);
  Display::resize(static_cast<int>(size.x), static_cast<int>(size.y));
  Driver::wait(0.2f);
}

const std::map<std::string, std::function<void(const std::string&)>> steps = {
    {"home", [](const auto&) { home(); }},
    {"name", NewPlayer::begin},
    {"click", [](const auto& what) { Driver::click(what); }},
    {"for", [](const auto& what) { Driver::waitFor(what, 60); }},
    {"hold", [](const auto& what) { Driver::hold(what, 1); }},
    {"tap", tap},
    {"drag", drag},
    {"type", [](const auto& letters) { Driver::type(letters); }},
    {"wait", [](const auto& seconds) { Driver::wait(std::stof(seconds)); }},
    {"scene", [](const auto& scene) { Scene::load(scene), Driver::wait(1); }},
    {"display", display},
    {"shot", [](const auto& file) { Driver::savePicture(file); }},
    {"screen", [](const auto&) { std::cout << Driver::screen() << std::endl; }},
};

void take(const std::string& line) {
  std::cout << "- " << line << std::endl;
  const std::size_t space = line.find(' ');
  const auto step = steps.find(line.substr(0, space));
  if (step == steps.end()) throw std::invalid_argument("there is no such step");
  step->second(space == std::string::npos ? "" : line.substr(space + 1));
}

int errors = 0;  // that the game has logged

void tellErrors() {
  Log::entries() += {Owner::always(), [](const LogEntry& entry) {
                       if (entry.kind < LogKind::Error) return;
                       std::cout << "! logged: " << entry.message << std::endl;
                       ++errors;
                     }};
}

bool succeeds(const std::string& line) {
  try {
    take(line);
    return true;
  } catch (const std::exception& error) {
    Driver::savePicture(Files::data() + "/failed.png");
    std::cout << "! " << error.what() << std::endl;
    return false;
  }
}

void start(const std::string& folder) {
  App::info().productName = "Seven Hills";
  App::info().version = "1.0.0";
  Files::application("assets");
  Files::data(std::filesystem::absolute(folder));
  Clock::setWall(static_cast<double>(std::time(nullptr)), 0);
  Display::open(1280, 720, false);
}

}  // namespace

int main(int argc, char** argv) {
  if (argc < 2) return std::fputs(usage, stderr), 2;
  start(argv[1]);
  tellErrors();
  const char* const game = std::getenv("GAME");      // another folder of game data
  const char* const server = std::getenv("SERVER");  // one that runs, for several players
  std::optional<RunningBackend> own;
  if (!server) own.emplace(0, game ? std::string("--game ") + game : "");
  App::info().gateway = server ? server : own->address();
  TemplateFile::offerScenes();
  Scene::load(0);
  bool well = true;
  for (int i = 2; i < argc && well; ++i) well = succeeds(argv[i]);
  for (std::string line; argc == 2 && std::getline(std::cin, line);) well &= succeeds(line);
  App::end();
  Display::close();
  return !well || errors > 0;
}
