/*
 * Runs the training window for one building at a time. ShowBuilding resets the window and rebuilds
 * its cards through the virtual methods of the derived panel, whose UpdateCards can hand the queue
 * back to ShowQueue. After that onLateFrame does the recurring work: it refreshes the times,
 * repeats the action of cards that are held down, and redraws cards and space once mNeedUpdate is
 * set. The arrows select another building in the scene and either show it here or hand over to the
 * panel that suits it.
 */
#include "base_ui/training/TrainingPanel.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/training/IUnitQueue.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "base_ui/training/TrainCard.h"
#include "base_ui/training/TrainingSoldierCard.h"
#include "base_ui/training/TrainingUI.h"
#include "battle/units/ArmyData.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "ui/above_objects/TrainingBar.h"
#include "ui/controls/UIDisabled.h"
#include "ui/dialogs/GemPromptBox.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE_ENUM(ContinuesTapMode) { MEMBERS(None, AddTrain, CancelTrain); }

DESCRIBE(ContinuesTap) {
  FIELDS(mContinuesTapMode, mTappedId, mTappedTime, mTrainCard, mTrainingCard);
}

DESCRIBE(TrainingPanel, QuvUIBase) {
  PARTS(m_Background, m_TrainingRoot, m_TrainingAdvRoot, m_TrainingInfoRoot, m_TrainingInfoLeftRoot,
        m_Title, m_TotalTime, m_FinishNowDiamondCount, m_Tip, m_CapacityTip, m_FinishNowButton,
        m_LeftBtn, m_RightBtn, btnTrainingCard);
  PART(txtTrainingCardNum, "btnTrainingCard/txtNum");
  PARTS(m_UpdateInterval, m_ContinuesTapInterval, m_ContinuesTapStartInterval);
  FIELDS(mNeedUpdate);
  HANDLERS(OnTrain, OnCancelTrain, OnBeginAddTrain, OnEndAddTrain, OnBeginCancelTrain,
           OnEndCancelTrain, OnInfoClick, OnReturnClick, OnFinishNow, OnTrainingCardClick);
}

namespace {

// In the order in which the arrows walk through them. Barracks that share a queue have none.
std::vector<QELBuilding*> schools(SceneManager& scene) {
  std::vector<QELBuilding*> found;
  const bool shared = IntegratedTrainingManager::IsOn();
  for (const QELObjectID kind : {BID_Barracks, BID_DarkOilFactory, BID_AlchemyFactory}) {
    if (shared && kind != BID_AlchemyFactory) continue;
    for (const Ref<QELObject>& object : scene.GetBuilding(kind)) {
      auto* const building = dynamic_cast<QELBuilding*>(object.get());
      // A building without a unit queue is left out, because UnitQueue() casts the shown building
      // by reference, and such a cast throws when it fails.
      if (dynamic_cast<IUnitQueue*>(building)) found.push_back(building);
    }
  }
  return found;
}

// The bar above the building, while it is shown.
TrainingBar* runningBar(const IUnitQueue& queue) {
  // A bar without its object UI counts as not running, which the callers treat as a stopped queue.
  TrainingBar* const bar = queue.trainingBar();
  return bar && bar->objectUI() ? bar : nullptr;
}

}  // namespace

const IUnitQueue& TrainingPanel::UnitQueue() const { return dynamic_cast<IUnitQueue&>(*mBuilding); }

void TrainingPanel::OnOpenComplete() { enabled(true); }

// The building is stored first because the steps after it read its queue. This can be called again
// for another building while the panel stays open.
void TrainingPanel::ShowBuilding(QELBuilding* building) {
  mBuilding = building;
  ClearCards();
  // The info page has to be closed before UpdateCards runs, since ShowTitle writes to the label
  // only while that page is hidden.
  OnReturnClick();
  for (const QELObjectID id : UnitQueue().availableList()) AddCard(id, true);
  for (const QELObjectID id : UnitQueue().unavailableList()) AddCard(id, false);
  UpdateCards();
  UpdateHousingSpace();
  m_FinishNowDiamondCount->text("0");
  m_Background->localScale({9999, 9999, 1});
  // Called even if the state is the same as before, so that tip and buttons are set for the new
  // building; UpdateTimes calls it only on a change.
  SetStopped(false);
  mNeedUpdate = false;
  // A card held for the previous building must not go on training in this one.
  mContinuesTaps.clear();
  m_LeftBtn->click = {this, &TrainingPanel::onLeftBtn};
  m_RightBtn->click = {this, &TrainingPanel::onRightBtn};
  // The shown building counts too unless it is being upgraded. With one open building and one
  // under upgrade the count is 1, so both arrows turn grey and stop taking clicks.
  const auto open =
      std::ranges::count_if(schools(*QELCamera::ActiveScene()),
                            [](QELBuilding* school) { return school->State() != STATE_Upgrade; });
  for (const Ref<ClickListener>& button : {m_LeftBtn, m_RightBtn}) {
    button->get<BoxCollider>()->enabled(open >= 2);
    QuvUIUtility::SetSpriteGray(&button->node(), open >= 2 ? 0 : 1, true);
  }
}

// Clears the cards of units that can be trained. The queue's cards stay, and ShowQueueCard reuses
// or replaces them.
void TrainingPanel::ClearCards() {
  for (auto& [id, card] : mCards) {
    if (card) card->node().destroy();
  }
  mCards.clear();
}

// While the info page is open the title is only remembered; OnReturnClick puts it on the label.
void TrainingPanel::ShowTitle(const std::string& title) {
  mCachedTitleText = title;
  if (!InfoPage().active()) m_Title->text(title);
}

// Shows no more entries than there are places: a queue of 7 with 5 places gets 5 cards. Cards left
// over from a longer queue are destroyed from the end. The buttons come last because they depend
// on what is active in the scene, which the switch of the root may change.
void TrainingPanel::ShowQueue(const Queue& queue, const Array<Ref<Node>>& places,
                              const TrainingQueueCard& card) {
  const std::size_t shown = std::min<std::size_t>(queue.size(), places.size());
  for (std::size_t i = 0; i < shown; ++i) ShowQueueCard(i, *queue[i], *places[i], card);
  while (mQueueCards.size() > shown) {
    mQueueCards.back()->node().destroy();
    mQueueCards.pop_back();
  }
  m_TrainingInfoRoot->active(shown > 0);
  ShowQueueButtons();
}

// The index may be at most the number of existing cards, so places have to be filled in ascending
// order, as ShowQueue does.
void TrainingPanel::ShowQueueCard(std::size_t i, const ArmyData& entry, Node& place,
                                  const TrainingQueueCard& card) {
  if (i == mQueueCards.size()) mQueueCards.emplace_back();
  Ref<TrainingQueueCard>& shown = mQueueCards[i];
  // A card that already stands for the same unit is kept, so holding it down goes on working while
  // its count changes.
  if (!shown || shown->GetItemId() != entry.avatar_id) {
    if (shown) shown->node().destroy();
    shown = QuvUIUtility::CreateInstance(&card, &place);
    shown->node().active(true);
  }
  const TrainingBar* const bar = i == 0 ? runningBar(UnitQueue()) : nullptr;
  // Only the first entry has a running time. Without a bar it gets -1, which its card shows as
  // stopped; the entries behind it get 0 and show no time.
  const float progress = bar ? bar->sliderValue() : i == 0 ? -1.f : 0.f;
  shown->Init(this, entry.avatar_id, NameOf(entry.avatar_id), progress, bar ? bar->timeText() : "",
              entry.num());
  // The unit's card in the selection shows the queued number as well.
  if (const auto* kind = mCards.find(entry.avatar_id)) (*kind)->UpdateCount(entry.num());
}

// Switches the item button on before the check, because CheckTrainingCardState can only hide it
// and returns at once if it is already hidden.
void TrainingPanel::ShowQueueButtons() {
  const bool isShown = m_TrainingInfoLeftRoot->activeInScene();
  m_FinishNowButton->node().active(isShown);
  btnTrainingCard->node().active(isShown);
  CheckTrainingCardState();
}

void TrainingPanel::CheckTrainingCardState() {
  if (!btnTrainingCard->node().active()) return;
  const int count = ItemDataManager::Instance()->getLeftNumber(TrainingUI::TrainingCardCode());
  btnTrainingCard->node().active(count >= 1);
  txtTrainingCardNum->text(std::to_string(count));
  // Hiding or showing the button changes the row, so a centering grid has to arrange it again.
  if (auto* const row = btnTrainingCard->node().parent()->get<UICenterGrid>()) row->Reposition();
}

// Repeats run before the redraw, so a unit added by a held card appears in the same frame.
void TrainingPanel::onLateFrame() {
  if (!mBuilding) return;
  const double now = Clock::now();
  if (now - mLastUpdateTime >= m_UpdateInterval) {
    mLastUpdateTime = now;
    UpdateTimes();
  }
  if (!mContinuesTaps.empty() && now - mLastContinuesTapCheckTime >= m_ContinuesTapInterval) {
    UpdateContinuesTaps();
    mLastContinuesTapCheckTime = now;
  }
  // The flag is cleared before the redraw, so a change made during it is drawn in the next frame.
  // Several changes within one frame cost one redraw.
  if (!std::exchange(mNeedUpdate, false)) return;
  UpdateCards();
  UpdateHousingSpace();
}

void TrainingPanel::UpdateTimes() {
  const int left = UnitQueue().totalTime();
  m_TotalTime->text(QELUtility::ConvertToString(left));
  m_FinishNowDiamondCount->text(std::to_string(QELUtility::ConvertTrainTimeToGem(left)));
  // An empty queue counts as not stopped and keeps the normal tip; only cards without a running
  // bar make it stopped.
  bool stopped = false;
  if (!mQueueCards.empty()) {
    const TrainingBar* const bar = runningBar(UnitQueue());
    stopped = !bar;
    mQueueCards[0]->UpdateRemainTime(bar ? bar->sliderValue() : -1, bar ? bar->timeText() : "");
    CheckTrainingCardState();
  }
  if (stopped != mStopped) SetStopped(stopped);
}

void TrainingPanel::SetStopped(bool stopped) {
  mStopped = stopped;
  // Has to come before ShowQueueButtons, which reads whether this node is active.
  m_TrainingInfoLeftRoot->active(!stopped);
  ShowQueueButtons();
  m_Tip->text(LangMappingKeys::GetString(TipOf(stopped)));
  m_Tip->color = stopped ? sStoppedTipColor : sNormalTipColor;
}

// What a repeat does may end it, or all of them.
void TrainingPanel::UpdateContinuesTaps() {
  const double now = Clock::now();
  // Loops over a copy, because EndTaps erases from the list and would invalidate the iteration.
  for (const ContinuesTap& tap : std::vector(mContinuesTaps)) {
    // The start time is never moved on, so after the first delay each check repeats the action.
    // With 0.5 and 0.15 seconds, a card begins at the first check from 0.5 seconds on and then
    // goes on about every 0.15.
    if (now - tap.mTappedTime < m_ContinuesTapStartInterval) continue;
    const int id = tap.mTappedId;
    const bool trains =
        tap.mTrainCard && tap.mTrainCard->unavailableReason() == UnavailableReason::None;
    // The card may have been given another unit since the press, and that one must not be
    // cancelled. A tap whose card no longer fits ends here without waiting for the release.
    const bool cancels = tap.mTrainingCard && tap.mTrainingCard->GetItemId() == id;
    if (trains) {
      OnTrain(id);
    } else if (cancels) {
      OnCancelTrain(id);
    } else {
      EndTaps(id, tap.mContinuesTapMode);
    }
  }
}

bool TrainingPanel::IsPromptOpen() {
  // A prompt that is still opening counts as open.
  const State prompt = QuvGameManager::instance()->gemPrompUI->UIState();
  return prompt == State::Opening || prompt == State::Opened;
}

void TrainingPanel::OnBeginAddTrain(TrainCard* card) {
  mContinuesTaps.push_back(
      {ContinuesTapMode::AddTrain, card->GetItemId(), Clock::now(), card, nullptr});
}

void TrainingPanel::OnBeginCancelTrain(TrainingQueueCard* card) {
  mContinuesTaps.push_back(
      {ContinuesTapMode::CancelTrain, card->GetItemId(), Clock::now(), nullptr, card});
}

// Id and mode must both match, so releasing a unit's training card leaves a hold on its queue card
// alone.
void TrainingPanel::EndTaps(int id, ContinuesTapMode mode) {
  std::erase_if(mContinuesTaps, [&](const ContinuesTap& tap) {
    return tap.mTappedId == id && tap.mContinuesTapMode == mode;
  });
}

void TrainingPanel::OnEndAddTrain(int id) { EndTaps(id, ContinuesTapMode::AddTrain); }

void TrainingPanel::OnEndCancelTrain(int id) { EndTaps(id, ContinuesTapMode::CancelTrain); }

void TrainingPanel::StopContinuesTap() { mContinuesTaps.clear(); }

void TrainingPanel::onLeftBtn(Node* /*sender*/) { Step(-1); }

void TrainingPanel::onRightBtn(Node* /*sender*/) { Step(1); }

// To the next building that is not being upgraded; past the last comes the first again.
void TrainingPanel::Step(int step) {
  const Ref<BuildSceneManager> scene = QELCamera::ActiveScene<BuildSceneManager>();
  if (!scene) return;
  const std::vector<QELBuilding*> all = schools(*scene);
  const int count = static_cast<int>(all.size());
  int place = static_cast<int>(std::ranges::find(all, mBuilding.get()) - all.begin());
  mBuilding->node().send("CancelMove");
  scene->UnSelect();
  // The last try comes back to the building where the search began, which is selected again if no
  // other one is open.
  for (int tries = 0; tries < count; ++tries) {
    // Adding the count keeps the index from going negative: from place 0 of 3, a step of -1 gives
    // 2.
    place = (place + step + count) % count;
    QELBuilding& next = *all[place];
    TrainingPanel* const panel = next.State() == STATE_Upgrade ? nullptr : PanelOf(next);
    if (!panel) continue;
    scene->Selected(&next.node());
    // Another panel is opened and filled before this one closes; the same panel just shows the
    // next building.
    if (panel != this) {
      panel->node().active(true);
      panel->Open(true);
    }
    panel->Show(next);
    if (panel != this) Close(false);
    next.Select();
    return scene->UpdateBuildingOperate();
  }
}

void TrainingPanel::OnInfoClick(int id) {
  // Keeps the current title so that OnReturnClick can restore it.
  mCachedTitleText = m_Title->text();
  m_TrainingRoot->active(false);
  m_TrainingAdvRoot->active(false);
  InfoPage().active(true);
  m_Title->text(InitInfo(id));
}

void TrainingPanel::OnReturnClick() {
  m_TrainingRoot->active(true);
  m_TrainingAdvRoot->active(true);
  InfoPage().active(false);
  m_Title->text(mCachedTitleText);
}

void TrainingPanel::OnFinishNow() {
  const Ref<BuildSceneManager> scene = QELCamera::ActiveScene<BuildSceneManager>();
  // The derived panel works out mCanFinishNow in UpdateHousingSpace; without room for the queue
  // the click does nothing.
  if (scene && mCanFinishNow) scene->FinishNow_Train(mBuilding);
}

// The item works on the building for which it was sent, whatever is shown when the reply comes.
void TrainingPanel::OnTrainingCardClick() {
  const auto item = ItemDataManager::Instance()->GetFirstItemByCode(TrainingUI::TrainingCardCode());
  if (!mCanFinishNow || !item || item->stack < 1) return;
  const auto request = std::make_shared<TrainingUI::UseAccTrainingEvent>();
  request->SetData(item->item_guid, mBuilding->uID);
  askBackend(this, request, [target = mBuilding](const auto& answered) {
    // The remaining stack is stored first, so the inventory is updated even when the scene or the
    // building is gone by then.
    if (const auto left = answered->Data()->item) ItemDataManager::Instance()->setRecvItem(left);
    const Ref<BuildSceneManager> scene = QELCamera::ActiveScene<BuildSceneManager>();
    if (!scene || !target) return;
    scene->DoFinishNow_Train(target);
  });
}
