/*
 * Draws the icon of a pet and keeps it current. The item is held in the inherited itRef, and Pet
 * casts it to a pet on each use, so there is no second pointer to keep in step. A refresh runs the
 * base drawing first and then adds stars, picture, grey state and guard mark, with showMoshen
 * choosing between the moshen values and the ordinary ones. Once AddPetViewNotify has registered
 * the icon, a change of the pet leads back to refresh through OnDataChanged.
 */
#include "pet_modes/cards/UIPetItemRef.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "l10n/LangMappingKeys.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetItemConf.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

DESCRIBE(UIPetItemRef, UIItemRef, Gof::IQelObserver) {
  PARTS(showMoshen, showDefense, goNotGet, pfbStar, txtDefense);
}

void UIPetItemRef::onDestroy() {
  UIItemRef::onDestroy();
  RemovePetViewNotify();
}

void UIPetItemRef::refresh(int exNum) {
  const auto pet = Pet();
  // This writes to the shared pet and not to a copy, so other holders of it see the level too.
  if (pet) pet->level = pet->pet_level;
  UIItemRef::refresh(exNum);
  if (useDrag) node().localPosition(mLastPos);
  if (!pet) return Log::error("Don't set pet item please check it!");
  if (pfbStar) {
    pfbStar->active(false);
    QuvUIUtility::AutoSetStars(mStars, pfbStar, showMoshen ? pet->moshen_star : pet->star);
  }
  ShowPet(*pet);
  if (!showDefense) return;
  // The condition is grouped before the question mark, so either being on guard or being a sample
  // gives grey 1.
  QuvUIUtility::SetSpriteGray(&node(), pet->IsDefense() || pet->IsSample() ? 1 : 0, false);
  if (txtDefense)
    txtDefense->text(pet->IsDefense() ? Conf::LangMappingKeys::GetStringEx("已驻防") : "");
}

void UIPetItemRef::ShowPet(const PetItem& pet) {
  if (const auto row = std::dynamic_pointer_cast<PetItemConf>(pet.ItCf())) {
    // A row without a background leaves the quality picture as it was.
    if (spriteQuality && !row->background.empty()) spriteQuality->picture(row->background);
    spriteIcon->picture(showMoshen ? row->moshen_sprite : row->sprite);
    if (sIconBox) QELUtility::SetSpritePerfectScale(spriteIcon, sIconBox->size());
  }
  const bool got = pet.IsGot(showMoshen);
  SetSpriteStatus(got ? 0 : 1);
  if (goNotGet) goNotGet->active(!got);
}

// The parent of the label is switched, so its surroundings vanish too: pet_level 0 hides it, 12
// shows "Lv12".
void UIPetItemRef::SetCustomLevel() {
  const auto pet = Pet();
  if (!txtLv || !pet) return;
  txtLv->node().parent()->active(showMoshen ? pet->IsMoshen() : pet->pet_level > 0);
  txtLv->text(fmt::format("Lv{}", showMoshen ? pet->MoshenDisplayLevel() : pet->pet_level));
}

void UIPetItemRef::SetToPosition(Node* parent, Vec3 position) {
  UIItemRef::SetToPosition(parent, position);
  // The parent must be right before the position is set, since that position is relative to it.
  if (node().parent() != parent) node().parent(parent);
  node().localPosition(position);
}

void UIPetItemRef::OnDataChanged() { refresh(0); }

std::shared_ptr<PetItem> UIPetItemRef::Pet() const {
  return std::dynamic_pointer_cast<PetItem>(itRef);
}

void UIPetItemRef::SetPickedStatus(bool picked) { SetSpriteStatus(picked ? 1 : 0); }

void UIPetItemRef::SetSpriteStatus(float grey) { QuvUIUtility::SetSpriteGray(&node(), grey, true); }

void UIPetItemRef::AddPetViewNotify() {
  if (const auto pet = Pet()) pet->Observer()->AddObserver(this);
}

// The pet is found through itRef, so call this before itRef changes; otherwise the registration
// stays with the former pet.
void UIPetItemRef::RemovePetViewNotify() {
  if (const auto pet = Pet()) pet->Observer()->RemoveObserver(this);
}

}  // namespace QelPet
