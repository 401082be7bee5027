/*
 * Works as a chain of states that ends in onFrame. StartGameResCheck unpacks the packaged files
 * when the marker does not hold the running version, then either finishes or asks for the two
 * lists. The arrival of files.txt queues the files whose MD5 differs, and the last of those to
 * arrive has everything in mNew written to the folder. Downloads report to OnFileDownloadFinished,
 * where mState decides what a result means. Nothing fetched reaches the folder before
 * ReplaceFiles.
 */
#include "scripting/SkrelGameUpdater.h"

#include "engine/device/App.h"
#include "engine/object/Node.h"
#include "engine/store/Files.h"
#include "engine/time/Routine.h"
#include "scripting/AppConst.h"
#include "scripting/SignedScripts.h"

using ZVTools::FileDownloadManager;

namespace SkrelFramework {

DESCRIBE(MsgLoadRes) { FIELDS(message, progress, isDone); }

DESCRIBE(SkrelGameUpdater, Component, ZVTools::IFileDownload) {}

namespace {

// Each line is "<name>|<MD5>".
std::vector<std::pair<std::string, std::string>> entries(const std::string& list) {
  // "ui/Main.lua|9f3c" gives the name "ui/Main.lua" and the digest "9f3c"; a line without a bar
  // gives an empty digest. Only the name is trimmed here, so who compares the digest must trim it.
  std::vector<std::pair<std::string, std::string>> all;
  for (const std::string& line : text::split(list, '\n')) {
    const std::size_t bar = line.find('|');
    const std::string name = text::trim(std::string_view(line).substr(0, bar));
    if (!name.empty()) all.emplace_back(name, bar == std::string::npos ? "" : line.substr(bar + 1));
  }
  return all;
}

}  // namespace

void SkrelGameUpdater::StartGameResCheck(const NoticeDlg& dlg, int isUpdate) {
  mNoticeDlg = dlg;
  mIsUpdate = isUpdate;
  Init();
}

void SkrelGameUpdater::Init() {
  mData = std::make_shared<MsgLoadRes>();
  node().survivesScenes = true;
  App::keepAwake(true);
  CheckExtractResource();
}

bool SkrelGameUpdater::IsExtractDataNewest() const {
  // A missing marker compares unequal to the version and so leads to unpacking. The path is joined
  // without a slash, so it has to end with one.
  return Files::read(AppConst::AppPersistentDataPath() + cExName) == App::info().version;
}

void SkrelGameUpdater::CheckExtractResource() {
  // The cast gives both branches the type void, which the conditional operator needs here.
  IsExtractDataNewest() ? InitDownloadFileList() : static_cast<void>(run(Extract()));
}

Routine SkrelGameUpdater::Extract() {
  const std::string folder = AppConst::AppPersistentDataPath();
  // This takes the marker away as well, so a start that breaks off below finds none next time.
  Files::removeFolder(folder);
  NotifyGameMessage(std::string("正在解包文件:>") + cListName, 0.01f);
  for (const char* const list : {cListName, SignedScripts::listName}) ExtractFile(list);
  co_await endOfFrame();
  const auto files = entries(Files::read(folder + cListName).value_or(""));
  for (std::size_t i = 0; i < files.size(); ++i) {
    const std::string& name = files[i].first;
    // The share counts the files before this one: the third of four shows 2 / 4 = 0.5.
    NotifyGameMessage("正在解包文件:>" + name,
                      static_cast<float>(i) / static_cast<float>(files.size()));
    if (!ExtractFile(name)) Log::error("the program comes without the script file {}", name);
    co_await endOfFrame();
  }
  // Last, so that an interrupted start begins again.
  Files::write(folder + cExName, App::info().version);
  NotifyGameMessage("解包完成!!!", 1);
  co_await seconds(0.1f);
  InitDownloadFileList();
}

bool SkrelGameUpdater::ExtractFile(const std::string& name) {
  const std::optional<std::string> bytes = Files::read(Files::inside(Files::packaged(), name));
  if (bytes) Files::write(AppConst::AppPersistentDataPath() + name, *bytes);
  return bytes.has_value();
}

void SkrelGameUpdater::InitDownloadFileList() {
  // Without an update the unpacked scripts are final, and the next frame reports the end.
  if (mIsUpdate <= 0) {
    mState = DLSk::Done;
    return;
  }
  downloadFiles.clear();
  mNew.clear();
  InitWebUrl(*AppConst::WebUrl);
}

void SkrelGameUpdater::InitWebUrl(const std::string& url) {
  mState = DLSk::LoadFiles;
  // The signed list is asked for first because files.txt is itself checked against it; if
  // files.txt came first, the update would fail.
  for (const char* const list : {SignedScripts::listName, cListName})
    FileDownloadManager::Instance()->AddFile(url + list, this, list);
}

void SkrelGameUpdater::OnFileDownloadFinished(const std::string& fName,
                                              const std::optional<std::string>& /*text*/,
                                              const std::optional<std::string>& bts,
                                              const Value& args) {
  // Results that come in after a failure or after the end are dropped here.
  if (mState != DLSk::LoadFiles && mState != DLSk::Wait) return;
  const std::string name = args.text();
  const std::string folder = AppConst::AppPersistentDataPath();
  if (bts && name == SignedScripts::listName)
    mSigned = std::make_shared<SignedScripts>(folder, *bts);
  // The signed list needs no entry in itself: that it is not empty shows that its signature held.
  // Other files, files.txt included, must match their digest.
  const bool sound = bts && mSigned && !mSigned->empty() &&
                     (name == SignedScripts::listName || mSigned->holds(name, *bts));
  if (!sound) return Fail(fName);
  mNew[name] = *bts;
  if (mState == DLSk::Wait) {
    TakeFile(fName);
  } else if (name == cListName) {
    InitDownloadFiles(*bts);
  }
}

void SkrelGameUpdater::InitDownloadFiles(const std::string& list) {
  const std::string folder = AppConst::AppPersistentDataPath();
  for (const auto& [name, digest] : entries(list)) {
    const std::string url = *AppConst::WebUrl + name, file = Files::inside(folder, name);
    const bool known = Files::exists(file) && AppConst::md5file(file) == text::trim(digest);
    // Skipped are names without a usable path, files that are already the same, the two lists, and
    // repeated lines. A file queued twice would fill only one place in mNew, and TakeFile would
    // wait for a count that never comes.
    if (file.empty() || known || mNew.contains(name) || std::ranges::count(downloadFiles, url) > 0)
      continue;
    downloadFiles.push_back(url);
    FileDownloadManager::Instance()->AddFile(url, this, name);
  }
  mState = DLSk::Wait;
  // With nothing to fetch, the two new lists are still written.
  if (downloadFiles.empty()) ReplaceFiles();
}

void SkrelGameUpdater::TakeFile(const std::string& url) {
  const auto wanted = static_cast<int>(downloadFiles.size());
  // With three files wanted, the first makes mNew hold 3 entries, so arrived is 1 and the progress
  // 0 / 3. The third shows 2 / 3, and the full 1 comes from onFrame.
  const int arrived = mNew.size() - 2;  // besides the lists
  if (arrived == wanted) ReplaceFiles();
  NotifyGameMessage("downloading>>" + url,
                    static_cast<float>(arrived - 1) / static_cast<float>(wanted));
}

// Old files beside new ones are of no use: where this is interrupted, the next start unpacks those
// of the program again.
void SkrelGameUpdater::ReplaceFiles() {
  const std::string folder = AppConst::AppPersistentDataPath();
  // The marker goes before the first write and returns only if all writes succeed. A failed one
  // does not stop the others, but leaves the marker off.
  Files::remove(folder + cExName);
  bool complete = true;
  for (const auto& [name, bytes] : mNew) complete &= Files::write(folder + name, bytes);
  if (complete) Files::write(folder + cExName, App::info().version);
  mNew.clear();
  mState = DLSk::Done;
}

// The scripts stay as they are.
void SkrelGameUpdater::Fail(const std::string& url) {
  mState = DLSk::Error;
  mData->message = "Load File failed, " + url;
  Log::error("the scripts are not brought up to date: {}", mData->message);
  // What arrived before the failure is discarded too, so a partial set is not written.
  mNew.clear();
  for (const std::string& file : downloadFiles) FileDownloadManager::Instance()->DeleteFile(file);
}

void SkrelGameUpdater::onFrame() {
  if (mState != DLSk::Done && mState != DLSk::Error) return;
  if (mState == DLSk::Done) mData->message = "更新完成!!";
  // The state is reset before the notice, so the end is told once and a state set by the listener
  // is kept.
  mState = DLSk::None;
  mData->isDone = true;
  NotifyGameMessage(mData->message, 1);
}

void SkrelGameUpdater::NotifyGameMessage(const std::string& message, float progress) {
  mData->message = message;
  mData->progress = progress;
  mNoticeDlg(*mData);
}

}  // namespace SkrelFramework
