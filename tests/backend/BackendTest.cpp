// Starts the real program, as ./play does.
#include <gtest/gtest.h>

#include <csignal>
#include <filesystem>

#include "engine/store/Files.h"
#include "engine/time/FrameLoop.h"
#include "engine/web/WebRequest.h"

// Its process id is the first thing to be read from it; pclose() gives its end.
static FILE* start(int port) {
  const auto tests = std::filesystem::read_symlink("/proc/self/exe").parent_path();
  return popen(fmt::format("echo $$; exec '{}/backend' --port {} --data '{}'",
                           tests.parent_path().string(), port, Files::data())
                   .c_str(),
               "r");
}

TEST(Backend, TellsItsPortAnswersAndEndsWhenAsked) {
  FILE* const backend = start(0);
  int process = 0, port = 0;
  ASSERT_EQ(std::fscanf(backend, "%d %d", &process, &port), 2);
  const auto web = WebRequest::get(fmt::format("http://127.0.0.1:{}/health", port));
  web->send();
  EXPECT_TRUE(FrameLoop::runUntil([&] { return web->done(); }));
  EXPECT_EQ(web->status(), 200) << web->error();
  EXPECT_NE(web->text().find("\"standIn\": true"), std::string::npos);

  FILE* const second = start(port);
  int secondProcess = 0;
  ASSERT_EQ(std::fscanf(second, "%d", &secondProcess), 1);
  EXPECT_EQ(WEXITSTATUS(pclose(second)), 1);  // the port is taken
  kill(process, SIGTERM);
  EXPECT_EQ(pclose(backend), 0);
}
