/*
 * Runs the training panel of one barracks: the troop cards, the queue, the remaining time, the
 * camp space and the ways to finish at once. Init opens the panel and initBuilding fills it; the
 * arrows call initBuilding again for another building or hand over to the spell panel. Training
 * and cancelling go to the scene and only set mNeedUpdate, and onLateFrame then redraws queue and
 * space together. Held cards are kept as taps in mContinuesTaps, which onLateFrame repeats until
 * the card reports the end or can no longer act.
 */
#include "base_ui/TrainingUI.h"
#include "api/Reply.h"
#include "base/AlchemyFactory.h"
#include "base/BuildSceneManager.h"
#include "base/HomeBase.h"
#include "base/MilitaryCamp.h"
#include "base/TrainingBuilding.h"
#include "base_ui/SoldierCard_Train.h"
#include "base_ui/TrainingInfoUI.h"
#include "base_ui/TrainingSoldierCard.h"
#include "base_ui/training/MagicTrainingUI.h"
#include "battle/units/ArmyData.h"
#include "config/core/GameplayConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "core/QELUtility.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "game/BarracksData.h"
#include "game/PlayerData.h"
#include "game/QuvGameManager.h"
#include "game/TrainingBar.h"
#include "inventory/Item.h"
#include "inventory/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/SnsGameManager.h"
#include "net/SnsGlobal.h"
#include "net/ZVSnsProxy.h"
#include "ui/GemPromptBox.h"
#include "ui/PopupTips.h"
#include "ui/QuvUIUtility.h"
#include "ui/UICenterGrid.h"
#include "ui/UIDisabled.h"

using Conf::LangMappingKeys;

DESCRIBE(TrainingUI::TrainingCardConf) { FIELDS(training_card_code); }

DESCRIBE(TrainingUI::UseAccTrainingEvent::ServerData) { FIELDS(code, item); }

DESCRIBE(TrainingUI::UseAccTrainingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void TrainingUI_UseAccTrainingEvent::SetData(const std::string& item_guid, int tgt) {
  addJsonData("item_guid", item_guid);
  addJsonData("build_id", tgt);
}

std::shared_ptr<TrainingUI_UseAccTrainingEvent::ServerData> TrainingUI_UseAccTrainingEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

// The id is copied so that EndTaps can find the tap without the card, and the time marks the start
// of the delay before the first repeat. mTrainingCard stays empty here, as mTrainCard does in the
// other constructor; the mode tells which one to use.
TrainingUI::ContinuesTap::ContinuesTap(ContinuesTapMode mode, SoldierCard_Train* card)
    : mContinuesTapMode(mode),
      mTappedId(card->GetItemId()),
      mTappedTime(float(Clock::now())),
      mTrainCard(card) {}

TrainingUI::ContinuesTap::ContinuesTap(ContinuesTapMode mode, TrainingSoldierCard* card)
    : mContinuesTapMode(mode),
      mTappedId(card->GetItemId()),
      mTappedTime(float(Clock::now())),
      mTrainingCard(card) {}

namespace {

BuildSceneManager* homeScene() { return home::sceneAs<BuildSceneManager>(); }

const Conf::AvatarUpgradeConfig& rowOf(const Conf::AvatarConf& troop) {
  // Levels count from 1 and rows from 0, so level 3 reads row 2.
  return home::levelRow(troop.upgradeData, home::player().GetSoldierLevel(troop.id) - 1);
}

// The order found here is the order in which the arrows step: first the buildings of kind
// BID_Barracks, then those of BID_DarkOilFactory. Objects that are not a TrainingBuilding are left
// out.
std::vector<Ref<TrainingBuilding>> barracksOf(SceneManager& scene) {
  std::vector<Ref<TrainingBuilding>> found;
  for (const QELObjectID kind : {BID_Barracks, BID_DarkOilFactory}) {
    for (const Ref<QELObject>& building : scene.GetBuilding(kind)) {
      if (auto* barracks = dynamic_cast<TrainingBuilding*>(building.get())) {
        found.push_back(barracks);
      }
    }
  }
  return found;
}

// The training bar above the building, while a unit is in training.
TrainingBar* runningBar(const TrainingBuilding& building) {
  // A bar without its objectUI counts as none. Callers take null to mean that the queue stands
  // still.
  TrainingBar* const bar = building.trainingBar();
  return bar && bar->objectUI() ? bar : nullptr;
}

void enable(const Ref<UIDisabled2>& button, bool on) {
  if (on) {
    button->Enable();
  } else {
    button->Disable();
  }
}

}  // namespace

void TrainingUI::OnOpenComplete() { enabled(true); }

void TrainingUI::Init(TrainingBuilding* building) {
  Open(true);
  // Kept apart from Open because StepToBuilding refills a panel that is already open.
  initBuilding(building);
}

void TrainingUI::initBuilding(TrainingBuilding* building) {
  currBuilding = building;
  mInfoRoot = &m_InfoUI->node();
  // Goes before the new cards are added, or those of the previous building would stay in the grid.
  DestroyTroopCards();
  // Leaves an info page that may still be open. The title it restores is the old one, but
  // UpdateTrainingSoldierCards replaces it below, since the info root is inactive by then.
  OnReturnClick();
  for (const QELObjectID id : building->availableList()) AddTroopCard(id, true);
  for (const QELObjectID id : building->unavailableList()) AddTroopCard(id, false);
  m_SoldierCardsRoot->layout();
  UpdateTrainingSoldierCards();
  m_FinishNowDiamondCount->text("0");
  m_Background->localScale({9999, 9999, 1});
  SceneManager& scene = *QELCamera::instance()->activeSceneManager();
  // Camps and barracks must both be listed before UpdateHousingSpace adds them up.
  mMilitaryCamps = scene.militaryCampList();
  currBuildings = barracksOf(scene);
  UpdateHousingSpace();
  // Starts from the running look; UpdateTimes corrects it if no bar runs. The call is needed
  // because UpdateTimes changes the look only when the state differs from mStopped.
  SetStopped(false);
  mNeedUpdate = false;
  // Taps name only a troop id, so one left over from the previous building would go on in this
  // one.
  mContinuesTaps.clear();
  m_LeftBtn->click = {this, &TrainingUI::onLeftBtn};
  m_RightBtn->click = {this, &TrainingUI::onRightBtn};
  int open = 0;
  // Each comparison adds 0 or 1. Three barracks with one being upgraded and one usable factory
  // give 3, so the arrows show; a single usable building gives 1 and hides them.
  for (const Ref<TrainingBuilding>& other : currBuildings) open += other->State() != STATE_Upgrade;
  for (const Ref<QELObject>& factory : scene.GetBuilding(BID_AlchemyFactory)) {
    open += factory->State() != STATE_Upgrade;
  }
  for (const Ref<ClickListener>& button : {m_LeftBtn, m_RightBtn}) button->node().active(open >= 2);
  // Gives StepToBuilding its starting index in the list just built.
  const auto here = std::ranges::find(currBuildings, currBuilding);
  mBarrackIdinList = static_cast<int>(here - currBuildings.begin());
}

void TrainingUI::DestroyTroopCards() {
  for (auto& [id, card] : mSoldierCards) {
    if (card) card->node().destroy();
  }
  // UpdateTroopCards uses the entries without a null check, so none may remain once their nodes
  // are destroyed.
  mSoldierCards.clear();
}

void TrainingUI::AddTroopCard(QELObjectID id, bool available) {
  const auto troop = Conf::AvatarConfManager::Instance()->GetConf(id);
  // Troops without upgrade rows get no card, because price and resource are read from such a row.
  if (!troop || troop->upgradeData.empty()) return;
  const Ref<SoldierCard_Train> card =
      QuvUIUtility::CreateInstance(m_SoldierCardPrefab.get(), &m_SoldierCardsRoot->node());
  card->node().active(true);
  mSoldierCards[id] = card;
  if (available) {
    const Conf::AvatarUpgradeConfig& row = rowOf(*troop);
    // The count starts at 0; ShowQueueCard fills it in for troops that are in the queue.
    card->Init(this, id, 0, row.trainingCost, row.trainingResource,
               home::player().GetSoldierLevel(id), troop->name);
    return;
  }
  // barrackType 0 selects the ordinary level text, every other type the dark one.
  const char* const key =
      troop->barrackType == QELBarrackType(0) ? "ITT_LEVELLIMIT" : "ITT_DARK_LEVELLIMIT";
  card->Init(this, id, troop->name,
             text::format(LangMappingKeys::GetString(key), {troop->barrackLevel}),
             SoldierCard_Train::UnavailableReason::LevelLimited);
}

// Troops for which the queue has no room turn grey, and back.
void TrainingUI::UpdateTroopCards() {
  using Reason = SoldierCard_Train::UnavailableReason;
  // With a production limit of 20 and 17 in use, room is 3: a troop that needs 5 turns grey, one
  // that needs 1 stays available.
  const int room = currBuilding->unitProduction() - currBuilding->curUnitNum();
  for (auto& [id, card] : mSoldierCards) {
    // Room in the queue cannot lift a level limit, so these cards keep their text.
    if (card->unavailableReason() == Reason::LevelLimited) continue;
    const auto troop = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(id));
    const bool fits = troop->housingSpace <= room;
    const bool available = card->unavailableReason() == Reason::None;
    // The look is already right, so only the count is cleared; ShowQueueCard sets it again for
    // queued troops.
    if (fits == available) {
      card->UpdateCount(0);
    } else if (available) {
      card->UpdateData(LangMappingKeys::GetString("ITT_NOMORESPACE"), Reason::NoSpace);
    } else {
      const Conf::AvatarUpgradeConfig& row = rowOf(*troop);
      // The full update brings back price and stars and clears the NoSpace reason.
      card->UpdateData(0, row.trainingCost, row.trainingResource,
                       home::player().GetSoldierLevel(id));
    }
  }
}

void TrainingUI::UpdateTrainingSoldierCards() {
  mArmyData = currBuilding->trainingBuildingData()->trainList;
  // Must run before the queue is drawn: it sets counts to 0, and ShowQueueCard then writes the
  // real ones.
  UpdateTroopCards();
  // The queue may be longer than the row of containers: 7 entries in 5 containers show the first
  // 5.
  const std::size_t shown =
      std::min<std::size_t>(mArmyData.size(), m_TrainingSoldierCardContainers.size());
  for (std::size_t i = 0; i < shown; ++i) ShowQueueCard(i, *mArmyData[i]);
  // Surplus cards go from the back, so card i stays in container i.
  while (mTrainingSoldierCards.size() > shown) {
    mTrainingSoldierCards.back()->node().destroy();
    mTrainingSoldierCards.pop_back();
  }
  m_TrainingInfoRoot->active(!mArmyData.empty());
  mCachedTitleText = LangMappingKeys::GetString("ITT_TITLE");
  if (!mArmyData.empty()) {
    mCachedTitleText +=
        fmt::format(" {}/{}", currBuilding->curUnitNum(), currBuilding->unitProduction());
  }
  ShowQueueButtons();
  // While the info page is open its title stays; OnReturnClick puts the cached text back later.
  if (!mInfoRoot->active()) m_Title->text(mCachedTitleText);
}

void TrainingUI::ShowQueueCard(std::size_t i, const ArmyData& entry) {
  const bool isNew = i >= mTrainingSoldierCards.size();
  // A card is kept while its slot holds the same troop, so a hold on it can go on cancelling
  // across redraws. With another troop the card is replaced, not given a new id.
  if (isNew || mTrainingSoldierCards[i]->GetItemId() != entry.avatar_id) {
    const Ref<TrainingSoldierCard> card = QuvUIUtility::CreateInstance(
        m_TrainingSoldierCardPrefab.get(), m_TrainingSoldierCardContainers[i].get());
    card->node().active(true);
    if (isNew) {
      mTrainingSoldierCards.push_back(card);
    } else {
      mTrainingSoldierCards[i]->node().destroy();
      mTrainingSoldierCards[i] = card;
    }
  }
  // Only the first entry is being trained. Its -1 means stopped unless a running bar replaces it
  // below; the others get 0, which shows them as waiting.
  float progress = i == 0 ? -1.f : 0.f;
  std::string time;
  if (const TrainingBar* const bar = i == 0 ? runningBar(*currBuilding) : nullptr) {
    progress = bar->sliderValue();
    time = bar->timeText();
  }
  const auto troop = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(entry.avatar_id));
  mTrainingSoldierCards[i]->Init(this, entry.avatar_id, troop ? troop->name : "", progress, time,
                                 entry.num());
  // Puts the queued number on the troop's own card too, if the panel has one. If a troop fills
  // several entries, the last one drawn decides the number.
  if (const auto* card = mSoldierCards.find(entry.avatar_id)) (*card)->UpdateCount(entry.num());
}

void TrainingUI::ShowQueueButtons() {
  // Both buttons follow the left root, which SetStopped hides. The card button has to be switched
  // on before CheckTrainingCardState, which returns at once for an inactive button and can only
  // hide it.
  const bool isShown = m_TrainingInfoLeftRoot->activeInScene();
  m_FinishNowButton->node().active(isShown);
  btnTrainingCard->node().active(isShown);
  CheckTrainingCardState();
}

// Adds everything up afresh from the camps and barracks listed by initBuilding.
void TrainingUI::UpdateHousingSpace() {
  mOccupiedHouseSpacing = mTotalHouseSpacing = mTrainingHouseSpacing = 0;
  for (const Ref<MilitaryCamp>& camp : mMilitaryCamps) {
    mOccupiedHouseSpacing += camp->curHoused();
    mTotalHouseSpacing += camp->housingSpace();
  }
  for (const Ref<TrainingBuilding>& barracks : currBuildings) {
    mTrainingHouseSpacing += barracks->curUnitNum();
  }
  m_CapacityTip->text(
      text::format(LangMappingKeys::GetString("ITT_CAPACITY"),
                   {mOccupiedHouseSpacing + mTrainingHouseSpacing, mTotalHouseSpacing}));
  // The tip counts the queues of all barracks, but finishing at once needs room only for this one.
  // With 100 places, 80 taken, 15 queued here and 10 elsewhere, the tip reads 105 of 100 and
  // finishing is still allowed, since 95 fit.
  mCanFinishNow = mTotalHouseSpacing >= currBuilding->curUnitNum() + mOccupiedHouseSpacing;
  CheckTrainingCardState();
  enable(m_FinishNowButton, mCanFinishNow);
  enable(btnTrainingCard, mCanFinishNow);
}

std::string TrainingUI::TrainingCardCode() {
  const auto conf = Conf::GameplayConfManager::Instance()->GetConfig<TrainingCardConf>();
  return conf ? conf->training_card_code : "";
}

// Asking has a side effect: a refusal pushes a tip, so callers need not report it. Without the
// configuration every troop may be cancelled.
bool TrainingUI::MayCancel(int id) {
  const auto conf =
      Conf::GameplayConfManager::Instance()->GetConfig<Conf::GameplayConfManager::NoRollback>();
  if (!conf || conf->IsTypeCanRollback(QELObjectID(id))) return true;
  SnsGlobal::instance()->popupTips->PushTipDefault(
      LangMappingKeys::GetString("WM_Rollback_Forbid"));
  return false;
}

void TrainingUI::CheckTrainingCardState() {
  // A button that ShowQueueButtons has hidden stays hidden, whatever the stock is.
  if (!btnTrainingCard->node().active()) return;
  const int count = ItemDataManager::Instance()->getLeftNumber(TrainingCardCode());
  btnTrainingCard->node().active(count >= 1);
  txtTrainingCardNum->text(std::to_string(count));
  // Closes the gap, or makes room, after the button has changed.
  if (auto* const row = btnTrainingCard->node().parent()->get<UICenterGrid>()) row->Reposition();
}

// Only marks the panel, so several units finished in one frame cause a single redraw.
void TrainingUI::OnCompleteTrain(QELBuilding* /*building*/) { mNeedUpdate = true; }

void TrainingUI::onLateFrame() {
  // No building is set until the first Init.
  if (!currBuilding) return;
  const float now = float(Clock::now());
  if (now - mLastUpdateTime >= m_UpdateInterval) {
    mLastUpdateTime = now;
    UpdateTimes();
  }
  // Taps run before the check of mNeedUpdate, so what they train or cancel shows in the same
  // frame.
  if (!mContinuesTaps.empty() && now - mLastContinuesTapCheckTime >= m_ContinuesTapInterval) {
    UpdateContinuesTaps();
    mLastContinuesTapCheckTime = now;
  }
  // The flag is cleared before the redraw, so a request made during it is kept for the next frame.
  if (!std::exchange(mNeedUpdate, false)) return;
  UpdateTrainingSoldierCards();
  UpdateHousingSpace();
}

void TrainingUI::UpdateTimes() {
  const int left = currBuilding->totalTime();
  m_TotalTime->text(QELUtility::ConvertToString(left));
  m_FinishNowDiamondCount->text(std::to_string(QELUtility::ConvertTrainTimeToGem(left)));
  // An empty queue does not count as stopped; that takes a waiting unit and no running bar.
  bool stopped = false;
  if (!mTrainingSoldierCards.empty()) {
    const TrainingBar* const bar = runningBar(*currBuilding);
    stopped = !bar;
    mTrainingSoldierCards[0]->UpdateRemainTime(bar ? bar->sliderValue() : -1,
                                               bar ? bar->timeText() : "");
    CheckTrainingCardState();
  }
  // Changes the look only on a real switch, not at each interval.
  if (stopped != mStopped) SetStopped(stopped);
}

void TrainingUI::SetStopped(bool stopped) {
  mStopped = stopped;
  // Must come before ShowQueueButtons, which reads whether this root is active.
  m_TrainingInfoLeftRoot->active(!stopped);
  ShowQueueButtons();
  m_Tip->text(LangMappingKeys::GetString(stopped ? "ITT_TIP_STOPPED" : "ITT_TIP"));
  m_Tip->color = stopped ? sStoppedTipColor : sNormalTipColor;
}

// From the last to the first; a repeat may end itself by what it does.
void TrainingUI::UpdateContinuesTaps() {
  using Reason = SoldierCard_Train::UnavailableReason;
  const float now = float(Clock::now());
  // Going backwards lets an entry be erased without skipping another. The second test ends the
  // loop if the list has become shorter than the index.
  for (std::size_t i = mContinuesTaps.size(); i-- > 0 && i < mContinuesTaps.size();) {
    ContinuesTap& tap = mContinuesTaps[i];
    const ContinuesTapMode mode = tap.mContinuesTapMode;
    const int id = tap.mTappedId;
    // Live taps wait for the start interval: with 0.5, a tap from second 10 first repeats at 10.5.
    // Ended taps do not wait, so they are removed on this pass.
    if (mode != ContinuesTapMode::None && now - tap.mTappedTime < m_ContinuesTapStartInterval) {
      continue;
    }
    // The queue card must still exist and show the troop that was pressed, or holding would cancel
    // something else.
    const bool cancels = mode == ContinuesTapMode::CancelTrain && tap.mTrainingCard &&
                         tap.mTrainingCard->GetItemId() == id;
    // A card that has turned grey for lack of room no longer trains, which ends its tap below.
    const bool trains = mode == ContinuesTapMode::AddTrain && tap.mTrainCard &&
                        tap.mTrainCard->unavailableReason() == Reason::None;
    // From here on tap may refer to a removed entry, because these calls can change the list. That
    // is why mode and id were copied and the list is indexed again afterwards.
    if (cancels) OnCancelTrain(id);
    if (trains) OnTrain(id);
    if (i >= mContinuesTaps.size()) return;  // the tutorial has stopped them all
    const bool goesOn = mContinuesTaps[i].mContinuesTapMode != ContinuesTapMode::None;
    // Drops a tap that was ended, also one ended during the call just made, and one that had
    // nothing to do.
    if (!goesOn || !(cancels || trains)) mContinuesTaps.erase(mContinuesTaps.begin() + i);
  }
}

void TrainingUI::OnTrain(int id) {
  // No unit is added while the gem prompt is opening or open. A held card keeps its tap, so
  // training resumes once the prompt is gone.
  const QuvUIBase::State prompt = QuvGameManager::instance()->gemPrompUI->UIState();
  if (prompt == State::Opening || prompt == State::Opened) return;
  if (BuildSceneManager* const scene = homeScene()) {
    scene->Train(id);
    // The redraw waits for onLateFrame, so cards are not replaced in the middle of a click or of
    // the tap loop.
    mNeedUpdate = true;
  }
}

void TrainingUI::OnCancelTrain(int id) {
  if (!MayCancel(id)) return;
  if (BuildSceneManager* const scene = homeScene()) {
    scene->CancelTrain(id);
    mNeedUpdate = true;
  }
}

void TrainingUI::OnBeginAddTrain(SoldierCard_Train* card) {
  mContinuesTaps.emplace_back(ContinuesTapMode::AddTrain, card);
}

void TrainingUI::OnBeginCancelTrain(TrainingSoldierCard* card) {
  mContinuesTaps.emplace_back(ContinuesTapMode::CancelTrain, card);
}

// Marks the taps instead of erasing them, so it can be called while UpdateContinuesTaps walks the
// list; that method removes them. All taps with this id and mode end together.
void TrainingUI::EndTaps(int id, ContinuesTapMode mode) {
  for (ContinuesTap& tap : mContinuesTaps) {
    if (tap.mTappedId == id && tap.mContinuesTapMode == mode) {
      tap.mContinuesTapMode = ContinuesTapMode::None;
    }
  }
}

void TrainingUI::OnEndAddTrain(int id) { EndTaps(id, ContinuesTapMode::AddTrain); }

void TrainingUI::OnEndCancelTrain(int id) { EndTaps(id, ContinuesTapMode::CancelTrain); }

// Empties the list at once, unlike EndTaps; UpdateContinuesTaps checks the size again for this
// reason.
void TrainingUI::StopContinuesTap() { mContinuesTaps.clear(); }

void TrainingUI::onLeftBtn(Node* /*sender*/) { StepToBuilding(-1); }

void TrainingUI::onRightBtn(Node* /*sender*/) { StepToBuilding(1); }

// Past the last barracks comes the spell factory, then the first barracks again.
void TrainingUI::StepToBuilding(int step) {
  BuildSceneManager* const scene = homeScene();
  if (!scene || currBuildings.empty()) return;
  // Tells the building being left to give up a move before it is unselected.
  currBuilding->node().send("CancelMove");
  scene->UnSelect();
  const int count = static_cast<int>(currBuildings.size());
  // At most one try for each barracks, so the search ends even if all are being upgraded.
  for (int tries = 0; tries < count; ++tries) {
    mBarrackIdinList += step;
    if (mBarrackIdinList < 0 || mBarrackIdinList >= count) {
      // Wraps at both ends: with 3 barracks, -1 becomes 2 and 3 becomes 0. The spell factory comes
      // first at this crossing, and the barracks only if none can be opened.
      mBarrackIdinList = (mBarrackIdinList + count) % count;
      if (OpenSpellFactory(*scene, step)) return;
    }
    // Held by a reference of its own, because initBuilding replaces currBuildings while next is
    // still needed.
    const Ref<TrainingBuilding> next = currBuildings[mBarrackIdinList];
    if (next->State() == STATE_Upgrade) continue;
    scene->Selected(&next->node());
    initBuilding(next);
    next->Select();
    scene->UpdateBuildingOperate();
    return;
  }
}

// Returns true when the spell panel has taken over; false tells the caller to go on with the
// barracks.
bool TrainingUI::OpenSpellFactory(BuildSceneManager& scene, int step) {
  if (!m_MagicTrainUI) return false;
  SceneManager::Objects factories = scene.GetBuilding(BID_AlchemyFactory);
  // Stepping left enters the factories from the far end, so the last one is tried first.
  if (step < 0) std::ranges::reverse(factories);
  for (const Ref<QELObject>& object : factories) {
    auto* const factory = dynamic_cast<AlchemyFactory*>(object.get());
    if (!factory || factory->State() == STATE_Upgrade) continue;
    scene.Selected(&factory->node());
    m_MagicTrainUI->node().active(true);
    m_MagicTrainUI->Init(factory);
    // This panel closes only after the spell panel has been switched on and filled.
    Close(false);
    factory->Select();
    scene.UpdateBuildingOperate();
    return true;
  }
  return false;
}

void TrainingUI::OnInfoClick(int id) {
  // Saved before the info page's own title replaces it, for OnReturnClick to restore.
  mCachedTitleText = m_Title->text();
  m_TrainingRoot->active(false);
  m_TrainingAdvRoot->active(false);
  mInfoRoot->active(true);
  m_Title->text(m_InfoUI->Init(id));
}

void TrainingUI::OnReturnClick() {
  m_TrainingRoot->active(true);
  m_TrainingAdvRoot->active(true);
  mInfoRoot->active(false);
  m_Title->text(mCachedTitleText);
}

void TrainingUI::OnCloseClick() {
  // Only the troop cards go; the queue cards stay and are reused or replaced when the panel is
  // filled again.
  DestroyTroopCards();
  Close(false);
}

void TrainingUI::OnFinishNow() {
  BuildSceneManager* const scene = homeScene();
  // Checks the camp space here as well as on the button, using the value from the last
  // UpdateHousingSpace.
  if (scene && mCanFinishNow) scene->FinishNow_Train(currBuilding);
}

// The item works on the building for which it was sent, whatever is shown when the reply comes.
void TrainingUI::OnTrainingCardClick() {
  const auto item = ItemDataManager::Instance()->GetFirstItemByCode(TrainingCardCode());
  // Sends nothing without enough camp space or without at least one item in the stack.
  if (!mCanFinishNow || !item || item->stack < 1) return;
  SnsGameManager::instance()->BindAllSendData();
  const auto request = std::make_shared<UseAccTrainingEvent>();
  request->SetData(item->item_guid, currBuilding->uID);
  // The lambda keeps the building of this moment, since the arrows may change currBuilding before
  // the reply.
  request->SetSnsDlg({this, [target = currBuilding](const std::shared_ptr<ZVSnsEvent>& reply) {
                        const auto data = static_cast<UseAccTrainingEvent&>(*reply).Data();
                        // Any code but 0 leaves both the stock and the queue as they are.
                        if (data->code != 0) return;
                        if (data->item) ItemDataManager::Instance()->setRecvItem(data->item);
                        BuildSceneManager* const scene = homeScene();
                        // The building or the home scene may be gone when the reply comes; the
                        // item is booked above in either case.
                        if (scene && target) scene->DoFinishNow_Train(target);
                      }});
  ZVSnsProxy::Instance()->addToSendQueue(request);
}

DESCRIBE(TrainingUI, QuvUIBase) {
  PARTS(m_MagicTrainUI, m_Background, m_TrainingInfoRoot, m_TrainingInfoLeftRoot,
        m_TrainingSoldierCardContainers, m_Title, m_TotalTime, m_FinishNowDiamondCount, m_Tip,
        m_CapacityTip, m_SoldierCardsRoot, m_TrainingSoldierCardPrefab, m_SoldierCardPrefab,
        m_UpdateInterval, m_ContinuesTapInterval, m_ContinuesTapStartInterval, m_TrainingRoot,
        m_TrainingAdvRoot, m_InfoUI, m_FinishNowButton, m_LeftBtn, m_RightBtn, btnTrainingCard);
  // Needs an explicit path, because the label sits below the card button under another name.
  PART(txtTrainingCardNum, "btnTrainingCard/txtNum");
  PARTS(mNeedUpdate);
  HANDLERS(OnCompleteTrain, OnTrain, OnCancelTrain, OnBeginAddTrain, OnEndAddTrain,
           OnBeginCancelTrain, OnEndCancelTrain, OnInfoClick, OnReturnClick, OnCloseClick,
           OnFinishNow, OnTrainingCardClick);
}

DESCRIBE_ENUM(TrainingUI::ContinuesTapMode) { MEMBERS(None, AddTrain, CancelTrain); }

DESCRIBE(TrainingUI::ContinuesTap) {
  FIELDS(mContinuesTapMode, mTappedId, mTappedTime, mTrainCard, mTrainingCard);
}
