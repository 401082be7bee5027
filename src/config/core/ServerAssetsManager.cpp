#include "config/core/ServerAssetsManager.h"

#include "engine/time/Routine.h"

namespace Conf {

DESCRIBE(ServerAssetsManager, Conf::AConf) {}

void ServerAssetsManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) {
  NOT_BUILT();
}

void ServerAssetsManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

void ServerAssetsManager::OnLoadAssetsComplete() { NOT_BUILT(); }

Routine ServerAssetsManager::ExtractResourcesToLocal() { NOT_BUILT(); }

bool ServerAssetsManager::IsAssetNeedUpdata(const std::string& /*key*/,
                                            const std::string& /*md5*/) {
  NOT_BUILT();
}

void ServerAssetsManager::LoadLocalFileAssetsFromFile() { NOT_BUILT(); }

bool ServerAssetsManager::IsFileNeedDownload(const FileAssets& /*file*/) const { NOT_BUILT(); }

Routine ServerAssetsManager::LoadAndSaveAssets(float /*delay*/) { NOT_BUILT(); }

DESCRIBE(ServerAssetsManager::FileAssets) { FIELDS(fileName, fileUrl, md5); }

}  // namespace Conf
