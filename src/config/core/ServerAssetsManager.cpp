#include "config/core/ServerAssetsManager.h"

#include "config/core/ConfKeysManager.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/store/Codecs.h"
#include "engine/store/Files.h"
#include "engine/time/Routine.h"
#include "engine/web/WebRequest.h"
#include "net/requests/ZVSnsProxy.h"

namespace Conf {

using VqJson::JsonDataReflector;

DESCRIBE(ServerAssetsManager, Conf::AConf) {}

namespace {

constexpr const char* listFile = "cnf_client_file_assets.quv";

}  // namespace

void ServerAssetsManager::LoadAssets(Component* runner, const Action& onDone) {
  mDlg = onDone;
  mRunner = runner;
  LoadLocalFileAssetsFromFile();
  LoadAssetsWithKey(runner, {this, &ServerAssetsManager::IsAssetNeedUpdata},
                    {ConfKeysManager::Instance(), &ConfKeysManager::GetUrl}, CFG_KEY);
}

void ServerAssetsManager::ParseServerConf(const std::string& bts) {
  mFileCnfs = ReadList<std::vector<FileAssets>>(DecodeRows(bts));
}

void ServerAssetsManager::OnLoadAssetsComplete() {
  BaseConf::OnLoadAssetsComplete();
  if (mRunner) mRunner->run(LoadAndSaveAssets(0.2f));
}

bool ServerAssetsManager::IsAssetNeedUpdata(const std::string& /*key*/,
                                            const std::string& /*md5*/) {
  return true;
}

void ServerAssetsManager::LoadLocalFileAssetsFromFile() {
  const std::optional<std::string> bts = Files::read(Files::inside(Files::data(), listFile));
  if (!bts) return;
  try {
    mLocalCnfs = ReadList<std::vector<FileAssets>>(DecodeRows(*bts));
  } catch (const std::exception& error) {
    Log::error("Load local file failed! please check it! {}", error.what());
  }
}

bool ServerAssetsManager::IsFileNeedDownload(const FileAssets& file) const {
  const bool known = std::ranges::any_of(mLocalCnfs, [&](const FileAssets& local) {
    return local.fileName == file.fileName && local.md5 == file.md5;
  });
  const auto kept = known ? Files::read(Files::inside(Files::data(), file.fileName)) : std::nullopt;
  return !kept || codec::md5Text(*kept) != file.md5;  // it may have been damaged since
}

// The local list names what is here, so that the next login asks for the rest alone.
Routine ServerAssetsManager::LoadAndSaveAssets(float delay) {
  std::vector<FileAssets> present;
  for (const FileAssets& file : std::vector<FileAssets>(mFileCnfs)) {
    co_await seconds(delay);
    if (IsFileNeedDownload(file)) {
      const std::string target = Files::inside(Files::data(), file.fileName);
      if (target.empty()) continue;
      const std::shared_ptr<WebRequest> web = WebRequest::get(file.fileUrl);
      web->send();
      co_await web->finished();
      if (web->failed() || codec::md5Text(web->body()) != file.md5) continue;
      if (!Files::write(target, web->body())) continue;
    }
    present.push_back(file);
  }
  const JsonList rows = JsonDataReflector::Instance()->getArrayFromGenericObject(present);
  Files::write(Files::inside(Files::data(), listFile),
               ZVSnsProxy::CompressString(ZVSnsProxy::jsonEncode(rows)));
  mLocalCnfs = present;
}

Routine ServerAssetsManager::ExtractResourcesToLocal() {
  const std::string source = Files::packaged() + "/" + DEF_DIR;
  const std::string target = Files::data() + "/" + DEF_DIR;
  if (Files::exists(Files::inside(target, listFile))) co_return;
  const std::optional<std::string> list = Files::read(Files::inside(source, listFile));
  if (!list) co_return;
  const auto files =
      JsonDataReflector::Instance()->getCustomGenericObjectFromArray<std::vector<FileAssets>>(
          VqJson::RuntimeJSON::jsonDecode(*list));
  for (const FileAssets& file : files) {
    const std::optional<std::string> bytes = Files::read(Files::inside(source, file.fileName));
    if (bytes) Files::write(Files::inside(target, file.fileName), *bytes);
    co_await nextFrame();
  }
  Files::write(Files::inside(target, listFile), *list);
}

DESCRIBE(ServerAssetsManager::FileAssets) { FIELDS(fileName, fileUrl, md5); }

}  // namespace Conf
