// Which clients are offered a newer version.
#include <gtest/gtest.h>

#include "boot/start/VersionCheckEx.h"

// Takes a version list through its three stages: ReadVersions parses the XML, ServerVersion picks
// the version meant for a client, and IsNewer compares the two.
TEST(Versions, OfferWhatTheListSays) {
  struct Case {
    std::string client, newest, history;
    bool offered;
  };
  // A range in the history outweighs the newest version: 1.2.3 is not offered 1.3.0. Parts compare
  // as numbers, so 3.10 follows 3.9.
  const Case cases[] = {{"1.2.3", "1.2.4", "", true},      {"1.2.3", "1.3.0", "1.2.3-1.2.3", false},
                        {"1.2", "1.2.0", "", true},        {"1.2.3", "1.0.0", "1.2.30-2.0.0", true},
                        {"3.9.9.9", "3.10.0.1", "", true}, {"2.0.0", "1.9.9", "", false}};
  for (const Case& one : cases) {
    const auto versions = VersionCheckEx::ReadVersions(fmt::format(
        "<v><version>{}</version><history>{}</history><other/></v>", one.newest, one.history));
    const std::string server = VersionCheckEx::ServerVersion(versions, one.client);
    EXPECT_EQ(VersionCheckEx::IsNewer(server, one.client), one.offered)
        << one.client << " against " << server;
  }
  EXPECT_THROW(VersionCheckEx::IsNewer("1.x", "1.0"), std::exception);
}
