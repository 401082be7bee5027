/*
 * Holds the engine's assets in one map, keyed by each asset's own address, until unload takes one
 * out and destroys it.
 */
#include "engine/object/Asset.h"

DESCRIBE(Asset, Object) { FIELDS(name); }

namespace {
Static<std::unordered_map<const Asset*, std::unique_ptr<Asset>>> assets_;
}  // namespace

void Asset::keep(std::unique_ptr<Asset> asset) {
  const Asset* const key = asset.get();
  assets_->emplace(key, std::move(asset));
}

void Asset::unload() {
  const auto place = assets_->find(this);
  if (place == assets_->end()) return;
  endLife();
  const std::unique_ptr<Asset> removed = std::move(place->second);  // its end may unload others
  assets_->erase(place);
}

void Asset::unloadUnused() {
  // One asset may hold the last reference to another.
  for (bool again = true; again;) {
    std::vector<Asset*> unused;
    for (const auto& [key, asset] : *assets_) {
      // With listed at 2, a holders count of 3 means unused, while 4 means that somebody else
      // still holds a Ref.
      if (asset->life()->holders == 1 + asset->listed) unused.push_back(asset.get());
    }
    for (Asset* asset : unused) asset->unload();
    again = !unused.empty();
  }
}
