#include "boot/VersionCheckEx.h"

#include "engine/time/Routine.h"

DESCRIBE(VersionCheckEx::GatewayRef) {
  FIELDS(code, snsUrl, socketIp, socketPort, order_url, iosValidatingUrl, gameConfigUrl);
}

DESCRIBE(VersionCheckEx, Component, ZVTools::IFileDownload) {
  PARTS(serverAnnounce, serverAgreement, m_DialogRoot, m_DialogLblMessage, m_DialogLblButton);
  HANDLERS(OnDialogClick, OnLoadProfession, OnLoadNew);
}

void VersionCheckEx::ReplaceServerConfig(const std::shared_ptr<JsonMap>& /*table*/) { NOT_BUILT(); }

void VersionCheckEx::FixedLocalstorage(const Conf::GatewayConfig& /*gateway*/) { NOT_BUILT(); }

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
