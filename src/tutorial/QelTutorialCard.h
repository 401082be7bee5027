// Cards of missions: the small one of the home screen, and the full one of the window with its
// rewards, the button for its guide and the one to claim it.
#pragma once

#include "core/patterns/QelObserverProxy.h"
#include "engine/object/Component.h"

class Button;
class Image;
class Label;

namespace QelTut {

struct QelMissionData;
struct QelTutorialConf;

class QelSkeletonTutorialCard : public Component, public Gof::IQelObserver {
 public:
  Ref<Label> txtDesc;

  void OnDataChanged() override { RefreshUI(); }
  virtual void RefreshUI();
  virtual void OnClick();

  void SetData(const std::shared_ptr<QelMissionData>& dt);
  void Clear();
  const std::shared_ptr<QelMissionData>& Data() const { return mData; }
  void onDestroy() override;

 protected:
  std::shared_ptr<QelMissionData> mData;
  DESCRIBED(QelSkeletonTutorialCard)
};

class QelTutorialCard : public QelSkeletonTutorialCard {
 public:
  Ref<Label> txtName;
  Ref<Image> iconBox;  // gives the size of sprIcon
  Ref<Image> sprIcon;
  Ref<Node> pfbReward;  // with the children "IconDiamond" and "DiamondNum"
  Ref<Image> progressBar;
  Ref<Label> txtProgress;
  Ref<Button> btnIntro, btnClaim;
  Ref<Label> txtIntro;

  void RefreshUI() override;
  void OnClick() override {}
  void OnIntroClick();
  void OnClaimClick();

 private:
  void SetRewards();
  bool CheckIntroAvalible();  // there is something left for the guide to show
  int GetBuildWithUpgradeNumber(const QelTutorialConf& tCfg);

  std::vector<Ref<Node>> mRewardGos;
  DESCRIBED(QelTutorialCard)
};

}  // namespace QelTut
