/*
 * Runs one troop card of a training panel and turns clicks and holds into training requests. An
 * Init stores its receiver, ShowTroop sets id and picture, and UpdateData fills in either the
 * price or the reason for refusal. Show stores that reason, and StartTrain later reads it to
 * choose between a tip and a request to the panel. OnPress, onFrame and OnDrag share the press
 * state that tells a hold from a click.
 */
#include "base_ui/SoldierCard_Train.h"

#include "base_ui/ACustomCard.h"
#include "base_ui/TrainingUI.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "net/SnsGlobal.h"
#include "tutorial/TutRoot.h"
#include "ui/PopupTips.h"
#include "ui/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(SoldierCard_Train, Component) {
  PARTS(m_Count, m_Cost, m_Icon, m_ResourceIcon, m_RequirementText, m_Background, m_EnabledUIRoot,
        m_DisabledUIRoot, pfbStar, continueTime);
  HANDLERS(OnInfoClick, OnPress, OnClick, OnDrag);
}

void SoldierCard_Train::Init(QuvUIBase* root, int id, int count, int cost, Resource resourceType,
                             int level, const std::string& name) {
  // The cast gives null when root is not a TrainingUI; the card then still shows its tips, but
  // info clicks and training requests go nowhere.
  mMessageReceiver = dynamic_cast<TrainingUI*>(root);
  ShowTroop(id, name);
  UpdateData(count, cost, resourceType, level);
}

void SoldierCard_Train::Init(QuvUIBase* root, int id, const std::string& name,
                             const std::string& requirementText, UnavailableReason reason) {
  mMessageReceiver = dynamic_cast<TrainingUI*>(root);
  ShowTroop(id, name);
  UpdateData(requirementText, reason);
}

void SoldierCard_Train::Init(QuvUI::ITouchListener* listener, int id, int count, int cost,
                             Resource resourceType, int level, const std::string& name) {
  mLister = listener;
  ShowTroop(id, name);
  UpdateData(count, cost, resourceType, level);
}

void SoldierCard_Train::Init(QuvUI::ITouchListener* listener, int id, const std::string& name,
                             const std::string& requirementText, UnavailableReason reason) {
  mLister = listener;
  ShowTroop(id, name);
  UpdateData(requirementText, reason);
}

void SoldierCard_Train::ShowTroop(int id, const std::string& name) {
  mId = id;
  m_Icon->picture(name);
  m_Icon->naturalSize();
  // Zero hides the count. An unavailable card keeps it hidden, because its UpdateData sets no
  // count.
  UpdateCount(0);
}

void SoldierCard_Train::UpdateData(int count, int cost, Resource resourceType, int level) {
  // Goes first to undo the grey look and the stored reason, so a card that was refused before can
  // train again.
  Show(UnavailableReason::None);
  UpdateCount(count);
  m_Cost->text(std::to_string(cost));
  m_ResourceIcon->picture(QuvUIUtility::ConvertResourceType2Constant(resourceType));
  SetSoldierStars(pfbStar, mLvStars, level);
}

// Leaves price, count and stars as they were; the other overload must run when the card becomes
// available again.
void SoldierCard_Train::UpdateData(const std::string& requirementText, UnavailableReason reason) {
  Show(reason);
  m_RequirementText->text(requirementText);
}

void SoldierCard_Train::Show(UnavailableReason reason) {
  // StartTrain acts on this value, and the panel compares it with the room in the queue to decide
  // whether the card must change.
  mUnavailableReason = reason;
  const bool available = reason == UnavailableReason::None;
  m_EnabledUIRoot->active(available);
  m_DisabledUIRoot->active(!available);
  m_Icon->grey = m_Background->grey = available ? 0 : 1;
  m_Icon->color = available ? sNormalColor : sDisabledColor;
}

void SoldierCard_Train::UpdateCount(int count) {
  // The label is hidden below 1 although its text is still set: 0 gives a hidden "X0", 3 a visible
  // "X3".
  m_Count->node().active(count >= 1);
  m_Count->text(fmt::format("X{}", count));
}

void SoldierCard_Train::OnInfoClick() {
  if (!TutRoot::sTutorialMode() && mMessageReceiver) mMessageReceiver->OnInfoClick(mId);
}

// Press and release both reset the timer, so holding time does not add up over several presses.
void SoldierCard_Train::OnPress(bool isDown) {
  mPressTime = 0;
  mIsPress = isDown;
  mIsContinue = false;
}

// A press that lasts trains again and again; the panel repeats it.
void SoldierCard_Train::onFrame() {
  // With continueTime at 1, the first frame that brings the press above one second calls
  // StartTrain once. mIsContinue then blocks this path until the next OnPress, and the tap that
  // StartTrain opened in the panel does the repeating.
  if (!mIsPress) return;
  mPressTime += Clock::frameTime();
  if (mIsContinue || mPressTime <= continueTime) return;
  mIsContinue = true;
  mPressTime = 0;
  StartTrain();
}

void SoldierCard_Train::OnClick() {
  // StartTrain opens a repeating tap in the panel and trains one unit. Ending the tap right after
  // it keeps a plain click at one unit, and also stops the repeats of a hold that ends in a click.
  StartTrain();
  if (mMessageReceiver) mMessageReceiver->OnEndAddTrain(mId);
  if (mLister) mLister->OnCardClick(&node());
}

void SoldierCard_Train::OnDrag(Vec2 /*pixels*/) {
  // Stops the hold timer, so a drag that goes on does not turn into training; the next line ends a
  // tap that is already repeating.
  mIsPress = false;
  if (mMessageReceiver) mMessageReceiver->OnEndAddTrain(mId);
}

void SoldierCard_Train::StartTrain() {
  PopupTips& tips = *SnsGlobal::instance()->popupTips;
  if (mUnavailableReason == UnavailableReason::LevelLimited) {
    const auto troop = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(mId));
    // A troop without configuration shows level 0 in the tip.
    tips.PushTipDefault(text::format(LangMappingKeys::GetString("ITT_LEVELLIMIT"),
                                     {troop ? troop->barrackLevel : 0}));
  } else if (mUnavailableReason == UnavailableReason::NoSpace) {
    tips.PushTipDefault(LangMappingKeys::GetString("ITT_NOMORESPACE"));
  } else if (mMessageReceiver) {
    // The tap opens before the unit is trained, so a StopContinuesTap that happens during OnTrain
    // clears this one as well.
    mMessageReceiver->OnBeginAddTrain(this);
    mMessageReceiver->OnTrain(mId);
  }
}

// The star passed in is only a hidden template; the visible ones are its copies in stars, kept for
// reuse. With 2 copies and level 4, both are shown and 2 more are made; with 3 copies and level 1,
// two are hidden and nothing is destroyed.
void SoldierCard_Train::SetSoldierStars(Node* star, std::vector<Ref<Node>>& stars, int level) {
  if (!star) return;
  star->active(false);
  // A negative level counts as 0; converted directly to size_t it would become a huge number of
  // stars.
  const std::size_t wanted = std::max(level, 0);
  for (std::size_t i = 0; i < stars.size(); ++i) stars[i]->active(i < wanted);
  if (stars.size() >= wanted) return;
  while (stars.size() < wanted) {
    Node* const copy = Node::instantiate(star, star->parent());
    copy->localPosition(star->localPosition());
    copy->localScale(star->localScale());
    // The template was switched off above, so its copy has to be switched on.
    copy->active(true);
    stars.push_back(copy);
  }
  // Reached only when copies were added, so showing or hiding existing stars asks for no new
  // layout.
  if (Grid* const row = star->parent()->get<Grid>()) row->layoutWanted = true;
}

void SoldierCard_Train::SetStarsGrayScale(const std::vector<Ref<Node>>& stars, float grey) {
  for (const Ref<Node>& star : stars) {
    // Empty references and stars without an Image are passed over.
    Image* const picture = star ? star->get<Image>() : nullptr;
    if (picture) picture->grey = grey;
  }
}

DESCRIBE_ENUM(SoldierCard_Train::UnavailableReason) { MEMBERS(None, NoSpace, LevelLimited); }
