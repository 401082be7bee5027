/*
 * Lets the player choose pets for a dungeon stage and starts it. Prepare takes limits from the
 * chosen stage, builds cards and icons, and loads the line-up saved on the device. Each click goes
 * through the base class, which saves a changed line-up by OnEmModeDataChanged, and then the start
 * button is checked again. Starting passes the pets to the battle data, asks the backend and
 * enters the dungeon.
 */
#include "pet_modes/line_up/UIPetPickup.h"

#include "battle_session/replay/BattleData.h"
#include "config/pets/PetDungeonConf.h"
#include "config/pets/PetItemConfManager.h"
#include "engine/object/Node.h"
#include "engine/store/Settings.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/battle_screens/UIPetTutControl.h"
#include "pet_modes/cards/UIPetItemRef.h"
#include "pet_modes/cards/UIPetPopupDesc.h"
#include "pet_modes/dungeon_and_raid/EnterDungeon.h"
#include "pet_modes/line_up/PickupEmModePets.h"
#include "pets/collection/PetItemConf.h"
#include "pets/collection/PetManager.h"
#include "pets/fighting/BattlePet.h"
#include "pets/fighting/PetData.h"
#include "pets/requests/PetGetSingleChallengeDataEvent.h"
#include "ui/display/CustomUISettings.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/UICustomQueueManager.h"
#include "ui/windows/ZVUIControl.h"

namespace QelPet {

using Conf::LangMappingKeys;

DESCRIBE(UIPetPickup, UIPetPickupView) {
  PARTS(cCardRoot, cBtnRoot, cNormalLayout, cMasterLayout, txtHint, pfbItem);
  HANDLERS(OnCloseClick, OnChallegeClick, OnInfoClick, OnInfoCloseClick);
}

// Read afresh each time, so a new choice takes effect at once. Prepare needs a chosen stage,
// because the limit, the hint and the start check read it directly.
static const std::shared_ptr<Conf::PetDungeonConf>& chosenStage() {
  return SnsGameManager::instance()->nPetDungeonCfg;
}

static bool isMaster() {
  return chosenStage() && chosenStage()->challenge_mode == Conf::ChallengeMode::Master;
}

Ref<UIPetPickup> UIPetPickup::Open() { return NewUI<UIPetPickup>("pets/atlasuis", "UIPetPickup"); }

// The order matters: the limit decides which cards are usable, and the saved line-up needs both
// cards and icons in place to be shown. Derived screens change single steps by overriding them.
void UIPetPickup::Prepare() {
  mUiPending = false;
  SetMaxPickupNum(MaxPickupNum());
  InitSelectCards();
  InitPetItems();
  LoadEmModeData();
  InitHints();
  QuvUI::UICustomQueueManager::Instance()->Add(&node());
}

void UIPetPickup::OnPetItemClick(UIItemRef* icon) {
  UIPetPickupView::OnPetItemClick(icon);
  // Reported after every click on an icon, even one that changed nothing, such as a pick into a
  // full line-up.
  UIPetTutControl::SetComplete(&node());
}

void UIPetPickup::SetPetItemPicked(const std::shared_ptr<PetItem>& pet) {
  UIPetPickupView::SetPetItemPicked(pet);
  // Checked after every pick, because putting in or taking out a single pet can switch the start
  // button either way.
  CheckChallengeStatus();
}

void UIPetPickup::OnEmModeDataChanged() { SaveEmModeDataToLocal(LocalKey()); }

void UIPetPickup::InitLayout() {
  auto* const layouts = get<QuvUI::NewCustomUISettings>();
  if (layouts) layouts->SetUIIndex(isMaster() ? cMasterLayout : cNormalLayout);
}

void UIPetPickup::InitSelectCards() {
  // The layout is chosen before the cards are looked up and filled.
  InitLayout();
  UIPetPickupView::InitSelectCards(mSelCards, node().find(cCardRoot), this);
  SetOrders();
}

void UIPetPickup::InitPetItems() {
  UIPetPickupView::InitPetItems(mUiItems, pfbItem.get(), {this, &UIPetPickup::OnPetItemClick});
}

void UIPetPickup::InitHints() {
  if (!txtHint) return;
  const std::string& required = chosenStage()->required_pets;
  // No required pet, or one without a config row, leaves the hint blank.
  const auto row =
      required.empty() ? nullptr : Conf::PetItemConfManager::Instance()->GetPetItemConf(required);
  txtHint->text(row ? text::format(LangMappingKeys::notication_required_pet(),
                                   {LangMappingKeys::GetStringEx(row->name)})
                    : "");
}

void UIPetPickup::SetOrders() {
  for (const auto& card : mSelCards) card->SetOrderFlag(isMaster());
}

void UIPetPickup::OnCloseClick() {
  QuvUI::UICustomQueueManager::Instance()->Remove(&node(), true, true);
}

void UIPetPickup::ClearUI() {
  QuvUI::UICustomQueueManager::Instance()->Remove(&node(), true, false);
}

int UIPetPickup::MaxPickupNum() const { return chosenStage()->max_pet_num; }

Node* UIPetPickup::StartButton() {
  // Looked up once and then kept. A screen without the node gives null, and CheckChallengeStatus
  // then does nothing.
  if (!mBtnChallenge) mBtnChallenge = node().find(cBtnRoot);
  return mBtnChallenge.get();
}

// A main pet, one that the stage asks for, and nobody who waits before the first three stand.
void UIPetPickup::CheckChallengeStatus() {
  Node* const start = StartButton();
  if (!start) return;
  // With a required pet among them, places {1, 2} allow a start, {1, 4} do not because 4 waits
  // while 2 and 3 are empty, and {1, 2, 3, 4} do again. {2, 3} never do, as place 1 is empty.
  std::set<int> places;
  bool required = false;
  for (const auto& pet : PetManager::Instance()->PlayerBattlePetItems()) {
    if (pet->EmMode() == PetItem::EmbattleMode::None) continue;
    places.insert(static_cast<int>(pet->EmMode()));
    // One placed pet that the stage accepts is enough; pets left out of the line-up do not count.
    required |= chosenStage()->IsRequiredPet(pet->pet_id);
  }
  const bool waiting = places.contains(4) || places.contains(5) || places.contains(6);
  const bool fighting = places.contains(1) && places.contains(2) && places.contains(3);
  start->active(places.contains(1) && required && (fighting || !waiting));
}

void UIPetPickup::OnChallegeClick() {
  if (mUiPending) return;
  PlayerManager::instance()->battleData->BattlePets(PetManager::Instance()->BattlePets());
  // A copy of the pointer, so the reply enters the stage that was asked for even if another is
  // chosen meanwhile.
  const auto stage = chosenStage();
  const auto request = std::make_shared<PetStartSingleChallengeEvent>();
  request->SetData(stage->challenge_id);
  askBackend(this, request, [this, stage](const auto&) {
    enterDungeon(this, stage, {this, [this] { mUiPending = true; }}, {this, &UIPetPickup::ClearUI});
  });
}

void UIPetPickup::OnInfoClick() {
  QuvUI::ZVUIControl::Open(&node());
  UIPetPopupDesc::Open(&node(), {this, &UIPetPickup::OnInfoCloseClick});
}

void UIPetPickup::OnInfoCloseClick() { QuvUI::ZVUIControl::Close(&node()); }

void UIPetPickup::InitLocalKey() {
  // Master stages keep a line-up of their own, so editing one does not overwrite the other.
  // Without a stage the key stays as it is.
  if (chosenStage()) SetLocalKey(isMaster() ? "PickedPetsMaster" : "PickedPets");
}

void UIPetPickup::LoadEmModeData() {
  // The key comes first because loading reads through it, and the start check needs the places
  // that loading sets.
  InitLocalKey();
  LoadEmModeFromLocal();
  CheckChallengeStatus();
}

std::string UIPetPickup::LocalKey() {
  // Falls back to the ordinary line-up when no key was set, so a save never gets an empty suffix.
  if (mLocalKey.empty()) SetLocalKey("PickedPets");
  return mLocalKey;
}

// The player's GUID leads the key, so accounts on one device keep separate line-ups.
void UIPetPickup::SetLocalKey(const std::string& suffix) { mLocalKey = player().GUID + suffix; }

void UIPetPickup::LoadEmModeFromLocal() {
  // A null result is fine here: SetLocalEmModeData replaces it with an empty line-up.
  SetLocalEmModeData(QELUtility::ParseJsonObject<PickupEmModePets>(Settings::text(LocalKey())));
}

}  // namespace QelPet
