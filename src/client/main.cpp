// The game as a program: reads the command line, opens the window (or none) and runs frames until
// the game ends. Everything else starts with the first scene.
#include <dlfcn.h>
#include <unistd.h>

#include <chrono>
#include <csignal>
#include <cstdio>
#include <ctime>
#include <thread>

#include "client/Raid.h"
#include "engine/device/App.h"
#include "engine/device/DeviceInfo.h"
#include "engine/draw/Display.h"
#include "engine/object/Scene.h"
#include "engine/object/TemplateFile.h"
#include "engine/sound/SoundOutput.h"
#include "engine/store/Files.h"
#include "engine/time/Clock.h"
#include "engine/time/FrameLoop.h"
#include "scripting/AppConst.h"

namespace {

constexpr const char* usage =
    "client [--gateway URL] [--data FOLDER] [--assets FOLDER] [--size WIDTHxHEIGHT]\n"
    "       [--instead SCENE=OTHER] [--headless] [--frames N] [--until SCENE]\n"
    "       [--screenshot FILE.png] [--attack PLAYER]\n"
    "\n"
    "--instead opens another scene the first time that one comes, such as the developers' own:\n"
    "Login=DebugLogin plays as another device or as an editor of maps, Gateway=UserID with the\n"
    "account of a channel; 2dtest=SelfChecks, ItemFactory, ForgeEditor, ScriptDemo or Curves come\n"
    "in place of the home base.\n"
    "--headless runs without a window or sound, as fast as the machine allows.\n"
    "--frames and --until end the program after so many frames, or once that scene is loaded;\n"
    "with both, frames is the limit and not reaching the scene is an error.\n"
    "--screenshot saves the last frame.\n"
    "--attack sends the whole army against the player with that ID and ends the program. A server\n"
    "with --developers allows it.\n"
    "GAME_DEVICE in the environment, where others cannot read it, names the device that a new\n"
    "--data folder plays as. Without it, all folders of a user play the same city.\n";

constexpr double frameTime = 1.0 / SkrelFramework::AppConst::GameFrameRate;

struct Options {
  std::string gateway, data, assets = "assets", instead, until, screenshot, attack;
  int width = 1280, height = 720, frames = 0;
  bool headless = false;
};

// Gives the word that is not understood; none when all are.
std::string read(int argc, char** argv, Options& options) {
  const std::map<std::string_view, std::string*> texts = {
      {"--gateway", &options.gateway}, {"--data", &options.data},
      {"--assets", &options.assets},   {"--instead", &options.instead},
      {"--until", &options.until},     {"--screenshot", &options.screenshot},
      {"--attack", &options.attack}};
  for (int i = 1; i < argc; ++i) {
    const std::string_view option = argv[i];
    if (option == "--headless") {
      options.headless = true;
      continue;
    }
    const auto text = texts.find(option);
    const bool known = text != texts.end() || option == "--frames" || option == "--size";
    if (!known || i + 1 == argc) return argv[i];
    const char* const value = argv[++i];
    bool fits = true;
    if (text != texts.end()) {
      *text->second = value;
      fits = option != "--instead" || options.instead.find('=') != std::string::npos;
    } else if (option == "--frames") {
      fits = text::parse(value, options.frames) && options.frames > 0;
    } else {
      fits = std::sscanf(value, "%dx%d", &options.width, &options.height) == 2;
    }
    if (!fits) return fmt::format("{} {}", option, value);
  }
  return "";
}

// Where this user's programs keep such files; empty when the system names no place.
std::string userFolder(const char* variable, const std::string& belowHome) {
  if (const char* folder = std::getenv(variable)) return std::string(folder) + "/sevenhills";
  if (const char* home = std::getenv("HOME")) return home + belowHome + "/sevenhills";
  return {};
}

std::string dataFolder() {
  const std::string folder = userFolder("XDG_DATA_HOME", "/.local/share");
  return folder.empty() ? "data" : folder;
}

void setWallClock() {
  const auto now = std::chrono::system_clock::now().time_since_epoch();
  const std::time_t seconds = std::time(nullptr);
  std::tm local{};
  localtime_r(&seconds, &local);
  Clock::setWall(std::chrono::duration<double>(now).count(), static_cast<int>(local.tm_gmtoff));
}

// False without a display for the window.
bool start(const Options& options) {
  App::info().productName = "Seven Hills";
  App::info().version = "1.0.0";
  App::info().gateway = options.gateway;
  Files::application(options.assets);
  Files::data(options.data.empty() ? dataFolder() : options.data);
  Files::user(userFolder("XDG_CONFIG_HOME", "/.config"));
  if (const char* const device = std::getenv("GAME_DEVICE")) DeviceInfo::get().hardwareId = device;
  setWallClock();
  Display::open(options.width, options.height, !options.headless, App::info().productName);
  if (!options.headless && !Display::inWindow()) return false;
  if (const Ref<Texture> icon = Texture::load(Files::application() + "/pictures/boot/Icon.png"))
    Display::icon(*icon);
  if (!options.headless) SoundOutput::open();
  TemplateFile::offerScenes();
  if (const std::size_t equals = options.instead.find('='); equals != std::string::npos)
    Scene::instead(options.instead.substr(0, equals), options.instead.substr(equals + 1));
  Scene::load(0);
  return true;
}

// Seconds since this machine was started. While it slept, buildings went on being built.
double realSeconds() {
  timespec time{};
  clock_gettime(CLOCK_BOOTTIME, &time);
  return static_cast<double>(time.tv_sec) + static_cast<double>(time.tv_nsec) / 1e9;
}

// A closed terminal ends the game as a shutdown does, of which the window hears.
void endWithTerminal() {
  const auto before = std::signal(SIGHUP, [](int) { std::raise(SIGTERM); });
  if (before == SIG_IGN) std::signal(SIGHUP, SIG_IGN);  // it was started to outlive its terminal
  std::signal(SIGPIPE, [](int) {});  // whoever reads the log may have ended before
}

// When a desktop ends before its programs, its library ends them from within a frame. The server is
// told before that what was done.
void endWithScreen() {
  void* const library = dlopen("libX11.so.6", RTLD_LAZY | RTLD_NOLOAD);
  if (!library) return;  // the window is shown otherwise
  using Lost = int(void* screen);
  const auto whenLost = reinterpret_cast<Lost* (*)(Lost*)>(dlsym(library, "XSetIOErrorHandler"));
  whenLost([](void*) -> int {
    static bool known = false;
    if (!std::exchange(known, true)) App::end();
    std::_Exit(1);
  });
}

// Runs frames until the game ends, the wanted scene is there or the frames are used up.
void play(const Options& options) {
  double last = realSeconds(), due = last;
  for (int frame = 0; !App::ending() && (options.frames == 0 || frame < options.frames); ++frame) {
    if (options.headless) {
      FrameLoop::frame(frameTime);
    } else {
      due = std::max(due + frameTime, realSeconds());  // a late frame delays none but the next
      std::this_thread::sleep_for(std::chrono::duration<double>(due - realSeconds()));
      const double now = realSeconds();
      FrameLoop::frame(now - last);
      last = now;
      setWallClock();  // the player may have set it meanwhile
    }
    if (!options.until.empty() && Scene::name() == options.until) {
      return FrameLoop::frame(frameTime);  // its first picture
    }
  }
}

bool attack(const std::string& player) {
  try {
    Raid::run(player);
    return true;
  } catch (const std::exception& error) {
    Log::error("player {} cannot be attacked: {}", player, error.what());
    return false;
  }
}

}  // namespace

int main(int argc, char** argv) {
  if (argc == 2 && std::string_view(argv[1]) == "--help") {
    std::fputs(usage, stdout);
    return 0;
  }
  close_range(3, ~0U, CLOSE_RANGE_CLOEXEC);  // a browser that it opens holds nothing of its starter
  Options options;
  if (const std::string wrong = read(argc, argv, options); !wrong.empty()) {
    std::fprintf(stderr, "\"%s\" is not understood. --help lists the options.\n", wrong.c_str());
    return 2;
  }
  endWithTerminal();
  if (!start(options)) {
    std::fputs("There is no display to play on. Start the game on a desktop.\n", stderr);
    return 1;
  }
  endWithScreen();
  const bool attacked = options.attack.empty() || attack(options.attack);
  if (options.attack.empty()) play(options);
  const bool reached = options.until.empty() || Scene::name() == options.until;
  if (!reached) Log::error("scene \"{}\" was not reached", options.until);
  const bool saved = options.screenshot.empty() || Display::savePicture(options.screenshot);
  // On a bad line it takes seconds until the server has heard of everything.
  Display::close();
  SoundOutput::pause(true);
  App::end();
  return attacked && reached && saved ? App::exitCode() : 1;
}
