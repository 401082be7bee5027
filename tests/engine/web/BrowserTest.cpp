/*
 * Puts a script named xdg-open first on the PATH and checks what Browser::open hands to it.
 * Addresses that are not plain web addresses have to be refused; an accepted one must arrive as
 * one unchanged argument.
 */
#include "engine/web/Browser.h"

#include <fcntl.h>
#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>
#include <fstream>
#include <thread>

// A stand-in for the system's opener writes down what it was given, also of the game's open files.
TEST(Browser, OpensWebAddressesOnlyAndUnchanged) {
  const std::filesystem::path folder = testing::TempDir() + "browser";
  std::filesystem::create_directory(folder);
  const std::filesystem::path opener = folder / "xdg-open", seen = folder / "seen";
  // A copy of standard output, numbered 50 or higher, that a child process would inherit. If the
  // script finds it open, its number becomes the first line of the file and the comparison below
  // fails.
  const int held = fcntl(1, F_DUPFD, 50);
  // Each argument ends with a bar, so a split address or an extra argument would show.
  std::ofstream(opener) << "#!/bin/sh\nls /proc/$$/fd | grep -x " << held << " > " << seen
                        << "\nprintf '%s|' \"$@\" >> " << seen << "\n";
  std::filesystem::permissions(opener, std::filesystem::perms::owner_all);
  const std::string path = std::getenv("PATH");
  setenv("PATH", (folder.string() + ":" + path).c_str(), 1);

  for (const char* refused : {"file:///etc/passwd", "-http://a/", "javascript:alert(1)", "http",
                              "http://a/ --option", "http://a/\n", ""}) {
    EXPECT_FALSE(Browser::open(refused)) << refused;
  }
  EXPECT_TRUE(Browser::open("HTTPS://a.invalid/?q=$(id)&r=';ls'"));
  std::string opened;
  // The script runs in a process of its own, so its file may still be missing or empty for a
  // while.
  for (int i = 0; i < 5000 && opened.empty(); ++i) {
    std::this_thread::sleep_for(std::chrono::milliseconds(1));
    std::getline(std::ifstream(seen), opened);
  }
  EXPECT_EQ(opened, "HTTPS://a.invalid/?q=$(id)&r=';ls'|");

  close(held);
  setenv("PATH", path.c_str(), 1);
  std::filesystem::remove_all(folder);
}
