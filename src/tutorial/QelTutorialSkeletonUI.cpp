/*
 * Shows the active missions as a row of cards in a panel that can be folded away, with a hint bar
 * that appears from time to time. Open finds or creates the panel, gives it the data and unfolds
 * it. From then on a change of the whole list arrives through OnDataChanged, and a completed
 * mission through OnMissionDataChanged. Cards are reused from one refresh to the next, and onFrame
 * runs the two timers of the hint.
 */
#include "tutorial/QelTutorialSkeletonUI.h"

#include "base/buildings/TownCenter.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/Tween.h"
#include "game/scenes/QELCamera.h"
#include "tutorial/QelTutorialAndAchievementUI.h"
#include "tutorial/QelTutorialCard.h"
#include "tutorial/QelTutorialManager.h"
#include "ui/hud/BuildUI.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelTut {

DESCRIBE(QelTutorialSkeletonUI, Component, Gof::IQelObserver, IMissionDataObserver) {
  PARTS(maxMission, pfbCard, moveArrow, is_left_hide, sprLeftArrow, sprRightArrow, goHintBar,
        hintDuration);
  HANDLERS(OnDataChanged, OnHideHint, OnCloseClick, OnMoveArrowClick, OnShowDetailClick,
           OnUpdateLanguage);
}

DESCRIBE_ENUM(QelTutorialSkeletonUI::HandSk) { MEMBERS(Show, Hide); }

QelTutorialSkeletonUI* QelTutorialSkeletonUI::Instance(const Type& type) {
  for (const Ref<QelTutorialSkeletonUI>& panel : *sCachedInsts) {
    // The type must match exactly, so a panel of a derived type is not returned for its base.
    // References to destroyed panels are skipped.
    if (panel && typeOf(*panel) == &type) return panel;
  }
  return nullptr;
}

QelTutorialSkeletonUI* QelTutorialSkeletonUI::Open(const Type& type,
                                                   const std::shared_ptr<QelTutorialData>& dt,
                                                   const std::string& resName, Node* tRoot) {
  if (!dt) return nullptr;
  QelTutorialSkeletonUI* panel = Instance(type);
  if (!panel) {
    panel = QuvUIUtility::OpenResUI<QelTutorialSkeletonUI>(tRoot, resName);
    if (!panel) return nullptr;
    // Once it is listed, the next Open of this type shows the same panel again instead of creating
    // a second one.
    sCachedInsts->push_back(panel);
  }
  panel->node().active(true);
  panel->SetData(dt);
  if (panel->mHdState == HandSk::Hide) panel->OnMoveArrowClick();
  panel->RefreshHint();  // it may have stood there
  return panel;
}

void QelTutorialSkeletonUI::onStart() {
  auto* const settings = Conf::GameplayConfManager::Instance();
  const Ref<TownCenter> center = QELCamera::instance()->buildSceneManager()->townCenter();
  // The limit is inclusive: with a setting of 5, a town center of level 5 still gets hints by
  // itself and one of level 6 does not. No town center counts as level 0.
  mAutoHint = settings->GetConfField(cMaxTownLevelForTutorial) >= (center ? center->level() : 0);
  if (mAutoHint) mWaitingDuration = float(settings->GetConfField(cAutoHintDuration));
  OnHideHint();
  RefreshHint();
}

void QelTutorialSkeletonUI::onDestroy() {
  if (mData) mData->RemoveMissionDataObserver(this);
  std::erase(*sCachedInsts, Ref<QelTutorialSkeletonUI>(this));
}

void QelTutorialSkeletonUI::SetData(const std::shared_ptr<QelTutorialData>& dt) {
  // The same data again only redraws the cards. For new data the panel leaves the old observers
  // first, or it would go on reacting to both.
  if (dt != mData) {
    if (mData) {
      mData->Observer()->RemoveObserver(this);
      mData->RemoveMissionDataObserver(this);
    }
    mData = dt;
    if (mData) mData->Observer()->AddObserver(this);
    // Single missions matter only to the hint, so a panel without a bar does not listen to them.
    if (mData && goHintBar) mData->AddMissionDataObserver(this);
  }
  RefreshUI();
}

std::vector<std::shared_ptr<QelMissionData>> QelTutorialSkeletonUI::ActivityMissions() {
  return mData->ActiveMissions();
}

void QelTutorialSkeletonUI::RefreshUI() {
  if (!mData) return;
  // This also drops destroyed cards from mCards, which the steps below use without testing for
  // null.
  ClearCardsData();
  const auto missions = ActivityMissions();
  // A maxMission of 0 or less sets no limit. With 3 and seven missions, three cards are filled and
  // any from the fourth on are hidden.
  const int all = int(missions.size()), count = maxMission > 0 ? std::min(maxMission, all) : all;
  HideAllCards(count);
  if (moveArrow) moveArrow->node().active(count > 0);  // with its handles
  pfbCard->node().active(false);
  for (int i = 0; i < count; ++i) {
    if (i >= int(mCards.size())) {
      // Cards are copied from the hidden template and placed beside it, only when there are fewer
      // than needed.
      mCards.push_back(QuvUIUtility::CreateInstance(pfbCard.get(), pfbCard->node().parent()));
    }
    mCards[std::size_t(i)]->SetData(missions[std::size_t(i)]);
    mCards[std::size_t(i)]->node().siblingIndex(i);
  }
  RearrangeCards();
}

const std::vector<Ref<QelSkeletonTutorialCard>>& QelTutorialSkeletonUI::CachedCards() {
  std::erase_if(mCards, [](const auto& card) { return !card; });
  return mCards;
}

void QelTutorialSkeletonUI::ClearCardsData() {
  for (const auto& card : CachedCards()) card->Clear();
}

void QelTutorialSkeletonUI::HideAllCards(int start) {
  for (std::size_t i = std::size_t(start); i < mCards.size(); ++i) mCards[i]->node().active(false);
}

void QelTutorialSkeletonUI::RearrangeCards() {
  Node* const list = pfbCard->node().parent();
  // The grid sits on the parent of the cards and the scroll panel one level above; either may be
  // absent.
  if (auto* const grid = list->get<Grid>()) grid->layout();
  if (auto* const scroll = list->parent()->get<ScrollPanel>()) scroll->reset();
}

void QelTutorialSkeletonUI::RefreshHint() {
  // A folded panel gives no hint, nor does one with no missions to show.
  if (goHintBar && mData && !ActivityMissions().empty() && mHdState != HandSk::Hide) {
    goHintBar->active(true);
  }
}

void QelTutorialSkeletonUI::OnHideHint() {
  if (goHintBar) goHintBar->active(false);
}

void QelTutorialSkeletonUI::onFrame() {
  if (goHintBar && goHintBar->active()) {
    // This timer runs only while the bar is visible, the one below all the time. With a
    // hintDuration of 5 and a wait of 30, the bar shows for 5 and is away for 25.
    mShowElapseTime += Clock::frameTime();
    if (mShowElapseTime >= hintDuration) {
      mShowElapseTime = 0;
      OnHideHint();
    }
  }
  if (!mAutoHint) return;
  mHintElapseTime += Clock::frameTime();
  if (mHintElapseTime < mWaitingDuration) return;
  mHintElapseTime = 0;
  RefreshHint();
}

void QelTutorialSkeletonUI::OnMoveArrowClick() {
  if (!moveArrow) return;
  mHdState = mHdState == HandSk::Show ? HandSk::Hide : HandSk::Show;
  const bool hides = mHdState == HandSk::Hide;
  moveArrow->enabled(true);
  // is_left_hide tells which way the animation folds: when true, hiding plays it forward and
  // showing backward; when false, the two are swapped.
  hides == is_left_hide ? moveArrow->forward() : moveArrow->backward();
  sprLeftArrow->node().active(!hides);
  sprRightArrow->node().active(hides);
  if (hides) OnHideHint();
}

void QelTutorialSkeletonUI::OnMissionDataChanged(const std::shared_ptr<QelMissionData>& dt) {
  if (!dt->IsCompleted()) return;
  // Unfolding comes first, because RefreshHint does nothing while the panel is folded. At a claim
  // this runs before the active list is rebuilt, and OnDataChanged then brings the new list.
  if (mHdState == HandSk::Hide) OnMoveArrowClick();
  RefreshUI();
  RefreshHint();
}

void QelTutorialSkeletonUI::OnDataChanged() { RefreshUI(); }

// The panel is only hidden: it stays listed and keeps observing, ready for the next Open.
void QelTutorialSkeletonUI::OnCloseClick() { node().active(false); }

void QelTutorialSkeletonUI::OnShowDetailClick() {
  QelTutorialAndAchievementUI::Open(screenLayer())->OpenTutorial();
  // The recount follows the opening, so observers that the window has added by then hear of the
  // missions it changes.
  QelTutorialManager::Instance()->SetActiveMissions();
}

DESCRIBE(QelTutorialUI, QelTutorialSkeletonUI) {}

void QelTutorialUI::Close() {
  if (auto* const list = Instance<QelTutorialUI>()) list->OnCloseClick();
}

}  // namespace QelTut
