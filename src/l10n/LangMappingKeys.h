// The texts that screens show, by name: LangMappingKeys::DC_OK() is the text of the key "DC_OK" in
// the language of the moment. A key that no text table holds gives an empty text.
#pragma once

enum ConfigData_Language : int;

namespace Conf {

class LangMappingKeys {
 public:
  // For keys made up while the program runs. What follows the prefix "nottranslate_" is the text.
  static std::string GetString(const std::string& key);
  static std::string GetString(const std::string& key, ConfigData_Language lang);
  static std::string GetStringEx(const std::string& key);  // the key itself where it has no text

#define TEXT_KEY(key) \
  static std::string key() { return TextOf(#key); }
#include "l10n/TextKeys.inc"
#undef TEXT_KEY

 private:
  static constexpr const char* cNotTranslateKey = "nottranslate_";

  static std::string TextOf(const char* key);
  DESCRIBED(LangMappingKeys)
};

}  // namespace Conf
