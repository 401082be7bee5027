/*
 * Fetches the reports a player has sent and writes requests for new ones and for chat abuse.
 * GetReportsEvent::getData turns the reply into FeedbackData records and stores them in the list
 * that PlayerManager shares. The two senders only fill in request parameters and read no reply
 * here. GetReportsEvent identifies the device from the player's record, while SendReportEvent
 * takes its device id from the caller.
 */
#include "api/messages/SendReportEvent.h"

#include "boot/start/ServerConfig.h"
#include "channels/platform/IPlatform.h"
#include "channels/sharing/FirmwareHelper.h"
#include "config/core/GameSettingsConfManager.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "net/requests/AssetsHelper.h"
#include "net/requests/Reply.h"
#include "net/session/SnsGlobal.h"
#include "social/profile/FeedbackData.h"

namespace {

std::shared_ptr<FeedbackData> reportOf(const JsonMap& record) {
  auto report = std::make_shared<FeedbackData>();
  report->id = ZVSnsEvent::jsToString(record.get("id"));
  report->type = ZVSnsEvent::jsEmptyToInt(record.get("type"));
  report->reason = ZVSnsEvent::jsToString(record.get("reason"));
  report->dealResult = ZVSnsEvent::jsToString(record.get("deal_result"));
  report->TimeStamp = ZVSnsEvent::jsEmptyToInt(record.get("send_ts"));
  // Derived, as no flag for this is read from the record: a deal_result of "" gives false, and a
  // text such as "done" gives true. It must come after dealResult is set.
  report->isDealed = !report->dealResult.empty();
  return report;
}

}  // namespace

DESCRIBE(GetReportsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetReportsEvent::setData() {
  PlayerData& player = ::player();
  // The id is stored in the player's record as well as sent, so later requests find it there.
  if (player.DT_ID.empty()) player.DT_ID = SnsGlobal::instance()->GetHardID();
  addJsonData("device_id", player.DT_ID);
  addJsonData("site_id", player.SITE_ID);
  addJsonData("server_id", player.SERVER_ID);
}

void GetReportsEvent::getData() {
  auto& reports = PlayerManager::instance()->feedbackDataList;
  // Emptied before the reply is checked, so a refused or malformed reply leaves no reports instead
  // of the previous ones.
  reports.clear();
  const JsonValue entries = partOf(RecvData(), "reports");
  if (!GetJsonBool(partOf(RecvData(), "ret")) || !entries.list()) return;
  for (const JsonValue& entry : *entries.list()) {
    if (entry.map()) reports.push_back(reportOf(*entry.map()));
  }
}

DESCRIBE(SendReportEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendReportEvent::setData(int type, const std::string& feedback, const std::string& dt_id,
                              const std::string& nickName) {
  const PlayerData& player = ::player();
  QuvSP::IPlatform* const store = QuvSP::IPlatform::Current();
  addJsonData("type", type);
  addJsonData("reason", feedback);
  addJsonData("device_id", dt_id);
  addJsonData("player_name", nickName);
  addJsonData("site_id", player.SITE_ID);
  addJsonData("server_id", player.SERVER_ID);
  addJsonData("gamecenter_id", player.SNS_ID);
  addJsonData("version", AssetsHelper::Instance()->SvConfig()->platformCf.bundleVersion);
  // "-1" goes out when there is no current platform, so the parameter is present either way.
  addJsonData("channel_id", store ? store->ChannelId() : "-1");
  addJsonData("src_site_id", *ServerConfig::SrcIntSiteId);
  // Everything above is sent whatever the setting says. Only the device details below depend on
  // it, so a parameter that must always go out belongs before this return.
  if (!Conf::GameSettingsConfManager::Instance()->uploadFirmware()) return;
  const FirmwareHelper& device = *FirmwareHelper::Instance();
  addJsonData("phone_type", device.Brand() + device.Model());
  addJsonData("phone_system", device.Release());
  addJsonData("network_type", device.NewWorkType());
}

DESCRIBE(SendReportAbuseEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendReportAbuseEvent::SetRequestData(const ReportData& data) {
  addJsonData("uid", data.uid);
  addJsonData("target_uid", data.target_uid);
  addJsonData("target_message_id", data.target_message_id);
  addJsonData("target_message", data.target_message);
}

DESCRIBE(SendReportAbuseEvent::ReportData) {
  FIELDS(uid, target_uid, target_message_id, target_message);
}
