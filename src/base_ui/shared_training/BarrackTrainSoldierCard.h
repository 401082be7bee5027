// A troop that can join the shared queue, with its price or the reason why not.
#pragma once

#include "base_ui/shared_training/ACustomCard.h"
#include "game/objects/QELObjectID.h"

class Image;
class Label;
class Node;
namespace QuvData {
struct IntegratedTrainingData;
}
namespace QuvUI {
class IntegratedTrainingUI;
}

namespace QuvUI {

class BarrackTrainSoldierCard : public ACustomCard {
 public:
  Ref<Image> sprIcon;
  Ref<Label> txtTips;
  Ref<Image> sprTrainType;
  Ref<Label> txtTrainRes;
  Ref<Node> pfbStar;

  void SetCardData(IntegratedTrainingUI* host,
                   const std::shared_ptr<QuvData::IntegratedTrainingData>& data, int id,
                   ITouchListener* listener);
  int ArmyId() const { return mArmyId; }
  void OnInfoClick();

  void OnCardClick() override;
  void OnDataChanged() override;

 private:
  std::vector<Ref<Node>> mLvStars;
  std::shared_ptr<QuvData::IntegratedTrainingData> mData;
  int mArmyId = AID_Archer;
  bool mForbidTrain = false;  // the queue has no room
  int mNeedBarrackLv = -1;    // -1 when some barracks can train it
  Ref<IntegratedTrainingUI> mGoHost;
  Ref<ITouchListener> mLister;
  DESCRIBED(BarrackTrainSoldierCard)
};

}  // namespace QuvUI
