/*
 * Checks what reaches the log and in what form: which calls are heard while debugging is off,
 * where long lines are cut, and how secret values are masked. Heard records the kind and text of
 * each entry in order, so a test can compare the whole sequence at once.
 */
#include <gtest/gtest.h>

#include "core/logs/Secrets.h"
#include "core/logs/ZVGdb.h"
#include "core/logs/ZVLogger.h"
#include "engine/object/Node.h"
#include "tests/engine/store/Logged.h"

using ZVTools::ZVGdb;

namespace {

struct Heard {
  Heard() {
    Log::entries() += {Owner::always(), [this](const LogEntry& entry) {
                         lines.emplace_back(entry.kind, entry.message);
                       }};
  }
  std::vector<std::pair<LogKind, std::string>> lines;
  Logged expected;
};

}  // namespace

TEST(DebugLog, IsSilentUntilItIsSwitchedOnAndCutsLongLines) {
  Heard heard;
  ZVTools::ZVLogger& logger = *Node::create("log")->add<ZVTools::ZVLogger>();
  // Both are dropped while debugging is off, even the error. The logger's own warning below gets
  // through regardless.
  ZVGdb::L("unheard");
  ZVGdb::E("unheard", 1);
  logger.LogWarning("always heard");
  ZVGdb::IsDebug(true);
  // The limit lies between the first two: 2000 characters pass whole, while of 2001 only 2000 are
  // kept behind a "[MoreLog]" mark. The title is not counted, and warnings are not cut at all.
  const std::string full(2000, 'x'), tooLong(2001, 'y'), warning(5000, 'z');
  logger.Log(full);
  ZVGdb::L("title:", tooLong);
  ZVGdb::W(warning);
  ZVGdb::E("error ", 5);
  const decltype(heard.lines) expected = {
      {LogKind::Warning, "always heard"},
      {LogKind::Plain, full},
      {LogKind::Plain, "[MoreLog]title:" + std::string(2000, 'y')},
      {LogKind::Warning, warning},
      {LogKind::Error, "error 5"}};
  EXPECT_EQ(heard.lines, expected);
}

// The key decides, not the value, and nested lists and maps are searched as well. The level stays
// readable, and a null is printed as null rather than masked.
TEST(DebugLog, MasksAllThatLogsIn) {
  const JsonMap request{{"u", "session"},
                        {"level", 3},
                        {"device_id", "logs in"},
                        {"apis", JsonList{JsonMap{{"Password", "1234"}, {"t", Value()}}}}};
  EXPECT_EQ(ZVGdb::MessageToString(request),
            R"({"u":"***", "level":3, "device_id":"***", "apis":[{"Password":"***", "t":null}]})");
  for (const char* key : {"sns_uid", "sns_bind_uid", "install_id", "installed_device_id",
                          "bind_device_id", "server_device_id"})
    EXPECT_EQ(ZVGdb::MessageToString(JsonMap{{key, "x"}}), fmt::format(R"({{"{}":"***"}})", key));
  EXPECT_EQ(ZVGdb::MessageToString(Value()), "");
  // In a form the name before each '=' decides. An empty password is masked as well, so the log
  // does not show that it was empty.
  EXPECT_EQ(secrets::maskedForm("sid=4&token=abc&password=&x"), "sid=4&token=***&password=***&x");
}
