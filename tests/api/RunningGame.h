// The game as players run it, against a running server program: from its first scene into the home
// base, and what a player does and sees there. Ends with the next one or with the test. Whoever
// looks at the way home itself begins by hand (see tests/boot/PlayedGame.h).
#pragma once

#include <filesystem>

#include "api/messages/GetAllMailEvent.h"
#include "engine/device/App.h"
#include "engine/device/DeviceInfo.h"
#include "engine/draw/Display.h"
#include "engine/object/Scene.h"
#include "engine/object/TemplateFile.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Driver.h"
#include "engine/widgets/Label.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "net/requests/ZVSnsProxy.h"
#include "tests/backend/RunningBackend.h"
#include "tests/boot/NewPlayer.h"
#include "tests/engine/store/Logged.h"

struct GameStart {
  std::string folder;              // of the game's own files
  std::string device = "";         // each has a player of its own; the host's when empty
  std::string program = "assets";  // folder of what comes with the game
  int width = 480, height = 270;   // of the screen
  bool draws = true;               // each frame; else only pictures
  double now = 1.8e9;              // Unix time
};

struct RunningGame {
  RunningGame() = default;  // begins later
  // The folder may be that of the last game, which ends here. Drawing each frame would take more than
  // all the rest, and nobody looks.
  RunningGame(const RunningBackend& backend, std::string folder, const std::string& device = "") {
    Statics::reset();
    Unexpected::listen();
    Log::printing(std::getenv("LOUD") != nullptr);
    begin(backend.address(), {.folder = std::move(folder), .device = device, .draws = false});
    reachHome();
  }

  // Up to its first scene. What is set up before stays, such as who listens to the log.
  static void begin(const std::string& gateway, const GameStart& start) {
    App::info().productName = "Seven Hills";
    App::info().version = "1.0.0";
    App::info().gateway = gateway;
    Files::application(start.program);
    Files::data(start.folder);
    if (!start.device.empty()) DeviceInfo::get().hardwareId = start.device;
    Clock::setWall(start.now, 0);
    Display::resize(start.width, start.height);
    if (start.draws) Display::open(start.width, start.height, false);
    TemplateFile::offerScenes();
    Scene::load(0);
    FrameLoop::frame(0.03);
  }

  // On the way home the player has read the news and chooses the only server.
  static bool waitUntil(const std::function<bool()>& there, double longest = 100) {
    const auto isThere = [&] {
      if (there()) return true;
      if (Scene::name() == "2dtest") return false;
      for (const char* const button : {"Continue", "Rome"}) {
        if (Driver::sees(button)) Driver::click(button);
      }
      return false;
    };
    return FrameLoop::runUntil(isThere, longest);
  }
  static bool reaches(const std::string& scene, double longest = 100) {
    return waitUntil([&] { return Scene::name() == scene; }, longest);
  }
  // After each start, the first and those that the game makes by itself.
  static void reachHome() {
    reaches("2dtest");
    Driver::wait(2);  // the home base appears
  }

  void name(const std::string& name) const {
    NewPlayer::begin(name);
    send(std::make_shared<GetAllMailEvent>());  // once this is answered the server has the name
  }

  static PlayerData& player() { return *PlayerManager::instance()->Player; }

  template <class Request>
  static int send(const std::shared_ptr<Request>& request) {
    bool answered = false;
    request->SetSnsDlg({Owner::always(), [&](const auto&) { answered = true; }});
    ZVSnsProxy::Instance()->addToSendQueue(request);
    FrameLoop::runUntil([&] { return answered; });
    return request->CodeErr();
  }

  static bool says(const std::string& text) {
    return std::ranges::any_of(Scene::all<Label>(), [&](const Label* label) {
      return label->text().find(text) != std::string::npos;
    });
  }
  static bool tells(const std::string& text, double longest = 60) {
    return waitUntil([&] { return says(text); }, longest);
  }

  // Into the build's folder tests/pictures/, on a nearly square and on a wide screen.
  static void picture(const std::string& name) {
    const std::filesystem::path folder =
        std::filesystem::read_symlink("/proc/self/exe").parent_path() / "pictures";
    std::filesystem::create_directories(folder);
    const Vec2 before = Display::size();
    for (const int width : {960, 1280}) {
      Display::resize(width, 720);
      FrameLoop::frame(0.03);
      Driver::savePicture(folder / fmt::format("{} {}.png", name, width));
    }
    Display::resize(static_cast<int>(before.x), static_cast<int>(before.y));
    FrameLoop::frame(0.03);
  }
};
