/*
 * Drives the first scene as a state machine that onFrame advances: wait for the channel, ask the
 * gateway, update the scripts, swap in newer atlases and fonts, then load "VersionCheck". The slow
 * steps answer through callbacks (OnFileDownloadFinished, OnUpdateNotice, OnAssetBundleLoaded),
 * which set mState or the preload index, and onFrame picks up from there. A failed gateway attempt
 * leads back to LoadGateway, and a reply with scripts switched off skips the update. The field
 * mWaitElapseTime serves two states in turn, counting up while the channel is awaited and down
 * between gateway attempts.
 */
#include "boot/start/LuaGateway.h"

#include "boot/start/ServerConfig.h"
#include "boot/start/VersionCheckEx.h"
#include "channels/aggregation/YiJieChannelId.h"
#include "channels/platform/PlatformFactory.h"
#include "core/json/RuntimeJSON.h"
#include "devtools/consoles/ZVRemoteConsole.h"
#include "engine/device/NativeBridge.h"
#include "engine/draw/Atlas.h"
#include "engine/draw/Font.h"
#include "engine/object/Scene.h"
#include "engine/store/Bundle.h"
#include "engine/store/Codecs.h"
#include "engine/store/Files.h"
#include "engine/store/Resources.h"
#include "engine/store/TextAsset.h"
#include "engine/time/Clock.h"
#include "engine/web/Form.h"
#include "engine/widgets/Widgets.h"
#include "game/player/StatisticsLog.h"
#include "l10n/LangConfManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AssetsHelper.h"
#include "scripting/AppConst.h"
#include "scripting/GatewayData.h"
#include "scripting/Player2PlayerProxy.h"
#include "scripting/QelCsProxy.h"
#include "scripting/SkrelGameUpdater.h"
#include "scripting/SkrelManager.h"
#include "strings/L.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/UISplashAndTitle.h"

namespace SkrelFramework {

DESCRIBE(LuaGateway, Component, ZVTools::IFileDownload) {
  PARTS(btnGo, txtVersion, txtWaiting, barBg, barVernier, goFeedBack, sdkBridge);
  STATICS(sGatewayText);
  HANDLERS(OnFeedbackClick, OnGoClick);
}

// Puts the state machine at its first step and hides what is not needed yet. Each widget is tested
// first, so a scene without one of them still starts. The site id is noted here, before a gateway
// reply can change the configuration.
void LuaGateway::onStart() {
  mStartTime = static_cast<int>(Clock::realNow());
  mState = LuaSk::WaitSdkInited;
  if (btnGo) btnGo->node().active(false);
  if (txtVersion) txtVersion->node().active(false);
  if (goFeedBack) goFeedBack->active(false);
  SetLanguage();
  *ServerConfig::SrcIntSiteId = ServerConfig::IntSiteID();
  ZVTools::ZVRemoteConsole::Init();
  QuvUI::UISplashAndTitle::Open();
  if (const Ref<QuvSP::PlatformFactory> channels = QuvSP::PlatformFactory::Instance()) {
    channels->SetUp();
  }
}

void LuaGateway::SetLanguage() {
  const ConfigData::Language language = Conf::LangConfManager::CurrentLanguage();
  Conf::LangConfManager::SetLanguage(language, false);
  QUVLocalization::L::SetLanguage(ConfigData::LanguageName[language], false);
  Conf::LangConfManager::Instance()->LoadBuiltInAssets();
}

void LuaGateway::onFrame() {
  switch (mState) {
    case LuaSk::WaitSdkInited:
      if (IsSdkInited()) mState = LuaSk::LoadGateway;
      break;
    // After a failure the countdown starts at 1 second. On the first pass it is 0, so the request
    // goes out at once.
    case LuaSk::LoadGateway:
      mWaitElapseTime -= Clock::frameTime();
      if (mWaitElapseTime > 0) break;
      // Set before the request, because the answer sets mState itself and must not be overwritten.
      // With no gateway address the state stays here, where onFrame does nothing, so the message
      // remains and no further attempt follows.
      mState = LuaSk::WaitGateway;
      if (!LoadGamewayFile(this) && txtWaiting) {
        txtWaiting->text("This game knows no server. Start it with ./play, or with --gateway.");
      }
      break;
    case LuaSk::StartLua:
      // Moved on before the updater starts, so that a notice of completion has the last word on
      // the state and the updater is added only once.
      mState = LuaSk::WaitLuaUpdating;
      StartLuaUpdate();
      break;
    // Atlases come first and fonts after them in one list, which UpdateNextAsset walks by
    // mPreloadIdx. Without PrefabAssets the list stays empty and the next state ends at once.
    case LuaSk::SetPreloadAssets:
      mState = LuaSk::UpdateAssets;
      if (const PrefabAssets* assets = PrefabAssets::Instance()) {
        mPreloadAssets.assign(assets->builtinAtlases.begin(), assets->builtinAtlases.end());
        mPreloadAssets.insert(mPreloadAssets.end(), assets->builtinFonts.begin(),
                              assets->builtinFonts.end());
      }
      break;
    case LuaSk::UpdateAssets:
      UpdateNextAsset();
      break;
    case LuaSk::Done:
      // Cleared first so that these steps run once, even if frames go on while the next scene
      // loads. Patches go in before the script proxies are set up.
      mState = LuaSk::None;
      if (QuvLua::QelCsProxy::Instance()->UsePatcho()) LoadPatches();
      QuvLua::QelCsProxy::Instance()->InitLuaProxy();
      QuvLua::Player2PlayerProxy::Instance()->Init();
      Scene::load("VersionCheck");
      break;
    default:
      break;
  }
  // Both times are cut to whole seconds and the test is "greater than", so the node appears when
  // the difference reaches 16.
  const int elapsed = static_cast<int>(Clock::realNow()) - mStartTime;
  if (goFeedBack && elapsed > MinTolerateTime) goFeedBack->active(true);
}

// Only one channel has to be waited for. It is asked once per second.
bool LuaGateway::IsSdkInited() {
  // Other channels pass at once. For this one the frame times add up to a second between
  // questions: frames of 0.4 s give 0.4, 0.8, 1.2, then it asks and carries 0.2 over.
  if (ServerConfig::ChannelId() != YiJieChannelId::HuaWei) return true;
  mWaitElapseTime += Clock::frameTime();
  if (mWaitElapseTime < 1) return false;
  mWaitElapseTime -= 1;
  if (!NativeBridge::has(sdkBridge)) return false;
  if (!NativeBridge::call(sdkBridge, "IsSdkInited").as<bool>()) return false;
  // LoadGateway counts the same field down, so a remainder left here would delay the first
  // request.
  mWaitElapseTime = 0;
  return true;
}

// Reads the version straight from the running configuration, so one must be there. LoadGamewayFile
// checks that before it builds the form.
std::shared_ptr<Form> LuaGateway::GatewayForm() {
  const auto form = std::make_shared<Form>();
  form->add("plat", "android")
      .add("site_id", ServerConfig::IntSiteID())
      .add("ver", AssetsHelper::Instance()->SvConfig()->platformCf.bundleVersion);
  return form;
}

bool LuaGateway::LoadGamewayFile(ZVTools::IFileDownload* listener) {
  const ServerConfig* const config = AssetsHelper::Instance()->SvConfig();
  if (!config || config->gateway.empty()) {
    Log::error("no gateway address: name one with --gateway or in data/ServerConfig.json");
    return false;
  }
  // One attempt: who asks decides how to go on.
  ZVTools::FileDownloadManager::Instance()->AddFile(config->gateway, GatewayForm(), std::nullopt,
                                                    listener, "gateway", 1);
  return true;
}

// Three things count as failure: no text, a reply that TakeReply turns down, and an exception
// while it is read. Each puts the message on the screen and sets up another attempt in a second,
// but only the first is logged, or a long outage would fill the log with a line per attempt.
void LuaGateway::OnFileDownloadFinished(const std::string& fName,
                                        const std::optional<std::string>& text,
                                        const std::optional<std::string>& /*bts*/,
                                        const Value& /*args*/) {
  std::string why;
  try {
    if (text && TakeReply(*text)) return;
  } catch (const std::exception& error) {
    why = fmt::format(": {}", error.what());
  }
  if (!std::exchange(mIsTold, true)) Log::error("Load gateway failed! {}{}", fName, why);
  if (txtWaiting) txtWaiting->text(Conf::LangMappingKeys::VC_MSG_FAILD_CHECK_VERSION());
  mWaitElapseTime = 1;
  mState = LuaSk::LoadGateway;
}

// A gateway that refuses is asked again, unless the game knows its backend from elsewhere.
bool LuaGateway::TakeReply(const std::string& text) {
  const JsonValue reply = VqJson::RuntimeJSON::jsonDecode(text);
  if (!reply.map()) return false;
  VersionCheckEx::ReplaceServerConfig(reply.as<std::shared_ptr<JsonMap>>());
  if (AssetsHelper::Instance()->SvConfig()->snsCf.snsUrl.empty()) return false;
  SetGatewayData(text);
  return true;
}

void LuaGateway::SetGatewayData(const std::string& text) {
  *sGatewayText = text;
  // InitGateway has to come first, since IsLuaOnline and GateData are asked about the reply just
  // handed over. mData is filled only when scripts are on, and StartLuaUpdate, which reads it, is
  // reached only by that branch.
  QuvLua::QelCsProxy* const scripts = QuvLua::QelCsProxy::Instance();
  scripts->InitGateway(text);
  if (scripts->IsLuaOnline()) {
    mData = scripts->GateData();
    *AppConst::WebUrl = mData->LuaWebUrl;
    mState = LuaSk::StartLua;
  } else {
    mState = LuaSk::SetPreloadAssets;
  }
}

void LuaGateway::StartLuaUpdate() {
  // The updater sits on the manager's node, not on this one, and reports back through
  // OnUpdateNotice.
  auto* const updater = SkrelManager::Instance()->node().add<SkrelGameUpdater>();
  updater->StartGameResCheck({this, &LuaGateway::OnUpdateNotice}, mData->LuaUpdateMode);
}

// Completion is handled before the bars are looked at, so a scene without them still moves on. The
// script environment is started before the state changes.
void LuaGateway::OnUpdateNotice(MsgLoadRes& notice) {
  if (notice.isDone) {
    SkrelManager::Instance()->InitLuaEnv();
    mState = LuaSk::SetPreloadAssets;
    return;
  }
  if (!barBg || !barVernier) return;
  barBg->node().parent()->active(true);
  barVernier->node().parent()->active(true);
  // The lower bound keeps a sliver of the bar visible. With a background scale of 400, progress
  // 0.25 gives 100 and progress 0 gives 4. The notice is a reference, so its sender sees the
  // clamped value too.
  notice.progress = std::clamp(notice.progress, 0.01f, 1.0f);
  Vec3 scale = barVernier->node().localScale();
  scale.x = barBg->node().localScale().x * notice.progress;
  barVernier->node().localScale(scale);
}

// One at a time, so that the picture on the screen goes on moving. `atlasFonts` needs nothing here:
// it is for fonts whose letters are pictures, and ours come from font files.
void LuaGateway::UpdateNextAsset() {
  // Each call does at most one thing: finish, wait for the bundle under way, skip an empty entry,
  // or ask for the next bundle. A set mCurAssets means that one is still on its way.
  if (mPreloadIdx >= static_cast<int>(mPreloadAssets.size())) {
    mState = LuaSk::Done;
    return;
  }
  if (mCurAssets) return;
  mCurAssets = mPreloadAssets[mPreloadIdx];
  if (!mCurAssets) {
    ++mPreloadIdx;
    return;
  }
  QuvLua::QelCsProxy* const scripts = QuvLua::QelCsProxy::Instance();
  // For an asset named "Common" the bundle is "Common" and the asset in it "HFCommon". During a
  // review, if a bundle "SkinCommon" exists, both names become "SkinCommon".
  std::string bundle = mCurAssets->name, asset = cPrefixHotfixAssetName + bundle;
  const std::string skin = cPrefixSkinAssetName + bundle;
  if (scripts->InReview() && scripts->HasAssetBundle(skin)) bundle = asset = skin;
  scripts->LoadAssetBundleAsyncEx(bundle, {this, &LuaGateway::OnAssetBundleLoaded}, asset);
}

// Without a bundle, or without a matching asset in it, the built-in atlas or font stays in use.
// Clearing mCurAssets and raising the index must happen in either case, or UpdateNextAsset would
// wait forever.
void LuaGateway::OnAssetBundleLoaded(const std::string& /*bundleName*/, Ref<Bundle> bundle,
                                     const std::string& assetName) {
  if (bundle) {
    if (auto* atlas = dynamic_cast<Atlas*>(mCurAssets.get())) {
      if (auto* newer = bundle->load<Atlas>(assetName)) atlas->replacement = newer;
    } else if (auto* font = dynamic_cast<Font*>(mCurAssets.get())) {
      if (auto* newer = bundle->load<Font>(assetName)) font->replacement = newer;
    }
    bundle->unload();
  }
  mCurAssets = nullptr;
  ++mPreloadIdx;
}

// Code from outside runs only when the publisher has signed it. A build without the publisher's key
// takes none.
void LuaGateway::LoadPatches() {
  // The signature lies beside the patch as "Patch.bytes.sig". No patch file is the ordinary case
  // and ends quietly. A missing key, a missing signature and one that does not match share one
  // error message.
  const std::string file = AppConst::AppPersistentDataPath() + "Patch.bytes";
  const auto patch = Files::read(file), signature = Files::read(file + ".sig");
  if (!patch) return;
  const TextAsset* const key = Resources::load<TextAsset>("PublisherKey");
  if (!key || !signature || !codec::isSigned(*patch, *signature, key->text())) {
    Log::error("Load Patches failed {} is not signed by the publisher", file);
  } else if (!NativeBridge::has("PatchRuntime")) {
    Log::error("Load Patches failed this system cannot run them");
  } else {
    NativeBridge::call("PatchRuntime", "Load", {Value(*patch)});
  }
}

void LuaGateway::OnFeedbackClick() {
  const int elapsed = static_cast<int>(Clock::realNow()) - mStartTime;
  // Doubled braces are how fmt writes a single one. After 20 seconds in WaitGateway the text is
  // {"elapseTime":20, "state":"WaitGateway"}.
  StatisticsLog::instance()->netError(
      "InLuaLoad", 6666, 6666,
      fmt::format(R"({{"elapseTime":{}, "state":"{}"}})", elapsed, enumText(mState)));
}

// Leaves at once, without the patches and script proxies that the Done state sets up before the
// same scene.
void LuaGateway::OnGoClick() { Scene::load("VersionCheck"); }

// OnFeedbackClick reports the state by these names, so renaming one changes what is sent.
DESCRIBE_ENUM(LuaGateway::LuaSk) {
  MEMBERS(None, WaitSdkInited, LoadGateway, WaitGateway, StartLua, WaitLuaUpdating,
          SetPreloadAssets, UpdateAssets, Done);
}

}  // namespace SkrelFramework
