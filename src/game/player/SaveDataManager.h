// What this device remembers between runs: language and volumes, when each list of messages was
// last read, troops sent in answer to requests, gifts asked for. All else is kept by the server.
#pragma once

#include "engine/object/Component.h"
#include "l10n/ConfigData.h"

struct SaveDataManager_HornGiftApplyConf;
namespace protocol::s2c {
struct Scmd30010_NewGeneralMessage;
}

struct SendSoldierData {
  std::string messageID;  // of the request
  int sendNum = 0;
  DESCRIBED(SendSoldierData)
};

class SaveDataManager : public Component {
 public:
  enum class SAVETIMESTAMP : int {
    TotalChat = 0,
    GuildChat = 1,
    WorldChat = 2,
    BattleLog = 3,
    Mail = 4,
    News = 5,
    RecruitChat = 6
  };
  using HornGiftApplyConf = SaveDataManager_HornGiftApplyConf;
  using Messages = std::vector<std::shared_ptr<protocol::s2c::Scmd30010_NewGeneralMessage>>;

  static constexpr float SOUND_VALUME_MAX = 0.8f;  // of a channel that is on
  static constexpr const char* cKeyHornGiftKey = "HornGiftKey";

  static Ref<SaveDataManager> instance();  // none without a log line

  const std::shared_ptr<ConfigData>& configData() const { return mConfigData; }
  void LoadConfigData();
  void SaveConfigData();
  void SaveTutorialData(int step);
  void SaveTimeStamp(SAVETIMESTAMP type, int time);
  int LoadTimeStamp(SAVETIMESTAMP type);

  void SaveSendSoldierDataTemp(const std::string& msgID);  // one more troop
  std::vector<SendSoldierData> LoadSendSoldierDataTemp();
  void SaveSendData2File(const std::vector<SendSoldierData>& list);
  int GetSendSoldierNumber(const std::string& msgID);
  void ClearOlderLocalSoldierData(const Messages& msgs);  // of messages that are gone
  static bool IsMessageExist(const Messages& msgs, const std::string& mid);

  int SaveReadReportData();
  void LoadReadReportData();

  std::shared_ptr<HornGiftApplyConf> HornGiftConf();
  void ApplyHornGiftRequest(const std::string& msgId);
  void ClearOlderHornGiftConf(const Messages& msgs);

  void onWake() override;
  void onStart() override;

 private:
  std::shared_ptr<HornGiftApplyConf> LoadHornGiftConfFrameFile();
  void SaveHornGiftConfToFile();
  std::string SaveHornGiftName() const;

  std::shared_ptr<ConfigData> mConfigData = std::make_shared<ConfigData>();
  std::shared_ptr<HornGiftApplyConf> mHornCfg;  // read when it is first asked for
  DESCRIBED(SaveDataManager)
};
