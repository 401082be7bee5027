#include "l10n/LangConfManager.h"

namespace Conf {

DESCRIBE(LangConfManager, Conf::AConf) {}

std::string LangConfManager::GetString(const std::string& /*key*/) { NOT_BUILT(); }

std::string LangConfManager::GetString(const std::string& /*key*/, ConfigData::Language /*lang*/) {
  NOT_BUILT();
}

void LangConfManager::SetLanguage(ConfigData::Language /*lang*/, bool /*bForce*/) { NOT_BUILT(); }

ConfigData::Language LangConfManager::DefaultLanguage() { NOT_BUILT(); }

ConfigData::Language LangConfManager::CurrentLanguage() { NOT_BUILT(); }

void LangConfManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) { NOT_BUILT(); }

void LangConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

void LangConfManager::OnLoadAssetsComplete() { NOT_BUILT(); }

void LangConfManager::LoadBuiltInAssets(Component* /*runner*/, const Action& /*onDone*/) {
  NOT_BUILT();
}

void LangConfManager::ParseBuiltInStrings(const std::string& /*srcTxt*/) { NOT_BUILT(); }

void LangConfManager::CopyStringToLangConf(const std::vector<std::string>& /*titles*/,
                                           LangConf& /*lCfg*/, const std::string& /*str*/) {
  NOT_BUILT();
}

void LangConfManager::CachedLocalizations() { NOT_BUILT(); }

}  // namespace Conf
