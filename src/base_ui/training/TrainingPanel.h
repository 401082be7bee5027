// The panel of one building that trains units in a queue of its own: time, price and cards of the
// queue, cards that go on as long as they are held, and arrows to the next such building. Troops
// (TrainingUI) and spells (MagicTrainingUI) add what can be trained, and where it goes.
#pragma once

#include "ui/windows/QuvUIBase.h"

class BuildSceneManager;
class ClickListener;
class IUnitQueue;
class Label;
class Node;
class QELBuilding;
class TrainCard;
class TrainingQueueCard;
class UIDisabled2;
enum QELObjectID : int;
struct ArmyData;

enum class ContinuesTapMode : int { None = 0, AddTrain = 1, CancelTrain = 2 };

// A card that is held down trains or cancels again and again.
struct ContinuesTap {
  ContinuesTapMode mContinuesTapMode = ContinuesTapMode::None;
  int mTappedId = 0;
  double mTappedTime = 0;
  Ref<TrainCard> mTrainCard;  // one of these two
  Ref<TrainingQueueCard> mTrainingCard;
  DESCRIBED(ContinuesTap)
};

class TrainingPanel : public QuvUIBase {
 public:
  static constexpr Color sNormalTipColor{1, 1, 1, 1}, sStoppedTipColor{1, 0, 0, 1};

  Ref<Node> m_Background;
  Ref<Node> m_TrainingRoot, m_TrainingAdvRoot;
  Ref<Node> m_TrainingInfoRoot, m_TrainingInfoLeftRoot;
  Ref<Label> m_Title, m_TotalTime, m_FinishNowDiamondCount, m_Tip, m_CapacityTip;
  Ref<UIDisabled2> m_FinishNowButton;
  Ref<ClickListener> m_LeftBtn, m_RightBtn;
  Ref<UIDisabled2> btnTrainingCard;
  Ref<Label> txtTrainingCardNum;
  float m_UpdateInterval = 0.2f;             // seconds, as the next two
  float m_ContinuesTapInterval = 0.15f;      // between two units of a card that is held down
  float m_ContinuesTapStartInterval = 0.5f;  // until it begins

  bool mNeedUpdate = false;  // set by whoever changes the queue

  virtual void OnTrain(int id) = 0;
  virtual void OnCancelTrain(int id) = 0;
  void OnBeginAddTrain(TrainCard* card);
  void OnEndAddTrain(int id);
  void OnBeginCancelTrain(TrainingQueueCard* card);
  void OnEndCancelTrain(int id);
  void StopContinuesTap();

  void OnInfoClick(int id);
  void OnReturnClick();
  void OnFinishNow();
  void OnTrainingCardClick();  // uses an item that finishes the queue
  void CheckTrainingCardState();
  void onLeftBtn(Node* sender);
  void onRightBtn(Node* sender);

  void onLateFrame() override;

 protected:
  using Queue = std::vector<std::shared_ptr<ArmyData>>;

  void OnOpenComplete() override;

  void ShowBuilding(QELBuilding* building);
  void ClearCards();
  void ShowQueue(const Queue& queue, const Array<Ref<Node>>& places, const TrainingQueueCard& card);
  void ShowTitle(const std::string& title);  // once the page of a unit is closed
  static bool IsPromptOpen();  // of the missing resource; nothing is trained meanwhile

  // Of the kind that the panel trains.
  virtual void AddCard(QELObjectID id, bool available) = 0;
  virtual void UpdateCards() = 0;
  virtual void UpdateHousingSpace() = 0;
  virtual std::string NameOf(int id) const = 0;  // of its picture
  virtual const char* TipOf(bool stopped) const = 0;
  virtual Node& InfoPage() = 0;
  virtual std::string InitInfo(int id) = 0;                         // gives the title
  virtual TrainingPanel* PanelOf(const QELBuilding& building) = 0;  // none when it has none
  virtual void Show(QELBuilding& building) = 0;

  Ref<QELBuilding> mBuilding;
  Dictionary<int, Ref<TrainCard>> mCards;           // by unit
  std::vector<Ref<TrainingQueueCard>> mQueueCards;  // in the order of the queue
  std::vector<ContinuesTap> mContinuesTaps;
  bool mCanFinishNow = false;  // there is room for the whole queue

 private:
  const IUnitQueue& UnitQueue() const;
  void ShowQueueCard(std::size_t i, const ArmyData& entry, Node& place,
                     const TrainingQueueCard& card);
  void ShowQueueButtons();
  void UpdateTimes();
  void UpdateContinuesTaps();
  void EndTaps(int id, ContinuesTapMode mode);
  void SetStopped(bool stopped);
  void Step(int step);

  bool mStopped = false;  // there is none for the next unit
  std::string mCachedTitleText;
  double mLastUpdateTime = 0, mLastContinuesTapCheckTime = 0;
  DESCRIBED(TrainingPanel)
};
