/*
 * Describes the training window, which is at once a component, a touch listener and an observer.
 * Touches on its cards and changes in the data reach it through handlers, while separate methods
 * train, cancel, show the queue and finish at once.
 */
#include "base_ui/IntegratedTrainingUI.h"

#include "engine/time/Routine.h"

namespace QuvUI {

DESCRIBE(IntegratedTrainingUI, Component, ITouchListener, Gof::IQelObserver) {
  PARTS(m_Title, m_CapacityTip, m_TrainingRoot, m_TrainingAdvRoot, m_InfoUI,
        m_TrainingSoldierCardPrefab, m_SoldierCardPrefab, m_FinishNowButton, btnTrainingCard);
  // The string names a text below btnTrainingCard, so renaming either node in the layout breaks
  // this binding.
  PART(txtTrainingCardNum, "btnTrainingCard/txtNum");
  PARTS(txtFinishNowTime, txtFinishNowDiamond, refreshDuration);
  HANDLERS(OnCardClick, OnDataChanged, OnBarrackCardClick, OnInfoClick, OnReturnClick, OnCloseClick,
           OnFinishNow);
  // OnTrainingCardClick is overloaded, so the bare name would be ambiguous; the signature selects
  // the version for a queue card here and the one for a button node below.
  HANDLER(OnTrainingCardClick, void(ProcessTrainSoldierCard*));
  HANDLER(OnTrainingCardClick, void(Node*));
}

void IntegratedTrainingUI::Open() { NOT_BUILT(); }

void IntegratedTrainingUI::Close() { NOT_BUILT(); }

void IntegratedTrainingUI::InitView(
    const std::shared_ptr<QuvData::IntegratedTrainingData>& /*data*/) {
  NOT_BUILT();
}

// Returns a bool, unlike CancelTrain, so a caller can tell whether the training was accepted.
bool IntegratedTrainingUI::Train(int /*aid*/) { NOT_BUILT(); }

// Identifies the training by its shared army entry, whereas Train takes a plain id.
void IntegratedTrainingUI::CancelTrain(const std::shared_ptr<ArmyData>& /*entry*/) { NOT_BUILT(); }

void IntegratedTrainingUI::OnCardClick(Node* /*card*/) { NOT_BUILT(); }

void IntegratedTrainingUI::OnDataChanged() { NOT_BUILT(); }

void IntegratedTrainingUI::OnBarrackCardClick(BarrackTrainSoldierCard* /*card*/) { NOT_BUILT(); }

void IntegratedTrainingUI::OnTrainingCardClick(ProcessTrainSoldierCard* /*card*/) { NOT_BUILT(); }

void IntegratedTrainingUI::OnTrainingCardClick(Node* /*button*/) { NOT_BUILT(); }

void IntegratedTrainingUI::OnInfoClick(int /*aid*/) { NOT_BUILT(); }

void IntegratedTrainingUI::OnReturnClick() { NOT_BUILT(); }

void IntegratedTrainingUI::OnCloseClick() { NOT_BUILT(); }

void IntegratedTrainingUI::OnFinishNow() { NOT_BUILT(); }

void IntegratedTrainingUI::DoFinishNow_Train() { NOT_BUILT(); }

void IntegratedTrainingUI::CheckFinishNowDiamonds() { NOT_BUILT(); }

void IntegratedTrainingUI::CheckTrainingCardState() { NOT_BUILT(); }

void IntegratedTrainingUI::ClearTrainCardClicks() { NOT_BUILT(); }

void IntegratedTrainingUI::onFrame() { NOT_BUILT(); }

// Being const, it can be asked repeatedly without changing the window.
bool IntegratedTrainingUI::CanFinishNow() const { NOT_BUILT(); }

void IntegratedTrainingUI::UpdateHousingSpace() { NOT_BUILT(); }

// The bool marks whether the entries are of the completed kind, the same flag that
// ProcessTrainSoldierCard::SetCardData takes for one entry.
void IntegratedTrainingUI::ShowQueue(const std::vector<std::shared_ptr<ArmyData>>& /*entries*/,
                                     bool /*isComplete*/, int /*place*/) {
  NOT_BUILT();
}

// Returns a Routine, so the layout work can be spread over time instead of ending within the call.
Routine IntegratedTrainingUI::LayOutLater() { NOT_BUILT(); }

// Receives the general event type, so anything specific to the reply needs a cast.
void IntegratedTrainingUI::OnAccTrainingReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

}  // namespace QuvUI
