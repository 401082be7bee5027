/*
 * Trains troops in the barracks shown by the panel. Init opens the window and lets the base class
 * rebuild it, which calls back AddCard, UpdateCards and UpdateHousingSpace. Training and
 * cancelling go to the build scene and only set mNeedUpdate, so the base class redraws later in
 * onLateFrame. The file also holds the request that uses a training item on a building.
 */
#include "base_ui/training/TrainingUI.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/training/MilitaryCamp.h"
#include "base/training/TrainingBuilding.h"
#include "base_ui/training/MagicTrainingUI.h"
#include "base_ui/training/SoldierCard_Train.h"
#include "base_ui/training/TrainingInfoUI.h"
#include "base_ui/training/TrainingSoldierCard.h"
#include "config/core/GameplayConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/buildings/BarracksData.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/Reply.h"
#include "ui/controls/UIDisabled.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(TrainingUI::TrainingCardConf) { FIELDS(training_card_code); }

DESCRIBE(TrainingUI::UseAccTrainingEvent::ServerData) { FIELDS(code, item); }

DESCRIBE(TrainingUI::UseAccTrainingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

DESCRIBE(TrainingUI, TrainingPanel) {
  PARTS(m_MagicTrainUI, m_TrainingSoldierCardContainers, m_SoldierCardsRoot,
        m_TrainingSoldierCardPrefab, m_SoldierCardPrefab, m_InfoUI);
  HANDLERS(OnCompleteTrain, OnCloseClick);
}

void TrainingUI_UseAccTrainingEvent::SetData(const std::string& item_guid, int tgt) {
  addJsonData("item_guid", item_guid);
  addJsonData("build_id", tgt);
}

std::shared_ptr<TrainingUI_UseAccTrainingEvent::ServerData> TrainingUI_UseAccTrainingEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

namespace {

// The troop must have upgrade rows; AddCard makes no card for one without them.
const Conf::AvatarUpgradeConfig& rowOf(const Conf::AvatarConf& troop) {
  return *troop.upgradeData.level(player().GetSoldierLevel(troop.id));
}

void enable(const Ref<UIDisabled2>& button, bool on) {
  if (on) {
    button->Enable();
  } else {
    button->Disable();
  }
}

}  // namespace

void TrainingUI::Init(TrainingBuilding* building) {
  Open(true);
  ShowBuilding(building);
}

const TrainingBuilding& TrainingUI::Barracks() const {
  // Throws if the building is not a TrainingBuilding. PanelOf keeps this panel for such buildings
  // alone.
  return dynamic_cast<TrainingBuilding&>(*mBuilding);
}

void TrainingUI::AddCard(QELObjectID id, bool available) {
  const auto troop = Conf::AvatarConfManager::Instance()->GetConf(id);
  // No card is made for an unknown troop, so UpdateTroopCards can use the configuration of each id
  // in mCards without checking it again.
  if (!troop || troop->upgradeData.empty()) return;
  const Ref<SoldierCard_Train> card =
      QuvUIUtility::CreateInstance(m_SoldierCardPrefab.get(), &m_SoldierCardsRoot->node());
  card->node().active(true);
  m_SoldierCardsRoot->layoutWanted = true;
  mCards[id] = card;
  if (available) {
    const Conf::AvatarUpgradeConfig& row = rowOf(*troop);
    card->Init(this, id, 0, row.trainingCost, row.trainingResource, player().GetSoldierLevel(id),
               troop->name);
    return;
  }
  const char* const key =
      troop->barrackType == QELBarrackType(0) ? "ITT_LEVELLIMIT" : "ITT_DARK_LEVELLIMIT";
  // The reason LevelLimited marks the card as locked, and UpdateTroopCards leaves it so however
  // much room there is.
  card->Init(this, id, troop->name,
             text::format(LangMappingKeys::GetString(key), {troop->barrackLevel}),
             UnavailableReason::LevelLimited);
}

// Troops for which the queue has no room turn grey, and back.
void TrainingUI::UpdateTroopCards() {
  // What the queue can still take: with a limit of 50 and 46 in use, a troop that needs 4 stays
  // available and one that needs 5 turns grey.
  const int room = Barracks().unitProduction() - Barracks().curUnitNum();
  for (auto& [id, card] : mCards) {
    if (card->unavailableReason() == UnavailableReason::LevelLimited) continue;
    const auto troop = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(id));
    const bool fits = troop->housingSpace <= room;
    const bool available = card->unavailableReason() == UnavailableReason::None;
    if (fits == available) {
      // The state is unchanged, so only the count is reset; ShowQueueCard then writes the number
      // again for troops in the queue.
      card->UpdateCount(0);
    } else if (available) {
      card->UpdateData(LangMappingKeys::ITT_NOMORESPACE(), UnavailableReason::NoSpace);
    } else {
      const Conf::AvatarUpgradeConfig& row = rowOf(*troop);
      // Room has come back, so the card gets its price and level again in place of the message.
      card->UpdateData(0, row.trainingCost, row.trainingResource, player().GetSoldierLevel(id));
    }
  }
}

void TrainingUI::UpdateCards() {
  const Queue& queue = Barracks().trainingBuildingData()->trainList;
  // Has to run before ShowQueue, because it sets counts to 0 and would wipe the numbers that
  // ShowQueue writes.
  UpdateTroopCards();
  ShowQueue(queue, m_TrainingSoldierCardContainers, *m_TrainingSoldierCardPrefab);
  std::string title = LangMappingKeys::ITT_TITLE();
  if (!queue.empty()) {
    // Used and possible space follow the title only while something is queued, as in "20/50".
    title += fmt::format(" {}/{}", Barracks().curUnitNum(), Barracks().unitProduction());
  }
  ShowTitle(title);
}

void TrainingUI::UpdateHousingSpace() {
  SceneManager& scene = *QELCamera::ActiveScene();
  const auto [occupied, total] = MilitaryCamp::SpaceOfAll();
  // The tip counts what all barracks of both kinds have in training, not just the shown one.
  int training = 0;
  for (const QELObjectID kind : {BID_Barracks, BID_DarkOilFactory}) {
    for (const Ref<QELObject>& building : scene.GetBuilding(kind)) {
      if (auto* const barracks = dynamic_cast<TrainingBuilding*>(building.get())) {
        training += barracks->curUnitNum();
      }
    }
  }
  m_CapacityTip->text(text::format(LangMappingKeys::ITT_CAPACITY(), {occupied + training, total}));
  // Only this building's queue has to fit. With 200 places, 150 occupied, 40 in this queue and 30
  // in others, the tip says 220 of 200, yet finishing is allowed because 190 fit.
  mCanFinishNow = total >= Barracks().curUnitNum() + occupied;
  CheckTrainingCardState();
  enable(m_FinishNowButton, mCanFinishNow);
  enable(btnTrainingCard, mCanFinishNow);
}

std::string TrainingUI::NameOf(int id) const {
  const auto troop = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(id));
  return troop ? troop->name : "";
}

Node& TrainingUI::InfoPage() { return m_InfoUI->node(); }

std::string TrainingUI::InitInfo(int id) { return m_InfoUI->Init(id); }

TrainingPanel* TrainingUI::PanelOf(const QELBuilding& building) {
  if (dynamic_cast<const TrainingBuilding*>(&building)) return this;
  // May be null, in which case Step passes over the building.
  return m_MagicTrainUI.get();
}

std::string TrainingUI::TrainingCardCode() {
  const auto conf = Conf::GameplayConfManager::Instance()->GetConfig<TrainingCardConf>();
  return conf ? conf->training_card_code : "";
}

bool TrainingUI::MayCancel(int id) {
  const auto conf =
      Conf::GameplayConfManager::Instance()->GetConfig<Conf::GameplayConfManager::NoRollback>();
  // Without a configuration each unit may be cancelled. With one, a unit it excludes is refused
  // and the player sees a red tip.
  if (!conf || conf->IsTypeCanRollback(QELObjectID(id))) return true;
  showRedTip(LangMappingKeys::WM_Rollback_Forbid());
  return false;
}

// Only asks for a redraw, which the next onLateFrame does whichever building has finished.
void TrainingUI::OnCompleteTrain(QELBuilding* /*building*/) { mNeedUpdate = true; }

void TrainingUI::OnTrain(int id) {
  const Ref<BuildSceneManager> scene = QELCamera::ActiveScene<BuildSceneManager>();
  // A card that is still held down keeps calling this while the prompt is open, and nothing may be
  // trained then.
  if (!scene || IsPromptOpen()) return;
  scene->Train(id);
  mNeedUpdate = true;
}

void TrainingUI::OnCancelTrain(int id) {
  const Ref<BuildSceneManager> scene = QELCamera::ActiveScene<BuildSceneManager>();
  if (!scene || !MayCancel(id)) return;
  scene->CancelTrain(id);
  mNeedUpdate = true;
}

void TrainingUI::OnCloseClick() {
  // The cards can go because ShowBuilding makes new ones at the next opening.
  ClearCards();
  Close(false);
}
