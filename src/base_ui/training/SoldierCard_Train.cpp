/*
 * Turns touches on a troop card into training. A click trains once; a press held longer than
 * continueTime starts a training that lasts until OnEndAddTrain. OnPress resets the timer, onFrame
 * counts it up, and a release or a drag stops it. The card reports to a training panel or to a
 * touch listener, depending on the Init used, and does without the one that is missing.
 */
#include "base_ui/training/SoldierCard_Train.h"

#include "base_ui/shared_training/ACustomCard.h"
#include "base_ui/training/TrainingPanel.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/UiCamera.h"
#include "l10n/LangMappingKeys.h"

DESCRIBE(SoldierCard_Train, TrainCard) {
  PARTS(pfbStar, continueTime);
  HANDLERS(OnPress, OnClick, OnDrag);
}

void SoldierCard_Train::Init(QuvUIBase* root, int id, int count, int cost, Resource resourceType,
                             int level, const std::string& name) {
  // A root that is not a TrainingPanel gives null here: the card is drawn, but an available one
  // trains nothing.
  mMessageReceiver = dynamic_cast<TrainingPanel*>(root);
  ShowUnit(id, name);
  UpdateData(count, cost, resourceType, level);
}

void SoldierCard_Train::Init(QuvUIBase* root, int id, const std::string& name,
                             const std::string& requirementText, UnavailableReason reason) {
  mMessageReceiver = dynamic_cast<TrainingPanel*>(root);
  ShowUnit(id, name);
  UpdateData(requirementText, reason);
}

void SoldierCard_Train::Init(QuvUI::ITouchListener* listener, int id, int count, int cost,
                             Resource resourceType, int level, const std::string& name) {
  // mMessageReceiver is not touched. On a card that never had a panel, a click only tells the
  // listener, after a tip if the troop is unavailable.
  mLister = listener;
  ShowUnit(id, name);
  UpdateData(count, cost, resourceType, level);
}

void SoldierCard_Train::Init(QuvUI::ITouchListener* listener, int id, const std::string& name,
                             const std::string& requirementText, UnavailableReason reason) {
  mLister = listener;
  ShowUnit(id, name);
  UpdateData(requirementText, reason);
}

void SoldierCard_Train::ShowLevel(int level) { SetSoldierStars(pfbStar, mLvStars, level); }

std::string SoldierCard_Train::LevelLimit() const {
  const auto troop = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(mId));
  // A troop without config gives level 0 in the text.
  return text::format(Conf::LangMappingKeys::ITT_LEVELLIMIT(), {troop ? troop->barrackLevel : 0});
}

void SoldierCard_Train::OnPress(bool isDown) {
  mPressTime = 0;
  mIsPress = isDown;
  mIsContinue = false;
  if (!isDown && mMessageReceiver) mMessageReceiver->OnEndAddTrain(mId);
}

// A press that lasts trains again and again; the panel repeats it.
void SoldierCard_Train::onFrame() {
  if (!mIsPress) return;
  mPressTime += Clock::frameTime();
  // The time must exceed the limit: with 1 second and frames of 0.25, the fourth frame reaches 1.0
  // and the fifth starts the training. mIsContinue then keeps this press from starting it again.
  if (mIsContinue || mPressTime <= continueTime) return;
  mIsContinue = true;
  mPressTime = 0;
  StartTrain();
}

void SoldierCard_Train::OnClick() {
  StartTrain();
  // Begin and end come in the same call, so a click doesn't leave the panel repeating.
  if (mMessageReceiver) mMessageReceiver->OnEndAddTrain(mId);
  if (mLister) mLister->OnCardClick(&node());
}

// Nobody holds a card down without moving a little.
void SoldierCard_Train::OnDrag(Vec2 /*pixels*/) {
  const UiTouch* const touch = UiCamera::currentTouch();
  // A touch that hasn't moved far enough to be marked as moved keeps the hold alive. With no
  // current touch, the hold ends.
  if (touch && !touch->moved) return;
  mIsPress = false;
  if (mMessageReceiver) mMessageReceiver->OnEndAddTrain(mId);
}

void SoldierCard_Train::SetSoldierStars(Node* star, std::vector<Ref<Node>>& stars, int level) {
  if (!star) return;
  star->active(false);
  // Clamped before it becomes unsigned, as a negative level would turn into a huge number: -1
  // gives 0 and 25 gives 20.
  const std::size_t wanted = std::clamp(level, 0, 20);  // troops have fewer, whatever is told
  // Stars beyond the level are hidden, not destroyed. Going from 5 to 3 hides two, and going back
  // to 5 shows them again without new copies.
  for (std::size_t i = 0; i < stars.size(); ++i) stars[i]->active(i < wanted);
  if (stars.size() >= wanted) return;
  while (stars.size() < wanted) {
    Node* const copy = Node::instantiate(star, star->parent());
    copy->localPosition(star->localPosition());
    copy->localScale(star->localScale());
    // The template was switched off above, so its copy must be switched on.
    copy->active(true);
    stars.push_back(copy);
  }
  // Reached only when stars were added; the grid then has new children to place.
  if (Grid* const row = star->parent()->get<Grid>()) row->layoutWanted = true;
}

// Empty entries and stars without an Image are passed over.
void SoldierCard_Train::SetStarsGrayScale(const std::vector<Ref<Node>>& stars, float grey) {
  for (const Ref<Node>& star : stars) {
    Image* const picture = star ? star->get<Image>() : nullptr;
    if (picture) picture->grey = grey;
  }
}
