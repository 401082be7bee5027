/*
 * Draws one entry of the shared queue and follows it as an observer. SetCardData binds the card to
 * an entry, OnDataChanged redraws count, picture and state when the entry reports a change, and
 * onFrame keeps the time of the head entry fresh. A click on the card goes to the listener, one on
 * the top button to IntegratedTrainingManager.
 */
#include "base_ui/shared_training/ProcessTrainSoldierCard.h"

#include "base/training/IntegratedTrainingData.h"
#include "base_ui/shared_training/ACustomCard.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "battle/units/ArmyData.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "l10n/LangMappingKeys.h"

namespace QuvUI {

DESCRIBE(ProcessTrainSoldierCard, Component, Gof::IQelObserver) {
  PARTS(sprIcon, txtNumber, txtLeftTime, sprBarProg, btnTop, rDuration);
  HANDLERS(OnCardClick, OnTopClick, OnDataChanged);
}

void ProcessTrainSoldierCard::SetCardData(const std::shared_ptr<ArmyData>& entry,
                                          ITouchListener* listener, bool isComplete) {
  // The card may have shown another entry before, and must not stay registered with that one.
  ClearObserver();
  mData = entry;
  mLister = listener;
  mIsComplete = isComplete;
  OnDataChanged();
  entry->Observer()->AddObserver(this);
}

// The entry is given the card as a plain pointer, so this must run before the card is destroyed. A
// second call finds mData null and does nothing.
void ProcessTrainSoldierCard::ClearObserver() {
  if (mData) mData->Observer()->RemoveObserver(this);
  mData = nullptr;
}

void ProcessTrainSoldierCard::onDestroy() { ClearObserver(); }

void ProcessTrainSoldierCard::OnCardClick() {
  if (mLister) mLister->OnCardClick(&node());
}

void ProcessTrainSoldierCard::OnTopClick() {
  if (mData) IntegratedTrainingManager::Instance()->SetCompleteArmyDataToTop(mData);
}

// Only the first of the queue is in training.
bool ProcessTrainSoldierCard::IsHead() const {
  const auto& queue = IntegratedTrainingManager::Instance()->Data()->trainList;
  return !queue.empty() && queue.front() == mData;
}

void ProcessTrainSoldierCard::OnDataChanged() {
  if (!mData) return;
  const auto troop = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(mData->avatar_id));
  txtNumber->text(mData->num() >= 1 ? fmt::format("x{}", mData->num()) : "");
  sprIcon->picture(troop ? troop->name : "");
  sprIcon->naturalSize();
  btnTop->active(mIsComplete);
  Node& progress = *sprBarProg->node().parent();
  if (mIsComplete) {
    progress.active(false);
    txtLeftTime->text(Conf::LangMappingKeys::New_Barrack_info6());
  } else if (!IsHead()) {
    // The head of the queue has no branch here: its bar and time are left to onFrame.
    progress.active(true);
    txtLeftTime->text("");
  }
}

void ProcessTrainSoldierCard::onFrame() {
  if (!mData || mIsComplete || !IsHead()) return;
  mRefreshTime += Clock::frameTime();
  if (mRefreshTime < rDuration) return;
  // Subtracting keeps the remainder: when 0.6 seconds have gathered against 0.5, the 0.1 counts
  // towards the next refresh.
  mRefreshTime -= rDuration;
  const auto& training = IntegratedTrainingManager::Instance()->Data();
  const int whole = training->GetCArmyConf(mData->avatar_id)->TrainingTime();
  sprBarProg->node().parent()->active(true);
  // The bar empties as time runs: 30 left of 120 fills 0.25. The test keeps a training time of 0
  // from being divided by.
  sprBarProg->fill(whole > 0 ? float(mData->leftTime) / float(whole) : 0);
  txtLeftTime->text(QELUtility::ConvertToString(mData->leftTime));
}

}  // namespace QuvUI
