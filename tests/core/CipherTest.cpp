/*
 * Pins the cipher to one known text in both directions, so a change of mode, padding or encoding
 * shows up, and checks how failures are told.
 */
#include <gtest/gtest.h>

#include "core/files/ZVCryptographyHelper.h"

// The expected text was made with another program: AES-128, CBC, PKCS7.
TEST(OrderCipher, ReadsWhatTheBackendEnciphers) {
  ZVTools::ZVCryptographyHelper& cipher = *ZVTools::ZVCryptographyHelper::Instance();
  const std::string vector = codec::base64("fedcba9876543210");
  // No key has been set yet.
  EXPECT_THROW(cipher.DecCryptography("AAAAAAAAAAAAAAAAAAAAAA=="), std::invalid_argument);
  cipher.SetAesKey("0123456789abcdef");
  cipher.SetAesToken(vector);
  const std::string sealed = "MmOZX+jawz88kNtQr0W1ATQRX76diZ9iFs/lPtP0Apc=";
  bool failed = true;
  EXPECT_EQ(cipher.EncCryptography(R"({"order":"7","name":"Zoë"})"), sealed);
  EXPECT_EQ(cipher.DecCryptography(sealed, &failed), R"({"order":"7","name":"Zoë"})");
  EXPECT_FALSE(failed);
  // Padding turns even an empty text into one full block: 16 bytes, which are 24 characters in
  // base64.
  EXPECT_EQ(cipher.EncCryptography("").size(), 24u);
  // With a wrong key something is still returned, so only the flag tells the failure.
  EXPECT_FALSE(cipher.DecCryptography("another16bytekey", vector, sealed, &failed).empty());
  EXPECT_TRUE(failed);
}
