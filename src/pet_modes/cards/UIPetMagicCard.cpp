/*
 * Shows one magic of a pet and redraws it whenever the pet reports a change. SetData moves the
 * registration from the old pet to the new one, and OnDataChanged leads to RefreshUI.
 */
#include "pet_modes/cards/UIPetMagicCard.h"

#include "config/units/MagRepressConf.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "pets/collection/PetItem.h"

namespace QelPet {

DESCRIBE(UIPetMagicCard, Component, Gof::IQelObserver) {
  PARTS(sprIcon, boxIcon, txtLv);
  HANDLERS(OnMagicClick);
}

void UIPetMagicCard::SetData(const std::shared_ptr<PetItem>& pet, const std::string& magic_id,
                             const ClickDlg& callback) {
  // Must come before mData is replaced, or the old pet would keep notifying this card. It also
  // keeps a repeated call with the same pet from registering twice.
  if (mData) mData->Observer()->RemoveObserver(this);
  mData = pet;
  mMagic = pet ? pet->GetMagic(magic_id) : nullptr;
  mDlg = callback;
  RefreshUI();
  if (mData) mData->Observer()->AddObserver(this);
}

void UIPetMagicCard::RefreshUI() {
  // A magic that is missing or not released gives a grey icon and no level text.
  const bool released = mMagic && mMagic->IsReleased();
  const auto row = mMagic ? mMagic->Cnf() : nullptr;
  if (row) sprIcon->picture(row->sprite);
  sprIcon->grey = released ? 0 : 1;
  if (boxIcon) QELUtility::SetSpritePerfectScale(sprIcon.get(), boxIcon->size());
  txtLv->text(released ? fmt::format("Lv.{}", mMagic->level) : "");
}

std::string UIPetMagicCard::MagicId() const { return mMagic ? mMagic->magic_id : ""; }

void UIPetMagicCard::OnMagicClick() { mDlg(this); }

void UIPetMagicCard::OnDataChanged() { RefreshUI(); }

}  // namespace QelPet
