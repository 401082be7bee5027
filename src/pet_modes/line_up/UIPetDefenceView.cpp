/*
 * Edits the line-up that defends the player, for ordinary battles and both kinds of championship.
 * Open sets the limit, builds the cards and icons, and then lays the stored list over them. Picks
 * change that list through the base class, and saving sends it and, on success, stores it in the
 * player's data.
 */
#include "pet_modes/line_up/UIPetDefenceView.h"

#include "engine/object/Node.h"
#include "net/requests/AskBackend.h"
#include "net/requests/BaseServerData.h"
#include "pet_modes/battle/PlayerPetPvpData.h"
#include "pet_modes/cards/UIPetItemRef.h"
#include "pet_modes/cards/UIPetPopupDesc.h"
#include "pet_modes/line_up/PickupEmModePets.h"
#include "pets/fighting/BattlePet.h"
#include "pets/requests/SendStartPetPvpEvent.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/UICustomQueueManager.h"

namespace QelPet {

DESCRIBE(UIPetDefenceView, UIPetPickupView) {
  PARTS(pfbItem, cardRoot, mBattleSk);
  HANDLERS(OnUploadDefensePetsToServer, OnInfoClick, OnCloseClick);
}

static bool isChampionship(EBattleSk kind) {
  return kind == EBattleSk::Champion || kind == EBattleSk::CrossChampion;
}

// Null when the screen cannot be opened. The championship kinds load from a bundle of their own.
Ref<UIPetDefenceView> UIPetDefenceView::Open(const std::string& uname, EBattleSk bSk) {
  const auto view =
      openScreen<UIPetDefenceView>(isChampionship(bSk) ? "championship" : "pets/atlasuis", uname);
  if (!view) return nullptr;
  PetManager& pets = *PetManager::Instance();
  view->mBattleSk = bSk;
  // Has to precede the cards and icons: it sets how many cards are usable and fetches the pets to
  // list.
  view->SetMaxPickupNum(pets.GetMaxPets(bSk));
  view->InitSelectCards(view->mSelCards, view->cardRoot, view.get());
  view->InitPetItems(view->mUiItems, view->pfbItem.get(),
                     {view, &UIPetDefenceView::OnPetItemClick});
  const auto& side = pets.PlayerPvpData();
  // Comes last, since it puts pets into the cards and marks the icons made above. A missing side
  // simply gives an empty line-up.
  view->LoadEmModeData(uname, side ? side->pet_defence_list : nullptr);
  QuvUI::UICustomQueueManager::Instance()->Add(&view->node());
  return view;
}

void UIPetDefenceView::LoadEmModeData(
    const std::string& /*uname*/,
    const std::shared_ptr<std::vector<std::shared_ptr<BattlePet>>>& list) {
  const auto record = std::make_shared<PickupEmModePets>();
  // The list is adopted, not copied, so each pick edits the same list that the player's data
  // holds.
  if (list) record->pets = list;
  SetLocalEmModeData(record);
}

void UIPetDefenceView::OnUploadDefensePetsToServer() {
  if (!LocalBattleData()) return;
  const auto list = LocalBattleData()->pets;
  const auto request = std::make_shared<SendSaveDefenseListEvent>();
  request->SetData(*list);
  // An ordinary battle keeps the request's default name; only the championship kinds change it.
  if (mBattleSk == EBattleSk::Champion) request->SetChampionApiName();
  if (mBattleSk == EBattleSk::CrossChampion) request->SetCrossChampionApiName();
  // The reply may arrive after the view has closed, so the callback holds the list itself and
  // never touches the view.
  askInBackground(Owner::always(), request, [list](const auto& answered) {
    const auto reply = answered->Data();
    const auto& side = PetManager::Instance()->PlayerPvpData();
    // Stored only when the server accepted it with code 0; the message is shown either way.
    if (reply->code == 0 && side) side->pet_defence_list = list;
    reply->ShowMessage();
  });
}

void UIPetDefenceView::OnInfoClick() {
  // The cards stay hidden while the popup is open, and its callback brings them back.
  cardRoot->active(false);
  UIPetPopupDesc::Open(node().parent(),
                       isChampionship(mBattleSk) ? UIPetPopupDesc::UIResPetChampionName
                                                 : UIPetPopupDesc::UIResPvpName,
                       {this, [this] { cardRoot->active(true); }});
}

void UIPetDefenceView::OnCloseClick() {
  QuvUI::UICustomQueueManager::Instance()->Remove(&node(), true, true);
}

}  // namespace QelPet
