// The whole game, played against the server program as a player does, and begun by the test itself:
// it chooses what the server has to say, and may stop on the way home.
#pragma once

#include <gtest/gtest.h>

#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"

struct PlayedGame : testing::Test, RunningGame {
  void TearDown() override {
    if (HasFailure()) picture("0 failed");
    App::end();
  }

  // The sample data with some files of its own.
  void serve(const std::map<std::string, std::string>& files = {}, int port = 0) {
    for (const auto& [name, text] : files) data.write(name, text);
    server = std::make_unique<RunningBackend>(port, "--game " + data.folder);
  }
  void start(const std::string& program = "assets") const {
    begin(server->address(),
          {.folder = Files::data(), .program = program, .width = 1280, .height = 720});
  }

  const SampleData data;
  std::unique_ptr<RunningBackend> server;
};
