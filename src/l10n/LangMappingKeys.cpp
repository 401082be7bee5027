/*
 * Passes requests for texts on to LangConfManager, which picks the table. GetString with a key
 * alone understands the "nottranslate_" prefix; the other methods look the key up as it stands.
 */
#include "l10n/LangMappingKeys.h"

#include "l10n/LangConfManager.h"

namespace Conf {

DESCRIBE(LangMappingKeys) {}

std::string LangMappingKeys::GetString(const std::string& key) {
  // The prefix matches in upper or lower case, and the rest keeps its own: "NotTranslate_Bob"
  // gives "Bob".
  if (text::lower(key).starts_with(cNotTranslateKey)) return key.substr(strlen(cNotTranslateKey));
  return LangConfManager::Instance()->GetString(key);
}

std::string LangMappingKeys::GetString(const std::string& key, ConfigData_Language lang) {
  return LangConfManager::Instance()->GetString(key, lang);
}

std::string LangMappingKeys::GetStringEx(const std::string& key) {
  const std::string found = LangConfManager::Instance()->GetString(key);
  return found.empty() ? key : found;
}

std::string LangMappingKeys::TextOf(const char* key) {
  return LangConfManager::Instance()->GetString(key);
}

}  // namespace Conf
