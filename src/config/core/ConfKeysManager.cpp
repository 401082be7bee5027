/*
 * Holds two indexes of tables, the saved one and the fresh one, and tells from them whether a
 * table must be downloaded again. LoadAssets empties both, reads the saved one from its local file
 * and then requests the fresh one. ParseServerConf fills the fresh one and keeps its bytes, which
 * SaveKeysToFile later writes over the saved file.
 */
#include "config/core/ConfKeysManager.h"

#include "boot/start/ServerConfig.h"
#include "core/logs/ZVGdb.h"
#include "engine/lang/Random.h"
#include "engine/store/Files.h"
#include "engine/web/Form.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "net/requests/AssetsHelper.h"

namespace Conf {

DESCRIBE(KeyConfig) { FIELDS(key, url, md5, ver); }

DESCRIBE(ConfKeysManager, Conf::AConf) {}

void ConfKeysManager::LoadAssets(Component* /*runner*/, const Action& onDone) {
  // Must come before the reading: CopyToDict keeps the entry that is already there, so entries of
  // an earlier login would win.
  InitDicts();
  LoadKeyAssetsFromFile();
  mDlg = onDone;
  const PlayerData& player = ::player();
  Form query;
  query.add("v", Random::between(100, 9999))
      .add("client_site_id", player.SITE_ID)
      .add("client_server_id", player.SERVER_ID)
      .add("client_uid", player.GUID);
  Download(AssetsHelper::Instance()->SvConfig()->gameConfigUrl + "&" + query.encoded(), LocalUrl);
}

void ConfKeysManager::ParseServerConf(const std::string& bts) {
  mDictKeys.clear();
  CopyToDict(mDictKeys, ReadRows<KeyConfig>(DecodeRows(bts)));
  // Reached only when decoding did not throw, so bytes that cannot be decoded are not kept for
  // saving.
  mSrcBytes = bts;
}

bool ConfKeysManager::IsAssetNeedUpdata(const std::string& key, const std::string& md5) {
  // In doubt the answer is yes. Saved version 3 against fresh version 4 is enough, even with an
  // equal digest and the file in place.
  const std::shared_ptr<KeyConfig> saved = mCachedDictKeys.get(key), fresh = mDictKeys.get(key);
  return !saved || !fresh || saved->ver != fresh->ver || fresh->md5 != md5 ||
         !Files::exists(FormatFile(key + SUFFIX_CFG));
}

std::string ConfKeysManager::GetUrl(const std::string& key) {
  const std::shared_ptr<KeyConfig> fresh = mDictKeys.get(key);
  return fresh ? fresh->url : "";
}

std::string ConfKeysManager::GetMd5ByKey(const std::string& key) {
  if (const std::shared_ptr<KeyConfig> fresh = mDictKeys.get(key)) return fresh->md5;
  ZVTools::ZVGdb::E("Can not get md5 with " + key);
  return "";
}

void ConfKeysManager::SaveKeysToFile(const Action& onDone) {
  if (!mSrcBytes.empty()) SaveToLocalAssets(std::string(LocalUrl) + SUFFIX_CFG, mSrcBytes);
  // From here on both indexes agree, so IsAssetNeedUpdata depends on the digest it is given and on
  // the local file.
  mCachedDictKeys = mDictKeys;
  onDone();
}

void ConfKeysManager::LoadKeyAssetsFromFile() {
  const std::optional<std::string> bts = LoadLocalAssets(std::string(LocalUrl) + SUFFIX_CFG);
  if (!bts) return;
  // A damaged file must not stop the login: the saved index stays empty, and so every table counts
  // as changed.
  try {
    CopyToDict(mCachedDictKeys, ReadRows<KeyConfig>(DecodeRows(*bts)));
  } catch (const std::exception& error) {
    Log::error("Load local key failed! please check it! {}", error.what());
  }
}

void ConfKeysManager::CopyToDict(Keys& dict, const Rows<KeyConfig>& rows) {
  for (const std::shared_ptr<KeyConfig>& row : rows) {
    if (row && !dict.add(row->key, row))
      Log::warning("The index lists the table {} twice; its first entry counts", row->key);
  }
}

void ConfKeysManager::InitDicts() {
  mCachedDictKeys.clear();
  mDictKeys.clear();
}

}  // namespace Conf
