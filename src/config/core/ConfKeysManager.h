// The index of all tables that the server offers: where each one is downloaded, its digest and its
// version. It comes fresh at each login, before every other table, and is compared with the one of
// the last login: what has not changed is taken from the cache.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct KeyConfig {
  std::string key;  // of one table, or of several joined with "-"
  std::string url;
  std::string md5;  // of the file, in lower case
  int ver = 0;
  DESCRIBED(KeyConfig)
};

class ConfKeysManager : public BaseConf<ConfKeysManager> {
 public:
  static constexpr const char* KeysUrl = "/load_config_new.php?key=keys";

  void LoadAssets(Component* runner, const Action& onDone) override;
  void ParseServerConf(const std::string& bts) override;

  // What every table asks before it loads: the callbacks of LoadAssetsWithKey.
  bool IsAssetNeedUpdata(const std::string& key, const std::string& md5);
  std::string GetUrl(const std::string& key);  // empty when the index does not list it
  std::string GetMd5ByKey(const std::string& key);
  // At the end of the login's loading: from now on the fresh index is the one to compare with.
  void SaveKeysToFile(const Action& onDone);

 private:
  using Keys = Dictionary<std::string, std::shared_ptr<KeyConfig>>;

  void LoadKeyAssetsFromFile();
  void CopyToDict(Keys& dict, const Rows<KeyConfig>& rows);
  void InitDicts();

  Keys mCachedDictKeys;   // of the last login
  Keys mDictKeys;         // of this one
  std::string mSrcBytes;  // the fresh index as it was downloaded
  DESCRIBED(ConfKeysManager)
};

}  // namespace Conf
