// The panel in which one barracks trains troops, while barracks have queues of their own. Finished
// troops go into the camps, whose room the panel counts.
#pragma once

#include "base_ui/training/TrainingPanel.h"
#include "net/requests/ZVSnsEvent.h"

class Grid;
class MagicTrainingUI;
class SoldierCard_Train;
class TrainingBuilding;
class TrainingInfoUI;
class TrainingSoldierCard;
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

class TrainingUI : public TrainingPanel {
 public:
  using TrainingCardConf = TrainingUI_TrainingCardConf;
  using UseAccTrainingEvent = TrainingUI_UseAccTrainingEvent;

  static std::string TrainingCardCode();  // of the item that finishes a queue
  static bool MayCancel(int id);          // tells the player when not

  Ref<MagicTrainingUI> m_MagicTrainUI;               // may be missing
  Array<Ref<Node>> m_TrainingSoldierCardContainers;  // the places of the queue's first entries
  Ref<Grid> m_SoldierCardsRoot;
  Ref<TrainingSoldierCard> m_TrainingSoldierCardPrefab;
  Ref<SoldierCard_Train> m_SoldierCardPrefab;
  Ref<TrainingInfoUI> m_InfoUI;

  void Init(TrainingBuilding* building);
  void OnCompleteTrain(QELBuilding* building);
  void OnTrain(int id) override;
  void OnCancelTrain(int id) override;
  void OnCloseClick();

 private:
  const TrainingBuilding& Barracks() const;
  void AddCard(QELObjectID id, bool available) override;
  void UpdateCards() override;
  void UpdateTroopCards();
  void UpdateHousingSpace() override;
  std::string NameOf(int id) const override;
  const char* TipOf(bool stopped) const override { return stopped ? "ITT_TIP_STOPPED" : "ITT_TIP"; }
  Node& InfoPage() override;
  std::string InitInfo(int id) override;
  TrainingPanel* PanelOf(const QELBuilding& building) override;
  void Show(QELBuilding& building) override { ShowBuilding(&building); }
  DESCRIBED(TrainingUI)
};
