/*
 * Turns text into Base64 of its AES cipher text and back. The short forms pass the stored key and
 * token to the long ones, which do the work with the stored mode and padding, so both sides need
 * the same four settings.
 */
#include "core/files/ZVCryptographyHelper.h"

namespace ZVTools {

DESCRIBE(ZVCryptographyHelper_AesDataCnf) { FIELDS(key, token); }

DESCRIBE(ZVCryptographyHelper) {}

std::string ZVCryptographyHelper::EncCryptography(const std::string& str) const {
  return EncCryptography(mKey, mToken, str);
}

std::string ZVCryptographyHelper::EncCryptography(const std::string& key, const std::string& token,
                                                  const std::string& str) const {
  // The token is Base64 but the key is used as it stands: a vector of 16 bytes arrives as 24
  // characters, a key of 16 bytes as 16.
  const std::string vector = codec::fromBase64(token);
  try {
    return codec::base64(codec::encryptAes(str, key, vector, mMode, mPadding));
  } catch (const CodecError& error) {
    Log::error("A text cannot be encrypted: {}", error.what());
    return "";
  }
}

std::string ZVCryptographyHelper::DecCryptography(const std::string& str, bool* failed) const {
  return DecCryptography(mKey, mToken, str, failed);
}

std::string ZVCryptographyHelper::DecCryptography(const std::string& key, const std::string& token,
                                                  const std::string& str, bool* failed) const {
  // Cleared first, so a true left from an earlier call does not look like a new failure.
  if (failed) *failed = false;
  const std::string vector = codec::fromBase64(token), bytes = codec::fromBase64(str);
  try {
    return codec::utf8(codec::decryptAes(bytes, key, vector, mMode, mPadding));
  } catch (const CodecError& error) {
    if (failed) *failed = true;
    // The reason comes back in place of the text, so callers must look at `failed` before using
    // the result.
    return error.what();
  }
}

}  // namespace ZVTools
