/*
 * Checks that bodies survive being packed and unpacked, that bodies from elsewhere can be read,
 * and that damaged ones throw CodecError. The form of a body depends on useMD5, useHash and
 * insertRate in the shared ZVSnsConfig, which must be the same for writing and for reading. What
 * one test sets there stays in force for those that run after it in the same process.
 */
#include "net/requests/SnsZlib.h"

#include <gtest/gtest.h>

#include "engine/store/Codecs.h"
#include "net/requests/ZVSnsConfig.h"

// Two hex digits make one byte, so "7b" gives 123, which is '{'. Text that is not hex makes
// std::stoi throw.
static std::string bytes(std::string_view hex) {
  std::string made;
  for (std::size_t i = 0; i < hex.size(); i += 2) {
    made += static_cast<char>(std::stoi(std::string(hex.substr(i, 2)), nullptr, 16));
  }
  return made;
}

// Bodies of another implementation, with its random byte at 7 and 0.
TEST(SnsZlib, ReadsBodiesOfOthers) {
  ZVSnsConfig::Instance()->useHash = false;
  EXPECT_EQ(SnsZlib::Instance()->decompressBytes(bytes(
                "47ee953075f17d3f343e663f3f326234323e636435316437633537633334663661076631356663"
                "312b61800cb335ff7aa83251a1ab6c1c1f281a33cc343509e939fc")),
            "{\"code\":0,\"name\":\"Cæsar\"}");
  ZVSnsConfig::Instance()->useHash = true;
  EXPECT_EQ(SnsZlib::Instance()->decompressBytes(bytes(
                "839a885e359dc26c0d20d43a1fa62ad6fb4023087f538d25580092e6ea4e6c611a86a81cc23ab2e9"
                "2221727e3f1fc9a0de40")),
            "{\"code\":0,\"name\":\"Cæsar\"}");
}

TEST(SnsZlib, ReadsWhatItWroteInEveryForm) {
  std::string lengthy;  // its stream is longer than the random byte can count
  // Random digits hardly shrink: some 18,000 of them, at over 3 bits each, still take about 7 KB.
  for (int i = 0; i < 2000; ++i) lengthy += std::to_string(Random::below(0, 1 << 30));
  ZVSnsConfig& config = *ZVSnsConfig::Instance();
  for (const std::string& text : {std::string(), std::string("{}"), lengthy}) {
    for (int i = 0; i < 100; ++i) {
      // Twelve rounds run through the combinations, and the rest repeat them with new random
      // bytes. Round 4, for example, has neither MD5 nor hash and an insertRate of 3; the hash is
      // never on without MD5.
      config.useMD5 = i % 4 != 0;
      config.useHash = i % 2 != 0;
      config.insertRate = 2 + i % 3;
      const std::string body = SnsZlib::Instance()->compressString(text);
      ASSERT_EQ(SnsZlib::Instance()->decompressBytes(body), text);
      // Without MD5 the body is a bare compressed stream that the plain codec reads as well.
      if (!config.useMD5) {
        ASSERT_EQ(codec::decompress(body), text);
      }
    }
  }
}

TEST(SnsZlib, RefusesBrokenBodies) {
  const SnsZlib& codec = *SnsZlib::Instance();
  const std::string body = codec.compressString("{\"code\":0}");
  // Every proper beginning of a body is tried, from the empty one to the one that lacks just the
  // last byte.
  for (std::size_t length = 0; length < body.size(); ++length) {
    EXPECT_THROW(codec.decompressBytes(body.substr(0, length)), CodecError) << length;
  }
  for (int i = 0; i < 1000; ++i) {
    std::string noise = codec::randomBytes(Random::below(0, 200));
    EXPECT_THROW(codec.decompressBytes(noise), CodecError);
  }
  // 100 MB of nothing fit into 100 KB.
  const std::string flood = codec.compressString(std::string(100 << 20, ' '));
  // This body is well formed and is refused for its size alone, so the limit must apply while
  // unpacking.
  EXPECT_THROW(codec.decompressBytes(flood), CodecError);
}
