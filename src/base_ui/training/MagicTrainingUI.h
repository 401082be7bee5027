// The panel of the alchemy factory, in which the player makes spells, and which shows the finished
// ones of all factories. While all barracks share one queue, the panel is a page of a window that
// opens and closes it, and it trains in the first factory by itself.
#pragma once

#include "base_ui/training/TrainingPanel.h"

class AlchemyFactory;
class Grid;
class MagicCard_Complete;
class MagicCard_Train;
class MagicTrainingInfoUI;
class TrainingMagicCard;
class TrainingUI;

class MagicTrainingUI : public TrainingPanel {
 public:
  Array<Ref<Node>> m_TrainingMagicCardContainers;  // the places of the queue's first entries
  Array<Ref<Node>> m_CompleteMagicCardContainers;  // and of the spells that are ready
  Ref<Grid> m_MagicCardsRoot;
  Ref<TrainingMagicCard> m_TrainingMagicCardPrefab;
  Ref<MagicCard_Train> m_MagicCardPrefab;
  Ref<MagicCard_Complete> m_CompleteMagicCardPrefab;
  Ref<MagicTrainingInfoUI> m_InfoUI;
  Ref<TrainingUI> m_SoldierTrainUI;  // the game manager's, when it is not set

  void Init(AlchemyFactory* factory);
  void Close(bool immediately) override;
  void OnCompleteTrain(AlchemyFactory* factory);

  void OnTrain(int id) override;
  void Train(int id);  // in the first factory
  void OnCancelTrain(int id) override;
  void OnCancelConfirm(bool result);
  void OnCloseClick();

 private:
  AlchemyFactory& Factory() const;
  void AddCard(QELObjectID id, bool available) override;
  void UpdateCards() override;
  void UpdateHousingSpace() override;
  void updateCompleteList();
  std::string NameOf(int id) const override;
  const char* TipOf(bool stopped) const override {
    return stopped ? "ITT_MAGIC_NOMORESPACE" : "ITT_MAGIC_TIP_DIAMOND";
  }
  Node& InfoPage() override;
  std::string InitInfo(int id) override;
  TrainingPanel* PanelOf(const QELBuilding& building) override;
  void Show(QELBuilding& building) override;

  std::vector<Ref<MagicCard_Complete>> mMagicCamps;
  int mCancelID = 0;  // waits for a confirmation
  DESCRIBED(MagicTrainingUI)
};
