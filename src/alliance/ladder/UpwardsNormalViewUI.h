// The ladder while it runs: the player's level and the next one, the leaderboard, and the levels
// that the player has passed. Its rows come one in a frame.
#pragma once

#include "engine/object/Component.h"

class Grid;
class Image;
class Label;
class Node;
class UpwardPlayerRankUI;
struct LadderConfgData;
struct LadderConfig;
struct LadderData;

class UpwardsLevelInfoUI : public Component {
 public:
  static constexpr float PerfectSize = 60;  // of the icon

  Ref<Image> sprLadderIcon;
  Ref<Label> txtLevel, txtName;

  void Init(const LadderConfig& cfg);
  DESCRIBED(UpwardsLevelInfoUI)
};

class UpwardsNormalViewUI : public Component {
 public:
  enum class DataState : int {
    NotStart = -1,
    NotInLeaderBoard = -2,
    NoChanged = -3,
    NeedRefresh = 0
  };
  // Only Reload and CreateRankUIs make onFrame work on the rows; in the other states it just keeps
  // the countdown going.
  enum class UIState : int {
    None = 0,
    WaitData = 1,
    Init = 2,
    Reload = 3,
    CreateRankUIs = 4,
    Done = 5
  };
  // The labels and the icon describe the next level, while rootGrid takes the rows of passed
  // levels. Of the two promotion roots, InitBonus shows exactly one.
  struct LevelInfoRefs {
    Ref<Grid> rootGrid;
    Ref<Image> sprLadderIcon;
    Ref<Label> txtNextLv, txtNextBonusGold, txtNextBonusFood;
    Ref<Node> rootHasPromotion, rootNoPromotion;
    DESCRIBED(LevelInfoRefs)
  };
  // The labels describe the current level, except that txtPromotion shows the bonus for reaching
  // the next one. Here rootGrid takes the player rows.
  struct UIPlayerRankRefs {
    Ref<Grid> rootGrid;
    Ref<Image> sprLadderIcon;
    Ref<Label> txtUpwardsLv, txtRequired, txtPromotion, txtNextTime;
    Ref<Label> txtBonusGold, txtBonusFood;
    DESCRIBED(UIPlayerRankRefs)
  };

  static constexpr float PerfectSize = 60;

  // Patterns for the rows: CreateTopRankOneByOne makes an instance of one for each new row and
  // activates it.
  Ref<UpwardsLevelInfoUI> pfbLevelInfo;
  Ref<UpwardPlayerRankUI> pfbPlayerRank;
  LevelInfoRefs levelRefs;
  UIPlayerRankRefs mRankRefs;

  void Open(const std::shared_ptr<LadderData>& data, const std::shared_ptr<LadderConfgData>& cfg,
            const std::shared_ptr<LadderConfig>& curCfg,
            const std::shared_ptr<LadderConfig>& nextCfg);
  void SetToNewUIs();  // its rows are made anew
  void Close();
  void Refresh();
  void InitBonus();
  void InitTopPlayers();
  void InitLevelInfos();
  void CreateTopRankOneByOne();
  void UpdateNextTime();
  // Turns the list into references to Component, so that one non-template DestroyRows serves both
  // row types. The list is emptied afterwards, leaving no references to destroyed rows.
  template <class T>
  static void ClearAndDestroyUIList(std::vector<Ref<T>>& list) {
    DestroyRows({list.begin(), list.end()});
    list.clear();
  }

  void onFrame() override;

 private:
  static void DestroyRows(const std::vector<Ref<Component>>& rows);

  UIState mState = UIState::None;
  std::shared_ptr<LadderData> mLdrData;
  std::shared_ptr<LadderConfgData> mLdrCfg;
  // mNextCfg is null when there is no promotion ahead.
  std::shared_ptr<LadderConfig> mCurCfg, mNextCfg;
  float mLastTimeGetUpwardData = 0;
  std::vector<Ref<UpwardsLevelInfoUI>> mLstLevelInfos;
  std::vector<Ref<UpwardPlayerRankUI>> mLstPlayerRanks;
  // Counts on for players and levels together and may run past the end of the shorter list.
  int mCreateIdx = 0;    // of the next rows
  int mLastCurTime = 0;  // server time
  DESCRIBED(UpwardsNormalViewUI)
};
