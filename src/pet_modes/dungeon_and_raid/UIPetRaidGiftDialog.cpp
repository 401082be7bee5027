/*
 * Uses up a raid gift on the server and shows the items that come back. Open brings up the dialog
 * and sends the request; Show runs when the reply arrives and builds the icons from two templates,
 * one for pet souls and one for other items. Closing only hides the dialog, so its icons can still
 * be there at the next gift.
 */
#include "pet_modes/dungeon_and_raid/UIPetRaidGiftDialog.h"

#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "net/requests/AskBackend.h"
#include "pet_modes/cards/UIPetSoulRef.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PetSoul.h"
#include "pets/requests/InvUsePetRaidGiftEvent.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

DESCRIBE(UIPetRaidGiftDialog, Component) {
  PARTS(pfbSoulRef, pfbItemRef);
  HANDLERS(OnRewardCloseClick);
}

Ref<UIPetRaidGiftDialog> UIPetRaidGiftDialog::Open(const std::shared_ptr<Inv::Item>& gift) {
  const auto dialog = openScreen<UIPetRaidGiftDialog>("pets/atlasuis", cResName, dialogLayer());
  if (!dialog) return nullptr;
  // The dialog may have been hidden by OnRewardCloseClick, so it has to be switched on again.
  dialog->node().active(true);
  dialog->OpenGift(gift);
  return dialog;
}

void UIPetRaidGiftDialog::OpenGift(const std::shared_ptr<Inv::Item>& gift) {
  // Hides the icons of an earlier gift at once, so that they are not taken for the new contents
  // while the reply is on its way. Entries may be null.
  for (const auto& icon : mUiItems) {
    if (icon) icon->node().active(false);
  }
  PetManager::Instance()->SendUsePetRaidGiftEvent(gift, {this, &UIPetRaidGiftDialog::Show});
}

void UIPetRaidGiftDialog::Show(const std::shared_ptr<ServerPetRaidGiftData>& reply) {
  if (reply->code != 0) return tellRefusal(reply->msg, reply->code);
  // The two templates sit in the dialog themselves and would otherwise show up as extra, empty
  // items.
  pfbSoulRef->node().active(false);
  pfbItemRef->node().active(false);
  if (!reply->ObtainItems()) return;
  // Chosen for each item by its runtime type: a PetSoul gets the soul template, everything else
  // the plain one.
  const auto templateOf = [this](const std::shared_ptr<Inv::Item>& item) -> Ref<Node> {
    if (std::dynamic_pointer_cast<PetSoul>(item)) return &pfbSoulRef->node();
    return &pfbItemRef->node();
  };
  QuvUIUtility::NewCustomItemListEx(mUiItems, QuvUIUtility::ItemPrefabDlg{this, templateOf},
                                    *reply->ObtainItems());
  // The grid is laid out last, when the new icons are in place.
  if (auto* const grid = pfbItemRef->node().parent()->get<Grid>()) grid->layout();
}

void UIPetRaidGiftDialog::OnRewardCloseClick() { node().active(false); }

}  // namespace QelPet
