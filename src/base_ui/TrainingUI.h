// The panel in which one barracks trains troops, while barracks have queues of their own. The
// queue, its prices and its time are the building's and the scene manager's; the panel shows and
// drives them.
#pragma once

#include "net/ZVSnsEvent.h"
#include "ui/QuvUIBase.h"

class BuildSceneManager;
class ClickListener;
class Grid;
class Label;
class MagicTrainingUI;
class MilitaryCamp;
class Node;
class QELBuilding;
class SoldierCard_Train;
class TrainingBuilding;
class TrainingInfoUI;
class TrainingSoldierCard;
class UIDisabled2;
enum QELObjectID : int;
struct ArmyData;
namespace Inv {
struct Item;
}

// From the gameplay table.
struct TrainingUI_TrainingCardConf {
  std::string training_card_code;
  DESCRIBED(TrainingUI_TrainingCardConf)
};

struct TrainingUI_UseAccTrainingEvent_ServerData {
  int code = 0;
  std::shared_ptr<Inv::Item> item;  // as the bag has it now
  DESCRIBED(TrainingUI_UseAccTrainingEvent_ServerData)
};

// Finishes a queue with an item.
class TrainingUI_UseAccTrainingEvent : public ZVSnsEvent {
 public:
  using ServerData = TrainingUI_UseAccTrainingEvent_ServerData;

  void SetData(const std::string& item_guid, int tgt);  // -1 for the queue that all share
  std::shared_ptr<ServerData> Data();

 private:
  static constexpr const char* api_name = "build.accTraining";
  DESCRIBED(TrainingUI_UseAccTrainingEvent)
};

class TrainingUI : public QuvUIBase {
 public:
  using TrainingCardConf = TrainingUI_TrainingCardConf;
  using UseAccTrainingEvent = TrainingUI_UseAccTrainingEvent;

  static std::string TrainingCardCode();  // of the item that finishes a queue
  static bool MayCancel(int id);          // tells the player when not

  enum class ContinuesTapMode : int { None = 0, AddTrain = 1, CancelTrain = 2 };

  // A card that is held down trains or cancels again and again.
  struct ContinuesTap {
    ContinuesTapMode mContinuesTapMode = ContinuesTapMode::None;
    int mTappedId = 0;
    float mTappedTime = 0;
    Ref<SoldierCard_Train> mTrainCard;  // one of these two
    Ref<TrainingSoldierCard> mTrainingCard;

    ContinuesTap() = default;
    ContinuesTap(ContinuesTapMode mode, SoldierCard_Train* card);
    ContinuesTap(ContinuesTapMode mode, TrainingSoldierCard* card);
    DESCRIBED(ContinuesTap)
  };

  static constexpr Color sNormalTipColor{1, 1, 1, 1}, sStoppedTipColor{1, 0, 0, 1};

  Ref<MagicTrainingUI> m_MagicTrainUI;  // may be missing
  Ref<Node> m_Background;
  Ref<Node> m_TrainingInfoRoot, m_TrainingInfoLeftRoot;
  Array<Ref<Node>> m_TrainingSoldierCardContainers;  // the places of the queue's first entries
  Ref<Label> m_Title, m_TotalTime, m_FinishNowDiamondCount, m_Tip, m_CapacityTip;
  Ref<Grid> m_SoldierCardsRoot;
  Ref<TrainingSoldierCard> m_TrainingSoldierCardPrefab;
  Ref<SoldierCard_Train> m_SoldierCardPrefab;
  float m_UpdateInterval = 0.2f;             // seconds, as the next two
  float m_ContinuesTapInterval = 0.15f;      // between two units of a card that is held down
  float m_ContinuesTapStartInterval = 0.5f;  // until it begins
  Ref<Node> m_TrainingRoot, m_TrainingAdvRoot;
  Ref<TrainingInfoUI> m_InfoUI;
  Ref<UIDisabled2> m_FinishNowButton;
  Ref<ClickListener> m_LeftBtn, m_RightBtn;
  Ref<UIDisabled2> btnTrainingCard;
  Ref<Label> txtTrainingCardNum;
  bool mNeedUpdate = false;  // set by whoever changes the queue

  void Init(TrainingBuilding* building);
  void initBuilding(TrainingBuilding* building);
  void OnCompleteTrain(QELBuilding* building);

  void OnTrain(int id);
  void OnCancelTrain(int id);
  void OnBeginAddTrain(SoldierCard_Train* card);
  void OnEndAddTrain(int id);
  void OnBeginCancelTrain(TrainingSoldierCard* card);
  void OnEndCancelTrain(int id);
  void StopContinuesTap();

  void OnInfoClick(int id);
  void OnReturnClick();
  void OnCloseClick();
  void OnFinishNow();
  void OnTrainingCardClick();
  void CheckTrainingCardState();
  void onLeftBtn(Node* sender);
  void onRightBtn(Node* sender);

  void onLateFrame() override;

 protected:
  void OnOpenComplete() override;

 private:
  void UpdateTrainingSoldierCards();
  void UpdateHousingSpace();
  void UpdateTimes();
  void UpdateContinuesTaps();
  void SetStopped(bool stopped);
  void StepToBuilding(int step);
  bool OpenSpellFactory(BuildSceneManager& scene, int step);
  void DestroyTroopCards();
  void AddTroopCard(QELObjectID id, bool available);
  void UpdateTroopCards();
  void ShowQueueCard(std::size_t i, const ArmyData& entry);
  void ShowQueueButtons();
  void EndTaps(int id, ContinuesTapMode mode);

  std::vector<Ref<TrainingSoldierCard>> mTrainingSoldierCards;  // in the order of the queue
  Dictionary<int, Ref<SoldierCard_Train>> mSoldierCards;        // by troop
  std::string mCachedTitleText;
  float mLastUpdateTime = 0, mLastContinuesTapCheckTime = 0;
  std::vector<std::shared_ptr<ArmyData>> mArmyData;
  Ref<TrainingBuilding> currBuilding;
  Ref<Node> mInfoRoot;
  std::vector<Ref<MilitaryCamp>> mMilitaryCamps;
  std::vector<Ref<TrainingBuilding>> currBuildings;
  int mOccupiedHouseSpacing = 0, mTrainingHouseSpacing = 0, mTotalHouseSpacing = 0;
  bool mCanFinishNow = false;  // the camps have room for the whole queue
  bool mStopped = false;       // they have none for the next unit
  int mBarrackIdinList = 0;
  std::vector<ContinuesTap> mContinuesTaps;
  DESCRIBED(TrainingUI)
};
