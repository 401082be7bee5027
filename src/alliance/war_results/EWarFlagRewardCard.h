// A badge among those of an alliance, with the button that claims its reward.
#pragma once

#include "alliance/war_results/FlagRewards.h"
#include "engine/object/Component.h"

class Image;
class Label;
class Node;
class UIButtonEx;

namespace EWar {

class EWarFlagRewardCard : public Component, public Gof::IObserver {
 public:
  using RewardDlg = Delegate<void(const std::shared_ptr<EWarData::FlagRewards>&)>;

  Ref<Node> goFlag;
  Ref<Image> sprFlag;
  Ref<Label> txtName;
  Ref<Label> txtAmount;  // may be missing
  Ref<UIButtonEx> btnAccept;
  Ref<Node> goArrow;

  void Init(const std::shared_ptr<EWarData::FlagRewards>& data, const RewardDlg& dlg, bool bShow,
            bool isMe);
  void SetUnreached(bool isMe);  // no badge yet
  void SetFirstReward(const std::vector<std::shared_ptr<Inv::Item>>& items);
  void OnAcceptClick();
  void OnDataChanged(Gof::ASubject* dt) override;

  void onDestroy() override;

 private:
  void RefreshUI();

  std::shared_ptr<EWarData::FlagRewards> mData;
  RewardDlg mDlg;
  bool mShowArrow = false;  // another badge follows
  bool mIsMe = false;       // the player's own alliance
  DESCRIBED(EWarFlagRewardCard)
};

}  // namespace EWar
