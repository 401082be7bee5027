/*
 * Describes the pair of key and token and the helper that enciphers and deciphers text. Both
 * directions come in a short form, which takes the text alone, and a long form, which takes key
 * and token as well.
 */
#include "core/ZVCryptographyHelper.h"

namespace ZVTools {

DESCRIBE(ZVCryptographyHelper_AesDataCnf) { FIELDS(key, token); }

DESCRIBE(ZVCryptographyHelper) {}

std::string ZVCryptographyHelper::EncCryptography(const std::string& /*str*/) const { NOT_BUILT(); }

// Key, token and text are all strings, so the compiler cannot notice a wrong order; the text comes
// last.
std::string ZVCryptographyHelper::EncCryptography(const std::string& /*key*/,
                                                  const std::string& /*token*/,
                                                  const std::string& /*str*/) const {
  NOT_BUILT();
}

std::string ZVCryptographyHelper::DecCryptography(const std::string& /*str*/,
                                                  bool* /*failed*/) const {
  NOT_BUILT();
}

std::string ZVCryptographyHelper::DecCryptography(const std::string& /*key*/,
                                                  const std::string& /*token*/,
                                                  const std::string& /*str*/,
                                                  bool* /*failed*/) const {
  NOT_BUILT();
}

}  // namespace ZVTools
