// Cards of the lists of achievements. An achievement has three steps, each with a star and a
// reward.
#pragma once

#include "alliance/inbox/InboxCardUI.h"
#include "engine/anim/Curve.h"

class EmpireAndRankUI;
class Image;
class Label;
struct QELAchievementData;
namespace Conf {
struct AchievementConf;
}

class AchievementCardUI : public InboxCardUI {
 public:
  struct Reward {
    Ref<Node> root;
    Ref<Label> count;
    Ref<Image> icon, background;
    DESCRIBED(Reward)
  };

  std::vector<Ref<Node>> m_Stars;  // each with an AchievementStarAnimation
  Ref<Label> m_Title, m_Description;
  Ref<Node> m_ProgressRoot;
  Ref<Image> m_Progress;
  Ref<Label> m_ProgressDesc;
  Ref<Node> m_BtnClaimRoot;
  std::vector<Reward> m_Rewards;
  Ref<Node> reward;
  Ref<Label> rewardExpNum, rewardGemNum;
  Ref<Node> complete;

  using InboxCardUI::Init;
  // Both give the letter by which lists sort: A to be claimed, B under way, C done. The window may
  // be none.
  char Init(EmpireAndRankUI* window, const std::shared_ptr<Conf::AchievementConf>& achievement);
  char Refresh(bool play);  // with the newest star's animation
  const std::shared_ptr<QELAchievementData>& Data() const { return mData; }

  void OnClaimClick();
  void OnMissionReceived();  // the claim has been answered
  void GemCheckComplete();

 private:
  Ref<EmpireAndRankUI> mMessageReceiver;
  std::shared_ptr<Conf::AchievementConf> mPreData;
  std::shared_ptr<QELAchievementData> mData;
  DESCRIBED(AchievementCardUI)
};

// Takes the place of a card for two seconds after its claim.
class AchievementRewardCardUI : public Component {
 public:
  Ref<Label> rewardExpNum, rewardGemNum;

  void Init(EmpireAndRankUI* window, const std::shared_ptr<Conf::AchievementConf>& achievement,
            int index);
  void onFrame() override;

 private:
  Ref<EmpireAndRankUI> mMessageReceiver;
  std::shared_ptr<Conf::AchievementConf> mPreData;
  float mWaitingDuration = 0;  // seconds left
  int mReplaceIndex = 0;       // of the card in the list
  DESCRIBED(AchievementRewardCardUI)
};

// Zooms a star in, once in the life of its card.
class AchievementStarAnimation : public Component {
 public:
  Curve m_ZoomCurve = Curve::flat();
  float m_Duration = 0;  // seconds

  void Play();
  void onFrame() override;

 private:
  void Show(float share);  // of its time

  Vec3 mTargetStarScale;
  float mTime = 0;
  Ref<Image> mSprite;
  DESCRIBED(AchievementStarAnimation)
};
