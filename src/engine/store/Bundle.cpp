/*
 * Gives an AssetStore the form of an asset, so that a folder and an archive are used alike. Each
 * way of loading ends in open(), which hands the new bundle to Asset::own(). Lookups then go
 * straight to the store. Failure is an empty Ref, not an exception thrown here.
 */
#include "engine/store/Bundle.h"

#include "engine/store/AssetStore.h"
#include "engine/store/Files.h"
#include "engine/time/MainThread.h"

DESCRIBE(Bundle, Asset) {}

Bundle::Bundle(std::string bundleName, std::unique_ptr<AssetFiles> files)
    : assets_(std::make_unique<AssetStore>(std::move(files))) {
  name = std::move(bundleName);
}
Bundle::~Bundle() = default;

std::string Bundle::file(const std::string& folder, const std::string& name) {
  return Files::inside(folder, text::lower(name) + ".corvu3d");
}

bool Bundle::exists(const std::string& file) {
  return Files::exists(file) || Files::folderExists(file);
}

Ref<Bundle> Bundle::load(const std::string& file) {
  // The name is the last step of the path. Without a slash rfind() gives npos, and npos + 1 is 0,
  // so the whole text is kept.
  const std::string name = file.substr(file.rfind('/') + 1);
  if (!file.empty() && Files::folderExists(file)) return open(name, AssetFiles::folder(file));
  const std::optional<std::string> bytes = Files::read(file);
  return bytes ? fromBytes(name, *bytes) : Ref<Bundle>();
}

Ref<Bundle> Bundle::fromBytes(std::string name, std::string bytes) {
  std::unique_ptr<AssetFiles> files = AssetFiles::archive(std::move(bytes), name);
  return files ? open(std::move(name), std::move(files)) : Ref<Bundle>();
}

Ref<Bundle> Bundle::open(std::string name, std::unique_ptr<AssetFiles> files) {
  // The constructor is private, which rules out std::make_unique.
  return Asset::own(std::unique_ptr<Bundle>(new Bundle(std::move(name), std::move(files))));
}

// Read between two frames and not beside them, so that the game goes on in the same frame on every
// machine.
void Bundle::loadLater(const std::string& file, Delegate<void(Ref<Bundle>)> loaded) {
  // The path is captured by value, as the caller's may be gone by then. A failed load calls back
  // too, with an empty Ref.
  MainThread::post([file, loaded = std::move(loaded)] { loaded(load(file)); });
}

void* Bundle::load(const std::string& name, const Type& type) { return assets_->load(name, type); }
std::vector<Object*> Bundle::loadAll() { return assets_->loadAll(); }

std::vector<std::string> Bundle::names() const {
  std::vector<std::string> all = assets_->paths();
  for (std::string& path : all) path = text::lower(path);
  return all;
}

void Bundle::unloadWithAssets() {
  assets_->unloadAll();
  unload();
}

std::string Bundle::pack(const std::string& folder) {
  return AssetFiles::pack(*AssetFiles::folder(folder));
}
