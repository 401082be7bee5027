// The page on which the player fills and empties the queue that all barracks share. The queue
// itself belongs to IntegratedTrainingManager.
#pragma once

#include "base_ui/shared_training/ACustomCard.h"
#include "core/patterns/QelObserverProxy.h"
#include "engine/object/Component.h"
#include "game/objects/QELObjectID.h"

class Label;
class Node;
class Routine;
class TrainingInfoUI;
class UIDisabled2;
class ZVSnsEvent;
struct ArmyData;
struct Price;
namespace Conf {
struct AvatarUpgradeConfig;
}
namespace QuvData {
struct IntegratedTrainingData;
}
namespace QuvUI {
class BarrackTrainSoldierCard;
class ProcessTrainSoldierCard;
}  // namespace QuvUI

namespace QuvUI {

class IntegratedTrainingUI : public Component, public ITouchListener, public Gof::IQelObserver {
 public:
  static constexpr const char* cResName = "IntegratedTrainingUI";

  Ref<Label> m_Title, m_CapacityTip;
  Ref<Node> m_TrainingRoot, m_TrainingAdvRoot;
  Ref<TrainingInfoUI> m_InfoUI;
  Ref<ProcessTrainSoldierCard> m_TrainingSoldierCardPrefab;
  Ref<BarrackTrainSoldierCard> m_SoldierCardPrefab;
  Ref<UIDisabled2> m_FinishNowButton, btnTrainingCard;
  Ref<Label> txtTrainingCardNum;
  Ref<Label> txtFinishNowTime, txtFinishNowDiamond;
  float refreshDuration = 1;  // seconds

  static void Open();  // as a screen of its own
  static void Close();

  void InitView(const std::shared_ptr<QuvData::IntegratedTrainingData>& data);
  bool Train(int aid);  // false when resources are missing
  void CancelTrain(const std::shared_ptr<ArmyData>& entry);

  void OnCardBeginPress(Node* /*card*/) override {}
  void OnCardEndPress(Node* /*card*/) override {}
  void OnCardClick(Node* card) override;
  void OnDataChanged() override;
  void OnBarrackCardClick(BarrackTrainSoldierCard* card);
  void OnTrainingCardClick(ProcessTrainSoldierCard* card);
  void OnTrainingCardClick(Node* button);  // uses an item that finishes the queue

  void OnInfoClick(int aid);
  void OnReturnClick();
  void OnCloseClick();
  void OnFinishNow();
  void DoFinishNow_Train();  // it is paid
  void CheckFinishNowDiamonds();
  void CheckTrainingCardState();
  void ClearTrainCardClicks();

  void onFrame() override;

 private:
  bool CanFinishNow() const;
  Price PriceOf(int aid) const;
  void UpdateHousingSpace();
  void ShowQueue(const std::vector<std::shared_ptr<ArmyData>>& entries, bool isComplete, int place);
  Routine LayOutLater();

  float mElapseTime = 0;
  std::vector<Ref<ProcessTrainSoldierCard>> mTrainingSoldierCards;
  Dictionary<int, Ref<BarrackTrainSoldierCard>> mSoldierCards;  // by troop
  std::shared_ptr<QuvData::IntegratedTrainingData> mData;
  bool mInited = false;
  int mTrainId = AID_Footman;
  int mTrainClickCnt = 0;  // clicks on that troop that are not trained yet
  DESCRIBED(IntegratedTrainingUI)
};

}  // namespace QuvUI
