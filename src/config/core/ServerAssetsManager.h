// Loose files that the server publishes beside the tables. Their list is a table; the files that
// are missing or have changed are downloaded one after the other while the login goes on.
#pragma once

#include "config/core/BaseConf.h"

class Routine;

namespace Conf {

class ServerAssetsManager : public BaseConf<ServerAssetsManager> {
 public:
  struct FileAssets {
    std::string fileName;  // below the folder for the game's data; comes from outside: check it
    std::string fileUrl;
    std::string md5;
    DESCRIBED(FileAssets)
  };

  void LoadAssets(Component* runner, const Action& onDone) override;
  void ParseServerConf(const std::string& bts) override;
  void OnLoadAssetsComplete() override;

  // Copies the files that came with the program to the folder for the game's data, once.
  static Routine ExtractResourcesToLocal();

 private:
  static constexpr const char* CFG_KEY = "cnf_client_file_assets";
  static constexpr const char* DEF_DIR = "BuildServerAssets";

  bool IsAssetNeedUpdata(const std::string& key, const std::string& md5);  // always: it is a list
  void LoadLocalFileAssetsFromFile();
  bool IsFileNeedDownload(const FileAssets& file) const;
  bool MayWrite(const std::string& name) const;
  Routine LoadAndSaveAssets(float delay);
  bool KeepInList(const FileAssets& file);

  Ref<Component> mRunner;
  std::vector<FileAssets> mLocalCnfs;  // what servers have sent
  std::vector<FileAssets> mFileCnfs;   // what should be
  DESCRIBED(ServerAssetsManager)
};

}  // namespace Conf
