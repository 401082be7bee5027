/*
 * Runs the panel in which spells are trained: a card for each spell, the queue of the factory it
 * was opened for, and the finished spells of all factories. AddCard fills mCards and UpdateCards
 * later refreshes them from the factory's room and the player's level. A press on a card reaches
 * OnTrain, which calls Train here while IntegratedTrainingManager is on and the scene's otherwise.
 * Cancelling waits in mCancelID for the player's answer. Training, cancelling and completion set
 * mNeedUpdate to ask for a refresh. While the shared queue is on, closing is left to the window
 * around the panel.
 */
#include "base_ui/training/MagicTrainingUI.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/training/AlchemyFactory.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "base_ui/training/MagicCard_Complete.h"
#include "base_ui/training/MagicCard_Train.h"
#include "base_ui/training/MagicTrainingInfoUI.h"
#include "base_ui/training/TrainingSoldierCard.h"
#include "base_ui/training/TrainingUI.h"
#include "battle/units/ArmyData.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/buildings/BarracksData.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/player/StatisticsLog.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/InstructionManager.h"
#include "ui/controls/UIDisabled.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(MagicTrainingUI, TrainingPanel) {
  PARTS(m_TrainingMagicCardContainers, m_CompleteMagicCardContainers, m_MagicCardsRoot,
        m_TrainingMagicCardPrefab, m_MagicCardPrefab, m_CompleteMagicCardPrefab, m_InfoUI);
  FIELDS(m_SoldierTrainUI);
  HANDLERS(OnCompleteTrain, OnCancelConfirm, OnCloseClick);
}

namespace {

// Needs an active scene. The pointers don't own the factories, so use them at once and don't keep
// them.
std::vector<AlchemyFactory*> factories() {
  std::vector<AlchemyFactory*> found;
  SceneManager& scene = *QELCamera::ActiveScene();
  for (const Ref<QELObject>& building : scene.GetBuilding(BID_AlchemyFactory)) {
    if (auto* factory = dynamic_cast<AlchemyFactory*>(building.get())) found.push_back(factory);
  }
  return found;
}

}  // namespace

void MagicTrainingUI::Init(AlchemyFactory* factory) {
  Open(true);
  Show(*factory);
}

void MagicTrainingUI::Show(QELBuilding& building) {
  ShowBuilding(&building);
  updateCompleteList();
  // Only an empty reference is filled, so a panel that was set beforehand stays. PanelOf hands out
  // this one for buildings that are not alchemy factories.
  if (!m_SoldierTrainUI) m_SoldierTrainUI = QuvGameManager::instance()->realTrainUI;
}

// The building shown must be an alchemy factory: the cast to a reference throws std::bad_cast for
// another type.
AlchemyFactory& MagicTrainingUI::Factory() const {
  return dynamic_cast<AlchemyFactory&>(*mBuilding);
}

void MagicTrainingUI::AddCard(QELObjectID id, bool available) {
  Conf::MagicConfManager& table = *Conf::MagicConfManager::Instance();
  const auto spell = table.GetData(id);
  const int level = player().GetSoldierLevel(id);
  const auto row = table.GetUpgradeData(id, level);
  // A spell without a row for itself or for the player's level gets no card, so mCards holds only
  // spells that had both when they were added.
  if (!spell || !row) return;
  const Ref<MagicCard_Train> card =
      QuvUIUtility::CreateInstance(m_MagicCardPrefab.get(), &m_MagicCardsRoot->node());
  card->node().active(true);
  // The grid has a new child and must place its children again.
  m_MagicCardsRoot->layoutWanted = true;
  mCards[id] = card;
  if (available) {
    card->Init(this, id, 0, row->trainingCost, row->trainingResource, level, spell->name);
  } else {
    // LevelLimited also tells UpdateCards to leave this card and its text alone.
    card->Init(this, id, 0, spell->name,
               text::format(LangMappingKeys::ITT_MAGIC_LEVEL_LIMIT(), {spell->alchemyLevel}),
               UnavailableReason::LevelLimited);
  }
}

void MagicTrainingUI::UpdateCards() {
  const AlchemyFactory& factory = Factory();
  // Finished spells take room as well as those in training. With 2 finished, 3 in training and a
  // housing space of 5, used equals room and the cards show that there is no space.
  const int used = factory.CompleteUnitNum() + factory.curUnitNum(), room = factory.housingSpace();
  for (auto& [id, card] : mCards) {
    // A locked card that was available before has become LevelLimited in HideCard, so later
    // updates pass over it too and its lock stays.
    if (card->unavailableReason() != UnavailableReason::LevelLimited) {
      const int level = player().GetSoldierLevel(id);
      const auto row = Conf::MagicConfManager::Instance()->GetUpgradeData(QELObjectID(id), level);
      if (used < room) {
        card->UpdateData(0, row->trainingCost, row->trainingResource, level);
      } else {
        card->UpdateData(LangMappingKeys::ITT_MAGIC_NOMORESPACE(), UnavailableReason::NoSpace);
        card->UpdateCount(0);
      }
    }
    // Has to follow UpdateData, which would show an unreleased spell as available or replace its
    // lock text.
    dynamic_cast<MagicCard_Train&>(*card).HideCard();
  }
  ShowQueue(std::dynamic_pointer_cast<AlchemyData>(factory.BuildingData())->trainList,
            m_TrainingMagicCardContainers, *m_TrainingMagicCardPrefab);
  ShowTitle(fmt::format("{} {}/{}", LangMappingKeys::ITT_MAGIC_TITLE(), used, room));
}

// The tip adds up all factories, while finishing now depends on the one that is shown. Two
// factories with 2 of 5 and 1 of 5 give 3 and 10 in the tip. A queue that exactly fills its own
// factory can still be finished.
void MagicTrainingUI::UpdateHousingSpace() {
  int training = 0, total = 0;
  for (const AlchemyFactory* const factory : factories()) {
    training += factory->curUnitNum();
    total += factory->housingSpace();
  }
  m_CapacityTip->text(text::format(LangMappingKeys::ITT_CAPACITY(), {training, total}));
  mCanFinishNow = Factory().housingSpace() >= Factory().curUnitNum();
  CheckTrainingCardState();
  if (mCanFinishNow) {
    m_FinishNowButton->Enable();
  } else {
    m_FinishNowButton->Disable();
  }
  btnTrainingCard->Enable();
}

void MagicTrainingUI::updateCompleteList() {
  // The list is built anew each time, so the old cards must go first or they would stay in the
  // containers under the new ones.
  for (const Ref<MagicCard_Complete>& card : std::exchange(mMagicCamps, {})) {
    if (card) card->node().destroy();
  }
  for (const AlchemyFactory* const factory : factories()) {
    for (const auto& entry : factory->AlchemyList()) {
      // The slot runs on from factory to factory: if the first has two entries, the second one's
      // first entry goes into slot 2.
      const std::size_t slot = mMagicCamps.size();
      // Ends both loops once the containers are used up; further entries get no card.
      if (slot >= std::size_t(m_CompleteMagicCardContainers.size())) return;
      const Ref<MagicCard_Complete> card = QuvUIUtility::CreateInstance(
          m_CompleteMagicCardPrefab.get(), m_CompleteMagicCardContainers[slot].get());
      card->node().active(true);
      card->Init(entry->avatar_id, entry->num(), player().GetSoldierLevel(entry->avatar_id),
                 NameOf(entry->avatar_id));
      mMagicCamps.push_back(card);
    }
  }
}

std::string MagicTrainingUI::NameOf(int id) const {
  const auto spell = Conf::MagicConfManager::Instance()->GetData(QELObjectID(id));
  return spell ? spell->name : "";
}

Node& MagicTrainingUI::InfoPage() { return m_InfoUI->node(); }

std::string MagicTrainingUI::InitInfo(int id) { return m_InfoUI->Init(id); }

// Returns this panel for an alchemy factory and the troop panel for any other building. The latter
// can be null before Show has filled it.
TrainingPanel* MagicTrainingUI::PanelOf(const QELBuilding& building) {
  if (dynamic_cast<const AlchemyFactory*>(&building)) return this;
  return m_SoldierTrainUI.get();
}

void MagicTrainingUI::OnCompleteTrain(AlchemyFactory* /*factory*/) {
  // The finished spells are redrawn at once; the rest follows with the update that the flag asks
  // for.
  mNeedUpdate = true;
  updateCompleteList();
}

void MagicTrainingUI::OnTrain(int id) {
  // While a prompt is open, presses train nothing and ask for no update.
  if (IsPromptOpen()) return;
  if (IntegratedTrainingManager::IsOn()) {
    Train(id);
  } else if (const Ref<BuildSceneManager> scene = QELCamera::ActiveScene<BuildSceneManager>()) {
    scene->Train(id);
  }
  mNeedUpdate = true;
}

// Checks everything before it changes anything: a missing scene, factory or config row, or a full
// factory, ends it without a message.
void MagicTrainingUI::Train(int id) {
  const auto scene = QELCamera::ActiveScene<BuildSceneManager>();
  const Ref<AlchemyFactory> factory = scene ? scene->alchemyFactory() : nullptr;
  const int level = player().GetSoldierLevel(id);
  const auto spell = Conf::MagicConfManager::Instance()->GetData(QELObjectID(id));
  const auto row = Conf::MagicConfManager::Instance()->GetUpgradeData(QELObjectID(id), level);
  // Without a scene the factory is null too, so this test also covers the uses of scene below.
  if (!factory || !spell || !row || factory->IsArmyFull(id, *spell)) return;
  const Price price{row->trainingResource, row->trainingCost};
  // The dialog gets the panel and the spell; nothing has been trained or paid at this point.
  if (!scene->HasEnoughResource(price)) {
    scene->SetTrainExchangeResDlg(this, id);
    return;
  }
  factory->Train(id);
  // Pays the price that was checked above. The other fields say for the statistics what it was
  // spent on and where.
  Purse::pay(price, {.action = StatisticsLog::USE_RESOURCE_WHERE_LIST::TrainMagic,
                     .building = factory->objectID,
                     .uid = factory->uID,
                     .buildingLevel = factory->level(),
                     .unit = id,
                     .unitLevel = level});
}

void MagicTrainingUI::OnCancelTrain(int id) {
  // The handler gets only yes or no, so the spell has to be remembered until then. Another cancel
  // replaces it.
  mCancelID = id;
  if (!TrainingUI::MayCancel(id)) return;
  askPlayer({this, &MagicTrainingUI::OnCancelConfirm}, LangMappingKeys::ITT_CANCEL_TIP(),
            LangMappingKeys::ITT_CANCEL_TITLE());
}

void MagicTrainingUI::OnCancelConfirm(bool result) {
  const auto scene = QELCamera::ActiveScene<BuildSceneManager>();
  // A refusal, or a scene that is gone by now, leaves the queue as it is.
  if (!result || !scene) return;
  scene->CancelTrain(mCancelID);
  mNeedUpdate = true;
}

void MagicTrainingUI::OnCloseClick() {
  if (IntegratedTrainingManager::IsOn()) return;  // the window around it closes
  m_InfoUI->destroy();
  ClearCards();
  Close(false);
}

// The argument is ignored and the base always gets false. During the shared queue this does
// nothing, whoever calls it.
void MagicTrainingUI::Close(bool /*immediately*/) {
  if (!IntegratedTrainingManager::IsOn()) QuvUIBase::Close(false);
}
