// The panel of the alchemy factory, in which the player makes spells. Arrows lead to the next
// factory and on to the barracks. Prices, resources and the queue are the scene manager's and the
// factory's. While all barracks share one queue, the panel is a page of a window that opens and
// closes it, and it trains in the first factory by itself.
#pragma once

#include "ui/QuvUIBase.h"

class AlchemyFactory;
class BuildSceneManager;
class ClickListener;
class Grid;
class Label;
class MagicCard_Complete;
class MagicCard_Train;
class MagicTrainingInfoUI;
class Node;
class TrainingMagicCard;
class TrainingUI;
class TrainingUI_UseAccTrainingEvent;
class UIDisabled2;
class ZVSnsEvent;
enum QELObjectID : int;
struct ArmyData;

enum class ContinuesTapMode : int { None = 0, AddTrain = 1, CancelTrain = 2 };

// A card that is held down makes or cancels one spell after the other.
struct ContinuesTap {
  ContinuesTapMode mContinuesTapMode = ContinuesTapMode::None;
  int mTappedId = 0;
  float mTappedTime = 0;
  Ref<MagicCard_Train> mMagicCard;  // one of these two
  Ref<TrainingMagicCard> mTraingMagicCard;
  DESCRIBED(ContinuesTap)
};

class MagicTrainingUI : public QuvUIBase {
 public:
  static constexpr Color sNormalTipColor{1, 1, 1, 1}, sStoppedTipColor{1, 0, 0, 1};

  Ref<Node> m_Background;
  Ref<Node> m_TrainingRoot, m_TrainingAdvRoot;
  Ref<Node> m_TrainingInfoRoot, m_TrainingInfoLeftRoot;
  Array<Ref<Node>> m_TrainingMagicCardContainers;  // the places of the queue's first entries
  Array<Ref<Node>> m_CompleteMagicCardContainers;  // and of the spells that are ready
  Ref<Grid> m_MagicCardsRoot;
  Ref<TrainingMagicCard> m_TrainingMagicCardPrefab;
  Ref<MagicCard_Train> m_MagicCardPrefab;
  Ref<MagicCard_Complete> m_CompleteMagicCardPrefab;
  Ref<Label> m_Title, m_TotalTime, m_FinishNowDiamondCount, m_Tip, m_CapacityTip;
  Ref<UIDisabled2> m_FinishNowButton;
  Ref<ClickListener> m_LeftBtn, m_RightBtn;
  Ref<UIDisabled2> btnTrainingCard;
  Ref<Label> txtTrainingCardNum;
  Ref<MagicTrainingInfoUI> m_InfoUI;
  float m_UpdateInterval = 0.2f;             // seconds, as the next two
  float m_ContinuesTapInterval = 0.15f;      // between two spells of a card that is held down
  float m_ContinuesTapStartInterval = 0.5f;  // until it begins
  Ref<TrainingUI> m_SoldierTrainUI;          // the game manager's, when it is not set

  void Init(AlchemyFactory* factory);
  void Close(bool immediately) override;
  void OnCompleteTrain(AlchemyFactory* factory);

  void OnTrain(int id);
  void Train(int id);  // in the first factory
  void OnCancelTrain(int id);
  void OnCancelConfirm(bool result);
  void OnBeginAddTrain(MagicCard_Train* card);
  void OnEndAddTrain(int id);
  void OnBeginCancelTrain(TrainingMagicCard* card);
  void OnEndCancelTrain(int id);
  void StopContinuesTap();

  void OnInfoClick(int id);
  void OnReturnClick();
  void OnCloseClick();
  void OnFinishNow();
  void DoFinishNow_Train();    // it is paid
  void OnTrainingCardClick();  // uses an item that finishes the queue
  void CheckTrainingCardState();
  void onLeftBtn(Node* sender);
  void onRightBtn(Node* sender);

  void onLateFrame() override;

 protected:
  void OnOpenComplete() override;

 private:
  void initMagic(AlchemyFactory* factory);
  void ClearMagicCards();
  void UpdateTrainingMagicCards();
  void UpdateHousingSpace();
  void updateCompleteList();
  void UpdateTimes();
  void UpdateContinuesTaps();
  void SetStopped(bool stopped);
  void StepToFactory(int step);
  bool OpenBarracks(BuildSceneManager& scene, int step);
  void OnTrainingCardReceived(TrainingUI_UseAccTrainingEvent& reply,
                              const Ref<AlchemyFactory>& target);
  void AddCard(QELObjectID id, bool available);
  void ShowQueueCard(std::size_t i, const ArmyData& entry);
  void ShowQueueButtons();
  void EndTaps(int id, ContinuesTapMode mode);

  Ref<AlchemyFactory> mMagic;  // that is shown
  std::vector<Ref<AlchemyFactory>> mMagics;
  int mMagicIdinList = 0;
  std::vector<std::shared_ptr<ArmyData>> mArmyData;  // its queue
  Dictionary<int, Ref<MagicCard_Train>> mMagicCards;
  std::vector<Ref<TrainingMagicCard>> mTrainingMagicCards;  // in the order of the queue
  std::vector<Ref<MagicCard_Complete>> mMagicCamps;
  int mTrainingHouseSpacing = 0, mTotalHouseSpacing = 0;  // of all factories
  bool mCanFinishNow = false;
  bool mStopped = false;     // the factory has no room for the next spell
  bool mNeedUpdate = false;  // the cards are made anew at the end of the frame
  std::string mCachedTitleText;
  float mLastUpdateTime = 0, mLastContinuesTapCheckTime = 0;
  int mCancelID = 0;  // waits for a confirmation
  std::vector<ContinuesTap> mContinuesTaps;
  DESCRIBED(MagicTrainingUI)
};
