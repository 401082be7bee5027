// Texts by key and language. There are two tables: one comes with the program, so that the first
// screen has texts, the other is downloaded and goes first. Screens ask through LangMappingKeys.
//
// Whoever changes the language calls SetLanguage first and switches the built-in strings (class L)
// after it: that refreshes the labels, which read their texts here.
#pragma once

#include "config/core/BaseConf.h"
#include "l10n/ConfigData.h"

namespace Conf {

struct LangConf;

class LangConfManager : public BaseConf<LangConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_localization";

  // Empty for a key that neither table holds: no other language and no key stands in.
  std::string GetString(const std::string& key);
  std::string GetString(const std::string& key, ConfigData::Language lang);

  static void SetLanguage(ConfigData::Language lang, bool bForce);
  static ConfigData::Language DefaultLanguage();  // by site and device
  static ConfigData::Language CurrentLanguage();  // the saved choice, or else the default

  void ParseServerConf(const std::string& bts) override;
  void OnLoadAssetsComplete() override;

  void LoadBuiltInAssets();
  void ParseBuiltInStrings(const std::string& srcTxt);  // as ReadTextTable reads them

 private:
  void CachedLocalizations();
  void CacheBuiltIns(const std::vector<std::shared_ptr<LangConf>>& rows);

  Dictionary<std::string, std::shared_ptr<LangConf>> mBuiltInLangs;
  Rows<LangConf> mLangCfgs;
  Dictionary<std::string, std::shared_ptr<LangConf>> mCachedLangs;  // the downloaded rows by key
  DESCRIBED(LangConfManager)
};

}  // namespace Conf
