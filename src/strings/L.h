// The older texts that come with the program, in the language selected last: L::DC_OK(). A language
// without a table leaves the texts as they are.
#pragma once

namespace QUVLocalization {

// The texts of one language, by key.
struct TextTable {
  Dictionary<std::string, std::string> texts;
  DESCRIBED(TextTable)
};

// Simplified Chinese, Korean, Russian, traditional Chinese.
struct CN {
  static const TextTable& Table();
  DESCRIBED(CN)
};
struct KR {
  static const TextTable& Table();
  DESCRIBED(KR)
};
struct RU {
  static const TextTable& Table();
  DESCRIBED(RU)
};
struct TR {
  static const TextTable& Table();
  DESCRIBED(TR)
};

class L {
 public:
  // The code is one of ConfigData's two letters ("EN", "CN"); bForce switches even to the present
  // one.
  static void SetLanguage(const std::string& name, bool bForce);
  static std::string Language();
  static std::string DefaultLanguage() { return sDefaultLanguage; }

  // None for a key that does not exist.
  static std::optional<std::string> GetString(const std::string& agent);
  static std::optional<std::string> GetString(const std::string& agent, const TextTable& langTp);
  static std::optional<std::string> GetStringCN(const std::string& agent);

#define BUILT_IN_KEY(key) \
  static std::string key() { return GetString(#key).value_or(""); }
#include "strings/BuiltInKeys.inc"
#undef BUILT_IN_KEY

 private:
  static constexpr const char* sDefaultLanguage = "EN";

  // Some sites allow only Chinese.
  static std::string FixedSelectedLanguage(const std::string& lang);
  DESCRIBED(L)
};

}  // namespace QUVLocalization
