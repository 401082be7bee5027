/*
 * Tests what survives on disk when a program crashes, restarts or finds its files damaged. The
 * Device fixture owns one folder, and calling start() in the middle of a test plays a restart on
 * it. Files is tested first, with whole writes, doubled files and name checks, then Settings and
 * SecretStore, which keep their data in that folder. Many tests go behind the back of these
 * classes, changing files directly and checking what is read afterwards.
 */
#include "engine/store/Files.h"

#include <signal.h>
#include <sys/stat.h>
#include <sys/wait.h>
#include <unistd.h>

#include "engine/store/SecretStore.h"
#include "engine/store/Settings.h"
#include "engine/time/FrameLoop.h"
#include "tests/engine/store/Logged.h"

namespace {

// A folder that outlives the process-wide state, as it does on a device.
class Device : public testing::Test {
 protected:
  void SetUp() override {
    // Leftovers of an earlier run must go before start() points the engine at the folder.
    Files::removeFolder(folder_);
    start();
  }
  void TearDown() override { Files::removeFolder(folder_); }
  // Clears the state held in memory and names the same folder again, so what a test reads
  // afterwards has to come from disk.
  void start() {
    Statics::reset();
    Files::data(folder_);
  }
  std::string stored(const std::string& name) const {
    // A missing file reads as "nothing", which no test writes, so it cannot be confused with an
    // empty file.
    return Files::read(folder_ + "/" + name).value_or("nothing");
  }
  const std::string folder_ = testing::TempDir() + "store";
};

}  // namespace

TEST_F(Device, ACrashWhileWritingLeavesOneWholeVersion) {
  // One MiB each, large enough that the kill has a fair chance to fall into the middle of a write.
  const std::string file = Files::data() + "/big", old(1 << 20, 'a'), next(1 << 20, 'b');
  ASSERT_TRUE(Files::write(file, old));
  for (int round = 0; round < 12; ++round) {
    const pid_t writer = fork();
    if (writer == 0) {
      // The child never leaves this loop, so it cannot return into the test framework and run the
      // remaining tests a second time.
      for (;;) Files::write(file, next), Files::write(file, old);
    }
    // The delay grows from 3.0 ms in the first round to 10.7 ms in the last, so that the kill hits
    // different moments.
    usleep(3000 + 700 * round);
    kill(writer, SIGKILL);
    // Waits until the child is really gone, so nobody writes any more while the file is read.
    waitpid(writer, nullptr, 0);
    const std::string found = stored("big");
    ASSERT_TRUE(found == old || found == next) << "round " << round;
  }
  // Whatever the killed writers left behind must not hinder the next write.
  EXPECT_TRUE(Files::write(file, "small"));
  EXPECT_EQ(stored("big"), "small");
}

TEST_F(Device, WhatIsKeptTwiceOutlivesOneDamageAfterAnother) {
  const std::string file = Files::data() + "/kept", copy = file + ".copy";
  ASSERT_TRUE(Files::writeTwice(file, "right"));
  const Logged log;
  // Reading has to repair the damaged one of the pair. Otherwise the next round, which damages the
  // other one, would leave no good version.
  for (const std::string& damaged : {file, copy, file, copy}) {
    Files::write(damaged, "wrong");
    EXPECT_EQ(Files::readTwice(file), "right") << damaged;
    Files::remove(damaged);
    // Making a folder below the file's path puts a folder where the file belongs, which is harder
    // to repair than wrong contents.
    Files::makeFolder(damaged + "/in its place");
    EXPECT_EQ(Files::readTwice(file), "right") << damaged;
  }
  // Blocks the new copy from being written. The main file still gets "newer", so the call reports
  // failure although the next read gives the new text.
  Files::makeFolder(copy + ".new/in the way");
  EXPECT_FALSE(Files::writeTwice(file, "newer"));
  EXPECT_EQ(Files::readTwice(file), "newer") << "an older copy is not believed";
  EXPECT_EQ(log.count("cannot write"), 1) << "a full disk does not fill the log";
}

TEST_F(Device, NoNameLeavesItsFolder) {
  // Two dots are refused only as a whole part of a path, so "..a" and "a../b" are ordinary names.
  for (const char* name : {"a", "a/b.txt", "..a", "a../b", "./a", "Größe"}) {
    EXPECT_EQ(Files::inside("/data", name), std::string("/data/") + name);
  }
  const Logged log;
  // Backslashes and drive letters are refused on every system. The last name has a zero byte
  // inside and needs its length, since a plain literal would end at "a".
  const std::vector<std::string> hostile{"",         "/etc/passwd", "..",       "a/../../b",
                                         "..\\b",    "\\\\host\\a", "C:\\a",    "c:a",
                                         "a\\..\\b", "a/..",        {"a\0b", 3}};
  for (const std::string& name : hostile) {
    EXPECT_EQ(Files::inside("/data", name), "") << name;
  }
  EXPECT_EQ(log.lines.size(), hostile.size());
  // inside() answers a refused name with an empty one, and the other calls must then do nothing
  // with it.
  EXPECT_FALSE(Files::exists(""));
  EXPECT_FALSE(Files::write("", "x"));
}

TEST_F(Device, SettingsKeepTheirKindsOverARestart) {
  Settings::set("language", 3);
  Settings::set("seVolume", 1.0f);
  Settings::set("name", std::string("Zoë \"\n"));
  Settings::set("tutorials", std::vector<int>{0, -1, 2});
  Settings::set("blocked", std::vector<std::string>{"17+60", ""});
  Settings::set("gone", 1);
  Settings::remove("gone");
  // No save() is called here: the frames alone must bring the settings to disk.
  FrameLoop::run(3);  // the program may be killed then
  start();
  EXPECT_EQ(Settings::integer("language"), 3);
  EXPECT_EQ(Settings::number("seVolume"), 1.0f);
  EXPECT_EQ(Settings::text("name"), "Zoë \"\n");
  EXPECT_EQ(Settings::integers("tutorials"), (std::vector<int>{0, -1, 2}));
  EXPECT_EQ(Settings::texts("blocked"), (std::vector<std::string>{"17+60", ""}));
  EXPECT_FALSE(Settings::has("gone"));
  EXPECT_EQ(Settings::number("musicVolume", 0.8f), 0.8f);
  // A setting of another kind counts as absent, so asking for the name as an integer gives the
  // default.
  EXPECT_EQ(Settings::integer("name", 7), 7);
}

// As when the program is started twice.
TEST_F(Device, SettingsOfAnotherGameStayUnlessThisOneChangesThem) {
  Settings::set("language", 1);
  Settings::set("seVolume", 1);
  Settings::set("tip", 1);
  ASSERT_TRUE(Settings::save());
  const std::string file = folder_ + "/settings.json";
  // Plays the other program, which writes the file while this one still holds its own values of 1.
  ASSERT_TRUE(Files::write(file, R"({"language": 2, "seVolume": 2, "tip": 2, "blocked": 2})"));
  Settings::set("seVolume", 3);
  Settings::remove("tip");
  // Saving merges only what was changed since the last save: 3 for seVolume and the removal of
  // tip. The values of language and blocked come from the file.
  ASSERT_TRUE(Settings::save());
  start();
  EXPECT_EQ(Settings::integer("language"), 2);
  EXPECT_EQ(Settings::integer("blocked"), 2);
  EXPECT_EQ(Settings::integer("seVolume"), 3);
  EXPECT_FALSE(Settings::has("tip"));
}

TEST_F(Device, ABrokenSettingsFileIsKeptAsideAndItsCopyIsUsed) {
  int language = 0;
  // The first text is cut off; the second is valid JSON but no object. In the first round there is
  // no copy yet and the default 0 is read, in the second the copy gives the 1 saved before.
  for (const std::string broken : {"{\"language\": 3", "[1]"}) {
    Files::write(folder_ + "/settings.json", broken);
    start();
    const Logged log;
    EXPECT_EQ(Settings::integer("language"), language);
    EXPECT_EQ(log.count("settings.json is broken"), 1);
    Settings::set("language", ++language);
    EXPECT_TRUE(Settings::save());
  }
  // The second broken file gets its own number and does not overwrite the first.
  EXPECT_EQ(stored("settings.json.broken"), "{\"language\": 3");
  EXPECT_EQ(stored("settings.json.broken2"), "[1]");
}

TEST_F(Device, OthersCannotReadItsLogs) {
  Files::makeFolder(folder_);
  ASSERT_TRUE(Files::append(folder_ + "/log", "one") && Files::append(folder_ + "/log", " two"));
  EXPECT_EQ(stored("log"), "one two");
  struct stat about {};
  ASSERT_EQ(stat((folder_ + "/log").c_str(), &about), 0);
  // The mask drops the bits for the kind of file and leaves the permissions: read and write for
  // the owner, nothing for others.
  EXPECT_EQ(about.st_mode & 0777, 0600u);
}

TEST_F(Device, SecretsAreReadOnlyWithTheKeyOfTheirDevice) {
  ASSERT_TRUE(SecretStore::write("UserId", "pass word"));
  ASSERT_TRUE(SecretStore::write("Other", "more"));
  start();
  EXPECT_EQ(SecretStore::read("UserId"), "pass word");
  EXPECT_EQ(SecretStore::read("absent"), "");
  for (const std::string name : {"secrets.key", "secrets.json"}) {
    struct stat about {};
    ASSERT_EQ(stat((folder_ + "/" + name).c_str(), &about), 0);
    EXPECT_EQ(about.st_mode & 0777, 0600u) << name;
  }
  const std::string sealed = stored("secrets.json");
  EXPECT_EQ(sealed.find("pass"), sealed.npos);

  // One entry copied over another one, then another device's key.
  ASSERT_TRUE(Files::remove(folder_ + "/secrets.json.copy"));
  Files::write(folder_ + "/secrets.json", text::replace(sealed, "Other", "Another"));
  // The sealed value is tied to its name, so moving it to another name makes it unreadable while
  // the entry beside it still opens.
  EXPECT_EQ(SecretStore::read("Another"), "");
  EXPECT_EQ(SecretStore::read("UserId"), "pass word");
  Files::write(folder_ + "/secrets.key", "cut");
  // A key file that was cut short is replaced by its copy. Only when that is removed too, and
  // another key put in place, does the secret become unreadable.
  EXPECT_EQ(SecretStore::read("UserId"), "pass word");
  ASSERT_TRUE(Files::remove(folder_ + "/secrets.key.copy"));
  Files::write(folder_ + "/secrets.key", std::string(32, 'k'));
  EXPECT_EQ(SecretStore::read("UserId"), "");
  for (const char* name : {"/secrets.json", "/secrets.json.copy"})
    Files::write(folder_ + name, "[");
  // With both versions broken each read gives an empty text, and the second read must not set the
  // file aside again.
  for (int i = 0; i < 2; ++i) EXPECT_EQ(SecretStore::read("UserId"), "");
  EXPECT_FALSE(Files::exists(folder_ + "/secrets.json.broken2")) << "told once";
  ASSERT_TRUE(SecretStore::write("UserId", "new"));
  // The removal reaches the file at once, without a separate call to save.
  SecretStore::remove("UserId");
  EXPECT_EQ(stored("secrets.json").find("UserId"), std::string::npos);
}
