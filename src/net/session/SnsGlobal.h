// The one component that lives as long as the program: the server's clock, the end and restart of a
// session, and small services that all scenes share. It stands in the scene "Start".
#pragma once

#include "core/json/JsonValue.h"
#include "engine/object/Component.h"

class ActivityInfoUI;
class BuyResUpgradeEmpireUI;
class ChoosePayUI;
class DialogUI;
class EditMode;
class InvitationCodeUI;
class Label;
class LevelupAnimation;
class Node;
class Panel;
class PopupAchievementUI;
class PopupTips;
class Routine;
class ZVSnsEvent;
struct ShopItemDatabase_ItemTreasure;
namespace QuvSP {
class YijieAdapter;
}

class SnsGlobal : public Component {
 public:
  static Ref<SnsGlobal> instance();

  // Windows and buttons that stand in the scene.
  Ref<DialogUI> dialogUI;
  Ref<PopupTips> popupTips;
  Ref<Node> GlobalCover;  // over the whole screen while the game waits
  Ref<Node> btnSdkLoginRetry, btnBaiduLogin, btnLoginGP3;
  Ref<Panel> DebugPanel;
  Ref<BuyResUpgradeEmpireUI> buyResUpEmpireUI;
  Ref<ActivityInfoUI> activityInfoUI;
  Ref<InvitationCodeUI> InvitationCodeUi;
  Ref<PopupAchievementUI> popupAchievement;
  Ref<LevelupAnimation> levelupAnimation;
  Ref<ChoosePayUI> ChoosePayUi;
  Ref<Node> feedBack;
  Ref<::EditMode> EditMode;
  Ref<Label> txtTemplateName;

  bool isEditMode = false;  // the player arranges a base: nothing is uploaded
  bool HasChangedUT = false;
  bool isYiJieNeedBindEmail = false;
  bool SnsLoginSuccess = false;
  bool isWorldBattle = false;  // nobody reads it: that of SnsGameManager counts
  std::string GUID91;          // passport of a channel login
  std::string orderId;
  std::shared_ptr<ShopItemDatabase_ItemTreasure> mTreasure;

  // From the first fatal error until the login scene is back, or until the game ends for who may not
  // play on. Nothing is uploaded meanwhile.
  static inline Static<bool> isInResetMode;
  static inline Static<bool> isLockReset;  // a restart is under way
  static inline Static<bool> hasGetCachedConfigs;
  static inline Static<bool> isQh360SwitchAccount, isPPSSwitchAccount;

  // The server's clock, in seconds since 1970.
  bool SetServerTime(double time);  // false when that cannot be the time
  double GetServerTime() const;
  int GetIntServerTime() const;
  int GetIntServerTimeEx(bool isReplay) const;  // of the replay that is being shown
  void GetLoginServerTime();                    // asks the backend for it
  void SetBattleTime();
  void SetReplayTime();

  std::string GetHardID();
  void SetSnsDataMessage();
  void ClearSnsDataMessage();
  void OnServerDataMessageReceived(int code, const std::string& msg);
  static void OnSetSnsSendTime(const std::shared_ptr<JsonMap>& dt);

  // Logins of the distribution channels on the start screen.
  void SetPlatformButtons();
  void SetSdkLoginRetryButton(bool bShow);
  void setLoginBtnEnable(bool b);
  void OnSdkLoginRetryClick();
  void OnBaiduLoginClick();
  void OnYijieInitSuccess();
  void Set91Login();
  void InitUcSdkLogin();
  void InitJPushSdk();
  void LoginGP3();
  void CancelLogin(const std::string& info);
  void Get91PassPort(std::string info);

  void SendAllNotification();
  void SendNotification(int seconds, const std::string& alertBody);
  void ClearAllNotification();

  // Ends of a session.
  bool snsReceived(const std::shared_ptr<ZVSnsEvent>& obj);
  void MessageNeedReset(int code, int errCode, const std::string& msgStr = "");
  std::string GetErrorMessage(int code, int errCode) const;
  void PopupUnkowError(int code);
  void SendNetErrorLog(const std::shared_ptr<ZVSnsEvent>& evt);
  void SendOfflineMessage();
  void GameReset(bool ret);
  void ReinitPlayerData();
  static void GameQuit(bool isQuit);
  void QuitWarning();
  void OnQuitEscape(bool ret);
  void AntiAddiction(const std::string& msg);

  // The TCP link.
  void CreateRequestSocket();
  void CloseSocket();
  void JoinChatGuild();
  void SendWorldChat();
  void LogLevelUp(int oldLevel, int newLevel);
  void RequestArmy(int current, int max);
  void UpdateSoldierVal(int curVol, int totalVol);

  // Reports of every change of gold and food. A negative amount was spent.
  void BuildingDeal(int buildingId, int level, int resourceType, int resourceNum);
  void SoldierDeal(int soldierId, int level, int resourceType, int resourceNum);
  void ResearchDeal(int researchId, int level, int resourceType, int resourceNum);
  void BattleLoot(int curGold, int curFood);
  void ShopGot(int resourceType, int resourceNum);
  void NoviceTaskGot(int achiId, int resourceType, int resourceNum);
  void FindOpponentCost(int townLevel, int costGold);
  void DailyLoginReward(int day, int gold, int food);
  void ResourceCollect(int buildingId, int level, int resourceType, int resourceNum);
  void RewardInMailGot(int resourceType, int resourceNum);
  void CreateEmpireCost(int resourceType, int resourceNum);

  // Requests of one step.
  void SetOpponentBattleEndStatus();
  void SetPlayerShield(int time);  // prolongs a running one
  void ClearPlayerShield();
  void SetOpponentRoleVar();
  void InitFeedBack();
  void GetReports();
  void SendReport(int type, const std::string& feedback, const std::string& deviceID,
                  const std::string& nickName);
  int GetUnreadReportNum() const;

  bool ContainsBanString(const std::string& input) const;
  std::string CheckBanString(const std::string& input) const;  // with banned words masked
  std::string ConstrainPlayerName(const std::string& name) const { return name; }

  // Server maps in the shape that the local readers expect: one list of the entries that count.
  JsonMap ToLocalBuildFormat(const JsonMap& serverFormat) const;
  JsonMap ToLocalPlayerRankFormat(const JsonMap& serverFormat) const;

  // Nothing calls these.
  double GetBattleTime() const;  // real seconds since SetBattleTime
  double GetReplayTime() const;  // game seconds since SetReplayTime
  void SetGlobalWaitCover(bool enabled);
  static void RecordLog(const std::string& /*message*/) {}
  void SetPlayerOfflineStatus();
  void SetOpponentShield(int time);  // seconds from now
  void UpdataMissionStatus();
  void UpdataNewerMissionStatus();
  void UpdateItemStatus();
  JsonMap ToLocalBattleResultFormat(const JsonMap& serverFormat) const;
  JsonMap ToLocalBattleLogFormat(const JsonMap& serverFormat) const;
  static bool CheckSnsRetData(const JsonMap& hs);

  void onWake() override;
  void onStart() override;
  void onDestroy() override;
  void onFrame() override;
  void onPause(bool paused) override;
  void onQuit() override;

 private:
  void AutoLoginYouXiBi(QuvSP::YijieAdapter* proxy);
  void StartAgain();
  void LeaveSession();
  void TellOfReset(int code, int errCode, const std::string& msgStr);
  Routine reset(float time);

  double ServerTime = 0, StartTime = 0;  // the last server time, and the real time when it came
  double BattleStartTime = 0, ReplayStartTime = 0;
  bool IsDestroied = false;  // a second copy, which destroyed itself
  Ref<Label> log;
  DESCRIBED(SnsGlobal)
};
