#include "base_ui/training/MagicTrainingUI.h"

#include "base/AlchemyFactory.h"
#include "base/BuildSceneManager.h"
#include "base/HomeBase.h"
#include "base/TrainingBuilding.h"
#include "base_ui/TrainingSoldierCard.h"
#include "base_ui/TrainingUI.h"
#include "base_ui/training/MagicCard_Complete.h"
#include "base_ui/training/MagicCard_Train.h"
#include "base_ui/training/MagicTrainingInfoUI.h"
#include "battle/units/ArmyData.h"
#include "config/core/GameplayConfManager.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "core/QELUtility.h"
#include "core/StatisticsLog.h"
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
#include "net/InstructionManager.h"
#include "net/SnsGameManager.h"
#include "net/SnsGlobal.h"
#include "net/ZVSnsProxy.h"
#include "ui/DialogUI.h"
#include "ui/GemPromptBox.h"
#include "ui/PopupTips.h"
#include "ui/QuvUIUtility.h"
#include "ui/UIDisabled.h"

using Conf::LangMappingKeys;

DESCRIBE_ENUM(ContinuesTapMode) { MEMBERS(None, AddTrain, CancelTrain); }

DESCRIBE(ContinuesTap) {
  FIELDS(mContinuesTapMode, mTappedId, mTappedTime, mMagicCard, mTraingMagicCard);
}

DESCRIBE(MagicTrainingUI, QuvUIBase) {
  PARTS(m_Background, m_TrainingRoot, m_TrainingAdvRoot, m_TrainingInfoRoot, m_TrainingInfoLeftRoot,
        m_TrainingMagicCardContainers, m_CompleteMagicCardContainers, m_MagicCardsRoot,
        m_TrainingMagicCardPrefab, m_MagicCardPrefab, m_CompleteMagicCardPrefab, m_Title,
        m_TotalTime, m_FinishNowDiamondCount, m_Tip, m_CapacityTip, m_FinishNowButton, m_LeftBtn,
        m_RightBtn, btnTrainingCard);
  PART(txtTrainingCardNum, "btnTrainingCard/txtNum");
  PARTS(m_InfoUI, m_UpdateInterval, m_ContinuesTapInterval, m_ContinuesTapStartInterval);
  FIELDS(m_SoldierTrainUI);
  HANDLERS(OnCompleteTrain, OnTrain, OnCancelTrain, OnCancelConfirm, OnBeginAddTrain, OnEndAddTrain,
           OnBeginCancelTrain, OnEndCancelTrain, OnInfoClick, OnReturnClick, OnCloseClick,
           OnFinishNow, OnTrainingCardClick);
}

namespace {

bool isShared() {  // the queue, and the window around this panel
  return Conf::GameplayConfManager::Instance()->GetConfField(
             Conf::GameplayConfManager::cKeyIntegragedTrain) > 0;
}

std::vector<Ref<AlchemyFactory>> factoriesOf(SceneManager& scene) {
  std::vector<Ref<AlchemyFactory>> found;
  for (const Ref<QELObject>& building : scene.GetBuilding(BID_AlchemyFactory)) {
    if (auto* factory = dynamic_cast<AlchemyFactory*>(building.get())) found.push_back(factory);
  }
  return found;
}

TrainingBar* runningBar(const AlchemyFactory& factory) {
  TrainingBar* const bar = factory.trainingBar();
  return bar && bar->objectUI() ? bar : nullptr;
}

std::string nameOf(int id) {
  const auto spell = Conf::MagicConfManager::Instance()->GetData(QELObjectID(id));
  return spell ? spell->name : "";
}

}  // namespace

void MagicTrainingUI::OnOpenComplete() { enabled(true); }

void MagicTrainingUI::Init(AlchemyFactory* factory) {
  Open(true);
  initMagic(factory);
  if (!m_SoldierTrainUI) m_SoldierTrainUI = QuvGameManager::instance()->realTrainUI;
}

void MagicTrainingUI::initMagic(AlchemyFactory* factory) {
  mMagic = factory;
  ClearMagicCards();
  OnReturnClick();
  for (const QELObjectID id : factory->availableList()) AddCard(id, true);
  for (const QELObjectID id : factory->unavailableList()) AddCard(id, false);
  m_MagicCardsRoot->layout();
  UpdateTrainingMagicCards();
  m_FinishNowDiamondCount->text("0");
  m_Background->localScale({9999, 9999, 1});
  SceneManager& scene = *QELCamera::instance()->activeSceneManager();
  mMagics = factoriesOf(scene);
  UpdateHousingSpace();
  updateCompleteList();
  SetStopped(false);
  mNeedUpdate = false;
  mContinuesTaps.clear();
  m_LeftBtn->click = {this, &MagicTrainingUI::onLeftBtn};
  m_RightBtn->click = {this, &MagicTrainingUI::onRightBtn};
  int open = 0;
  for (const QELObjectID kind : {BID_AlchemyFactory, BID_Barracks, BID_DarkOilFactory}) {
    for (const Ref<QELObject>& building : scene.GetBuilding(kind)) {
      open += building->State() != STATE_Upgrade;
    }
  }
  for (const Ref<ClickListener>& button : {m_LeftBtn, m_RightBtn}) button->node().active(open >= 2);
  mMagicIdinList = static_cast<int>(std::ranges::find(mMagics, mMagic) - mMagics.begin());
}

void MagicTrainingUI::ClearMagicCards() {
  for (auto& [id, card] : mMagicCards) {
    if (card) card->node().destroy();
  }
  mMagicCards.clear();
}

void MagicTrainingUI::AddCard(QELObjectID id, bool available) {
  Conf::MagicConfManager& table = *Conf::MagicConfManager::Instance();
  const auto spell = table.GetData(id);
  const int level = home::player().GetSoldierLevel(id);
  const auto row = table.GetUpgradeData(id, level);
  if (!spell || !row) return;
  const Ref<MagicCard_Train> card =
      QuvUIUtility::CreateInstance(m_MagicCardPrefab.get(), &m_MagicCardsRoot->node());
  card->node().active(true);
  mMagicCards[id] = card;
  if (available) {
    card->Init(this, id, 0, row->trainingCost, row->trainingResource, level, spell->name);
  } else {
    card->Init(
        this, id, 0, spell->name,
        text::format(LangMappingKeys::GetString("ITT_MAGIC_LEVEL_LIMIT"), {spell->alchemyLevel}),
        UnavailableReason::LevelLimited);
  }
}

void MagicTrainingUI::UpdateTrainingMagicCards() {
  mArmyData = std::dynamic_pointer_cast<AlchemyData>(mMagic->BuildingData())->trainList;
  const int used = mMagic->CompleteUnitNum() + mMagic->curUnitNum(), room = mMagic->housingSpace();
  for (auto& [id, card] : mMagicCards) {
    if (card->unavailableReason() != UnavailableReason::LevelLimited) {
      const int level = home::player().GetSoldierLevel(id);
      const auto row = Conf::MagicConfManager::Instance()->GetUpgradeData(QELObjectID(id), level);
      if (used < room) {
        card->UpdateData(0, row->trainingCost, row->trainingResource, level);
      } else {
        card->UpdateData(LangMappingKeys::GetString("ITT_MAGIC_NOMORESPACE"),
                         UnavailableReason::NoSpace);
      }
    }
    card->HideCard();
  }
  const auto shown = std::min<std::size_t>(mArmyData.size(), m_TrainingMagicCardContainers.size());
  for (std::size_t i = 0; i < shown; ++i) ShowQueueCard(i, *mArmyData[i]);
  while (mTrainingMagicCards.size() > shown) {
    mTrainingMagicCards.back()->node().destroy();
    mTrainingMagicCards.pop_back();
  }
  mCachedTitleText =
      fmt::format("{} {}/{}", LangMappingKeys::GetString("ITT_MAGIC_TITLE"), used, room);
  m_TrainingInfoRoot->active(shown > 0);
  ShowQueueButtons();
  if (!m_InfoUI->node().active()) m_Title->text(mCachedTitleText);
}

void MagicTrainingUI::ShowQueueCard(std::size_t i, const ArmyData& entry) {
  const bool isNew = i >= mTrainingMagicCards.size();
  if (isNew || mTrainingMagicCards[i]->GetItemId() != entry.avatar_id) {
    const Ref<TrainingMagicCard> card = QuvUIUtility::CreateInstance(
        m_TrainingMagicCardPrefab.get(), m_TrainingMagicCardContainers[i].get());
    card->node().active(true);
    if (isNew) {
      mTrainingMagicCards.push_back(card);
    } else {
      mTrainingMagicCards[i]->node().destroy();
      mTrainingMagicCards[i] = card;
    }
  }
  const TrainingBar* const bar = i == 0 ? runningBar(*mMagic) : nullptr;
  const float progress = bar ? bar->sliderValue() : i == 0 ? -1.f : 0.f;
  mTrainingMagicCards[i]->Init(this, entry.avatar_id, nameOf(entry.avatar_id), progress,
                               bar ? bar->timeText() : "", entry.num());
  if (const auto* card = mMagicCards.find(entry.avatar_id)) (*card)->UpdateCount(entry.num());
}

void MagicTrainingUI::ShowQueueButtons() {
  const bool isShown = m_TrainingInfoLeftRoot->activeInScene();
  m_FinishNowButton->node().active(isShown);
  btnTrainingCard->node().active(isShown);
  CheckTrainingCardState();
}

void MagicTrainingUI::UpdateHousingSpace() {
  mTrainingHouseSpacing = mTotalHouseSpacing = 0;
  for (const Ref<AlchemyFactory>& factory : mMagics) {
    mTrainingHouseSpacing += factory->curUnitNum();
    mTotalHouseSpacing += factory->housingSpace();
  }
  m_CapacityTip->text(text::format(LangMappingKeys::GetString("ITT_CAPACITY"),
                                   {mTrainingHouseSpacing, mTotalHouseSpacing}));
  mCanFinishNow = mMagic->housingSpace() >= mMagic->curUnitNum();
  CheckTrainingCardState();
  if (mCanFinishNow) {
    m_FinishNowButton->Enable();
  } else {
    m_FinishNowButton->Disable();
  }
  btnTrainingCard->Enable();
}

void MagicTrainingUI::updateCompleteList() {
  for (const Ref<MagicCard_Complete>& card : std::exchange(mMagicCamps, {})) {
    if (card) card->node().destroy();
  }
  if (!mMagic) mMagics = factoriesOf(*QELCamera::instance()->activeSceneManager());
  for (const Ref<AlchemyFactory>& factory : mMagics) {
    for (const auto& entry : factory->AlchemyList()) {
      const std::size_t slot = mMagicCamps.size();
      if (slot >= std::size_t(m_CompleteMagicCardContainers.size())) return;
      const Ref<MagicCard_Complete> card = QuvUIUtility::CreateInstance(
          m_CompleteMagicCardPrefab.get(), m_CompleteMagicCardContainers[slot].get());
      card->node().active(true);
      card->Init(entry->avatar_id, entry->num(), home::player().GetSoldierLevel(entry->avatar_id),
                 nameOf(entry->avatar_id));
      mMagicCamps.push_back(card);
    }
  }
}

void MagicTrainingUI::OnCompleteTrain(AlchemyFactory* /*factory*/) {
  mNeedUpdate = true;
  updateCompleteList();
}

static bool IsPromptOpen() {
  const QuvUIBase::State prompt = QuvGameManager::instance()->gemPrompUI->UIState();
  return prompt == QuvUIBase::State::Opening || prompt == QuvUIBase::State::Opened;
}

void MagicTrainingUI::OnTrain(int id) {
  if (IsPromptOpen()) return;
  if (isShared()) {
    Train(id);
  } else if (const auto scene = home::sceneAs<BuildSceneManager>()) {
    scene->Train(id);
  }
  mNeedUpdate = true;
}

void MagicTrainingUI::Train(int id) {
  const auto scene = home::sceneAs<BuildSceneManager>();
  const Ref<AlchemyFactory> factory = scene ? scene->alchemyFactory() : nullptr;
  const int level = home::player().GetSoldierLevel(id);
  const auto spell = Conf::MagicConfManager::Instance()->GetData(QELObjectID(id));
  const auto row = Conf::MagicConfManager::Instance()->GetUpgradeData(QELObjectID(id), level);
  if (!factory || !spell || !row || factory->IsArmyFull(id, *spell)) return;
  const Resource resource = row->trainingResource;
  const int cost = row->trainingCost;
  if (!scene->HasEnoughResource(resource, -cost)) {
    scene->SetTrainExchangeResDlg(this, id);
    return;
  }
  factory->Train(id);
  scene->ChangeResource(resource, -cost);
  using Where = StatisticsLog::USE_RESOURCE_WHERE_LIST;
  StatisticsLog::instance()->useResource(Where::TrainMagic, enumText(QELObjectID(id)), resource,
                                         cost, std::to_string(level));
  Sns::InstructionManager::Instance()->AddTrainInstEx(int(Where::TrainMagic), factory->objectID,
                                                      factory->uID, id, factory->level(), level,
                                                      resource, cost, true);
}

void MagicTrainingUI::OnCancelTrain(int id) {
  mCancelID = id;
  if (!TrainingUI::MayCancel(id)) return;
  mContinuesTaps.clear();  // the question comes once
  SnsGlobal::instance()->dialogUI->InitComplex({this, &MagicTrainingUI::OnCancelConfirm},
                                               LangMappingKeys::GetString("ITT_CANCEL_TIP"),
                                               LangMappingKeys::GetString("ITT_CANCEL_TITLE"));
}

void MagicTrainingUI::OnCancelConfirm(bool result) {
  const auto scene = home::sceneAs<BuildSceneManager>();
  if (!result || !scene) return;
  scene->CancelTrain(mCancelID);
  mNeedUpdate = true;
}

void MagicTrainingUI::OnBeginAddTrain(MagicCard_Train* card) {
  mContinuesTaps.push_back(
      {ContinuesTapMode::AddTrain, card->GetItemId(), float(Clock::now()), card, nullptr});
}

void MagicTrainingUI::OnBeginCancelTrain(TrainingMagicCard* card) {
  mContinuesTaps.push_back(
      {ContinuesTapMode::CancelTrain, card->GetItemId(), float(Clock::now()), nullptr, card});
}

void MagicTrainingUI::EndTaps(int id, ContinuesTapMode mode) {
  std::erase_if(mContinuesTaps, [&](const ContinuesTap& tap) {
    return tap.mTappedId == id && tap.mContinuesTapMode == mode;
  });
}

void MagicTrainingUI::OnEndAddTrain(int id) { EndTaps(id, ContinuesTapMode::AddTrain); }

void MagicTrainingUI::OnEndCancelTrain(int id) { EndTaps(id, ContinuesTapMode::CancelTrain); }

void MagicTrainingUI::StopContinuesTap() { mContinuesTaps.clear(); }

void MagicTrainingUI::onLateFrame() {
  if (!mMagic) return;
  const float now = float(Clock::now());
  if (now - mLastUpdateTime >= m_UpdateInterval) {
    mLastUpdateTime = now;
    UpdateTimes();
  }
  if (!mContinuesTaps.empty() && now - mLastContinuesTapCheckTime >= m_ContinuesTapInterval) {
    UpdateContinuesTaps();
    mLastContinuesTapCheckTime = now;
  }
  if (!std::exchange(mNeedUpdate, false)) return;
  UpdateTrainingMagicCards();
  UpdateHousingSpace();
}

void MagicTrainingUI::UpdateTimes() {
  const int left = mMagic->totalTime();
  m_TotalTime->text(QELUtility::ConvertToString(left));
  m_FinishNowDiamondCount->text(std::to_string(QELUtility::ConvertTrainTimeToGem(left)));
  if (mTrainingMagicCards.empty()) return;
  const TrainingBar* const bar = runningBar(*mMagic);
  mTrainingMagicCards[0]->UpdateRemainTime(bar ? bar->sliderValue() : -1,
                                           bar ? bar->timeText() : "");
  if (mStopped != !bar) SetStopped(!bar);
}

void MagicTrainingUI::SetStopped(bool stopped) {
  mStopped = stopped;
  m_TrainingInfoLeftRoot->active(!stopped);
  ShowQueueButtons();
  m_Tip->text(
      LangMappingKeys::GetString(stopped ? "ITT_MAGIC_NOMORESPACE" : "ITT_MAGIC_TIP_DIAMOND"));
  m_Tip->color = stopped ? sStoppedTipColor : sNormalTipColor;
}

// A repeat may end itself, or all of them, by what it does.
void MagicTrainingUI::UpdateContinuesTaps() {
  const float now = float(Clock::now());
  for (const ContinuesTap& tap : std::vector(mContinuesTaps)) {
    if (now - tap.mTappedTime < m_ContinuesTapStartInterval) continue;
    const int id = tap.mTappedId;
    if (tap.mContinuesTapMode == ContinuesTapMode::AddTrain) {
      if (tap.mMagicCard && tap.mMagicCard->unavailableReason() == UnavailableReason::None) {
        OnTrain(id);
      } else {
        OnEndAddTrain(id);
      }
    } else if (tap.mTraingMagicCard && tap.mTraingMagicCard->GetItemId() == id) {
      OnCancelTrain(id);
    } else {
      OnEndCancelTrain(id);
    }
  }
}

void MagicTrainingUI::OnFinishNow() {
  const auto scene = home::sceneAs<BuildSceneManager>();
  if (!scene || !mCanFinishNow) return;
  scene->SetTrainExchangeResDlg(this, -1);
  scene->FinishNow_Train(mMagic);
}

void MagicTrainingUI::DoFinishNow_Train() {
  mMagic->TrainFinishNow();
  OnCompleteTrain(mMagic);
}

void MagicTrainingUI::CheckTrainingCardState() {
  if (!btnTrainingCard->node().active()) return;
  const int count = ItemDataManager::Instance()->getLeftNumber(TrainingUI::TrainingCardCode());
  btnTrainingCard->node().active(count >= 1);
  txtTrainingCardNum->text(std::to_string(count));
}

void MagicTrainingUI::OnTrainingCardClick() {
  const auto item = ItemDataManager::Instance()->GetFirstItemByCode(TrainingUI::TrainingCardCode());
  if (!mCanFinishNow || !item) return;
  SnsGameManager::instance()->BindAllSendData();
  const auto request = std::make_shared<TrainingUI::UseAccTrainingEvent>();
  request->SetData(item->item_guid, mMagic->uID);
  request->SetSnsDlg({this, [this, target = mMagic](const std::shared_ptr<ZVSnsEvent>& reply) {
                        OnTrainingCardReceived(
                            static_cast<TrainingUI::UseAccTrainingEvent&>(*reply), target);
                      }});
  ZVSnsProxy::Instance()->addToSendQueue(request);
}

void MagicTrainingUI::OnTrainingCardReceived(TrainingUI_UseAccTrainingEvent& reply,
                                             const Ref<AlchemyFactory>& target) {
  const auto data = reply.Data();
  if (data->code != 0) return;
  if (data->item) ItemDataManager::Instance()->setRecvItem(data->item);
  const auto scene = home::sceneAs<BuildSceneManager>();
  if (!scene || !target) return;
  scene->SetTrainExchangeResDlg(this, -1);
  scene->DoFinishNow_Train(target);
}

void MagicTrainingUI::onLeftBtn(Node* /*sender*/) { StepToFactory(-1); }

void MagicTrainingUI::onRightBtn(Node* /*sender*/) { StepToFactory(1); }

// Past the last factory come the barracks, then the first factory again.
void MagicTrainingUI::StepToFactory(int step) {
  const auto scene = home::sceneAs<BuildSceneManager>();
  const int count = static_cast<int>(mMagics.size());
  if (!scene || count == 0) return;
  mMagic->node().send("CancelMove");
  scene->UnSelect();
  for (int tries = 0; tries < count; ++tries) {
    mMagicIdinList += step;
    if (mMagicIdinList < 0 || mMagicIdinList >= count) {
      mMagicIdinList = (mMagicIdinList + count) % count;
      if (OpenBarracks(*scene, step)) return;
    }
    const Ref<AlchemyFactory> next = mMagics[mMagicIdinList];
    if (next->State() == STATE_Upgrade) continue;
    scene->Selected(&next->node());
    initMagic(next);
    next->Select();
    scene->UpdateBuildingOperate();
    return;
  }
}

bool MagicTrainingUI::OpenBarracks(BuildSceneManager& scene, int step) {
  if (!m_SoldierTrainUI) return false;
  SceneManager::Objects barracks = scene.GetBuilding(BID_Barracks);
  const SceneManager::Objects dark = scene.GetBuilding(BID_DarkOilFactory);
  barracks.insert(barracks.end(), dark.begin(), dark.end());
  if (step < 0) std::ranges::reverse(barracks);
  for (const Ref<QELObject>& object : barracks) {
    auto* const building = dynamic_cast<TrainingBuilding*>(object.get());
    if (!building || building->State() == STATE_Upgrade) continue;
    scene.Selected(&building->node());
    m_SoldierTrainUI->node().active(true);
    m_SoldierTrainUI->Init(building);
    Close(false);
    building->Select();
    scene.UpdateBuildingOperate();
    return true;
  }
  return false;
}

void MagicTrainingUI::OnInfoClick(int id) {
  mCachedTitleText = m_Title->text();
  m_TrainingRoot->active(false);
  m_TrainingAdvRoot->active(false);
  m_InfoUI->node().active(true);
  m_Title->text(m_InfoUI->Init(id));
}

void MagicTrainingUI::OnReturnClick() {
  m_TrainingRoot->active(true);
  m_TrainingAdvRoot->active(true);
  m_InfoUI->node().active(false);
  m_InfoUI->destroy();
  m_Title->text(mCachedTitleText);
}

void MagicTrainingUI::OnCloseClick() {
  if (isShared()) return;  // the window around it closes
  m_InfoUI->destroy();
  ClearMagicCards();
  Close(false);
}

void MagicTrainingUI::Close(bool /*immediately*/) {
  if (!isShared()) QuvUIBase::Close(false);
}
