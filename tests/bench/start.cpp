// Where the time goes between the start of the program and the home base, with the tables on the
// disk already: the frames of each step, how long they took, and for how much of that the game
// itself worked. The rest is waiting for the server or for the next frame.
#include <sys/wait.h>

#include <chrono>
#include <cstdio>
#include <thread>

#include "boot/login/LoginTaskManager.h"
#include "boot/login/SelectServerUI.h"
#include "tests/api/RunningGame.h"

namespace {

using Time = std::chrono::steady_clock;

struct Cost {
  int frames = 0;
  double seconds = 0, busy = 0;
};

double since(Time::time_point start) {
  return std::chrono::duration<double>(Time::now() - start).count();
}

std::string step() {
  if (Scene::name() != "Login") return Scene::name();
  const auto task = LoginTaskManager::Instance()->currentTask();
  return task ? "  " + std::string(Type::required(typeid(*task)).shortName()) : "Login";
}

// As the client runs frames: 30 in a second.
Dictionary<std::string, Cost> play(const std::string& gateway) {
  Dictionary<std::string, Cost> costs;
  Time::time_point last = Time::now();
  Display::open(1280, 720, false);
  RunningGame::begin(gateway, {.folder = Files::data(), .width = 1280, .height = 720});
  costs["opening"] = {0, since(last), since(last)};
  while (Scene::name() != "2dtest" && costs.size() < 100) {
    std::this_thread::sleep_until(last + std::chrono::milliseconds(33));
    const double length = since(last);
    last = Time::now();
    FrameLoop::frame(length);
    if (const auto server = Scene::first<ServerCard>()) server->OnClick();
    Cost& cost = costs[step()];
    ++cost.frames;
    cost.busy += since(last);
    cost.seconds += std::max(since(last), 0.033);
  }
  return costs;
}

}  // namespace

int main() {
  Files::data("/tmp/bench-start");
  Log::printing(false);
  const RunningBackend server;
  if (fork() == 0) {  // fills the caches
    play(server.address());
    std::_Exit(0);
  }
  wait(nullptr);
  double all = 0;
  for (const auto& [name, cost] : play(server.address())) {
    std::printf("%-26s %4d frames %7.0f ms, busy %5.0f ms\n", name.c_str(), cost.frames,
                cost.seconds * 1000, cost.busy * 1000);
    all += cost.seconds;
  }
  std::printf("%.2f s in all\n", all);
  Files::removeFolder("/tmp/bench-start");
}
