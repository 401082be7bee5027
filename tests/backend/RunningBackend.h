// The server program itself, beside a test: on a free port, with its players below the test's data
// folder. It ends with this object. It takes developers' requests unless it is started for players.
#pragma once

#include <csignal>
#include <cstdio>
#include <filesystem>

#include "engine/store/Files.h"
#include "engine/time/FrameLoop.h"
#include "engine/web/WebRequest.h"

class RunningBackend {
 public:
  enum Who { Players, Developers };
  explicit RunningBackend(int port = 0, const std::string& options = "", Who who = Developers)
      : port_(port) {
    const auto tests = std::filesystem::read_symlink("/proc/self/exe").parent_path();
    // It tells its process id, and its port once it answers.
    program_ = popen(fmt::format("echo $$; exec setpriv --pdeathsig TERM '{}/backend' --port {} "
                                 "--data '{}/backend' {} {}",
                                 tests.parent_path().string(), port, Files::data(), options,
                                 who == Developers ? "--developers" : "")
                         .c_str(),
                     "r");
    if (std::fscanf(program_, "%d %d", &process_, &port_) < 1) process_ = 0;
  }
  ~RunningBackend() {
    if (program_) end();
  }

  std::string address(std::string_view path = "") const {
    return fmt::format("http://127.0.0.1:{}/{}", port_, path);
  }
  int port() const { return port_; }
  int process() const { return process_; }

  int end(int signal = SIGTERM) {  // gives its exit code
    if (process_) kill(process_, signal);
    return exitCode();
  }
  int exitCode() { return WEXITSTATUS(pclose(std::exchange(program_, nullptr))); }

  // Sends a request and waits for its reply.
  static std::shared_ptr<WebRequest> finish(std::shared_ptr<WebRequest> web) {
    web->send();
    FrameLoop::runUntil([&] { return web->done(); });
    return web;
  }
  void misbehave(const std::string& words) const {
    finish(WebRequest::post(address("misbehave"), words));
  }
  void moveClock(int seconds) const {
    finish(WebRequest::post(address("clock"), std::to_string(seconds)));
  }

 private:
  FILE* program_ = nullptr;
  int process_ = 0, port_ = 0;
};
