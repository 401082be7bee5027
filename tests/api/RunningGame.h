// The game as players run it, against a running server program: from its first scene into the home
// base. Ends with the next one or with the test.
#pragma once

#include "api/messages/GetAllMailEvent.h"
#include "engine/device/App.h"
#include "engine/device/DeviceInfo.h"
#include "engine/draw/Display.h"
#include "engine/object/Scene.h"
#include "engine/object/TemplateFile.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Driver.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "net/requests/ZVSnsProxy.h"
#include "tests/backend/RunningBackend.h"
#include "tests/boot/NewPlayer.h"
#include "tests/engine/store/Logged.h"

struct RunningGame {
  // Each device has a player of its own. The folder may be that of the last game, which ends here.
  RunningGame(const RunningBackend& backend, std::string folder, const std::string& device = "") {
    Statics::reset();
    Unexpected::listen();
    Log::printing(false);
    App::info().version = "1.0.0";
    App::info().gateway = backend.address();
    Files::application("assets");
    Files::data(std::move(folder));
    if (!device.empty()) DeviceInfo::get().hardwareId = device;
    Clock::setWall(1.8e9, 0);
    Display::open(480, 270, false);  // small: every frame is drawn
    TemplateFile::offerScenes();
    Scene::load(0);
    reachHome();
  }

  // After each start, the first and those that the game makes by itself.
  static void reachHome() {
    for (int i = 0; i < 400 && Scene::name() != "2dtest"; ++i) {
      Driver::wait(0.25f);
      for (const char* const button : {"Continue", "Rome"}) {
        if (Driver::sees(button)) Driver::click(button);
      }
    }
    Driver::wait(2);  // the home base appears
  }

  void name(const std::string& name) const {
    NewPlayer::begin(name);
    send(std::make_shared<GetAllMailEvent>());  // once this is answered the server has the name
  }

  PlayerData& player() const { return *PlayerManager::instance()->Player; }

  template <class Request>
  static int send(const std::shared_ptr<Request>& request) {
    bool answered = false;
    request->SetSnsDlg({Owner::always(), [&](const auto&) { answered = true; }});
    ZVSnsProxy::Instance()->addToSendQueue(request);
    FrameLoop::runUntil([&] { return answered; });
    return request->CodeErr();
  }
};
