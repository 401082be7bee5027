// The second scene: it applies the gateway's reply, offers a newer client, then shows the first
// notice, the announcements and the agreement, and goes on to the scene "Start".
#pragma once

#include "core/files/FileDownloadManager.h"
#include "core/json/JsonValue.h"
#include "engine/object/Component.h"

class Label;
class Node;
class Routine;
class ServerAgreementUI;
class ServerAnnounceLog;
namespace Conf {
struct GatewayConfig;
}
namespace QuvLua {
struct CsLuaAdapterData;
}

// The addresses that the gateway names.
struct VersionCheckEx_GatewayRef {
  int code = 0;
  std::string snsUrl;
  std::string socketIp;
  int socketPort = 0;
  std::string order_url;
  std::string iosValidatingUrl;
  std::string gameConfigUrl;
  DESCRIBED(VersionCheckEx_GatewayRef)
};

class VersionCheckEx : public Component, public ZVTools::IFileDownload {
 public:
  using GatewayRef = VersionCheckEx_GatewayRef;

  enum class WwwSt : int {
    None = 0,
    Version = 1,
    Newest = 2,
    Waiting = 3,
    UpdateUrl = 4,
    WaitingUrl = 5,
    Downloading = 6,
    WaitSiteId = 7,
    GetGateway = 8,
    WaitGateway = 9,
    CheckVersion = 10,
    WaitCheckVersion = 11,
    StartGame = 12,
    FirstGameNotice = 13,
    WaitNoticeResult = 14,
    ShowAnnounce = 15
  };
  enum class State : int {
    Unchecked = 0,
    NewVersion = 1,
    WWWError = 2,
    NoVersion = 3,
    LatestVersion = 4
  };

  struct VersionData {
    std::string version;
    std::vector<std::string> history;  // "1.2.3-1.3.0": clients of the first are offered the second
    std::string apkurl;
    DESCRIBED(VersionData)
  };

  Ref<ServerAnnounceLog> serverAnnounce;
  Ref<ServerAgreementUI> serverAgreement;
  Ref<Node> m_DialogRoot;
  Ref<Label> m_DialogLblMessage, m_DialogLblButton;
  std::string professionDevice;  // for testers: the device whose game OnLoadProfession goes on with

  // Applies a gateway's reply to the running configuration.
  static void ReplaceServerConfig(const std::shared_ptr<JsonMap>& table);
  // Keeps the stored language among those that the gateway lists.
  static void FixedLocalstorage(const Conf::GatewayConfig& gateway);

  void OnFileDownloadFinished(const std::string& fName, const std::optional<std::string>& text,
                              const std::optional<std::string>& bts, const Value& args) override;
  void OnDialogClick();
  void SetSiteId(int siteId);
  // Go on with the fixed device of the settings, or as a new one.
  void OnLoadProfession();
  void OnLoadNew();

  // The list of versions: the newest one, and who is offered which other one.
  static VersionData ReadVersions(const std::string& xml);
  static std::string ServerVersion(const VersionData& data, const std::string& client);
  static bool IsNewer(const std::string& server, const std::string& client);

  void onStart() override;
  void onFrame() override;

 private:
  static constexpr const char* VSplit = "-";

  void RunStep();
  void RequestGateway();
  void OnGatewayLoaded(const std::string& text);
  Routine CheckVersion();
  void ShowDialog(State state, const std::string& message);
  void CheckFirstNotice();
  void OnNoticeResult(const std::shared_ptr<QuvLua::CsLuaAdapterData>& result);
  static void TellChannel(int noticeResult);
  void OnAnnounceClosed(int result);
  void GoOnAs(const std::string& device);
  void OnAgreementResult(bool agreed);

  bool needCheck = false;
  int mFailedAttempts = 0;  // to reach the gateway
  State mCurrentState = State::Unchecked;
  WwwSt mStatus = WwwSt::None;
  VersionData mRecvData;
  DESCRIBED(VersionCheckEx)
};
