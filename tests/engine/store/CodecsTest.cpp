/*
 * Checks ciphers, signatures, compression, digests, base64 and the XML reader against known
 * results and broken input. Most known results are written as hex and turned into raw text by
 * bytes() or compared through codec::hex. Wrong keys and vectors are expected to throw
 * std::invalid_argument, while data that cannot be decoded throws CodecError.
 */
#include "engine/store/Codecs.h"

#include <gtest/gtest.h>

#include "engine/store/Xml.h"

namespace {

// Turns each pair of hex digits into one byte, so "6b" becomes 0x6B. A single digit left over at
// the end is ignored.
std::string bytes(std::string_view hex) {
  std::string out;
  for (std::size_t i = 0; i + 1 < hex.size(); i += 2) {
    out += static_cast<char>(std::stoi(std::string(hex.substr(i, 2)), nullptr, 16));
  }
  return out;
}

}  // namespace

// Published vectors: NIST SP 800-38A F.1 and F.2, FIPS 81 appendix C.
TEST(Codecs, CiphersAgreeWithTheirStandards) {
  const std::string text = bytes("6bc1bee22e409f96e93d7e117393172a");
  const std::string vector = bytes("000102030405060708090a0b0c0d0e0f");
  struct Case {
    const char *key, *sealed;
    CipherMode mode = CipherMode::CBC;
  };
  // Keys of 16, 24 and 32 bytes select AES with 128, 192 and 256 bits. The last case repeats the
  // first key in ECB mode, where the vector has no influence on the result.
  for (const Case& one : std::vector<Case>{
           {"2b7e151628aed2a6abf7158809cf4f3c", "7649abac8119b246cee98e9b12e9197d"},
           {"8e73b0f7da0e6452c810f32b809079e562f8ead2522c6b7b", "4f021db243bc633d7178183a9fa071e8"},
           {"603deb1015ca71be2b73aef0857d77811f352c073b6108d72d9810a30914dff4",
            "f58c4c04d6e5f1ba779eabfb5f7bfbd6"},
           {"2b7e151628aed2a6abf7158809cf4f3c", "3ad77bb40d7a3660a89ecaf32466ef97",
            CipherMode::ECB}}) {
    const std::string key = bytes(one.key);
    // The text is exactly one block of 16 bytes. Padding is off because it would add a second
    // block that the expected value does not have.
    EXPECT_EQ(codec::hex(codec::encryptAes(text, key, vector, one.mode, CipherPadding::None)),
              one.sealed);
    // Five bytes do not fill a block, so this goes through the default padding and must lose it
    // again on the way back.
    EXPECT_EQ(
        codec::decryptAes(codec::encryptAes("short", key, vector, one.mode), key, vector, one.mode),
        "short");
  }

  const std::string key = bytes("0123456789abcdef"), start = bytes("1234567890abcdef");
  const std::string sealed = codec::encryptDes("Now is the time for all ", key, start);
  // The 24 letters fill three blocks of 8 bytes. Only these are compared, so a block of padding
  // after them does not matter.
  EXPECT_EQ(codec::hex(sealed.substr(0, 24)), "e5c7cdde872bf27c43e934008c389c0f683788499a7c05f6");
  EXPECT_EQ(codec::decryptDes(sealed, key, start), "Now is the time for all ");

  EXPECT_THROW(codec::encryptAes("a", "", vector), std::invalid_argument);
  EXPECT_THROW(codec::encryptAes("a", std::string(16, 'k'), "short"), std::invalid_argument);
  EXPECT_THROW(codec::decryptDes(sealed, "1234567", start), std::invalid_argument);
  // 15 bytes are no whole block. The key and vector are right here, so the fault lies in the data
  // and the other kind of exception is due.
  EXPECT_THROW(codec::decryptAes(std::string(15, 'x'), std::string(16, 'k'), vector), CodecError);
}

// RFC 8032, test 2.
TEST(Codecs, ASignatureFitsOneTextOnly) {
  // The 32 bytes of the key follow a prefix of 12 bytes, and base64 between the PEM lines gives
  // the text form that isSigned() takes.
  const std::string key =
      "-----BEGIN PUBLIC KEY-----\n" +
      codec::base64(bytes("302a300506032b6570032100"
                          "3d4017c3e843895a92b70aa74d1b7ebc9c982ccf2ec4968cc0cd55f12af4660c")) +
      "\n-----END PUBLIC KEY-----\n";
  const std::string signature = bytes(
      "92a009a9f0d4cab8720e820b5f642540a2b27b5416503f8fb3762223ebdb69da"
      "085ac1e43e15996e458f3613d0f11d8c387b2eaeb4302aeeb00d291612bb0c00");
  EXPECT_TRUE(codec::isSigned("r", signature, key));
  EXPECT_FALSE(codec::isSigned("s", signature, key));
  // A missing signature is an ordinary "no", while a key that cannot be read is the caller's
  // mistake and throws.
  EXPECT_FALSE(codec::isSigned("r", "", key));
  EXPECT_THROW(codec::isSigned("r", signature, "no key"), std::invalid_argument);
}

TEST(Codecs, CompressedTextIsHeldToItsLimit) {
  const std::string text = std::string(100000, 'x') + "end";
  const std::string packed = codec::compress(text);
  EXPECT_LT(packed.size(), 300u);
  EXPECT_EQ(codec::decompress(packed), text);
  EXPECT_EQ(codec::decompress(codec::compress("")), "");
  // The limit itself is allowed: the text has 100003 bytes, so 100003 passes and 100002 throws.
  EXPECT_EQ(codec::decompress(packed, text.size()), text);
  EXPECT_THROW(codec::decompress(packed, text.size() - 1), CodecError);
  // Data cut off in the middle throws and does not give back the part that could be read.
  EXPECT_THROW(codec::decompress(packed.substr(0, 100)), CodecError);
  EXPECT_THROW(codec::decompress("plain text"), CodecError);
}

TEST(Codecs, DigestsAndBase64) {
  EXPECT_EQ(codec::md5Text("abc"), "900150983cd24fb0d6963f7d28e17f72");
  EXPECT_EQ(codec::hex(codec::sha256("abc")),
            "ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad");
  EXPECT_EQ(codec::crc32("123456789"), 0xCBF43926u);
  // The lengths 0 to 4 go through each possible remainder of three: one byte left over needs two
  // equals signs, as in "Zg==", and two bytes need one, as in "Zm8=".
  for (const auto& [plain, coded] : std::vector<std::pair<std::string, std::string>>{
           {"", ""}, {"f", "Zg=="}, {"fo", "Zm8="}, {"foo", "Zm9v"}, {"foob", "Zm9vYg=="}}) {
    EXPECT_EQ(codec::base64(plain), coded);
    EXPECT_EQ(codec::fromBase64(coded), plain);
  }
  // Spaces and line ends are skipped wherever they stand, as in text wrapped by mail programs.
  EXPECT_EQ(codec::fromBase64(" Zm9v\r\nYg==\n"), "foob");
  // Other deviations are refused: a lone letter, too little or too much padding, text after the
  // padding and foreign characters.
  for (const char* broken : {"Z", "Zg=", "Zg==Zg==", "Z===", "Zm9!", "===="}) {
    EXPECT_THROW(codec::fromBase64(broken), CodecError) << broken;
  }
  const std::string id = codec::guid();
  EXPECT_EQ(id.size(), 36u);
  // Position 14 follows 8 digits, a dash, 4 digits and a dash; a random identifier carries its
  // version number 4 there.
  EXPECT_EQ(id[14], '4');
  EXPECT_NE(id, codec::guid());
}

TEST(Xml, ReadsElementsInOrderAndRefusesTheRest) {
  const XmlElement root = XmlElement::parse(
      "<?xml version=\"1.0\"?><v><!-- new --><version>1.2</version>"
      "<history>1.0-1.2</history><history>1.1-1.2</history><t><![CDATA[a<b]]> &amp; c</t></v>");
  EXPECT_EQ(root.child("version")->text, "1.2");
  // The comment is no child, so index 2 is the second history element. Elements of the same name
  // all stay, in order.
  EXPECT_EQ(root.children[2].text, "1.1-1.2");
  EXPECT_EQ(root.child("t")->text, "a<b & c");
  EXPECT_EQ(root.child("apkurl"), nullptr);
  std::string deep;
  // The tags match, so only the depth of 100000 can be the reason for refusing this text.
  for (int i = 0; i < 100000; ++i) deep += "<a>";
  for (int i = 0; i < 100000; ++i) deep += "</a>";
  const std::string latin = "<?xml encoding=\"latin1\"?><a>" + std::string(99, '\xE9');
  for (const std::string& broken : {std::string(), std::string("text"), std::string("<a><b></a>"),
                                    std::string("<a/><b/>"), deep, latin}) {
    EXPECT_THROW(XmlElement::parse(broken), CodecError) << broken.substr(0, 20);
  }
}
