/*
 * Describes a soldier card with an icon, texts and a star prefab, which handles clicks on the card
 * and on its info as well as data changes.
 */
#include "base_ui/BarrackTrainSoldierCard.h"

namespace QuvUI {

DESCRIBE(BarrackTrainSoldierCard, ACustomCard) {
  PARTS(sprIcon, txtTips, sprTrainType, txtTrainRes, pfbStar);
  HANDLERS(OnInfoClick, OnCardClick, OnDataChanged);
}

// The data comes as a shared pointer, while host and listener are raw pointers that carry no
// ownership.
void BarrackTrainSoldierCard::SetCardData(
    IntegratedTrainingUI* /*host*/,
    const std::shared_ptr<QuvData::IntegratedTrainingData>& /*data*/, int /*id*/,
    ITouchListener* /*listener*/) {
  NOT_BUILT();
}

void BarrackTrainSoldierCard::OnInfoClick() { NOT_BUILT(); }

void BarrackTrainSoldierCard::OnCardClick() { NOT_BUILT(); }

void BarrackTrainSoldierCard::OnDataChanged() { NOT_BUILT(); }

}  // namespace QuvUI
