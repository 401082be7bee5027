/*
 * Finds the text of a key, first in the downloaded rows and then in the program's own, and works
 * out which language to show. ParseServerConf only stores the downloaded rows; lookups see them
 * once OnLoadAssetsComplete has put them into the table by key. The language is one value shared
 * by the whole program, and SetLanguage alone changes it: CurrentLanguage and DefaultLanguage just
 * work out a value for the caller to pass on. Filling either table ends with Translation::changed.
 */
#include "l10n/LangConfManager.h"

#include "boot/start/ServerConfig.h"
#include "core/logs/ZVGdb.h"
#include "engine/device/DeviceInfo.h"
#include "engine/store/Settings.h"
#include "engine/widgets/Translation.h"
#include "l10n/LangConf.h"
#include "l10n/LangMappingKeys.h"

namespace Conf {

DESCRIBE(LangConfManager, Conf::AConf) {}

namespace {

struct Selected {
  ConfigData::Language language = LANGUAGE_CHINA;
};
Static<Selected> selected;  // until the program has worked out the player's

// The one of this machine's player, as far as the game has it.
ConfigData::Language languageOfDevice() {
  switch (DeviceInfo::get().language) {
    case DeviceLanguage::Chinese:
    case DeviceLanguage::ChineseSimplified:
      return LANGUAGE_CHINA;
    case DeviceLanguage::ChineseTraditional:
      return LANGUAGE_TR;
    case DeviceLanguage::Korean:
      return LANGUAGE_KOREA;
    case DeviceLanguage::Russian:
      return LANGUAGE_RUSSIA;
    default:
      return LANGUAGE_ENGLISH;
  }
}

}  // namespace

std::string LangConfManager::GetString(const std::string& key) {
  return GetString(key, selected->language);
}

std::string LangConfManager::GetString(const std::string& key, ConfigData::Language lang) {
  if (key.empty()) return "";  // tables may hold rows without a key, as remarks
  // The choice falls on a row, not on a text: a downloaded row whose column is empty gives an
  // empty text, even if the built-in row has one.
  std::shared_ptr<LangConf> row = mCachedLangs.get(key);
  if (!row) row = mBuiltInLangs.get(key);
  return row ? row->Current(lang) : "";
}

void LangConfManager::SetLanguage(ConfigData::Language lang, bool /*bForce*/) {
  selected->language = lang;
  // Going through LangMappingKeys keeps the "nottranslate_" prefix working for labels. The
  // function holds no language of its own but reads the selected one at each call.
  Translation::source(
      {Owner::always(), [](const std::string& key) { return LangMappingKeys::GetString(key); }});
}

ConfigData::Language LangConfManager::DefaultLanguage() {
  using SITE_ID = PlatformConfig::SITE_ID;
  switch (ServerConfig::SiteID()) {
    case SITE_ID::VK_GAME:
    case SITE_ID::OK_GAME:
    case SITE_ID::MA_GAME:
      return LANGUAGE_RUSSIA;
    case SITE_ID::IOS_Pay:
    case SITE_ID::IOS_Ostaro:
    case SITE_ID::IOS_Market:
    case SITE_ID::IOS_EN: {
      const DeviceLanguage device = DeviceInfo::get().language;
      ZVTools::ZVGdb::L("systemLanguage=" + enumText(device));
      const bool chinese = device == DeviceLanguage::Chinese ||
                           device == DeviceLanguage::ChineseSimplified ||
                           device == DeviceLanguage::ChineseTraditional;
      // Traditional Chinese gives LANGUAGE_CHINA here, whereas languageOfDevice, used for the
      // DEVELOP site, gives LANGUAGE_TR.
      return chinese ? LANGUAGE_CHINA : LANGUAGE_ENGLISH;
    }
    case SITE_ID::DEVELOP:
      return languageOfDevice();
    default:
      return LANGUAGE_CHINA;
  }
}

ConfigData::Language LangConfManager::CurrentLanguage() {
  const ConfigData::Language standard = DefaultLanguage();
  if (!Settings::has("language")) return standard;
  // A negative value counts as 0, which is LANGUAGE_BRAZIL. One beyond the list gives the default:
  // with ten codes, 9 is accepted and 10 is not.
  const int saved = std::max(Settings::integer("language"), 0);
  return saved < std::ssize(ConfigData::LanguageName) ? ConfigData::Language(saved) : standard;
}

void LangConfManager::ParseServerConf(const std::string& bts) {
  mLangCfgs = ReadRows<LangConf>(DecodeRows(bts));
}

void LangConfManager::OnLoadAssetsComplete() {
  CachedLocalizations();
  BaseConf::OnLoadAssetsComplete();
}

void LangConfManager::CachedLocalizations() {
  // Without this, keys of an earlier download would stay, and their old rows would win over the
  // new ones.
  mCachedLangs.clear();
  for (const std::shared_ptr<LangConf>& row : mLangCfgs) {
    if (!mCachedLangs.add(row->id, row))
      Log::warning("The text table holds the key {} twice; its first row counts", row->id);
  }
  Translation::changed();
}

void LangConfManager::LoadBuiltInAssets() { CacheBuiltIns(BuiltInTexts()); }

void LangConfManager::ParseBuiltInStrings(const std::string& srcTxt) {
  CacheBuiltIns(ReadTextTable(srcTxt));
}

// Both ways of loading end here and replace the whole table, so the later call decides what it
// holds. Rows from ParseBuiltInStrings keep their empty columns, as the filling with English
// happens in BuiltInTexts.
void LangConfManager::CacheBuiltIns(const std::vector<std::shared_ptr<LangConf>>& rows) {
  mBuiltInLangs.clear();
  for (const std::shared_ptr<LangConf>& row : rows) {
    if (!mBuiltInLangs.add(row->id, row)) ZVTools::ZVGdb::L("The key is exist, key = " + row->id);
  }
  Translation::changed();
}

}  // namespace Conf
