/*
 * Runs the tab in which a pet is evolved into a moshen and then raised in level and star. Entering
 * fills the icon list and selects a pet, and OnPetItemClick redraws the whole tab for that choice,
 * noting on the way whether the costs can be paid. The buttons test these notes and send a request
 * through PetManager. On success the reply handlers select the icon again, so the new state
 * reaches the tab by the same path as a click, and then play the success animation.
 */
#include "pet_modes/cultivation/UICultivateMoshen.h"

#include "config/pets/PetConf.h"
#include "config/pets/PetItemConfManager.h"
#include "config/pets/PetMoshenConf.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "pet_modes/cards/UIPetItemRef.h"
#include "pet_modes/cards/UIRequiredSoulCard.h"
#include "pet_modes/cultivation/GrowthReply.h"
#include "pet_modes/cultivation/UICultivatePet.h"
#include "pet_modes/cultivation/UIPetCultivateTempleteView.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PetSoul.h"
#include "pets/collection/UpgradeItemConf.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

using Conf::LangMappingKeys;

// The row has one more text than its base: the star factor, filled by ShowProperties.
DESCRIBE(UICultivateMoshen::UIMoshenPropertyRef, UIPetCultivateLevelDescView_UIPropertyRef) {
  FIELDS(txtProp);
}

void UICultivateMoshen_UIMoshenPropertyRef::SetPropDesc(const std::string& text) {
  if (txtProp) txtProp->text(text);
}

DESCRIBE(UICultivateMoshen, UIPetCultivateManager_ACultivate) {
  PARTS(pfbItem, goSelBox, uiSelPet, txtTitle, txtHint, txtNewRequired, btnNewMoshen,
        btnMoshenUpStar, btnUpMoshen, pfbReqCard, uiDescPet, txtMoshenName, txtMoshenLevel,
        txtNextDesc, uiMoshenDesc, uiPrtHp, uiPrtAtk, rtHpProp, rtAtkProp, mAwardView);
  HANDLERS(OnMoshenCompoundClick, OnUpLevelClick, OnUpgradeMoshenStarClick, OnMoshenDescClick,
           OnMoshenDescCloseClick, OnPetItemClick);
}

void UICultivateMoshen::Enter() { InitView(); }

void UICultivateMoshen::onDestroy() {
  if (uiSelPet) uiSelPet->ClearView();
}

// At each entry: pets may have been summoned meanwhile.
void UICultivateMoshen::InitView() {
  if (!pfbItem) return;
  ShowPets(mItems, pfbItem, {this, &UICultivateMoshen::OnPetItemClick});
  // An earlier choice survives leaving and entering the tab; otherwise the first pet is taken.
  if (!mItems.empty()) OnPetItemClick(mSelPet ? mSelPet : mItems.front());
  // In this list grey means not yet a moshen, whatever grey state the icon's own refresh has set.
  for (const Ref<UIPetItemRef>& icon : mItems)
    icon->SetSpriteStatus(icon->Pet()->IsMoshen() ? 0 : 1);
}

// Samples are excluded because they stand for pets the player does not own.
static bool isOwnMoshen(const PetItem& pet) { return !pet.IsSample() && pet.IsMoshen(); }

// The one entry for a selection, used by clicks, InitView and the reply handlers. The icon must be
// a UIPetItemRef that holds a pet, since neither the cast nor the pointer is checked.
void UICultivateMoshen::OnPetItemClick(UIItemRef* icon) {
  mSelPet = static_cast<UIPetItemRef*>(icon);
  const auto pet = mSelPet->Pet();
  ShowEvolution(*pet);
  // Must follow ShowEvolution: both write txtHint and txtNewRequired, and for a moshen the
  // awakening texts are to replace the others.
  ShowAwakening(*pet);
  uiSelPet->SetData(pet);
  // Comes after SetData so that this decides last whether the level is seen.
  if (uiSelPet->txtLv) uiSelPet->txtLv->node().active(pet->IsMoshen());
  ShowLevelCost(*pet);
  ShowDesc(pet);
  ShowProperties(*pet);
  goSelBox->position(icon->node().position());
  txtTitle->text(fmt::format("{}-{}", pet->pet_id, pet->moshen_level));
}

// Offers the evolution only to an owned pet that is no moshen yet and has reached the level. With
// a required level of 30, a pet at 30 gets the button and one at 29 gets the hint. mCanCompound is
// renewed only when the button is shown, which is enough because the button is its only use.
void UICultivateMoshen::ShowEvolution(const PetItem& pet) {
  const auto row = Conf::PetItemConfManager::Instance()->GetMoshenCompoundConf(pet.pet_id);
  const bool grown = row && !pet.IsSample() && pet.pet_level >= row->required_item_level;
  const bool open = grown && !pet.IsMoshen();
  btnNewMoshen->active(open);
  if (pet.IsSample()) Tell("Pet_WM_UnlockPetItem");
  txtHint->text(open || pet.IsMoshen() ? "" : LangMappingKeys::notication_petlevel_notformoshen());
  txtNewRequired->text("");
  if (!open) return;
  std::string souls, resources;
  const bool enoughSouls = SetRequiredDesc(row->RequiredItems(), souls);
  // SetResourcDesc stands on the left of && so that it runs even when souls are lacking; the other
  // way round the resource text would stay empty.
  mCanCompound = SetResourcDesc(row->RequiredRes(), resources) && enoughSouls;
  txtNewRequired->text(souls + "\n" + resources);
  // Grey only changes the look here; the click handler tests mCanCompound itself and tells what is
  // wrong.
  QuvUIUtility::SetSpriteGray(btnNewMoshen, mCanCompound ? 0 : 1, false);
}

// Hides the star button first and shows it again only at the end, so each early return leaves it
// hidden. Without a star row the texts written by ShowEvolution stay.
void UICultivateMoshen::ShowAwakening(const PetItem& pet) {
  btnMoshenUpStar->active(false);
  const auto table = isOwnMoshen(pet) ? pet.MoshenStarCf() : nullptr;
  const auto row = table ? pet.MoshenStarUpCf() : nullptr;
  if (!row) return;
  txtNewRequired->text("");
  if (pet.moshen_star >= table->max_level) {
    return txtHint->text(LangMappingKeys::notication_petlevel_notformoshen_star_max());
  }
  if (pet.moshen_level <= row->upgrade_required_moshen_level) {
    return txtHint->text(text::format(LangMappingKeys::notication_petlevel_notformoshen_star(),
                                      {row->upgrade_required_moshen_level}));
  }
  txtHint->text("");
  std::string items, resources;
  const bool enoughItems = SetRequiredDesc(row->RequiredItems(), items);
  // As in ShowEvolution, the call comes first so that the resource text is written in any case.
  mCanUpStar = SetResourcDesc(row->RequiredRes(), resources) && enoughItems;
  // Trimming removes the line break that would be left over when one of the two texts is empty.
  txtNewRequired->text(text::trim(items + "\n" + resources));
  btnMoshenUpStar->active(true);
  QuvUIUtility::SetSpriteGray(btnMoshenUpStar, mCanUpStar ? 0 : 1, true);
  // The button names the star to be gained: a pet with 2 stars is offered star 3.
  QuvUIUtility::SetLabel(
      btnMoshenUpStar, "txtName",
      text::format(LangMappingKeys::GetStringEx("觉醒{0}星"), {pet.moshen_star + 1}));
}

// What its next level as a moshen asks for.
static PetManager::Items levelItems(const PetItem& pet) {
  const auto table = pet.MoshenLevelCf();
  const auto row = table ? table->GetUpConf(pet.moshen_level) : nullptr;
  return row ? row->RequiredItems() : PetManager::Items();
}

// The old cards and entries go before the test, so a pet that is not an owned moshen does not keep
// the costs of the one selected before.
void UICultivateMoshen::ShowLevelCost(const PetItem& pet) {
  UICultivatePet::ClearRequiredCardList(mCards);
  mReqItems.clear();
  if (!isOwnMoshen(pet)) return;
  mReqItems = UICultivatePet::NewRequiredDataList(levelItems(pet));
  // The entries are filled before the cards are made, because a card draws curNum as soon as it
  // gets its data. OnUpLevelClick later checks these same entries.
  UICultivatePet::AutoFillRequiredDataList(mReqItems);
  UICultivatePet::NewRequiredCardList(mCards, mReqItems, pfbReqCard, false);
}

void UICultivateMoshen::ShowDesc(const std::shared_ptr<PetItem>& pet) {
  ShowPet(*uiDescPet, pet);
  const auto moshen = pet->MoshenCnf();
  // Without a moshen row the highest level is 0, so canRise below cannot become true.
  const int highest = moshen ? moshen->maxLevel : 0;
  txtMoshenName->text(moshen ? LangMappingKeys::GetStringEx(moshen->name) : "");
  txtMoshenLevel->text(fmt::format("Lv.{}", pet->MoshenDisplayLevel()));
  // The preview looks one level ahead, so it is asked for only below the highest level: with a
  // maximum of 10, level 9 previews 10 and level 10 gets the text for the maximum.
  const auto next = moshen && pet->moshen_level < highest
                        ? moshen->GetUpgradeConf(pet->moshen_level + 1)
                        : nullptr;
  txtNextDesc->text(next ? next->MoshenDesc() : LangMappingKeys::Upwards_UpToMax());
  const bool canRise = isOwnMoshen(*pet) && pet->moshen_level < highest;
  QuvUIUtility::SetSpriteGray(btnUpMoshen, canRise ? 0 : 1, true);
  for (const UIMoshenPropertyRef* property : {&uiPrtHp, &uiPrtAtk}) {
    if (!property->txtName) continue;
    // The black name is the counterpart of the grey button and appears exactly when the level
    // cannot rise.
    QuvUIUtility::SetUiGameObject(property->txtName->node().parent(), "lblNameblack", !canRise);
  }
}

// Shows the base value, the moshen bonus and the star factor apart, then their result. The factor
// applies to the bonus alone: with base attack 200, bonus 40 and prop_times 150 the rows read 200,
// +40 and x1.50, and the total is 40 * 150 / 100 + 200 = 260.
void UICultivateMoshen::ShowProperties(const PetItem& pet) {
  const auto bonus = pet.MoshenUpCnf();
  const auto level = pet.UpCnf();
  if (!bonus || !level) return;
  const auto star = pet.MoshenStarUpCf();
  // Without a star row the bonus counts once, shown as x1.00.
  const int percent = star ? star->prop_times : 100;
  const int hitPoints = pet.HeroBaseHitPoints();
  uiPrtHp.SetPropertyEx(std::to_string(hitPoints), fmt::format("+{}", bonus->displayHitPoint));
  uiPrtAtk.SetPropertyEx(std::to_string(level->attackValue),
                         fmt::format("+{}", bonus->displayAttackValue));
  // Divided by 100.0 and not 100, since whole-number division would turn 150 into 1.
  const std::string factor = "x" + text::fixed(percent / 100.0, 2);
  uiPrtHp.SetPropDesc(factor);
  uiPrtAtk.SetPropDesc(factor);
  // Multiplied before dividing, so that whole numbers lose no more than the last fraction.
  rtAtkProp.SetPropertyName(
      std::to_string(bonus->displayAttackValue * percent / 100 + level->attackValue));
  rtHpProp.SetPropertyName(std::to_string(bonus->displayHitPoint * percent / 100 + hitPoints));
}

// The node is looked up when first needed and then kept; if there is none, the place of the
// selected pet's view serves instead.
Vec3 UICultivateMoshen::ViewCenter() {
  if (!uiViewCenter) uiViewCenter = node().findBelow("uiViewCenter");
  return (uiViewCenter ? *uiViewCenter : uiSelPet->node()).position();
}

void UICultivateMoshen::OnMoshenCompoundClick() {
  const auto pet = mSelPet ? mSelPet->Pet() : nullptr;
  if (!pet || pet->IsMoshen()) return;
  const auto row = Conf::PetItemConfManager::Instance()->GetMoshenCompoundConf(pet->pet_id);
  if (!row) return;
  // The level is tested before the items, so a pet that is too low is told the level it needs and
  // not that items are lacking.
  if (pet->pet_level < row->required_item_level) {
    return showTip(text::format(LangMappingKeys::notication_moshen_requried_item_level(),
                                {row->required_item_level}));
  }
  if (!mCanCompound) return Tell("IET_LackOfItems");
  PetManager::Instance()->SendEvolutionPet(pet->pet_id,
                                           {this, &UICultivateMoshen::OnEvolutionReceived});
}

void UICultivateMoshen::OnEvolutionReceived(const std::shared_ptr<PetCultivateData>& reply) {
  if (reply->code != 0 || !reply->pet) return;
  // Read before the icon is selected again, because that hides the button once the pet is a
  // moshen.
  const Vec3 button = btnNewMoshen->position();
  const auto pet = PetManager::Instance()->NewPetItem(reply->pet->pet_id);
  // The list may hold no icon for this pet; the award is shown all the same.
  if (const Ref<UIPetItemRef> icon = GetUIPetItemRef(reply->pet->pet_id)) {
    ShowPet(*icon, pet);
    OnPetItemClick(icon);
  }
  // PlaySuccessAnim returns the time to wait, so the award opens only after the animation.
  run(ShowAward(UIPetCultivateManager::PlaySuccessAnim(button, ViewCenter()), pet));
}

// The pet is taken by value because the coroutine outlives the call: a reference could point to a
// pointer that is gone when the wait ends.
Routine UICultivateMoshen::ShowAward(float delay, std::shared_ptr<PetItem> pet) {
  co_await seconds(delay);
  mAwardView->node().active(true);
  mAwardView->SetShowMoshen(true);
  mAwardView->SetData(pet);
  const Ref<Node> model = uiSelPet->md3Root;  // would be drawn over the award
  if (!model) co_return;
  model->active(false);
  // The lambda holds its own copy of the model, so closing the award brings back the very node
  // that was hidden, even if uiSelPet has another by then.
  mAwardView->SetCloseDelegate({this, [model] { model->active(true); }});
}

void UICultivateMoshen::OnUpLevelClick() {
  const auto pet = mSelPet ? mSelPet->Pet() : nullptr;
  const auto moshen = pet ? pet->MoshenCnf() : nullptr;
  if (!moshen) return;
  // Tested ahead of the items, so a pet at the highest level is told so instead of being asked for
  // more.
  if (pet->moshen_level >= moshen->maxLevel) return Tell("ITEM_MaxLv");
  if (!isOwnMoshen(*pet)) return;
  for (const auto& entry : mReqItems) {
    // Here the stack is the amount needed: with 5 needed and 4 owned the first such entry stops
    // the request.
    if (entry->curNum < entry->item->stack) return Tell("IET_LackOfItems");
  }
  PetManager::Instance()->SendPetUpMosheLevel(pet->pet_id, levelItems(*pet),
                                              {this, &UICultivateMoshen::OnPetUpMoshenLevel});
}

void UICultivateMoshen::OnPetUpMoshenLevel(const std::shared_ptr<ZVSnsEvent>& request) {
  ZVTools::ZVGdb::L("OnPetUpMoshenLevel...");
  // The cast is unchecked, so this handler may only be given to requests that answer with a
  // SendPetUpMoshenLevelEvent.
  const auto reply = std::static_pointer_cast<SendPetUpMoshenLevelEvent>(request)->Data();
  if (!reply) return;
  if (reply->code == 0 && reply->pet) {
    if (const Ref<UIPetItemRef> icon = GetUIPetItemRef(reply->pet->pet_id)) {
      // The pet is fetched from the manager again, and the icon gets it before the tab is redrawn
      // from that icon.
      ShowPet(*icon, PetManager::Instance()->GetPetItem(reply->pet->pet_id));
      OnPetItemClick(icon);
    }
    if (reply->is_success > 0) {
      // The animation depends on is_success and not only on code, so an accepted request can
      // redraw the tab without celebrating.
      UIPetCultivateManager::PlaySuccessAnim(btnUpMoshen->position(), ViewCenter());
    }
  }
  if (reply->is_success > 0) return;
  showTip(
      fmt::format("{},code={}", LangMappingKeys::GetStringEx(reply->message), reply->is_success));
}

void UICultivateMoshen::OnUpgradeMoshenStarClick() {
  if (!mSelPet) return;
  if (!mCanUpStar) {
    return showRedTip(LangMappingKeys::IET_LackOfItems());
  }
  PetManager::Instance()->SendUpgradeMoshenStar(mSelPet->Pet(),
                                                {this, &UICultivateMoshen::OnUpMoshenStarReceived});
}

void UICultivateMoshen::OnUpMoshenStarReceived(const std::shared_ptr<PetCultivateData>& reply) {
  // The reply comes later, so the selection is tested again; what is redrawn is the pet selected
  // now.
  if (!mSelPet) return;
  if (reply->code != 0) return tellRefusal(reply->message, reply->code);
  // Taken before the redraw, since ShowAwakening may hide the button, for instance at the highest
  // star.
  const Vec3 button = btnMoshenUpStar->position();
  OnPetItemClick(mSelPet);
  // OnPetItemClick redraws the tab but not the icon in the list, whose stars have changed too.
  mSelPet->refresh();
  UIPetCultivateManager::PlaySuccessAnim(button, ViewCenter());
}

void UICultivateMoshen::OnMoshenDescClick() { uiMoshenDesc->active(true); }

void UICultivateMoshen::OnMoshenDescCloseClick() { uiMoshenDesc->active(false); }

// Callers test the result before use, so a pet without an icon in the list is no error for them.
Ref<UIPetItemRef> UICultivateMoshen::GetUIPetItemRef(const std::string& pet_id) const {
  return IconOf(mItems, pet_id);
}

}  // namespace QelPet
