#include "engine/store/Resources.h"

#include "engine/store/AssetStore.h"
#include "engine/store/Files.h"

namespace {
struct Application : AssetStore {
  Application() : AssetStore(AssetFiles::folder(Files::application())) {}
};
Static<Application> store_;
}  // namespace

void* Resources::load(const std::string& path, const Type& type) {
  return store_->load(path, type);
}

AssetStore& Resources::store() { return *store_; }
