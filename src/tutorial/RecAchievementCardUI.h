// The card of the present recommended achievement, first in the list of achievements. After a claim
// it shrinks, and grows again with the next one.
#pragma once

#include "alliance/inbox/InboxCardUI.h"
#include "engine/anim/Curve.h"

class EmpireAndRankUI;
class Image;
class Label;
struct QELAchievementData;
namespace Conf {
struct RecAchievementConf;
}

class RecAchievementCardUI : public InboxCardUI {
 public:
  Ref<Label> m_Title, m_Description;
  Ref<Node> m_ProgressRoot;
  Ref<Image> m_Progress;
  Ref<Label> m_ProgressDesc;
  Ref<Node> m_BtnClaimRoot, m_BtnGo;
  Ref<Node> rewardGoldIcon, rewardFoodIcon;
  Ref<Label> rewardResourceNum, rewardGemNum;
  Ref<Node> m_PopBubble;  // what shrinks and grows
  Curve m_PopCurve;
  float m_PopDuration = 0;  // seconds, of each half

  using InboxCardUI::Init;
  void Init(EmpireAndRankUI* root, const std::shared_ptr<Conf::RecAchievementConf>& preData,
            const std::shared_ptr<QELAchievementData>& data);
  void Refresh();

  void OnClaimClick();
  void OnGoClick();
  void OnMissionReceived();  // the claim has been answered
  void OnClaimRefused();
  void onFrame() override;

 private:
  Ref<EmpireAndRankUI> mMessageReceiver;
  std::shared_ptr<Conf::RecAchievementConf> mPreData;
  std::shared_ptr<QELAchievementData> mData;
  float mTime = 0;
  DESCRIBED(RecAchievementCardUI)
};
