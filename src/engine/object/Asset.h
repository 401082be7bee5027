// What is loaded or made once and shown in many places: textures, atlases, fonts, clips, sounds,
// templates. The engine owns it; everybody else holds a Ref, which reads as none once it is
// unloaded.
#pragma once

#include "engine/reflect/Type.h"

class Asset : public Object {
 public:
  std::string name;

  // Hands a new asset to the engine.
  template <class T>
  static Ref<T> own(std::unique_ptr<T> asset) {
    T* const kept = asset.get();
    keep(std::move(asset));
    return kept;
  }
  // Every Ref to it reads as none from here on.
  void unload();
  // Unloads all assets to which no Ref remains. Costly: on request only.
  static void unloadUnused();
  // Refs in the engine's own lists, which do not count there: they are for finding the asset again.
  int listed = 0;

 private:
  static void keep(std::unique_ptr<Asset> asset);
  DESCRIBED(Asset)
};
