// The whole game, played against the server program as a player does. Pictures of its screens lie
// in the build's folder tests/pictures/ afterwards.
#pragma once

#include <gtest/gtest.h>

#include <filesystem>

#include "engine/device/App.h"
#include "engine/draw/Display.h"
#include "engine/object/Scene.h"
#include "engine/object/TemplateFile.h"
#include "engine/widgets/Driver.h"
#include "engine/widgets/Label.h"
#include "tests/backend/RunningBackend.h"

struct PlayedGame : testing::Test {
  void SetUp() override {
    Files::application("assets");
    Log::printing(std::getenv("SHOW_LOG"));
  }
  void TearDown() override {
    if (HasFailure()) picture("0 failed");
    App::end();
    Display::close();
  }

  // The sample data with some files of its own.
  void serve(const std::map<std::string, std::string>& files = {}) {
    std::filesystem::copy("backend/data", game, std::filesystem::copy_options::recursive);
    for (const auto& [name, text] : files) Files::write(game + "/" + name, text);
    server = std::make_unique<RunningBackend>(0, "--game " + game);
  }
  // Back to the sample data.
  void mend(const std::string& file) const {
    const auto sample = Files::read("backend/data/" + file);
    sample ? Files::write(game + "/" + file, *sample) : Files::remove(game + "/" + file);
  }
  void start() {
    Display::open(1280, 720, false);
    App::info().productName = "Seven Hills";
    App::info().gateway = server->address();
    TemplateFile::offerScenes();
    Scene::load(0);
    FrameLoop::frame(0.03);
  }
  // On the way the player chooses the only server.
  static bool waitUntil(const std::function<bool()>& there, double longest = 60) {
    const auto asks = [] { return Scene::name() == "Login" && Driver::sees("Rome"); };
    if (!FrameLoop::runUntil([&] { return there() || asks(); }, longest)) return false;
    if (!there()) Driver::click("Rome");
    return FrameLoop::runUntil(there, longest);
  }
  static bool reaches(const std::string& scene, double longest = 60) {
    return waitUntil([&] { return Scene::name() == scene; }, longest);
  }
  // On a wide and on a nearly square screen.
  static void picture(const std::string& name) {
    const std::filesystem::path folder =
        std::filesystem::read_symlink("/proc/self/exe").parent_path() / "pictures";
    std::filesystem::create_directories(folder);
    for (const int width : {960, 1280}) {
      Display::resize(width, 720);
      FrameLoop::frame(0.03);
      Driver::savePicture(folder / fmt::format("{} {}.png", name, width));
    }
  }

  static bool says(const std::string& text) {
    return std::ranges::any_of(Scene::all<Label>(), [&](const Label* label) {
      return label->text().find(text) != std::string::npos;
    });
  }
  static bool tells(const std::string& text, double longest = 60) {
    return waitUntil([&] { return says(text); }, longest);
  }

  const std::string game = Files::data() + "/game";
  std::unique_ptr<RunningBackend> server;
};
