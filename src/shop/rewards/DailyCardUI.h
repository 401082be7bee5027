// The gift of a day: resources and items, and a button on the day that is due. Another card holds
// the daily gift for achievements.
#pragma once

#include "api/player/DailyLoginRewardEvent.h"
#include "engine/object/Component.h"

class Image;
class Label;
class UICenterGrid;
class UIItemRef;
struct AchieveConfig;
struct DailyConfig;

class SystemGiftBlockUI : public Component {
 public:
  Ref<Image> m_GiftIcon;
  Ref<Label> m_GiftCount;
  Ref<Image> giftBox;

  void Init(int giftId, int count);
  void AddDepth(int n);
  DESCRIBED(SystemGiftBlockUI)
};

class DailyCardUI : public Component {
 public:
  Ref<UICenterGrid> itemGrids;
  Ref<Image> spriteBg;
  Ref<Label> txtDays;
  Ref<SystemGiftBlockUI> giftGold, giftOil, giftGem;
  Ref<Node> btnAccept;
  Ref<Label> txtNextAccept, txtReceived;
  Delegate<void(DailyCardUI* card)> evtOnAcceptClick;

  void setDailyConfig(const std::shared_ptr<DailyConfig>& row);
  // Whether it is the one to be taken.
  bool initData(const DailyLoginRewardEvent::Rewards& reply, int rewardDay, int nextRewardDay);
  int ItemNumber() const;
  bool HasItems() const { return ItemNumber() > 0; }
  int getGiftValue(int id) const;
  void OnAcceptClick();

 private:
  std::shared_ptr<DailyConfig> mDailyCfg;
  DESCRIBED(DailyCardUI)
};

class DailyAchieveCardUI : public Component {
 public:
  Ref<UICenterGrid> itemGrids;
  Ref<Image> spriteBg;
  Ref<Node> btnAccept;
  Ref<Label> txtHint, txtBtn;
  Delegate<void(DailyAchieveCardUI* card)> evtOnAcceptClick;
  Vec3 noRewardsHintPos{-118, 10, -10}, normalHintPos{-80, -43, -10};

  // What so many steps of achievements bring today; below 0 it has been taken.
  void Show(int achieve);
  void OnAcceptClick();

 private:
  std::vector<Ref<SystemGiftBlockUI>> mSystemGifts;
  std::vector<Ref<UIItemRef>> mItemGifts;
  std::shared_ptr<AchieveConfig> mAchieveCfg;
  DESCRIBED(DailyAchieveCardUI)
};
