#include "boot/VersionCheckEx.h"

#include "boot/GameDataLoader.h"
#include "boot/ServerConfig.h"
#include "core/JsonDataReflector.h"
#include "engine/store/Settings.h"
#include "engine/time/Routine.h"
#include "net/AssetsHelper.h"
#include "ui/QuvUIUtility.h"

DESCRIBE(VersionCheckEx::GatewayRef) {
  FIELDS(code, snsUrl, socketIp, socketPort, order_url, iosValidatingUrl, gameConfigUrl);
}

DESCRIBE(VersionCheckEx, Component, ZVTools::IFileDownload) {
  PARTS(serverAnnounce, serverAgreement, m_DialogRoot, m_DialogLblMessage, m_DialogLblButton);
  HANDLERS(OnDialogClick, OnLoadProfession, OnLoadNew);
}

void VersionCheckEx::ReplaceServerConfig(const std::shared_ptr<JsonMap>& table) {
  const auto addresses = std::make_shared<GatewayRef>();
  *GameDataLoader::sGateway = addresses;
  if (!table) return;
  // Copied field by field, so that a number never becomes an address.
  const auto copyTo = [&](const VqJson::AnyRecord& record) {
    VqJson::JsonDataReflector::Instance()->CopySameFieldsFromHastable(record, *table);
  };
  copyTo(*addresses);
  Conf::GatewayConfig gateway;
  copyTo(gateway);
  ServerConfig* const running = AssetsHelper::Instance()->SvConfig();
  if (gateway.code != 0 || !running) return;
  copyTo(*running);
  copyTo(running->socketCf);
  copyTo(running->snsCf);
  copyTo(running->platformCf);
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
  const int stored = Settings::integer("language");
  if (std::find(listed->begin(), listed->end(), stored) == listed->end()) {
    Settings::set("language", *listed->begin());
  }
}

void VersionCheckEx::OnFileDownloadFinished(const std::string& /*fName*/,
                                            const std::optional<std::string>& /*text*/,
                                            const std::optional<std::string>& /*bts*/,
                                            const Value& /*args*/) {
  NOT_BUILT();
}

void VersionCheckEx::OnDialogClick() { NOT_BUILT(); }

void VersionCheckEx::SetSiteId(int /*siteId*/) { NOT_BUILT(); }

void VersionCheckEx::OnLoadProfession() { NOT_BUILT(); }

void VersionCheckEx::OnLoadNew() { NOT_BUILT(); }

void VersionCheckEx::onStart() { NOT_BUILT(); }

void VersionCheckEx::onFrame() { NOT_BUILT(); }

void VersionCheckEx::RequestGateway() { NOT_BUILT(); }

void VersionCheckEx::OnGatewayLoaded(const std::string& /*text*/) { NOT_BUILT(); }

Routine VersionCheckEx::CheckVersion() { NOT_BUILT(); }

void VersionCheckEx::CheckFirstNotice() { NOT_BUILT(); }

void VersionCheckEx::OnNoticeResult(const std::shared_ptr<QuvLua::CsLuaAdapterData>& /*result*/) {
  NOT_BUILT();
}

void VersionCheckEx::OnAnnounceClosed(int /*result*/) { NOT_BUILT(); }

void VersionCheckEx::OnAgreementResult(bool /*agreed*/) { NOT_BUILT(); }

DESCRIBE_ENUM(VersionCheckEx::WwwSt) {
  MEMBERS(None, Version, Newest, Waiting, UpdateUrl, WaitingUrl, Downloading, WaitSiteId,
          GetGateway, WaitGateway, CheckVersion, WaitCheckVersion, StartGame, FirstGameNotice,
          WaitNoticeResult, ShowAnnounce);
}

DESCRIBE_ENUM(VersionCheckEx::State) {
  MEMBERS(Unchecked, NewVersion, WWWError, NoVersion, LatestVersion);
}

DESCRIBE(VersionCheckEx::VersionData) { FIELDS(version, history, apkurl); }
