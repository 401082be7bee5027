// The window of the daily gifts.
#pragma once

#include "api/player/DailyLoginRewardEvent.h"
#include "ui/windows/QuvUIBase.h"

class BuildUI;
class CommomUI;
class DailyAchieveCardUI;
class DailyCardUI;
class Grid;
class ScrollPanel;
class SystemGiftBlockUI;

class DailyGiftsUI : public QuvUIBase {
 public:
  Ref<Grid> dailyGiftsGrid;
  Ref<DailyCardUI> pfbCard;
  float animDuration = 1;
  Ref<SystemGiftBlockUI> giftGold, giftOil, giftGem;  // they fly to the HUD
  Ref<ScrollPanel> contextRoots;
  // Scroll distance per card; multiplied by the index of the due card.
  float moveStamp = 120;
  Color acceptClr{0, 1, 0, 1};
  Ref<DailyAchieveCardUI> mAchieveCard;

  static Ref<DailyGiftsUI> Open(Node* root, const Action& onRewards);
  void onStart() override;
  void Init(const Action& onRewards);
  void OnDailyCardUIClick(DailyCardUI* card);
  void OnAchieveClick(DailyAchieveCardUI* card);
  void OnClickClose();
  void OnSnsDailyDataReceived(const std::shared_ptr<ZVSnsEvent>& request);
  // Null if no day is due, and again once the gift is claimed.
  Ref<DailyCardUI> AcceptCard() const { return mClickedCard; }
  void InitGiftDatas(const std::shared_ptr<DailyLoginRewardEvent::Rewards>& reply);
  void RefreshUI();
  void acceptRewards();

 private:
  void Ask(const std::shared_ptr<ZVSnsEvent>& request);
  void MakeCards();
  void RefreshCards();
  void Take(const DailyReceiveRewardEvent::Rewards& reply);
  void Fly(const DailyCardUI& card);

  // Called after a daily claim succeeds, not after the achievement gift; a new Open replaces it.
  Action mDlgRewards;
  // In the order of DailyAssets::dailyCfgs; filled with the first good answer and then reused.
  std::vector<Ref<DailyCardUI>> mGiftCards;
  Ref<CommomUI> mCommomUI;
  Ref<BuildUI> mBuildUI;
  Ref<DailyCardUI> mClickedCard;  // that can be taken
  // Parent of the three flying blocks, hidden until a flight starts.
  Ref<Node> mAnimRoot;
  // rewardDay is -1 while nothing can be claimed.
  int rewardDay = 0, nextRewardDay = 0;
  // Null until the first login answer; claims change it in place.
  std::shared_ptr<DailyLoginRewardEvent::Rewards> dailyRewards;
  int mKnownOn = 0;  // the day of these
  DESCRIBED(DailyGiftsUI)
};
