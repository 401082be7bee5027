#include "config/core/ConfKeysManager.h"

namespace Conf {

DESCRIBE(KeyConfig) { FIELDS(key, url, md5, ver); }

DESCRIBE(ConfKeysManager, Conf::AConf) {}

void ConfKeysManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) { NOT_BUILT(); }

void ConfKeysManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

bool ConfKeysManager::IsAssetNeedUpdata(const std::string& /*key*/, const std::string& /*md5*/) {
  NOT_BUILT();
}

std::string ConfKeysManager::GetUrl(const std::string& /*key*/) { NOT_BUILT(); }

std::string ConfKeysManager::GetMd5ByKey(const std::string& /*key*/) { NOT_BUILT(); }

void ConfKeysManager::SaveKeysToFile(const Action& /*onDone*/) { NOT_BUILT(); }

void ConfKeysManager::LoadKeyAssetsFromFile() { NOT_BUILT(); }

void ConfKeysManager::CopyToDict(Keys& /*dict*/, const Rows<KeyConfig>& /*rows*/) { NOT_BUILT(); }

void ConfKeysManager::InitDicts() { NOT_BUILT(); }

}  // namespace Conf
