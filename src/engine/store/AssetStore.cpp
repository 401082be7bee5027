#include "engine/store/AssetStore.h"

std::unique_ptr<AssetFiles> AssetFiles::folder(std::string /*path*/) { NOT_BUILT(); }

std::unique_ptr<AssetFiles> AssetFiles::archive(std::string /*bytes*/,
                                                const std::string& /*origin*/) {
  NOT_BUILT();
}

std::string AssetFiles::pack(const AssetFiles& /*files*/) { NOT_BUILT(); }

AssetStore::AssetStore(std::unique_ptr<AssetFiles> /*files*/) { NOT_BUILT(); }

void* AssetStore::load(const std::string& /*name*/, const Type& /*type*/) { NOT_BUILT(); }

std::vector<Object*> AssetStore::loadAll() { NOT_BUILT(); }

void AssetStore::unloadAll() { NOT_BUILT(); }
