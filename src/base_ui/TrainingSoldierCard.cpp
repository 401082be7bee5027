/*
 * Shows the entries of a training queue, with one card class for troops and one for spells, and
 * reports presses and clicks on them as cancellations. Both draw through the same two templates,
 * show for icon and count and showTime for progress. Their panel calls Init for the whole entry
 * and may call UpdateRemainTime alone as time passes. The troop card can also be fed from an
 * ArmyData and report to a touch listener.
 */
#include "base_ui/TrainingSoldierCard.h"

#include "base_ui/ACustomCard.h"
#include "base_ui/TrainingUI.h"
#include "base_ui/training/MagicTrainingUI.h"
#include "battle/units/ArmyData.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"

using Conf::LangMappingKeys;

DESCRIBE(TrainingSoldierCard, Component) {
  PARTS(m_Count, m_RemainTime, m_Icon, m_Progress, m_RemainTimeRoot);
  HANDLERS(OnPress, OnClick);
}

namespace {

// Both cards show their entry alike.
template <class Card>
void show(Card& card, const std::string& icon, int count) {
  card.m_Count->text(fmt::format("X{}", count));
  card.m_Icon->picture(icon);
  card.m_Icon->naturalSize();
}

// Tells three states apart by its two values. A time text means running, with the bar filled; an
// empty text with progress -1 means stopped; an empty text with progress 0 means waiting, and the
// label stays blank.
template <class Card>
void showTime(Card& card, float progress, const std::string& remainTime) {
  const bool runs = !remainTime.empty();
  card.m_RemainTimeRoot->active(runs);
  // Skipped when nothing runs, so the -1 that marks a stopped queue does not reach the bar.
  if (runs) card.m_Progress->fill(progress);
  card.m_RemainTime->text(runs           ? remainTime
                          : progress < 0 ? LangMappingKeys::GetString("ITT_STOPPED")
                                         : "");
}

}  // namespace

void TrainingSoldierCard::Init(QuvUIBase* root, int id, const std::string& name, float progress,
                               const std::string& remainTime, int count) {
  // Null for any other kind of panel; OnPress and OnClick check for that.
  mMessageReceiver = dynamic_cast<TrainingUI*>(root);
  mId = id;
  UpdateData(name, progress, remainTime, count);
}

void TrainingSoldierCard::UpdateData(const std::string& name, float progress,
                                     const std::string& remainTime, int count) {
  show(*this, name, count);
  UpdateRemainTime(progress, remainTime);
}

void TrainingSoldierCard::UpdateRemainTime(float progress, const std::string& remainTime) {
  showTime(*this, progress, remainTime);
}

// Only stores its arguments; the card looks the same until RefreshUI is called.
void TrainingSoldierCard::SetArmyData(QuvUI::ITouchListener* listener,
                                      const std::shared_ptr<ArmyData>& data) {
  mListener = listener;
  mData = data;
}

// Draws icon and count from the stored entry, and leaves the remaining time alone. Without an
// entry it changes nothing.
void TrainingSoldierCard::RefreshUI() {
  if (!mData) return;
  const auto troop = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(mData->avatar_id));
  show(*this, troop ? troop->name : "", mData->num());
}

// A press opens a cancelling tap in the panel at once, where the panel's own start interval delays
// the first repeat. The release ends it by id, so the card's id must not change in between.
void TrainingSoldierCard::OnPress(bool isDown) {
  if (!mMessageReceiver) return;
  if (isDown) {
    mMessageReceiver->OnBeginCancelTrain(this);
  } else {
    mMessageReceiver->OnEndCancelTrain(mId);
  }
}

void TrainingSoldierCard::OnClick() {
  // Cancels one unit by itself, apart from the repeats that OnPress starts and ends.
  if (mMessageReceiver) mMessageReceiver->OnCancelTrain(mId);
  if (mListener) mListener->OnCardClick(&node());
}

void TrainingMagicCard::Init(MagicTrainingUI* root, int id, const std::string& name, float progress,
                             const std::string& remainTime, int count) {
  // The panel is already of the right type, so no cast is needed. It must be set before a press or
  // click arrives, because the handlers below use it directly.
  mMessageReceiver = root;
  mId = id;
  UpdateData(name, progress, remainTime, count);
}

void TrainingMagicCard::UpdateData(const std::string& name, float progress,
                                   const std::string& remainTime, int count) {
  show(*this, name, count);
  UpdateRemainTime(progress, remainTime);
}

void TrainingMagicCard::UpdateRemainTime(float progress, const std::string& remainTime) {
  showTime(*this, progress, remainTime);
}

void TrainingMagicCard::OnPress(bool isDown) {
  if (isDown) {
    mMessageReceiver->OnBeginCancelTrain(this);
  } else {
    mMessageReceiver->OnEndCancelTrain(mId);
  }
}

void TrainingMagicCard::OnClick() { mMessageReceiver->OnCancelTrain(mId); }

DESCRIBE(TrainingMagicCard, Component) {
  PARTS(m_Count, m_RemainTime, m_Icon, m_Progress, m_RemainTimeRoot);
  HANDLERS(OnPress, OnClick);
}
