/*
 * Draws one item of the pet coin shop: its name, price and picture, and a grey buy button as long
 * as the challenge it depends on is not cleared. The parts are optional, so a layout may leave
 * some out.
 */
#include "pet_modes/pvp/UIPetShopItemCard.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "pet_modes/cards/UIPetSoulRef.h"
#include "pets/collection/PetManager.h"
#include "pets/requests/SendGetPetShopListEvent.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

DESCRIBE(UIPetShopItemCard, ZVTools::ScrollItem) { PARTS(uiSoul, txtName, txtPrice, btnRoot); }

void UIPetShopItemCard::Init(const Value& data, int index) {
  ScrollItem::Init(data, index);
  const auto row = data.as<std::shared_ptr<SendGetPetShopListEvent::ShopItem>>();
  if (!row) return;
  if (txtName) txtName->text(Conf::LangMappingKeys::GetStringEx(row->desc));
  if (txtPrice) txtPrice->text(std::to_string(row->price));
  if (uiSoul) {
    // The sample item is set before refresh, which has to draw the new one.
    uiSoul->itRef = PetManager::NewSampleItem(row->item_code);
    uiSoul->refresh();
  }
  const bool open = PetManager::Instance()->CheckChallengeClear(row->challenge_id);
  // Set in both cases, 0 for open and 1 for locked, so a reused card does not keep the grey of the
  // item before.
  if (btnRoot) QuvUIUtility::SetSpriteGray(btnRoot, open ? 0 : 1, true);
}

}  // namespace QelPet
