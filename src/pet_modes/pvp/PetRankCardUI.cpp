/*
 * Draws a ladder row on top of what the base class draws: how far the player moved since the
 * previous rank, and the avatar with its frame.
 */
#include "pet_modes/pvp/PetRankCardUI.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "pet_modes/cards/PetLists.h"
#include "pets/requests/SendPetPvpResultEvent.h"
#include "social/profile/PlayerAvatar.h"

namespace QelPet {

DESCRIBE(PetRankCardUI, UpwardPlayerRankUI) { PARTS(avatar); }

void PetRankCardUI::RefreshUI() {
  UpwardPlayerRankUI::RefreshUI();
  if (const auto row = std::dynamic_pointer_cast<SendGetPetLadderEvent::PetLadderRankData>(mData)) {
    // Comes before an arrow is turned on, as nothing below turns off one left by earlier data.
    HideFloatingSprites();
    // A p_rank of -1 counts as no change. From 8 to 5 gives -3: arrow 0, the text "3", green. From
    // 5 to 8 gives 3: arrow 1, the same text, red.
    const int change = row->p_rank == -1 ? 0 : row->rank - row->p_rank;
    const std::size_t arrow = change < 0 ? 0 : change > 0 ? 1 : 2;
    if (arrow < spriteFloatings.size()) spriteFloatings[arrow]->node().active(true);
    txtFloating->text(change == 0 ? "" : std::to_string(std::abs(change)));
    txtFloating->color = change < 0 ? Color{0, 1, 0} : Color{1, 0, 0};
  }
  if (mData) showPlayer(avatar, mData->avatar, mData->avatar_frame);
}

}  // namespace QelPet
