// Plays the log of a mimic war battle on a small board: towns, heroes on their roads, a few lines
// of report. It goes by fixed steps. The battle is a new one, or a log that scripts have kept.
//
// Its source is split: the screen and its requests, _Playback (the board and what happens on it).
#pragma once

#include "engine/object/Component.h"
#include "modes/hero_war/MimicSummaryData.h"

class Label;
class Node;
class Routine;
namespace ZVTools {
class InfiniteScrollView;
}

namespace MimicWar {

class MimicAvatarCard;
class MimicCmdCard;
class MimicTownCard;
struct MimicCmd;
struct MimicWarData;

class MimicWarReportUI : public Component {
 public:
  enum class SideSk : int { player = 0, oppo = 1 };
  using WarDlg = Delegate<void(const std::shared_ptr<MimicWarData>&)>;
  using AvatarList = MimicPlayerData::AvatarList;

  static constexpr const char* cResName = "MimicWarReportUI";

  float timePerFrame = 0.2f;          // of the log
  int replayUnitFrame = 1;            // frames in a step: the speed, 1 or 2
  float nextBattleLogTime = 1;        // seconds until it asks again for a log
  Ref<Node> btnChangeSpeed, btnSkip;  // while a battle plays
  Ref<Node> btnReport;                // once there is one
  Ref<Node> goReportRoot;             // the list of all lines
  Ref<Node> mNetLagView;
  Ref<MimicCmdCard> pfbCmd;
  Ref<MimicAvatarCard> pfbAvatarCard;
  std::vector<Ref<Node>> paths;     // one for each road
  std::vector<Ref<Label>> txtMsgs;  // the last lines, the oldest first
  Ref<MimicTownCard> leftTown, rightTown;
  Ref<Node> goResultUI;
  Ref<Label> txtResult;  // filled by scripts

  static Ref<MimicWarReportUI> Instance();  // one that was opened on its own, or none
  static Ref<MimicWarReportUI> Open();
  void OnCloseClick();

  void InitSettings();
  void StartMimicBattle(const AvatarList& attack_hero_list, const WarDlg& dlg);
  void StartReplay(const std::shared_ptr<MimicWarData>& dt, const WarDlg& dlg);
  void StartReplay(const std::string& jstr, const WarDlg& dlg);
  void OnReadyDataReceived(const std::shared_ptr<MimicReadyData>& dt);
  void OnMimicWarLogDataReceived(const std::shared_ptr<MimicWarData>& dt);
  bool IsReplay() const { return mInReplay; }
  bool IsFinished() const { return mIsFinished; }
  void ShowPlaybackButtons(bool show);
  void SetReplayUnitFrame(int frame);
  void SetNetLagView(bool bShow);
  void AddItem(const Value& o);  // to the list of lines

  void OnChangedSpeedClick(Node* go);
  void OnVipSkipClick(Node* go);
  void OnReplayClick();
  void OnResultCloseClick(Node* go);
  void OnReturnClick(Node* go);
  void OnMoveToEndClick();
  void OnReportCloseClick();

  void onStep() override;

 private:
  Routine RetryLog();
  void InitTowns(const MimicWarData& dt);
  void InitAvatars(const MimicWarData& dt);
  void InitCommands(const std::vector<std::shared_ptr<MimicCmd>>& cmds);
  void SetCommand(const std::shared_ptr<MimicCmd>& cmd);
  void AddCmdToReport(const std::shared_ptr<MimicCmd>& cmd);
  void OpenResultView(const std::shared_ptr<MimicCmd>& cmd);

  bool mInReplay = false;
  bool mIsFinished = true;  // no battle of the player's own is under way
  Ref<ZVTools::InfiniteScrollView> mScrollView;
  WarDlg mDataDlg;
  std::vector<Ref<MimicAvatarCard>> mLeftCards, mRightCards;
  int mCurrentFrame = 0;
  int mCmdIdx = 0;  // the command that was played last
  std::shared_ptr<MimicReadyData> mReadyData;
  std::shared_ptr<MimicWarData> mData;
  bool mStartBattle = false;
  std::vector<std::shared_ptr<MimicCmd>> mReports;  // behind the last lines
  DESCRIBED(MimicWarReportUI)
};

}  // namespace MimicWar
