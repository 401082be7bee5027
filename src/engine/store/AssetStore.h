// The assets of one place, a folder or an archive. It finds the file that belongs to a name and a
// kind of asset, reads it once and remembers what it has made of it. Behind Resources and Bundle.
#pragma once

#include "engine/object/Asset.h"

// Named files: those below a folder, or those of an archive in memory. Names are found in any case.
class AssetFiles {
 public:
  virtual ~AssetFiles() = default;
  virtual std::vector<std::string> names() const = 0;           // in their own order
  virtual std::string find(const std::string& name) const = 0;  // as it is spelled; or empty
  virtual std::string read(const std::string& name) const = 0;

  static std::unique_ptr<AssetFiles> folder(std::string path);
  // None, and a log line that names the origin, when the archive is broken.
  static std::unique_ptr<AssetFiles> archive(std::string bytes, const std::string& origin);
  static std::string pack(const AssetFiles& files);  // into an archive
};

class AssetStore {
 public:
  explicit AssetStore(std::unique_ptr<AssetFiles> files);

  void* load(const std::string& name, const Type& type);
  std::vector<Object*> loadAll();
  void unloadAll();
  const AssetFiles& files() const { return *files_; }

 private:
  std::unique_ptr<AssetFiles> files_;
  Dictionary<std::string, Ref<Asset>> loaded_;  // by the name of their file
};
