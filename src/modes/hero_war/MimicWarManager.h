// The mimic war: heroes on roads against those of another player, in a battle that the server
// fights. The manager sends its requests, keeps the player's summary, and lets a script module add
// to the screens. Scripts also ask it whether the mode's building can stand, and place it.
#pragma once

#include "core/patterns/Singleton.h"
#include "modes/hero_war/MimicSummaryData.h"

class ZVSnsEvent;
namespace Conf {
struct BuildingUpgradeConf;
}

namespace MimicWar {

class MimicAvatarCard;
class MimicTownCard;
class MimicWarReportUI;
class MimicWarSettingsUI;
struct MimicCmd;
struct MimicWarData;
struct MimicWarManagerUI_UIPlayerRef;

class MimicWarManager : public Gof::Singleton<MimicWarManager> {
 public:
  // Each is called once. The summary is the manager's own, with the reply in it.
  using SummaryDlg = Delegate<void(const std::shared_ptr<MimicSummaryData>&)>;
  using ReadyDlg = Delegate<void(const std::shared_ptr<MimicReadyData>&)>;
  using WarDlg = Delegate<void(const std::shared_ptr<MimicWarData>&)>;
  using AvatarList = MimicPlayerData::AvatarList;

  // The script module and its functions.
  static constexpr const char* cLuaName = "GameUtil.MimicWarManager";
  static constexpr const char* cLuaFuncInit = "Init";
  static constexpr const char* cLuaFuncSaveBattleData = "SaveBattleData";
  static constexpr const char* cLuaFuncSetWarReportConf = "SetWarReportConf";
  static constexpr const char* cLuaFuncSetAvatarCmd = "SetAvatrCardCmd";
  static constexpr const char* cLuaFuncSetTownCmd = "SetTownCardCmd";
  static constexpr const char* cLuaFuncCmdReport = "GetCmdReport";
  static constexpr const char* cLuaFuncSetMimicSettingConf = "SetMimicSettingConf";
  static constexpr const char* cLuaFuncGetBufferName = "GetBufferName";
  static constexpr const char* cLuaFuncCmdString = "GetCmdString";
  static constexpr const char* cLuaFuncSetResultUI = "SetResultUI";
  static constexpr const char* cLuaFuncGetPlayerLevelSpriteName = "GetPlayerLevelSpriteName";
  static constexpr const char* cLuaFuncSetPlayerDataUI = "SetPlayerDataUI";

  void LoadPlayerStatus(const SummaryDlg& dlg);  // a new summary
  void SearchMimicWar(const SummaryDlg& dlg);
  void GetLockOpponentBufs(const SummaryDlg& dlg);
  void ChangedBuff(const SummaryDlg& dlg);
  void BuyChallengeCount(const SummaryDlg& dlg);
  void GetMimicWarReadyData(const AvatarList& attack_hero_list, const ReadyDlg& dlg);
  void GetMimicWarLog(const std::string& bid, const WarDlg& dlg);

  // What the script module does; without it they do nothing and give empty texts.
  void Init();
  void SaveBattleData(const std::shared_ptr<MimicReadyData>& dt);
  void SetWarReportConf(MimicWarReportUI* ui, const std::shared_ptr<MimicWarData>& dt);
  void SetCardCmd(MimicWarReportUI* ui, MimicAvatarCard* card,
                  const std::shared_ptr<MimicCmd>& cmd);
  void SetTownCmd(MimicWarReportUI* ui, MimicTownCard* card, const std::shared_ptr<MimicCmd>& cmd);
  void SetResultUI(MimicWarReportUI* ui, const std::shared_ptr<MimicWarData>& dt,
                   const std::shared_ptr<MimicCmd>& cmd);
  void SetMimicSettingConf(MimicWarSettingsUI* ui, const std::shared_ptr<MimicSummaryData>& dt);
  void SetPlayerDataUI(MimicWarManagerUI_UIPlayerRef& ui,
                       const std::shared_ptr<MimicPlayerData>& dt,
                       const std::shared_ptr<MimicWarBuffers::BufferList>& buffs);
  std::string GetBufferName(const MimicBuffer& buffer);
  std::string GetCmdReport(const MimicCmd& cmd);
  std::string GetCmdString(const MimicCmd& cmd);
  std::string GetPlayerLevelSpriteName(const std::shared_ptr<MimicPlayerData>& dt);
  void SetAvatarCard(const std::shared_ptr<MimicAvatar>& dt);
  void MimicWarRank() {}

  // Buildings of the home base, by object id.
  bool CanBuildById(int wid);
  int GetBuildNum(int wid);
  int GetMaxBuildNum(int wid);
  std::shared_ptr<Conf::BuildingUpgradeConf> GetBuildUpgradeConf(int wid, int lv);
  void BuildById(int wid);
  bool CanBuildArchSculpture();
  void BuildArchSculpture();

 private:
  ValueList CallScript(const char* function, const ValueList& arguments);
  std::string TextOfScript(const char* function, const Value& argument);
  template <class Request>
  void Send(void (MimicWarManager::*onReply)(const std::shared_ptr<ZVSnsEvent>&));
  void OnPlayerStatusReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnSearchOpponentReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnLockOpponentBufsReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnChangeBufReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnBuyChallengeCountReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnMimicWarReadyDataReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnMimicWarLogDataReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void SetSummaryData(const std::shared_ptr<MimicSummaryData>& dt, const SummaryDlg& dlg);

  std::shared_ptr<MimicSummaryData> mData;  // none before the first reply
  ReadyDlg mReadyDlg;
  WarDlg mMimicWarDlg;
  SummaryDlg mMimicSearchDlg, mMimicBuyCntDlg, mStatusDlg, mBufDlg, mOppoDlg;
  bool bInited = false;
  DESCRIBED(MimicWarManager)
};

}  // namespace MimicWar
