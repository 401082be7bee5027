/*
 * Draws the cards of a training queue and passes their input on. A card set up through Init
 * reports presses and clicks to its TrainingPanel, which does the training and cancelling. A
 * TrainingSoldierCard can instead hold an army entry and a listener, set by SetArmyData and drawn
 * by RefreshUI.
 */
#include "base_ui/training/TrainingSoldierCard.h"

#include "base_ui/shared_training/ACustomCard.h"
#include "base_ui/training/TrainingPanel.h"
#include "battle/units/ArmyData.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"

DESCRIBE(TrainingQueueCard, Component) {
  PARTS(m_Count, m_RemainTime, m_Icon, m_Progress, m_RemainTimeRoot);
  HANDLERS(OnPress, OnClick);
}

DESCRIBE(TrainingSoldierCard, TrainingQueueCard) {}

DESCRIBE(TrainingMagicCard, TrainingQueueCard) {}

void TrainingQueueCard::Init(QuvUIBase* root, int id, const std::string& name, float progress,
                             const std::string& remainTime, int count) {
  // A root that is not a TrainingPanel leaves the receiver null, and presses and clicks then reach
  // no panel.
  mMessageReceiver = dynamic_cast<TrainingPanel*>(root);
  mId = id;
  UpdateData(name, progress, remainTime, count);
}

void TrainingQueueCard::Show(const std::string& icon, int count) {
  m_Count->text(fmt::format("X{}", count));
  m_Icon->picture(icon);
  m_Icon->naturalSize();
}

void TrainingQueueCard::UpdateData(const std::string& name, float progress,
                                   const std::string& remainTime, int count) {
  Show(name, count);
  UpdateRemainTime(progress, remainTime);
}

void TrainingQueueCard::UpdateRemainTime(float progress, const std::string& remainTime) {
  // The time text decides what is shown. A text with 0.4 shows the time and a bar at 40 percent,
  // no text with -1 shows the word for stopped, and no text with 0 shows nothing.
  const bool runs = !remainTime.empty();
  m_RemainTimeRoot->active(runs);
  if (runs) m_Progress->fill(progress);
  m_RemainTime->text(runs ? remainTime : progress < 0 ? Conf::LangMappingKeys::ITT_STOPPED() : "");
}

void TrainingQueueCard::OnPress(bool isDown) {
  if (!mMessageReceiver) return;
  if (isDown) {
    // The panel gets the card itself, so it can check on each repeat that the card still stands
    // for the same unit.
    mMessageReceiver->OnBeginCancelTrain(this);
  } else {
    mMessageReceiver->OnEndCancelTrain(mId);
  }
}

void TrainingQueueCard::OnClick() {
  if (mMessageReceiver) mMessageReceiver->OnCancelTrain(mId);
}

void TrainingSoldierCard::SetArmyData(QuvUI::ITouchListener* listener,
                                      const std::shared_ptr<ArmyData>& data) {
  mListener = listener;
  mData = data;
}

void TrainingSoldierCard::RefreshUI() {
  if (!mData) return;
  const auto troop = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(mData->avatar_id));
  Show(troop ? troop->name : "", mData->num());
}

void TrainingSoldierCard::OnClick() {
  // Each receiver is optional: the base call tells the panel if there is one, then the listener is
  // told.
  TrainingQueueCard::OnClick();
  if (mListener) mListener->OnCardClick(&node());
}
