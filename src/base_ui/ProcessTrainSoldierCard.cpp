/*
 * Describes a card for one army entry in training, with number, remaining time and progress bar.
 * It observes data changes, and it overrides both the frame and the destruction hooks of its
 * component.
 */
#include "base_ui/ProcessTrainSoldierCard.h"

namespace QuvUI {

DESCRIBE(ProcessTrainSoldierCard, Component, Gof::IQelObserver) {
  PARTS(sprIcon, txtNumber, txtLeftTime, sprBarProg, btnTop, rDuration);
  HANDLERS(OnCardClick, OnTopClick, OnDataChanged);
}

// The listener is a raw pointer and is not owned by the card, so it must live as long as the card
// can still report touches.
void ProcessTrainSoldierCard::SetCardData(const std::shared_ptr<ArmyData>& /*entry*/,
                                          ITouchListener* /*listener*/, bool /*isComplete*/) {
  NOT_BUILT();
}

void ProcessTrainSoldierCard::ClearObserver() { NOT_BUILT(); }

void ProcessTrainSoldierCard::OnCardClick() { NOT_BUILT(); }

void ProcessTrainSoldierCard::OnTopClick() { NOT_BUILT(); }

void ProcessTrainSoldierCard::OnDataChanged() { NOT_BUILT(); }

void ProcessTrainSoldierCard::onFrame() { NOT_BUILT(); }

void ProcessTrainSoldierCard::onDestroy() { NOT_BUILT(); }

}  // namespace QuvUI
