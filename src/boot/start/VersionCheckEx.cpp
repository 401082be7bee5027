/*
 * Drives the client's start as a state machine. onFrame runs RunStep until mStatus stops changing,
 * and callbacks or the CheckVersion coroutine set mStatus again when an answer arrives. The path
 * leads from the gateway's reply through an optional version check to the first notice, the
 * announcements and the agreement, and then loads the scene "Start". The reply is written into the
 * running ServerConfig first, because the later steps read their switches and addresses from
 * there.
 */
#include "boot/start/VersionCheckEx.h"

#include "boot/login/LocalStorageUtility.h"
#include "boot/start/AgreementManager.h"
#include "boot/start/GameDataLoader.h"
#include "boot/start/LuaGateway.h"
#include "boot/start/ServerAnnounceLog.h"
#include "boot/start/ServerConfig.h"
#include "channels/older_stores/VkGameProxy.h"
#include "channels/platform/PlatformFactory.h"
#include "channels/platform/ZVSdkAdapter.h"
#include "config/core/GameplayConfManager.h"
#include "core/files/AgreeSettingData.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/lang/Random.h"
#include "engine/object/Scene.h"
#include "engine/store/Codecs.h"
#include "engine/store/Settings.h"
#include "engine/time/Routine.h"
#include "engine/web/Browser.h"
#include "engine/web/WebRequest.h"
#include "engine/widgets/Label.h"
#include "game/objects/JsonTypesManager.h"
#include "l10n/LangConfManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"
#include "scripting/QelCsProxy.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(VersionCheckEx::GatewayRef) {
  FIELDS(code, snsUrl, socketIp, socketPort, order_url, iosValidatingUrl, gameConfigUrl);
}

DESCRIBE(VersionCheckEx, Component, ZVTools::IFileDownload) {
  PARTS(serverAnnounce, serverAgreement, m_DialogRoot, m_DialogLblMessage, m_DialogLblButton,
        professionDevice);
  HANDLERS(OnDialogClick, OnLoadProfession, OnLoadNew);
}

// A null table still replaces sGateway with an empty GatewayRef, so addresses of an earlier reply
// do not survive.
void VersionCheckEx::ReplaceServerConfig(const std::shared_ptr<JsonMap>& table) {
  const auto addresses = std::make_shared<GatewayRef>();
  *GameDataLoader::sGateway = addresses;
  if (!table) return;
  // Copied field by field, so that a number never becomes an address.
  const auto copyTo = [&](const VqJson::AnyRecord& record) {
    VqJson::JsonDataReflector::Instance()->CopySameFieldsFromHastable(record, *table);
  };
  // The addresses are recorded before the code is looked at, so sGateway shows them even when a
  // non-zero code keeps the running configuration unchanged.
  copyTo(*addresses);
  Conf::GatewayConfig gateway;
  copyTo(gateway);
  ServerConfig* const running = AssetsHelper::Instance()->SvConfig();
  if (gateway.code != 0 || !running) return;
  // The same table is offered to each part in turn, so keys such as socketIp, snsUrl and site_id
  // are looked up at the top level of the reply and not in nested objects.
  copyTo(*running);
  copyTo(running->socketCf);
  copyTo(running->snsCf);
  copyTo(running->platformCf);
  // Comes after platformCf has been filled, because the language rule depends on the running site,
  // which the reply may just have changed.
  FixedLocalstorage(gateway);
}

void VersionCheckEx::FixedLocalstorage(const Conf::GatewayConfig& gateway) {
  if (gateway.languages.empty()) {
    Log::error("Please set right languages, the server config without key {{languages}}!");
    return;
  }
  const auto listed = QuvUIUtility::ConvertServerStringToIntArray(gateway.languages);
  if (!listed) {
    Log::error("Please set right languages, {}", gateway.languages);
    return;
  }
  // A new player begins with the gateway's first language; a developer with that of his machine.
  const bool isDeveloper = ServerConfig::SiteID() == PlatformConfig::SITE_ID::DEVELOP;
  const int stored =
      isDeveloper ? int(Conf::LangConfManager::CurrentLanguage()) : Settings::integer("language");
  // With "2|8" a stored 8 stays as it is, while a stored 5 is replaced by 2.
  if (std::find(listed->begin(), listed->end(), stored) == listed->end()) {
    Settings::set("language", *listed->begin());
  }
}

void VersionCheckEx::onStart() {
  serverAnnounce->EvtOnUiClosed += {this, &VersionCheckEx::OnAnnounceClosed};
  mStatus = WwwSt::UpdateUrl;
  VqJson::JsonTypesManager::InitCustomParsers();
}

// Goes on until a step has to wait.
void VersionCheckEx::onFrame() {
  // Starting from None means that an idle machine does no work. A single frame can pass from
  // UpdateUrl through WaitSiteId and GetGateway to WaitGateway; the next pass changes nothing
  // there and ends the loop.
  for (WwwSt before = WwwSt::None; before != mStatus;) {
    before = mStatus;
    RunStep();
  }
}

// Performs one step. Waiting statuses such as WaitGateway have no case and fall to the default, so
// only a callback or the coroutine leads out of them.
void VersionCheckEx::RunStep() {
  switch (mStatus) {
    case WwwSt::UpdateUrl:
      mStatus = WwwSt::WaitSiteId;
      break;
    case WwwSt::WaitSiteId:
      mStatus = WwwSt::GetGateway;
      break;
    case WwwSt::GetGateway:
      RequestGateway();
      break;
    case WwwSt::CheckVersion:
      // Read only after the gateway's reply, which can therefore switch the check on or off.
      needCheck = AssetsHelper::Instance()->SvConfig()->autoUpdate > 0;
      mStatus = needCheck ? WwwSt::WaitCheckVersion : WwwSt::StartGame;
      // Started after mStatus is set, so that nothing here overwrites the status that the
      // coroutine sets when it is done.
      if (needCheck) run(CheckVersion());
      break;
    case WwwSt::Newest:
      mStatus = WwwSt::Downloading;
      break;
    case WwwSt::Downloading:
      // Cleared first, so the page is opened once and not again on each frame.
      mStatus = WwwSt::None;
      if (Browser::open(mRecvData.apkurl)) {
        SnsGlobal::GameQuit(true);
      } else {
        ShowDialog(State::WWWError, LangMappingKeys::VC_MSG_FAILD_CHECK_VERSION());
      }
      break;
    case WwwSt::StartGame: {
      const auto setting = QuvSP::ZVPlatformAssets::Running();
      if (setting && setting->showFirstGameNotice) {
        CheckFirstNotice();
      } else {
        mStatus = WwwSt::ShowAnnounce;
      }
      break;
    }
    case WwwSt::FirstGameNotice: {
      QuvLua::QelCsProxy* const scripts = QuvLua::QelCsProxy::Instance();
      // Set before the notice is opened, so a result that comes back at once is not overwritten.
      // With the scripts offline there is no wait for a result.
      mStatus = scripts->IsLuaOnline() ? WwwSt::WaitNoticeResult : WwwSt::ShowAnnounce;
      scripts->OpenFirstGameNotice({this, &VersionCheckEx::OnNoticeResult});
      break;
    }
    case WwwSt::ShowAnnounce:
      // The machine rests from here; OnAnnounceClosed goes on by event and not through mStatus.
      mStatus = WwwSt::None;
      serverAnnounce->Init();
      break;
    default:
      break;
  }
}

// The first scene has asked already, unless this one was loaded again.
void VersionCheckEx::RequestGateway() {
  // The text is taken out as it is read, so a second pass cannot apply the same reply again.
  if (const std::string text = std::exchange(*SkrelFramework::LuaGateway::sGatewayText, "");
      !text.empty()) {
    OnGatewayLoaded(text);
  } else if (!AssetsHelper::Instance()->SvConfig()->gateway.empty()) {
    // Has to precede the request, since OnFileDownloadFinished drops an answer that arrives in any
    // other status.
    mStatus = WwwSt::WaitGateway;
    SkrelFramework::LuaGateway::LoadGamewayFile(this);
  }
}

void VersionCheckEx::OnFileDownloadFinished(const std::string& fName,
                                            const std::optional<std::string>& text,
                                            const std::optional<std::string>& /*bts*/,
                                            const Value& /*args*/) {
  if (mStatus != WwwSt::WaitGateway) return;
  if (text && guarded("reading the gateway's reply", [&] { OnGatewayLoaded(*text); })) return;
  Log::error("down load file failed! {}", fName);
  // Counts before comparing: with a limit of 3, the first two failures ask again and the third
  // goes on to the version check without a reply.
  const bool asksAgain = ++mFailedAttempts < ZVTools::FileDownloadManager::sDefaultRetryTimes;
  mStatus = asksAgain ? WwwSt::GetGateway : WwwSt::CheckVersion;
}

void VersionCheckEx::OnGatewayLoaded(const std::string& text) {
  const auto reply = VqJson::RuntimeJSON::jsonDecode(text).as<std::shared_ptr<JsonMap>>();
  ReplaceServerConfig(reply);
  if (reply) Conf::GameplayConfManager::Instance()->SetGlobalConfigs(*reply);
  // Set last, so a reply that throws while being applied leaves the status at WaitGateway, where
  // OnFileDownloadFinished counts it as a failed attempt. A null reply does move on.
  mStatus = WwwSt::CheckVersion;
}

// Ends either in StartGame or in a dialog. While the dialog is open mStatus stays at
// WaitCheckVersion, so nothing moves until OnDialogClick.
Routine VersionCheckEx::CheckVersion() {
  mCurrentState = State::Unchecked;
  m_DialogRoot->active(false);
  const PlatformConfig& platform = AssetsHelper::Instance()->SvConfig()->platformCf;
  // The random number varies the address, so a cache that goes by the full address seldom answers
  // with an old list.
  const auto web =
      WebRequest::get(fmt::format("{}?{}", platform.versionCheckUrl, Random::between(10, 999)));
  web->timeout = ServerConfig::StartTimeout;
  web->send();
  co_await web->finished();
  if (web->failed()) {
    ShowDialog(State::WWWError, LangMappingKeys::VC_MSG_FAILD_CHECK_VERSION());
    co_return;
  }
  try {
    mRecvData = ReadVersions(web->text());
    // An equal or older version on the server lets the client pass. IsNewer throws on a version
    // that is not made of numbers, and the handler below shows that text in the dialog.
    if (IsNewer(ServerVersion(mRecvData, platform.bundleVersion), platform.bundleVersion)) {
      ShowDialog(State::NewVersion, LangMappingKeys::VC_MSG_NEW_VERSION());
      co_return;
    }
  } catch (const std::exception& error) {
    ShowDialog(State::WWWError, error.what());
    co_return;
  }
  mCurrentState = State::LatestVersion;
  mStatus = WwwSt::StartGame;
}

VersionCheckEx::VersionData VersionCheckEx::ReadVersions(const std::string& xml) {
  return *QuvUIUtility::MonoXmlToObject<VersionData>(xml);
}

// Picks the version to offer this client: the first history entry that begins with the client's
// version decides, and without one the general version applies.
std::string VersionCheckEx::ServerVersion(const VersionData& data, const std::string& client) {
  const auto entry = std::ranges::find_if(
      data.history, [&](const std::string& step) { return step.starts_with(client); });
  if (entry == data.history.end()) return data.version;
  // For "1.2.3-1.3.0" this gives "1.3.0". Without a dash, find returns npos, adding 1 wraps to 0,
  // and the whole entry is taken; "1.2.3-" gives an empty text and so falls back to the general
  // version.
  const std::string offered = entry->substr(entry->find(VSplit) + 1);
  return offered.empty() ? data.version : offered;
}

// "1.2.3" counts as 1002003, so a version with one piece more is always newer.
bool VersionCheckEx::IsNewer(const std::string& server, const std::string& client) {
  const auto number = [](std::string version) {
    // A dash separates like a dot, so "1.2-3" also counts as 1002003.
    std::ranges::replace(version, '-', '.');
    std::int64_t folded = 0;
    for (const std::string& piece : text::split(version, '.')) {
      int value = 0;
      // Empty pieces add no digits: "1..2" counts like "1.2".
      if (piece.empty()) continue;
      if (!text::parse(piece, value)) throw std::runtime_error("\"" + version + "\" is no version");
      // The order holds only while each piece after the first stays below 1000: "1.1000" folds to
      // 2000, the same as "2.0".
      folded = folded * 1000 + value;
    }
    return folded;
  };
  return number(server) > number(client);
}

// The state chosen here sets the button's caption now and its effect later in OnDialogClick.
void VersionCheckEx::ShowDialog(State state, const std::string& message) {
  mCurrentState = state;
  m_DialogRoot->active(true);
  m_DialogLblMessage->text(message);
  m_DialogLblButton->text(state == State::NewVersion
                              ? LangMappingKeys::VC_BTN_NEW_VERSION()
                              : LangMappingKeys::VC_BTN_FAILD_CHECK_VERSION());
}

void VersionCheckEx::OnDialogClick() {
  switch (mCurrentState) {
    case State::Unchecked:
      SnsGlobal::GameQuit(true);
      break;
    case State::NewVersion:
      mStatus = WwwSt::Newest;
      break;
    case State::WWWError:
      // Loading the scene again restarts the whole sequence, including the request to the gateway.
      Scene::load("VersionCheck");
      break;
    default:
      mStatus = WwwSt::StartGame;
  }
}

void VersionCheckEx::SetSiteId(int siteId) {
  AssetsHelper::Instance()->SvConfig()->platformCf.site_id = PlatformConfig::SITE_ID(siteId);
  // The callbacks are dropped once the site is known; a proxy without an instance is skipped.
  for (WebPlayerProxy* page : std::initializer_list<WebPlayerProxy*>{
           VkGameProxy::instance(), OkGameProxy::instance(), MaGameProxy::instance()}) {
    if (page) page->eventOnGetSiteId = nullptr;
  }
}

void VersionCheckEx::OnLoadProfession() { GoOnAs(professionDevice); }

void VersionCheckEx::OnLoadNew() { GoOnAs(text::upper(codec::guid())); }

// The device is saved before the scene can change, then the start continues as if the
// announcements had been closed.
void VersionCheckEx::GoOnAs(const std::string& device) {
  ZVTools::LocalStorageUtility::Instance()->SaveDeviceToLocals(device);
  OnAnnounceClosed(0);
}

void VersionCheckEx::CheckFirstNotice() {
  if (ZVTools::LocalStorageUtility::Instance()->ASData()->showFirstNotice < 1) {
    mStatus = WwwSt::FirstGameNotice;
    return;
  }
  // A player who has already accepted is reported to the channel with 0, the same value as a fresh
  // acceptance.
  TellChannel(0);
  mStatus = WwwSt::ShowAnnounce;
}

// A null result goes on to the announcements without telling the channel. Otherwise -1 quits, 0
// stores the acceptance and goes on, and another value leaves the status waiting.
void VersionCheckEx::OnNoticeResult(const std::shared_ptr<QuvLua::CsLuaAdapterData>& result) {
  if (!result) {
    mStatus = WwwSt::ShowAnnounce;
    return;
  }
  if (result->result == -1) SnsGlobal::GameQuit(true);
  if (result->result == 0) {
    mStatus = WwwSt::ShowAnnounce;
    Settings::set(ZVTools::AgreeSettingData::cFirstNoticeKey, 1);
    Settings::save();
  }
  TellChannel(result->result);
}

void VersionCheckEx::TellChannel(int noticeResult) {
  // The cast gives null for a channel of another kind, and also when there is no current one, so
  // those are passed over.
  if (auto* sdk = dynamic_cast<QuvSP::ZVSdkAdapter*>(QuvSP::IPlatform::Current().get())) {
    sdk->OnFirstGameNoticeResult(noticeResult);
  }
}

void VersionCheckEx::OnAnnounceClosed(int /*result*/) {
  // Unsubscribes first, so a second closing of the window cannot open the agreement twice.
  serverAnnounce->EvtOnUiClosed -= {this, &VersionCheckEx::OnAnnounceClosed};
  const auto setting = QuvSP::ZVPlatformAssets::Running();
  if (setting && setting->showPrivacyPolicy) {
    AgreementManager::Open({this, &VersionCheckEx::OnAgreementResult});
  } else {
    // Where no privacy policy is to be shown, the agreement counts as given.
    OnAgreementResult(true);
  }
}

void VersionCheckEx::OnAgreementResult(bool agreed) {
  // A refusal loads nothing, so the client stays in this scene.
  if (agreed) Scene::load("Start");
}

DESCRIBE_ENUM(VersionCheckEx::WwwSt) {
  MEMBERS(None, Version, Newest, Waiting, UpdateUrl, WaitingUrl, Downloading, WaitSiteId,
          GetGateway, WaitGateway, CheckVersion, WaitCheckVersion, StartGame, FirstGameNotice,
          WaitNoticeResult, ShowAnnounce);
}

DESCRIBE_ENUM(VersionCheckEx::State) {
  MEMBERS(Unchecked, NewVersion, WWWError, NoVersion, LatestVersion);
}

DESCRIBE(VersionCheckEx::VersionData) { FIELDS(version, history, apkurl); }
