/*
 * Fills scrolling lists, line-ups and player portraits for the pet battle screens. The functions
 * keep no state of their own: the list lives in the caller's reference, and the cards hold the
 * pets they are given.
 */
#include "pet_modes/cards/PetLists.h"

#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "pet_modes/battle/PlayerPetPvpData.h"
#include "pet_modes/cards/UIPetCard.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PlayerInfo.h"
#include "pets/fighting/BattlePet.h"
#include "social/profile/PlayerAvatar.h"

namespace QelPet {

void fillList(Ref<ZVTools::InfiniteScrollView>& list, ZVTools::ScrollItem* pfb, Node* panel,
              const std::vector<Value>& rows, const ListLook& look,
              const ZVTools::InfiniteScrollView::ItemDlg& onRow) {
  // Later calls replace only the rows; the template, look and row callback of the first call stay
  // in force.
  if (list) return list->ResetData(rows);
  // The template is itself a node in the panel, so it is hidden lest it show as an extra row.
  pfb->node().active(false);
  list = ZVTools::InfiniteScrollView::NewInstance(panel);
  list->pfbReused = true;
  list->preNumber = look.rows;
  list->OutViewNumber = look.passed;
  list->iType = look.fromTop ? ItemPivot::Top : ItemPivot::Center;
  list->SetPrefabRoot(pfb->node().parent());
  list->InitData(rows, pfb, onRow);
  list->toggleLockView = look.keepsPlace;
}

void showLineUp(const std::vector<Ref<UIPetCard>>& cards, const PlayerPetPvpData* side) {
  // All cards are emptied first, so a place without a pet doesn't keep one from an earlier
  // line-up.
  for (const auto& card : cards) card->ClearData();
  if (!side || !side->pet_battle_list) return;
  for (const auto& entry : *side->pet_battle_list) {
    const auto pet = side->GetPetItem(entry->pet_id);
    if (!pet) continue;
    pet->EmMode(PetItem_EmbattleMode(entry->mode));
    for (const auto& card : cards) {
      // The entry's mode is written to the pet and matched here; cards that share a place all show
      // the same pet.
      if (card->emMode != pet->EmMode()) continue;
      card->SetData(pet);
      card->SetModel3D();
    }
  }
}

void showPlayer(const Ref<PlayerAvatar>& portrait, int avatar, int frame) {
  if (!portrait) return;
  portrait->ChangeAvatar(avatar);
  portrait->ChangeAvatarFrame(frame);
}

void tip(const std::string& message) {
  if (!message.empty()) showTip(message);
}

}  // namespace QelPet
