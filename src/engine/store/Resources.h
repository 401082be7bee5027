// What comes with the program, loaded by path and kind when it is first asked for:
//
//   Resources::load<Node>("PLIXBuildings/PLIX_BID_Wall")   // a template, to be instantiated
//   Resources::load<Texture>("Maps/Home")
//
// The same path gives the same object until that is unloaded. What is missing, or of another kind,
// is none, and is looked for again at the next call.
#pragma once

#include "engine/object/Asset.h"

class AssetStore;

class Resources {
 public:
  // T is Node, a component class (that component of the template's top node), or a kind of asset.
  template <class T>
  static T* load(const std::string& path) {
    return static_cast<T*>(load(path, typeOf<T>()));
  }
  static void* load(const std::string& path, const Type& type);

  static AssetStore& store();  // for the engine's own loaders
};
