/*
 * Brings the bytes of a game-data table from the cache or the server to its manager and ends the
 * load in the same way whether or not that worked. LoadAssetsWithKey tries memory and the cache
 * file first; Download follows when the index calls for it or the cached bytes cannot be parsed.
 * Both ways meet in Accept, which parses at once or, in a lazy manager, keeps the bytes for
 * CheckLazyLoad. Complete and Fail update the error of the key before they run the callback
 * through OnLoadAssetsComplete, so LoadError already gives the new state inside it.
 */
#include "config/core/AConf.h"

#include "config/core/ConfKeysManager.h"
#include "config/core/TableFile.h"
#include "engine/store/Codecs.h"
#include "engine/store/Files.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"

namespace Conf {

DESCRIBE(AConf, ZVTools::IFileDownload) {}
DESCRIBE(IParseServerEx) {}

namespace {

Static<std::string> channelFolder;  // ends with "/"

}  // namespace

void AConf::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) {
  throw std::logic_error("I am a interface, please override me!");
}

void AConf::Init() {
  // While this is false, LoadAssetsWithKey does not take its shortcut and accepts even unchanged
  // bytes again.
  mLoaded = false;
  mLazyInit = false;
  mCodeMd5.clear();
}

void AConf::ParseServerConf(const std::string& /*bts*/) {}

void AConf::OnLoadAssetsComplete() {
  // The callback is taken out before it runs, so that one which starts another load can leave its
  // own completion here.
  std::exchange(mDlg, nullptr)();
  mLoaded = true;
}

void AConf::ReadyInit(const std::string& /*key*/) { Init(); }

void AConf::LoadReserveAssets() {
  if (!mOnlineKey.empty()) LoadAssetsWithKey(nullptr, mOnlineKey);
}

std::string AConf::LoadError() const {
  for (const auto& [key, failure] : mErrors)
    return fmt::format("Table {}: {}", key, failure.reason);
  return "";
}

bool AConf::HasFailed() const {
  for (const auto& [key, failure] : mErrors) {
    // An unlisted or unreadable table has passes false and does not count.
    if (key == LocalUrl || failure.passes) return true;
  }
  return false;
}

void AConf::LoadAssetsWithKey(Component* runner, const std::string& key) {
  ConfKeysManager* index = ConfKeysManager::Instance();
  LoadAssetsWithKey(runner, {index, &ConfKeysManager::IsAssetNeedUpdata},
                    {index, &ConfKeysManager::GetUrl}, key);
}

void AConf::LoadAssetsWithKey(Component* /*runner*/, const DlgCheck& check, const DlgUrl& urlOf,
                              const std::string& key) {
  const std::optional<std::string> bts = GetBytesFromCached(key);
  const std::string md5 = bts ? codec::md5Text(*bts) : "";
  if (!check(key, md5) && bts) {
    // The rows in use already come from these bytes, so nothing is parsed. The copy in memory
    // goes, unless a lazy manager has yet to parse it.
    if (mLoaded && GetCodeMd5(key) == md5) {
      if (!lazyLoad || mLazyInit) ClearLocalCachedBts(key);
      return Complete(key);
    }
    mLoaded = false;
    ReadyInit(key);
    if (Accept(key, *bts, md5)) return Complete(key);
    // The cache file must go, or Fail would try the same unreadable bytes again as the former
    // table.
    Files::remove(FormatFile(key + SUFFIX_CFG));
  }
  const std::string url = urlOf(key);
  if (!url.empty()) return Download(url, key);
  ReadyInit(key);
  Fail(key, {"the server does not list it"});
}

void AConf::Download(const std::string& url, const std::string& key) {
  ReadyInit(key);
  ClearLocalCachedBts(key);
  mFailedDownloads = 0;
  ZVTools::FileDownloadManager::Instance()->AddFile(url, this, key);
}

void AConf::OnFileDownloadFinished(const std::string& url,
                                   const std::optional<std::string>& /*text*/,
                                   const std::optional<std::string>& bts, const Value& args) {
  const std::string key = args.text();
  if (!bts) {  // one failed attempt; the downloader tries again by itself
    // Only the last of the attempts ends the load; a report at the first would run the completion
    // too early.
    if (++mFailedDownloads >= ZVTools::FileDownloadManager::sDefaultRetryTimes)
      Fail(key, {"it could not be downloaded", true});
    return;
  }
  if (Accept(key, *bts, codec::md5Text(*bts))) {
    // Written only once accepted: until then Fail can fall back on the former file.
    SaveToLocalAssets(key + SUFFIX_CFG, *bts);
    Complete(key);
  } else if (mUnreadableKey == key) {
    Fail(key, {"what the server sends cannot be read"});
  } else {
    // Unreadable bytes are fetched a second time; if those fail too, this mark leads to the branch
    // above.
    mUnreadableKey = key;
    Download(url, key);
  }
}

// Parses the bytes, or keeps them for the first lookup.
bool AConf::Accept(const std::string& key, const std::string& bts, const std::string& md5) {
  // Nothing is checked here: a lazy manager learns only in CheckLazyLoad whether the bytes can be
  // read.
  if (lazyLoad) {
    SaveBytesToCached(key, bts);
    mLazyInit = false;
  } else {
    ClearLocalCachedBts(key);
    if (!Parse(key, bts)) return false;
  }
  SaveCodeMd5(key, md5);
  return true;
}

void AConf::Complete(const std::string& key) {
  mErrors.remove(key);
  mUnreadableKey.clear();
  OnLoadAssetsComplete();
  if (auto* several = dynamic_cast<IParseServerEx*>(this)) several->OnLoadAssetsCompleteWitKey(key);
}

void AConf::Fail(const std::string& key, const Failure& failure) {
  const std::optional<std::string> former = LoadLocalAssets(key + SUFFIX_CFG);
  const bool stays = former && Accept(key, *former, codec::md5Text(*former));
  Log::error("Table {}: {}{}", key, failure.reason, stays ? "; that of the last login stays" : "");
  mUnreadableKey.clear();
  mErrors[key] = failure;
  OnLoadAssetsComplete();
  if (auto* several = dynamic_cast<IParseServerEx*>(this)) several->OnLoadAssetsCompleteWitKey(key);
}

void AConf::CheckLazyLoad() {
  if (!lazyLoad || mLazyInit) return;
  // Set before parsing, so that a lookup made while parsing does not start it again.
  mLazyInit = true;
  const Dictionary<std::string, std::string> kept = std::exchange(mLocalBtsDict, {});
  for (const auto& [key, bts] : kept) {
    if (Parse(key, bts)) continue;
    Files::remove(FormatFile(key + SUFFIX_CFG));  // comes afresh at the next login
    mCodeMd5.remove(key);
  }
}

void AConf::InitForAnotherPlayer() {
  const PlayerData& player = ::player();
  const std::string present = fmt::format("{}/{}", player.SERVER_ID, player.GUID);
  // The first call always differs, because mPlayer starts empty and the new text holds at least
  // the slash.
  if (std::exchange(mPlayer, present) != present) Init();
}

std::shared_ptr<void> AConf::MakeView(
    const Type& type, const std::function<std::string(const std::string& key)>& textOf) {
  const std::shared_ptr<void> view = type.make();
  for (const Field& field : type.fields) {
    const std::string word = textOf(field.name);
    if (word.empty()) continue;
    const Value value = ConvertType(*field.type, Cell{.kind = Cell::Text, .text = word});
    if (value.isNone()) Log::warning("The setting {} cannot be \"{}\"", field.name, word);
    // A word that does not convert leaves the field as type.make set it.
    if (!value.isNone()) field.set(view.get(), value);
  }
  return view;
}

std::optional<std::string> AConf::GetBytesFromCached(const std::string& key) {
  if (mLocalFolder != *channelFolder) mLocalBtsDict.clear();  // of another server
  mLocalFolder = *channelFolder;
  if (const std::string* kept = mLocalBtsDict.find(key); kept && !kept->empty()) return *kept;
  std::optional<std::string> bts = LoadLocalAssets(key + SUFFIX_CFG);
  if (bts) SaveBytesToCached(key, *bts);
  return bts;
}

void AConf::SaveBytesToCached(const std::string& key, const std::string& bts) {
  mLocalBtsDict[key] = bts;
}

void AConf::ClearLocalCachedBts(const std::string& key) { mLocalBtsDict.remove(key); }

void AConf::SetChannelFolder(const std::string& dir) {
  // Both "s1" and "s1/" end in one slash, and an empty dir adds none to the one after the data
  // folder.
  const bool closed = dir.empty() || dir.ends_with('/');
  *channelFolder = Files::data() + "/" + dir + (closed ? "" : "/");
}

std::string AConf::FormatFile(const std::string& fileName) {
  return Files::inside(*channelFolder, fileName);
}

std::optional<std::string> AConf::LoadLocalAssets(const std::string& fileName) {
  return Files::read(FormatFile(fileName));
}

void AConf::SaveToLocalAssets(const std::string& fileName, const std::string& bts) {
  Files::write(FormatFile(fileName), bts);
}

}  // namespace Conf
