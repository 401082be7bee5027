/*
 * Shows one pet in detail and redraws each time the pet's observer reports a change. SetData moves
 * the subscription from the old pet to the new one and calls RefreshUI, which fills pictures,
 * name, stars and levels and ends with the model. The flag showMoshen chooses between two sets of
 * picture, name, stars and level. SetShowMoshen doesn't redraw, so call it before SetData or
 * follow it with RefreshUI.
 */
#include "pet_modes/cultivation/UIPetCultivateTempleteView.h"

#include "config/pets/PetConf.h"
#include "config/pets/PetMoshenConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "game/animation/AnimControl.h"
#include "l10n/LangMappingKeys.h"
#include "pet_modes/cards/PetModel.h"
#include "pet_modes/cultivation/UICultivatePet.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetItemConf.h"
#include "pets/fighting/UIQelPet.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

DESCRIBE(UIPetCultivateTempleteView, Component, Gof::IQelObserver) {
  PARTS(uiRoot, md3Root, icon, sprAlias, stars, txtMaxLv, txtLv, showMoshen, btnGotoHeroBag);
  HANDLERS(OnAwardCloseClick, OnShowSkillClick, OnGotoHeroBag);
}

void UIPetCultivateTempleteView::onDestroy() { ClearView(); }

void UIPetCultivateTempleteView::SetData(const std::shared_ptr<PetItem>& pet) {
  ClearView();
  mData = pet;
  if (mData) mData->Observer()->AddObserver(this);
  RefreshUI();
}

void UIPetCultivateTempleteView::SetShowMoshen(bool show) {
  showMoshen = show;
  if (btnGotoHeroBag) btnGotoHeroBag->active(!show);
}

// Unsubscribes while mData still points to the pet, then lets go of it. Destruction comes through
// here too, so the pet's observer isn't left with a pointer to a dead view. A second call does
// nothing.
void UIPetCultivateTempleteView::ClearView() {
  if (mData) mData->Observer()->RemoveObserver(this);
  mData = nullptr;
}

void UIPetCultivateTempleteView::OnAwardCloseClick() {
  ClearView();
  node().active(false);
  // Taken out of the member before the call, so it runs once and may set a new delegate itself.
  std::exchange(mCloseDlg, {})();
}

void UIPetCultivateTempleteView::OnShowSkillClick() {
  if (!mMdTsf || !mData) return;
  if (auto* const animation = mMdTsf->node().firstBelow<AnimControl>(true)) {
    animation->ActionChange(AnimationType::SAttack, true);
  }
  UIQelPet::PlaySE(mData->pet_id, UIQelPet::SEType::Put);
}

void UIPetCultivateTempleteView::OnGotoHeroBag() { UICultivatePet::OnGotoHeroBag(); }

void UIPetCultivateTempleteView::OnDataChanged() { RefreshUI(); }

void UIPetCultivateTempleteView::RefreshUI() {
  const auto row = mData ? std::dynamic_pointer_cast<PetItemConf>(mData->ItCf()) : nullptr;
  if (!row) return;
  icon->picture(showMoshen && mData->IsMoshen() ? row->moshen_sprite : row->sprite);
  icon->naturalSize();
  icon->grey = mData->IsSample() ? 1 : 0;
  if (sprAlias) {
    sprAlias->picture(row->alias_name);
    sprAlias->naturalSize();
    sprAlias->grey = mData->IsGot(showMoshen) ? 0 : 1;
  }
  QuvUIUtility::SetLabel(&node(), "txtName", ShownName());
  QuvUIUtility::AutoSetStars(stars, nullptr, showMoshen ? mData->moshen_star : mData->star);
  ShowLevels();
  SetModel3D();
}

std::string UIPetCultivateTempleteView::ShownName() const {
  const auto moshen = showMoshen && mData->IsMoshen() ? mData->MoshenCnf() : nullptr;
  return moshen ? Conf::LangMappingKeys::GetStringEx(moshen->name)
                : QELUtility::GetItemName(mData.get());
}

void UIPetCultivateTempleteView::ShowLevels() {
  const auto moshen = mData->MoshenCnf();
  // A pet without moshen data has 0 here, and the label then reads Lv.0.
  const int highest = !showMoshen ? mData->MaxLevel() : moshen ? moshen->DisplayMaxLevel() : 0;
  if (txtMaxLv) {
    txtMaxLv->text(
        text::format(Conf::LangMappingKeys::Pet_Pre_Max_Level(), {fmt::format("Lv.{}", highest)}));
  }
  if (!txtLv) return;
  txtLv->text(fmt::format("Lv.{}", showMoshen ? mData->MoshenDisplayLevel() : mData->pet_level));
}

// The next pet of the same kind keeps the model.
void UIPetCultivateTempleteView::SetModel3D() {
  if (!md3Root) return;
  const auto row = mData->Cnf();
  const int wanted = row ? row->objectID : -1;
  // Compared by object id; -1 means no model is wanted. If loading failed, mModel is null, so the
  // next refresh tries again even with the same id.
  if (!mModel || mModelId != wanted) {
    if (mModel) mModel->destroy();
    mModelId = wanted;
    mModel = wanted == -1 ? nullptr : ShowPetModel(wanted, md3Root);
    mMdTsf = mModel ? mModel->get<UIQelPet>() : nullptr;
    if (!mModel && wanted != -1) Log::error("SetModel3D={}", enumText(QELObjectID(wanted)));
    // A new model introduces itself with its attack and sound; without a UIQelPet on it this
    // returns at once.
    OnShowSkillClick();
  }
  // Outside the branch, because a kept model may now stand for a pet with another moshen state.
  if (mMdTsf) mMdTsf->SetGrayScale(mData->IsMoshen() ? 0 : 1);
}

}  // namespace QelPet
