// Has the player accept the user agreement before the first login and whenever its text changes.
// What was accepted is remembered by the text's digest. An agreement server that does not answer
// keeps nobody out.
#pragma once

#include "engine/object/Component.h"

class CheckBox;
class Node;
class Routine;
class ServerAgreementUI;
class ServerAnnounceLog;
struct ServerAgreementUI_AgreementData;
struct ServerAnnounceLog_AnnounceData;
namespace ZVTools {
class AgreeSettingData;
}

// From the gateway's reply.
struct AgreementManager_AgreementConf {
  int HasAgreement = 0;  // below 1: this server needs none
  DESCRIBED(AgreementManager_AgreementConf)
};

class AgreementManager : public Component {
 public:
  using AgreementConf = AgreementManager_AgreementConf;
  using ResultHandler = Delegate<void(bool agreed)>;

  enum class AgreementSk : int {
    None = 0,
    LoadConf = 1,
    GetXml = 2,
    Waiting = 3,
    Update = 4,
    Accept = 5,
    Done = 6
  };

  struct UrlConf {
    std::string url;  // of the text
    std::string md5;  // of the text, in lower case
    int code = 0;
    DESCRIBED(UrlConf)
  };

  static constexpr const char* cResName = "AgreementUI";

  static AgreementManager* sInstance();  // the open panel, if any
  static inline Static<std::shared_ptr<ServerAnnounceLog_AnnounceData>> sCachedAnnounce;
  static inline Static<bool> sResult;  // a run has completed since the start

  Ref<ServerAgreementUI> agreementUI;
  Ref<ServerAnnounceLog> announceUI;
  Ref<Node> rootMask;  // takes all input while loading
  Ref<Node> rootAgreement, rootButtons;
  Ref<Node> btnPrivacy;
  Ref<CheckBox> ckAgree;  // on one channel only

  static void Open(const ResultHandler& resultHandler = nullptr);
  void ShowAgreement();
  void ShowAnnounce();
  void ShowPrivacy();
  void OnPrivacyClick();
  void OnPrivacyAccept();
  void OnAcceptAgreement(int result);
  void DeclineAgreement();
  void SaveXmlToDocuments(const std::string& text);
  bool IsAgree() const;

  void onWake() override;
  void onStart() override;
  void onFrame() override;
  void onDestroy() override;

 private:
  static constexpr const char* KeyAgreement = "Agreement";

  Routine LoadConf(std::string url);
  Routine LoadXml(std::string url);
  void GetXml();
  void Update();
  void Complete();

  AgreementSk mState = AgreementSk::None;
  std::shared_ptr<ServerAgreementUI_AgreementData> mData;
  bool bForceShow = false;  // although it is accepted
  ResultHandler mResultDlg;
  std::shared_ptr<ZVTools::AgreeSettingData> mAgreeData;
  DESCRIBED(AgreementManager)
};
