/*
 * Shows the shared training queue and turns clicks on cards into orders to train, cancel or
 * finish. InitView has to come first: it takes the queue data, makes the troop cards and registers
 * the page as an observer. From then on a change runs through IntegratedTrainingManager, then
 * CalculateSoldierSpaces, then Notify, and OnDataChanged redraws texts and queue cards from mData.
 * Clicks on troop cards are merely counted, and onFrame passes them to Train one per frame. It
 * also refreshes time, price and buttons at the pace of refreshDuration.
 */
#include "base_ui/shared_training/IntegratedTrainingUI.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/training/IntegratedTrainingData.h"
#include "base_ui/shared_training/BarrackTrainSoldierCard.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "base_ui/shared_training/ProcessTrainSoldierCard.h"
#include "base_ui/training/TrainingInfoUI.h"
#include "base_ui/training/TrainingUI.h"
#include "battle/units/ArmyData.h"
#include "config/units/AvatarConf.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/player/StatisticsLog.h"
#include "game/scenes/QELCamera.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/InstructionManager.h"
#include "ui/controls/UIDisabled.h"
#include "ui/windows/OpenScreen.h"

namespace QuvUI {

using Conf::LangMappingKeys;
using Where = StatisticsLog::USE_RESOURCE_WHERE_LIST;

DESCRIBE(IntegratedTrainingUI, Component, ITouchListener, Gof::IQelObserver) {
  PARTS(m_Title, m_CapacityTip, m_TrainingRoot, m_TrainingAdvRoot, m_InfoUI,
        m_TrainingSoldierCardPrefab, m_SoldierCardPrefab, m_FinishNowButton, btnTrainingCard);
  PART(txtTrainingCardNum, "btnTrainingCard/txtNum");
  PARTS(txtFinishNowTime, txtFinishNowDiamond, refreshDuration);
  HANDLERS(OnCardClick, OnDataChanged, OnBarrackCardClick, OnInfoClick, OnReturnClick, OnCloseClick,
           OnFinishNow);
  // Both overloads need their signature spelled out, because the name alone does not say which one
  // is meant.
  HANDLER(OnTrainingCardClick, void(ProcessTrainSoldierCard*));
  HANDLER(OnTrainingCardClick, void(Node*));
}

void IntegratedTrainingUI::Open() {
  openScreen<IntegratedTrainingUI>("", cResName)->node().active(true);
}

void IntegratedTrainingUI::Close() {
  if (*live<IntegratedTrainingUI>) (*live<IntegratedTrainingUI>)->node().active(false);
}

// May run again on a filled page: troop cards are found by id and reused, and null data leaves
// everything as it was.
void IntegratedTrainingUI::InitView(const std::shared_ptr<QuvData::IntegratedTrainingData>& data) {
  if (!data) return;
  mData = data;
  m_TrainingSoldierCardPrefab->node().active(false);
  m_SoldierCardPrefab->node().active(false);
  Node& troops = *m_SoldierCardPrefab->node().parent();
  for (const auto* kinds : {&data->mAvailableList, &data->mUnavailableList}) {
    for (const QELObjectID id : *kinds) {
      Ref<BarrackTrainSoldierCard>& card = mSoldierCards[id];
      if (!card) card = QuvUIUtility::CreateInstance(m_SoldierCardPrefab.get(), &troops);
      card->node().active(true);
      card->SetCardData(this, data, id, this);
    }
  }
  if (auto* const grid = troops.get<Grid>()) grid->layout();
  data->Observer()->AddObserver(this);
  OnReturnClick();
  OnDataChanged();
  // The exchange returns the old value, so the first run skips the reset and later runs scroll the
  // queue back, provided it has cards.
  if (std::exchange(mInited, true) && !mTrainingSoldierCards.empty()) {
    Node& row = *m_TrainingSoldierCardPrefab->node().parent();
    if (auto* const scroll = row.parent()->get<ScrollPanel>()) scroll->reset();
  }
}

void IntegratedTrainingUI::OnDataChanged() {
  // A hidden page skips the redraw, which is why the page must be active before InitView and why
  // InitView redraws by itself.
  if (!mData || !node().activeInScene()) return;
  m_CapacityTip->text(text::format(LangMappingKeys::ITT_CAPACITY(),
                                   {mData->OccupiedCampSpacing() + mData->trainingSpacing,
                                    mData->trainingTotalSpacing + mData->TotalCampSpacing()}));
  // Complete entries come first. With two of them they take places 0 and 1, and the queue goes on
  // from place 2.
  ShowQueue(mData->completeTrainList, true, 0);
  ShowQueue(mData->trainList, false, static_cast<int>(mData->completeTrainList.size()));
  // ShowQueue does not remove cards, so those whose entry has run down to zero are dropped here.
  // The count is read before ClearObserver, which empties the card's Data().
  std::erase_if(mTrainingSoldierCards, [](const Ref<ProcessTrainSoldierCard>& card) {
    if (card->Data()->num() >= 1) return false;
    card->ClearObserver();
    card->node().destroy();
    return true;
  });
  UpdateHousingSpace();
  run(LayOutLater());
}

// Entries are matched by pointer, not by troop, so two entries of the same troop have a card each.
// A card that is already there is just moved to its new place.
void IntegratedTrainingUI::ShowQueue(const std::vector<std::shared_ptr<ArmyData>>& entries,
                                     bool isComplete, int place) {
  Node& row = *m_TrainingSoldierCardPrefab->node().parent();
  for (const auto& entry : entries) {
    const auto known = std::ranges::find_if(
        mTrainingSoldierCards, [&](const auto& card) { return card->Data() == entry; });
    Ref<ProcessTrainSoldierCard> card;
    if (known != mTrainingSoldierCards.end()) {
      card = *known;
    } else {
      card = QuvUIUtility::CreateInstance(m_TrainingSoldierCardPrefab.get(), &row, {1000, 0, 0});
      card->node().active(true);
      // SetCardData writes no time for the head of the queue, so without this the model's text
      // would show until the card's first refresh.
      card->txtLeftTime->text("");
      card->SetCardData(entry, this, isComplete);
      mTrainingSoldierCards.push_back(card);
    }
    card->node().siblingIndex(place++);
  }
}

Routine IntegratedTrainingUI::LayOutLater() {
  co_await seconds(0.2f);
  auto* const grid = m_TrainingSoldierCardPrefab->node().parent()->get<Grid>();
  if (grid) grid->layout();
}

// Asks for room for one unit of the first entry, not for the whole queue. With 200 spaces and 196
// taken, a unit of 4 passes and one of 5 does not. The emptiness test has to come first, as
// front() on an empty list is undefined.
bool IntegratedTrainingUI::CanFinishNow() const {
  if (!mData || mData->trainList.empty()) return false;
  const auto& troop = mData->GetCArmyConf(mData->trainList.front()->avatar_id)->armyCfg;
  return mData->TotalCampSpacing() >= mData->OccupiedCampSpacing() + troop->housingSpace;
}

void IntegratedTrainingUI::UpdateHousingSpace() {
  for (const Ref<UIDisabled2>& button : {m_FinishNowButton, btnTrainingCard}) {
    CanFinishNow() ? button->Enable() : button->Disable();
  }
  CheckFinishNowDiamonds();
  CheckTrainingCardState();
}

// A remaining time below 1 gives an empty time and a price of 0, without asking for a conversion.
void IntegratedTrainingUI::CheckFinishNowDiamonds() {
  const int left = IntegratedTrainingManager::Instance()->GetCampQueueTrainTime();
  txtFinishNowTime->text(left < 1 ? "" : QELUtility::ConvertToString(left));
  txtFinishNowDiamond->text(
      std::to_string(left < 1 ? 0 : QELUtility::ConvertTrainTimeToGemEx(left)));
}

void IntegratedTrainingUI::CheckTrainingCardState() {
  const int count = ItemDataManager::Instance()->getLeftNumber(TrainingUI::TrainingCardCode());
  btnTrainingCard->node().active(count >= 1);
  txtTrainingCardNum->text(std::to_string(count));
  if (auto* const grid = btnTrainingCard->node().parent()->get<Grid>()) grid->layout();
}

void IntegratedTrainingUI::onFrame() {
  if (mTrainClickCnt > 0) {
    // Counted down before the call, because Train may set the counter to 0. Lowering it afterwards
    // would leave -1, and the next click would be lost.
    --mTrainClickCnt;
    Train(mTrainId);
  }
  mElapseTime += Clock::frameTime();
  if (mElapseTime < refreshDuration) return;
  mElapseTime = 0;
  if (mData && !mData->trainList.empty()) return UpdateHousingSpace();
  txtFinishNowDiamond->text("0");
  txtFinishNowTime->text("");
}

// Queue cards and troop cards report to the same listener, and the component found on the node
// tells which kind was clicked.
void IntegratedTrainingUI::OnCardClick(Node* card) {
  if (auto* const queued = card->get<ProcessTrainSoldierCard>()) OnTrainingCardClick(queued);
  if (auto* const troop = card->get<BarrackTrainSoldierCard>()) OnBarrackCardClick(troop);
}

void IntegratedTrainingUI::OnBarrackCardClick(BarrackTrainSoldierCard* card) {
  ++mTrainClickCnt;
  mTrainId = card->ArmyId();
}

// What a unit costs at the player's level.
Price IntegratedTrainingUI::PriceOf(int aid) const {
  const auto& row =
      *mData->GetCArmyConf(aid)->armyCfg->upgradeData.level(player().GetSoldierLevel(aid));
  return {row.trainingResource, row.trainingCost};
}

// The tests come before the first change, so when this returns false it has neither queued nor
// paid anything.
bool IntegratedTrainingUI::Train(int aid) {
  const Ref<BuildSceneManager> scene = QELCamera::ActiveScene<BuildSceneManager>();
  if (!scene) return false;
  if (!IntegratedTrainingManager::Instance()->IsArmyCanTrain(aid)) {
    mTrainClickCnt = 0;  // nor can what was clicked since
    return false;
  }
  const Price price = PriceOf(aid);
  if (!scene->HasEnoughResource(price)) {
    scene->SetTrainExchangeResDlg(this, aid);
    return false;
  }
  IntegratedTrainingManager::Instance()->AddArmyToTrainList(aid);
  Purse::pay(price, {.action = Where::TrainArmy,
                     .uid = int(mData->trainList.size()),
                     .buildingLevel = 1,
                     .unit = aid,
                     .unitLevel = player().GetSoldierLevel(aid)});
  // The spaces have to be right before Notify, since OnDataChanged reads them while redrawing.
  mData->CalculateSoldierSpaces();
  mData->Notify();
  return true;
}

void IntegratedTrainingUI::OnTrainingCardClick(ProcessTrainSoldierCard* card) {
  // Copied, because Data() returns a reference to the card's own pointer, which ClearObserver sets
  // to null when the card is dropped.
  const std::shared_ptr<ArmyData> entry = card->Data();
  if (!TrainingUI::MayCancel(entry->avatar_id)) return;
  CancelTrain(entry);
  mData->CalculateSoldierSpaces();
  mData->Notify();
}

// Refunds the price of one unit per call. An entry with no units left is ignored, so nothing is
// paid back for it. Recalculating the spaces and notifying is left to the caller, as in
// OnTrainingCardClick.
void IntegratedTrainingUI::CancelTrain(const std::shared_ptr<ArmyData>& entry) {
  const Ref<BuildSceneManager> scene = QELCamera::ActiveScene<BuildSceneManager>();
  if (!scene || entry->num() < 1) return;
  const int aid = entry->avatar_id;
  // Looked up before the removal, after which the entry may no longer be in the list.
  const bool complete = std::ranges::count(mData->completeTrainList, entry) > 0;
  IntegratedTrainingManager::Instance()->RemoveTrainArmy(entry);
  Purse::earn(PriceOf(aid), {.action = complete ? Where::CancelCompleteArmy : Where::CancelArmy,
                             .uid = 0,
                             .buildingLevel = 1,
                             .unit = aid,
                             .unitLevel = player().GetSoldierLevel(aid)});
}

// Payments belong to a building; the first barracks stands for all.
static QELBuilding* FirstBarracks(BuildSceneManager& scene) {
  const SceneManager::Objects found = scene.GetBuilding(BID_Barracks);
  return found.empty() ? nullptr : dynamic_cast<QELBuilding*>(found[0].get());
}

void IntegratedTrainingUI::OnFinishNow() {
  const Ref<BuildSceneManager> scene = QELCamera::ActiveScene<BuildSceneManager>();
  QELBuilding* const barracks = scene && CanFinishNow() ? FirstBarracks(*scene) : nullptr;
  if (!barracks) return;
  scene->UnSelect();
  scene->Select(&barracks->node());
  scene->FinishNow_Train(barracks);
}

void IntegratedTrainingUI::DoFinishNow_Train() {
  IntegratedTrainingManager::Instance()->TrainFinishNow();
}

void IntegratedTrainingUI::OnTrainingCardClick(Node* /*button*/) {
  const auto item = ItemDataManager::Instance()->GetFirstItemByCode(TrainingUI::TrainingCardCode());
  if (!CanFinishNow() || !item || item->stack < 1) return;
  const auto request = std::make_shared<TrainingUI::UseAccTrainingEvent>();
  request->SetData(item->item_guid, -1);
  // The queue is finished in the answer, not at the click. The item's new state is stored first if
  // the answer carries one; otherwise the finish goes ahead without it.
  askBackend(this, request, [this](const auto& answered) {
    if (const auto left = answered->Data()->item) ItemDataManager::Instance()->setRecvItem(left);
    DoFinishNow_Train();
  });
}

void IntegratedTrainingUI::OnInfoClick(int aid) {
  m_TrainingRoot->active(false);
  m_TrainingAdvRoot->active(false);
  m_InfoUI->node().active(true);
  m_Title->text(m_InfoUI->Init(aid));
}

void IntegratedTrainingUI::OnReturnClick() {
  m_Title->text(LangMappingKeys::OH_TRAIN());
  m_TrainingRoot->active(true);
  m_TrainingAdvRoot->active(true);
  m_InfoUI->node().active(false);
}

void IntegratedTrainingUI::OnCloseClick() { Close(); }

void IntegratedTrainingUI::ClearTrainCardClicks() {
  for (const auto& [id, card] : mSoldierCards) card->ClearTouch();
}

}  // namespace QuvUI
