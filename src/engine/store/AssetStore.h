// The assets of one place, a folder or an archive. It finds the file that belongs to a name and a
// kind of asset, reads it once and remembers what it has made of it. Behind Resources and Bundle.
//
//   kind                     files
//   Node, component class    templates/<name>.json
//   Texture                  pictures/<name>.png, .jpg
//   SoundClip                sounds/<name>.ogg, .wav, .mp3, .flac
//   TextAsset                data/<name>, data/<name>.txt, .bytes; or any path
//   every other asset class  data/<name>.json: its described fields, and "is" for the class
#pragma once

#include "engine/object/Asset.h"
#include "engine/store/AssetFiles.h"

class AssetStore {
 public:
  explicit AssetStore(std::unique_ptr<AssetFiles> files);
  ~AssetStore();  // what was loaded stays

  const AssetFiles& files() const { return *files_; }

  // By name, or by the path of its file. None when missing or of another type; the pointer is one
  // to that type.
  void* load(const std::string& name, const Type& type);
  // What a file of this place refers to: its own asset, else one that comes with the program.
  Object* refer(const std::string& name, const Type& type);
  std::vector<std::string> paths() const;  // of all assets, in the order of their files
  std::vector<Object*> loadAll();
  void unloadAll();

 private:
  struct Kind;
  static const std::vector<Kind>& kinds();
  static std::vector<const Kind*> kindsOf(const Type& wanted);

  Object* find(const std::string& name, const Type& type);
  Ref<Asset> find(const Kind& kind, const std::string& name, const Type& type);
  Ref<Asset> read(const Kind& kind, const std::string& path, const Type& type);
  Ref<Asset> readData(const std::string& path, const Type& type);
  void remember(const std::string& path, const Ref<Asset>& asset);

  std::unique_ptr<AssetFiles> files_;
  Dictionary<std::string, Ref<Asset>> loaded_;  // by lower-case path
  std::set<std::string> loading_;               // to notice what refers to itself
};
