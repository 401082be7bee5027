#include "boot/start/AgreementManager.h"

#include "boot/login/LocalStorageUtility.h"
#include "boot/start/ServerAgreementUI.h"
#include "boot/start/ServerConfig.h"
#include "channels/aggregation/YiJieChannelId.h"
#include "channels/platform/AUnknowPlatform.h"
#include "channels/platform/PlatformFactory.h"
#include "config/core/GameplayConfManager.h"
#include "core/files/AgreeSettingData.h"
#include "engine/device/App.h"
#include "engine/object/Scene.h"
#include "engine/store/Codecs.h"
#include "engine/time/Routine.h"
#include "engine/web/Form.h"
#include "engine/web/WebRequest.h"
#include "engine/widgets/Widgets.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"
#include "scripting/QelCsProxy.h"
#include "ui/windows/QuvUIUtility.h"

using ZVTools::AgreeSettingData;
using ZVTools::LocalStorageUtility;

DESCRIBE(AgreementManager::AgreementConf) { FIELDS(HasAgreement); }

DESCRIBE(AgreementManager, Component) {
  PARTS(agreementUI, announceUI, rootMask, rootAgreement, rootButtons, btnPrivacy, ckAgree);
  STATICS(sCachedAnnounce, sResult);
  HANDLERS(OnPrivacyClick, OnPrivacyAccept, OnAcceptAgreement, ShowAgreement, ShowAnnounce,
           DeclineAgreement);
}

static bool IsYsdk() { return ServerConfig::ChannelId() == YiJieChannelId::Ysdk; }

AgreementManager* AgreementManager::sInstance() { return live<AgreementManager>->get(); }

void AgreementManager::Open(const ResultHandler& resultHandler) {
  if (sInstance()) return;
  const auto settings = LocalStorageUtility::Instance()->ASData();
  const auto conf = Conf::GameplayConfManager::Instance()->GetGlobalConfig<AgreementConf>();
  if (conf && conf->HasAgreement < 1) {
    settings->Agree();
    if (resultHandler) resultHandler(true);
    return;
  }
  const auto panel = QuvUIUtility::OpenResUI<AgreementManager>(nullptr, cResName);
  panel->btnPrivacy->active(false);
  panel->mResultDlg = resultHandler;
  panel->mAgreeData = settings;
}

void AgreementManager::onWake() {
  *live<AgreementManager> = this;
  node().survivesScenes = true;
}

void AgreementManager::onDestroy() { *live<AgreementManager> = nullptr; }

void AgreementManager::onStart() {
  if (const auto channel = QuvSP::IPlatform::Current()) channel->ShowPrivacyPolicy();
}

void AgreementManager::onFrame() {
  switch (mState) {
    case AgreementSk::None:
      mState = AgreementSk::LoadConf;
      break;
    case AgreementSk::LoadConf:
      mState = AgreementSk::Waiting;
      run(LoadConf(AssetsHelper::Instance()->SvConfig()->agreementUrl));
      break;
    case AgreementSk::GetXml:
      GetXml();
      break;
    case AgreementSk::Update:
      Update();
      break;
    default:
      break;
  }
}

Routine AgreementManager::LoadConf(std::string url) {
  const auto web = WebRequest::post(url, Form().add("channel_id", ServerConfig::ChannelId()));
  web->timeout = ServerConfig::StartTimeout;
  web->send();
  co_await web->finished();
  const auto conf = web->failed() ? nullptr : QELUtility::ParseJsonObject<UrlConf>(web->text());
  if (!conf || conf->code != 0 || conf->md5.empty()) {
    Log::warning("no user agreement from \"{}\": {}", url,
                 web->failed() ? web->error() : "the reply names none");
    Complete();
    co_return;
  }
  mAgreeData->url = conf->url;
  mAgreeData->serverMd5 = conf->md5;
  if (mAgreeData->NeedDownload()) {
    if (!IsAgree()) mAgreeData->ClearAgree();
    mState = AgreementSk::GetXml;
  } else if (IsAgree()) {
    Complete();
  } else {
    mState = AgreementSk::GetXml;
  }
  if (!IsYsdk()) co_return;
  ckAgree->node().active(!IsAgree());
  ckAgree->checked(IsAgree());
}

// None when the text is no agreement.
static std::shared_ptr<ServerAgreementUI::AgreementData> Read(const std::string& xml) {
  const auto data = std::make_shared<ServerAgreementUI::AgreementData>();
  const bool ok = guarded("reading the agreement", [&] { data->read(xml); });
  return ok && data->notices ? data : nullptr;
}

static std::shared_ptr<ServerAgreementUI::AgreementData> BuiltInText() {
  const std::string& configured = AssetsHelper::Instance()->SvConfig()->title;
  const std::string title = configured.empty() ? App::info().productName : configured;
  const auto data = std::make_shared<ServerAgreementUI::AgreementData>();
  data->notices = std::make_shared<std::vector<ServerAnnounceLog::NoticeData>>(1);
  ServerAnnounceLog::NoticeData& notice = data->notices->front();
  notice.site_id_i = ServerConfig::IntSiteID();
  notice.title_s = title;
  notice.text_s = text::format(Conf::LangMappingKeys::GetStringEx("Welcome to {0}!"), {title});
  return data;
}

void AgreementManager::GetXml() {
  rootMask->active(true);
  if (!mAgreeData->NeedDownload()) {
    const auto text =
        LocalStorageUtility::Instance()->ReadFileFromDocuments(AgreeSettingData::cFilename);
    mData = text ? Read(*text) : nullptr;
  }
  mState = mData ? AgreementSk::Update : AgreementSk::Waiting;
  if (!mData) run(LoadXml(mAgreeData->url));
}

Routine AgreementManager::LoadXml(std::string url) {
  const auto web = WebRequest::get(url);
  web->timeout = ServerConfig::StartTimeout;
  web->send();
  co_await web->finished();
  if (!web->failed()) mData = Read(web->text());
  if (mData) {
    SaveXmlToDocuments(web->body());
  } else {
    mData = BuiltInText();
  }
  mState = AgreementSk::Update;
}

void AgreementManager::SaveXmlToDocuments(const std::string& text) {
  LocalStorageUtility::Instance()->SaveFileToDocuments(AgreeSettingData::cFilename, text);
  mAgreeData->fileMd5 = codec::md5Text(text);
}

void AgreementManager::Update() {
  rootMask->active(false);
  mState = AgreementSk::Done;
  const bool forced = std::exchange(bForceShow, false);
  if (IsAgree() && !forced) return Complete();
  mData->isNew = !IsAgree();
  const auto setting = QuvSP::ZVPlatformAssets::Running();
  QuvLua::QelCsProxy* const scripts = QuvLua::QelCsProxy::Instance();
  const bool hasPrivacy = setting && setting->showPrivacyPolicy && scripts->IsLuaOnline();
  // Without the scripts' page the player must find this one.
  if ((setting && setting->showUserPolicy) || !hasPrivacy) {
    agreementUI->InitWithData(mData, {this, &AgreementManager::OnAcceptAgreement});
  }
  if (!IsAgree() && hasPrivacy) scripts->OpenPrivacy();
}

void AgreementManager::Complete() {
  rootMask->active(false);
  *sResult = true;
  mState = AgreementSk::Done;
  if (const ResultHandler handler = std::exchange(mResultDlg, nullptr)) handler(true);
}

bool AgreementManager::IsAgree() const { return mAgreeData->IsAgree(); }

void AgreementManager::OnAcceptAgreement(int result) {
  if (result < 0 || (IsYsdk() && !ckAgree->checked())) {
    if (const Ref<SnsGlobal> global = SnsGlobal::instance()) {
      showRedTip(Conf::LangMappingKeys::FLT_AgreementWarning(), 2);
    }
    return ShowAgreement();
  }
  if (IsYsdk()) ckAgree->node().active(false);
  mAgreeData->Agree();
  Complete();
}

void AgreementManager::ShowAgreement() {
  if (!mData) {
    bForceShow = true;
    mState = AgreementSk::GetXml;
    return;
  }
  mData->isNew = !IsAgree();
  agreementUI->InitWithData(mData, {this, &AgreementManager::OnAcceptAgreement});
}

void AgreementManager::ShowAnnounce() {
  if (*sCachedAnnounce) announceUI->ServerAnnounceLog::InitWithData(*sCachedAnnounce);
}

// The page is one of the scripts.
void AgreementManager::ShowPrivacy() {
  btnPrivacy->active(QuvLua::QelCsProxy::Instance()->IsLuaOnline());
}

void AgreementManager::OnPrivacyClick() { QuvLua::QelCsProxy::Instance()->OpenPrivacy(); }

void AgreementManager::OnPrivacyAccept() {
  const auto setting = QuvSP::ZVPlatformAssets::Running();
  if (!setting || setting->showUserPolicy) return;
  mAgreeData->Agree();
  Complete();
}

void AgreementManager::DeclineAgreement() { App::quit(); }

DESCRIBE_ENUM(AgreementManager::AgreementSk) {
  MEMBERS(None, LoadConf, GetXml, Waiting, Update, Accept, Done);
}

DESCRIBE(AgreementManager::UrlConf) { FIELDS(url, md5, code); }
