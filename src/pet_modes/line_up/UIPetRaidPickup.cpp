/*
 * Starts a raid with the picked pets, if the raid status held by PetManager still allows it. A
 * click goes through the checks, stores the pets for the battle and asks the backend for
 * readiness; the answer sets the boss and battle type, and the scene changes once the clouds have
 * closed. From the click until that answer, mUiPending keeps a second request from going out.
 */
#include "pet_modes/line_up/UIPetRaidPickup.h"

#include "battle_session/replay/BattleData.h"
#include "config/pets/PetRaidConf.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/cards/UIPetPopupDesc.h"
#include "pet_modes/line_up/PickupEmModePets.h"
#include "pets/collection/PetManager.h"
#include "pets/fighting/PetData.h"
#include "pets/requests/ServerPetRaidModel.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/windows/QuvUIUtility.h"
#include "ui/windows/UICustomQueueManager.h"

namespace QelPet {

DESCRIBE(UIPetRaidPickup, UIPetPickup) {}

Ref<UIPetRaidPickup> UIPetRaidPickup::Open() {
  return NewUI<UIPetRaidPickup>("pets/atlasuis", "UIPetRaidPickup");
}

void UIPetRaidPickup::OnCloseClick() {
  QuvUI::UICustomQueueManager::Instance()->Remove(&node(), true, true);
}

int UIPetRaidPickup::MaxPickupNum() const { return PetManager::Instance()->MaxPets(); }

void UIPetRaidPickup::InitLocalKey() { SetLocalKey("PickedRaidPets"); }

// Needs a told status with a player record: is_begin 0 allows the raid, 1 or more does not, and a
// missing record counts as no.
bool UIPetRaidPickup::CanEnterBattle() const {
  const auto& raid = PetManager::Instance()->PetRaidData();
  return raid && raid->player && raid->player->is_begin < 1;
}

void UIPetRaidPickup::CheckChallengeStatus() {
  Node* const start = StartButton();
  if (!start) return;
  const auto* const owned = PetManager::Instance()->PlayerPetItems();
  const int wanted = std::min(mMaxPickupNum, owned ? static_cast<int>(owned->size()) : 0);
  // Two separate signals: too few picks hide the button, while a raid that cannot be entered only
  // turns it grey.
  start->active(CurPickupNum() >= wanted);
  QuvUIUtility::SetSpriteGray(start, CanEnterBattle() ? 0 : 1, true);
}

void UIPetRaidPickup::OnChallegeClick() {
  // Checked first, so a full bag stops the click before anything is sent or marked as pending.
  if (ItemDataManager::Instance()->IsFull())
    return showTip(Conf::LangMappingKeys::ITEM_BagFullHint());
  if (!CanEnterBattle()) {
    // A new day may have begun since this was told.
    PetManager::Instance()->SendGetPetRaidStatusEvent(
        {this, [this](const auto&) { CheckChallengeStatus(); }});
    return showTip(Conf::LangMappingKeys::IET_EMPIRECHALL_NOCOUNT());
  }
  if (mUiPending) return;
  // Set before the request and cleared in OnReadyReceived.
  mUiPending = true;
  PlayerManager::instance()->battleData->BattlePets(PetManager::Instance()->RaidBattlePets());
  PetManager::Instance()->SendPetRaidReadyEvent({this, &UIPetRaidPickup::OnReadyReceived});
}

void UIPetRaidPickup::OnReadyReceived(const std::shared_ptr<ServerPetRaidModel>& raid) {
  constexpr int over = -10000;
  // Cleared before the answer is looked at, so a null or refused one lets the player try again.
  // Code -10000 empties the whole window queue, while other non-zero codes leave this screen as it
  // is. CanEnterBattle is asked again because the status may have changed during the wait.
  mUiPending = false;
  if (!raid) return;
  if (raid->code == over) return QuvUI::UICustomQueueManager::Instance()->Clear();
  if (raid->code != 0 || !CanEnterBattle()) return;
  // Others may have beaten the boss whose card was tapped.
  if (const auto boss = raid->CurRaidConf()) SnsGameManager::instance()->nPetDungeonCfg = boss;
  SnsGameManager::instance()->battleType = SnsGameManager::BattleType::PetBattle;
  const auto clouds = CloudFadeUI::instance();
  clouds->animEndDelegate = {this, &UIPetRaidPickup::EnterRaidBattle};
  clouds->FadeIn();
}

// The empty delegate means that nothing here waits for the answer; the scene is built at once.
void UIPetRaidPickup::EnterRaidBattle() {
  PetManager::Instance()->SendPetRaidEnterEvent({});
  QuvGameManager::instance()->BuildToPetBattle();
  ClearUI();
}

// The pets on the cards would stand before the words.
void UIPetRaidPickup::OnInfoClick() {
  // The closing callback keeps its own reference to the row and needs no second search.
  const Ref<Node> row = node().find(cCardRoot);
  row->active(false);
  UIPetPopupDesc::Open(node().parent(), "UIPetRaidPopupDesc", {this, [row] { row->active(true); }});
}

}  // namespace QelPet
