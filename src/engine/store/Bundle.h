// An archive of named assets that is loaded as a whole, often after a download. While developing, a
// folder of the bundle's name serves as well. Whoever loads a bundle owns it and unloads it.
#pragma once

#include "engine/object/Asset.h"

class AssetFiles;
class AssetStore;

class Bundle : public Asset {
 public:
  ~Bundle() override;

  // The file of the bundle with that name: in lower case, with its ending. A name that leaves the
  // folder gives one log line and the empty name, which no file has.
  static std::string file(const std::string& folder, const std::string& name);
  static bool exists(const std::string& file);

  // None when the file is missing, or broken, which is logged.
  static Ref<Bundle> load(const std::string& file);
  static Ref<Bundle> fromBytes(std::string name, std::string bytes);
  // Calls back once in a later frame.
  static void loadLater(const std::string& file, Delegate<void(Ref<Bundle>)> loaded);

  // An asset by its name, in any case, or by its path; none when missing. T is as for Resources.
  template <class T>
  T* load(const std::string& name) {
    return static_cast<T*>(load(name, typeOf<T>()));
  }
  void* load(const std::string& name, const Type& type);
  // Everything in it, in its own order: templates as Node.
  std::vector<Object*> loadAll();
  // Paths of its assets in its own order, in lower case.
  std::vector<std::string> names() const;

  // After unload() what was loaded from it stays usable; this takes that along.
  void unloadWithAssets();

  // The archive of all files in and below a folder.
  static std::string pack(const std::string& folder);

 private:
  Bundle(std::string bundleName, std::unique_ptr<AssetFiles> files);
  static Ref<Bundle> open(std::string name, std::unique_ptr<AssetFiles> files);

  std::unique_ptr<AssetStore> assets_;
  DESCRIBED(Bundle)
};
