/*
 * Reports the stars of a dungeon battle and leads the player from the result to the rewards, a new
 * pet, or home. Open calls Report, which sends the stars or, in the tutorial, makes up the reply
 * itself; both ways end in OnReported, which chooses the panel. After a victory it may offer a
 * pet, and then OnCultivateClick has to be answered before the other clicks work. mWaitingResult
 * is the gate for all this: it is set while a reply, an offered pet or the way home is pending.
 */
#include "pet_modes/battle_screens/UIPetResult.h"

#include "base/buildings/Shrine.h"
#include "base/scene/BuildSceneManager.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "config/pets/PetDungeonConf.h"
#include "config/pets/PetItemConfManager.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/HeroData.h"
#include "heroes/screens/HeroUI.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/battle_screens/BesideHud.h"
#include "pet_modes/battle_screens/PetResults.h"
#include "pet_modes/battle_screens/UIPetBattleManager.h"
#include "pet_modes/battle_screens/UIPetTutControl.h"
#include "pet_modes/cards/UIPetCard.h"
#include "pet_modes/cards/UIPetSoulRef.h"
#include "pet_modes/dungeon_and_raid/UIPetMap.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/UpgradeItemConf.h"
#include "pets/requests/PetChallengeData.h"
#include "pets/requests/PetCultivateData.h"
#include "tutorial/TutRoot.h"
#include "ui/windows/QuvUIUtility.h"
#include "ui/windows/UICustomQueueManager.h"

namespace QelPet {

DESCRIBE(UIPetResult, Component) {
  PARTS(cUiRoots, pfbSoul, pet_id, btnCultivate);
  HANDLERS(OnVictoryClick, OnHomeClick, OnGotoClutivateClick, OnCultivateClick);
}

DESCRIBE_ENUM(UIPetResult::NextPhase) { MEMBERS(None, Map, Cultivate); }

// The values index mUis, so they must keep the order of cUiRoots: Victory is 0 and picks
// uiVictory.
DESCRIBE_ENUM(UIPetResult::ResultSk) { MEMBERS(Victory, Award, Defeat); }

// Null for an empty id, so a screen without a pet to offer never asks the configuration.
static std::shared_ptr<PetCompoundConf> summonRow(const std::string& petId) {
  return petId.empty() ? nullptr : Conf::PetItemConfManager::Instance()->GetCompoundConf(petId);
}

Ref<UIPetResult> UIPetResult::Open() {
  const auto screen = openBesideHud<UIPetResult>("UIPetResult");
  screen->Report();
  return screen;
}

void UIPetResult::Report() {
  if (mUis.empty()) mUis = PetResults::panels(node(), cUiRoots);
  PetResults::showResources(false);
  PetResults::show(mUis, -1);
  UIPetBattleManager::Close();
  mWaitingResult = true;
  const int star = QELCamera::ActiveScene<HighLimitSceneManger>()->star();
  if (TutRoot::sTutorialMode()) {
    // The tutorial sends no challenge data: a local reply that carries only the stars takes the
    // same path as a real one.
    const auto told = std::make_shared<PetChallengeData>();
    told->star = star;
    return OnReported(told);
  }
  PetManager::Instance()->SetChallengeData(SnsGameManager::instance()->nPetDungeonCfg->challenge_id,
                                           star, {this, &UIPetResult::OnReported});
}

// A report that failed says neither victory nor defeat, but has the ways home.
void UIPetResult::OnReported(const std::shared_ptr<PetChallengeData>& reply) {
  mWaitingResult = false;
  mData = reply;
  // One star is enough: 0 shows Defeat, 1 or more shows Victory. A reply with a nonzero code shows
  // Award instead, whatever its stars.
  const bool won = reply->star >= 1;
  PetResults::playSound(won);
  if (btnCultivate) btnCultivate->active(false);
  if (reply->code != 0) {
    tellRefusal(reply->message, reply->code);
    if (Node* const words = node().findBelow("Rest")) words->active(false);  // nothing was won
    return PetResults::show(mUis, static_cast<int>(ResultSk::Award));
  }
  PetResults::show(mUis, static_cast<int>(won ? ResultSk::Victory : ResultSk::Defeat));
  if (!won) return;
  if (reply->items) PetResults::showItems(mUiSouls, pfbSoul, reply->items->ui_items);
  // The pet is offered only outside the tutorial, with a button to show, a compound row for the
  // pet and no such pet owned yet. OnCultivateClick relies on the row check, as it uses the row
  // without testing it again.
  const bool offered = !TutRoot::sTutorialMode() && btnCultivate && summonRow(pet_id) &&
                       !PetManager::Instance()->GetPetItem(pet_id);
  if (!offered) return;
  btnCultivate->active(true);
  mWaitingResult = true;  // the new pet comes first
}

void UIPetResult::OnVictoryClick() {
  if (!mWaitingResult) PetResults::show(mUis, static_cast<int>(ResultSk::Award));
}

void UIPetResult::OnCultivateClick() {
  UIPetTutControl::SetComplete(btnCultivate.get());
  PetManager::Instance()->SendPetCompound(
      pet_id, summonRow(pet_id)->RequiredItems(),
      {this, [this](const auto& answered) {
         const auto request = std::dynamic_pointer_cast<PetCompoundEvent>(answered);
         if (request && request->Data()->code == 0) {
           PetResults::show(mUis, static_cast<int>(ResultSk::Award));
           ShowNewPet();
         }
         // Opened after a refusal too, so the player can still go on: the victory panel stays and
         // its click leads to the award panel.
         mWaitingResult = false;
         btnCultivate->active(false);  // it covers the way on
       }});
}

// Turns the award panel from rewards to the new pet. Needs the panels that Report has collected;
// SetData must come before SetModel3D, which builds the model from the card's data.
void UIPetResult::ShowNewPet() {
  Node& panel = *mUis[static_cast<std::size_t>(ResultSk::Award)];
  QuvUIUtility::SetUiGameObject(&panel, "Rest", false);
  QuvUIUtility::SetUiGameObject(&panel, "NewPet", true);
  auto* const card = panel.firstBelow<UIPetCard>();
  if (!card) return;
  card->SetData(PetManager::Instance()->GetPetItem(pet_id));
  card->SetModel3D();
}

void UIPetResult::OnHomeClick() {
  GotoHomeTwon(TutRoot::sTutorialMode() ? NextPhase::None : NextPhase::Map);
}

void UIPetResult::OnGotoClutivateClick() { GotoHomeTwon(NextPhase::Cultivate); }

static void showPetsOfHero() {
  const Ref<Shrine> shrine = ownCity()->shrine();
  if (!shrine) return;
  // Used when no hero has slotIndex 1; if several have, the last one visited wins.
  int hero = HID_Begin + 4;
  for (const auto& [id, data] : player().heroDict) {
    if (data->slotIndex == 1) hero = id;
  }
  const Ref<HeroUI> heroes = QuvGameManager::instance()->heroUI;
  heroes->Init(shrine);
  heroes->GoToSub(hero);
  heroes->ShowPetItems();
}

// The callback captures just the phase, nothing of this screen. Map keeps the window queue and
// opens the dungeon map, None clears the queue and stays at home, and Cultivate clears it and then
// opens the hero's pets.
void UIPetResult::GotoHomeTwon(NextPhase next) {
  if (mWaitingResult) return;
  mWaitingResult = true;  // a second tap would end the battle again
  PetResults::goHome(this, [next] {
    if (next != NextPhase::Map) QuvUI::UICustomQueueManager::Instance()->Clear();
    if (next == NextPhase::Cultivate) showPetsOfHero();
    if (next != NextPhase::Map) return;
    if (const auto map = UIPetMap::Open()) map->InitDungeons();
  });
}

}  // namespace QelPet
