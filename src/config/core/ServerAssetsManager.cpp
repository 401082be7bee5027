/*
 * Brings the files that the server lists into the data folder and skips those that are unchanged.
 * LoadAssets reads the stored list and starts the load of the table; ParseServerConf takes in the
 * new list, and OnLoadAssetsComplete starts the routine that compares, downloads and stores.
 * mLocalCnfs records what came from a server. It decides both what is up to date and what may be
 * overwritten, so an entry is stored before its file. ExtractResourcesToLocal stands apart and
 * copies the packaged files.
 */
#include "config/core/ServerAssetsManager.h"

#include <filesystem>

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

// What the game itself keeps of the player: who he is, his settings and secrets. None may be there
// yet, and a server must not put its own in the place.
bool isOwnFile(const std::string& name) {
  // Normalised first, so that "a/../UDID" is recognised as "UDID". Names are matched by their
  // beginning: "secrets." covers "secrets.json" too.
  const std::string plain = std::filesystem::path(name).lexically_normal().string();
  constexpr std::string_view starts[] = {"UDID", "device.key", "settings.json", "secrets.",
                                         listFile};
  return std::ranges::any_of(starts, [&](auto start) { return plain.starts_with(start); });
}

}  // namespace

void ServerAssetsManager::LoadAssets(Component* runner, const Action& onDone) {
  mDlg = onDone;
  mRunner = runner;
  // Has to come before the downloads: with an empty list, files sent earlier would pass for the
  // game's own and be refused.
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
  const std::optional<std::string> bts = Files::readTwice(Files::inside(Files::data(), listFile));
  if (!bts) return;
  try {
    // When decoding throws, the list stays as it was and the load goes on.
    mLocalCnfs = ReadList<std::vector<FileAssets>>(DecodeRows(*bts));
  } catch (const std::exception& error) {
    Log::error("Load local file failed! please check it! {}", error.what());
  }
}

static bool hasDigest(const std::string& body, const std::string& md5) {
  return text::equalsIgnoringCase(codec::md5Text(body), md5);
}

bool ServerAssetsManager::IsFileNeedDownload(const FileAssets& file) const {
  const bool known = std::ranges::any_of(mLocalCnfs, [&](const FileAssets& local) {
    return local.fileName == file.fileName && text::equalsIgnoringCase(local.md5, file.md5);
  });
  // The file is read only when the list names it with the same md5; otherwise a download is due
  // anyway.
  const auto kept = known ? Files::read(Files::inside(Files::data(), file.fileName)) : std::nullopt;
  return !kept || !hasDigest(*kept, file.md5);  // it may have been damaged since
}

// A server replaces nothing but what a server has sent.
bool ServerAssetsManager::MayWrite(const std::string& name) const {
  const std::string target = Files::inside(Files::data(), name);
  if (target.empty()) return false;
  const bool sent = std::ranges::find(mLocalCnfs, name, &FileAssets::fileName) != mLocalCnfs.end();
  const bool isFree = sent || !Files::exists(target);
  if (!isOwnFile(name) && isFree && !Files::folderExists(target)) return true;
  Log::error("the server's file {:?} is refused: the game has one of its own there", name);
  return false;
}

Routine ServerAssetsManager::LoadAndSaveAssets(float delay) {
  // Works on a copy, since a new load may replace mFileCnfs while the routine waits.
  for (const FileAssets& file : std::vector<FileAssets>(mFileCnfs)) {
    // Files that need no download wait too: 50 of them at 0.2 take about 10 seconds.
    co_await seconds(delay);
    if (!IsFileNeedDownload(file) || !MayWrite(file.fileName)) continue;
    const std::shared_ptr<WebRequest> web = WebRequest::get(file.fileUrl);
    web->send();
    co_await web->finished();
    // The list is untouched here, so the next load tries this file again.
    if (web->failed()) continue;
    if (!hasDigest(web->body(), file.md5)) {
      Log::error("the server's file {:?} is refused: it is not the one that its list names",
                 file.fileName);
      continue;
    }
    // Listed first: a file that is there and not in the list would count as the game's own.
    if (KeepInList(file)) Files::write(Files::inside(Files::data(), file.fileName), web->body());
  }
}

// True only when the list has been written. If the file itself is not written after that,
// IsFileNeedDownload finds it missing or with another digest, and the next load fetches it again.
bool ServerAssetsManager::KeepInList(const FileAssets& file) {
  // The old entry goes first, so that a name stands in the list once, with its latest md5.
  std::erase_if(mLocalCnfs, [&](const auto& other) { return other.fileName == file.fileName; });
  mLocalCnfs.push_back(file);
  const JsonList rows = JsonDataReflector::Instance()->getArrayFromGenericObject(mLocalCnfs);
  return Files::writeTwice(Files::inside(Files::data(), listFile),
                           ZVSnsProxy::CompressString(ZVSnsProxy::jsonEncode(rows)));
}

Routine ServerAssetsManager::ExtractResourcesToLocal() {
  const std::string source = Files::packaged() + "/" + DEF_DIR;
  const std::string target = Files::data() + "/" + DEF_DIR;
  // The list in the target marks a finished copy, because it is written last; a copy that was
  // interrupted starts over.
  if (Files::exists(Files::inside(target, listFile))) co_return;
  const std::optional<std::string> list = Files::read(Files::inside(source, listFile));
  if (!list) co_return;
  const auto files =
      JsonDataReflector::Instance()->getCustomGenericObjectFromArray<std::vector<FileAssets>>(
          VqJson::RuntimeJSON::jsonDecode(*list));
  for (const FileAssets& file : files) {
    const std::optional<std::string> bytes = Files::read(Files::inside(source, file.fileName));
    if (bytes) Files::write(Files::inside(target, file.fileName), *bytes);
    // Spreads the copying over frames, one file in each.
    co_await nextFrame();
  }
  Files::write(Files::inside(target, listFile), *list);
}

DESCRIBE(ServerAssetsManager::FileAssets) { FIELDS(fileName, fileUrl, md5); }

}  // namespace Conf
