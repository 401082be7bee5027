/*
 * Lists the player's pets, shows the selected one and sends the requests to summon it or raise its
 * star. OnPetItemClick is the hub: it moves mSelPet and redraws costs, magics, buttons and
 * colours. On the way it works out mCanCompound or mCanStar, which the two buttons read later, so
 * a pet must have been selected before they are used. The replies find the icon by pet id, give it
 * the new pet and go through OnPetItemClick again, so that a success and a plain click lead to the
 * same picture.
 */
#include "pet_modes/cultivation/UICultivatePet.h"

#include "base/buildings/Shrine.h"
#include "base/scene/BuildSceneManager.h"
#include "config/pets/PetItemConfManager.h"
#include "config/pets/PetRepressConfManager.h"
#include "config/units/MagRepressConf.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/OwnCity.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/screens/HeroUI.h"
#include "l10n/LangMappingKeys.h"
#include "pet_modes/cards/UIPetItemRef.h"
#include "pet_modes/cards/UIPetMagicCard.h"
#include "pet_modes/cultivation/GrowthReply.h"
#include "pet_modes/cultivation/UIPetCultivateLevelDescView.h"
#include "pet_modes/cultivation/UIPetCultivateLevelUpView.h"
#include "pet_modes/cultivation/UIPetCultivateTempleteView.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/UpgradeItemConf.h"
#include "scripting/LuaBugDefine.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

DESCRIBE(UICultivatePet::UILabelColorRef) { FIELDS(lbl, normalClr); }

DESCRIBE(UICultivatePet, UIPetCultivateManager_ACultivate) {
  PARTS(pfbItem, txtReqDesc, btnNewPet, btnUpStarPet, uiSelPet, goSelBox, upLevelDescView,
        upLevelView, pfbMagicCard, upMagicView, upStarDescView, popupUis, mAwardView, lblColors,
        notGotClr, sprIsGots);
  HANDLERS(OnNewPetClick, OnUpStarPetClick, OnUpLevelClick, OnUpgradeClick, OnUpLevelBack,
           OnMagicUpClick, OnUpMagicBack, OnStarDescClick, OnStarDescBackClick, OnGotoHeroBag,
           OnPetItemClick, OnMagicCardClick, OnUpLevelReceived);
}

void UICultivatePet::Enter() { InitView(); }

void UICultivatePet::onDestroy() {
  if (upLevelView) upLevelView->ClearView();
  if (uiSelPet) uiSelPet->ClearView();
  // This view is a member by value and needs no null test, unlike the two above.
  upMagicView.ClearView();
}

void UICultivatePet::InitView() {
  if (!pfbItem) return;
  ShowPets(mUiPetItems, pfbItem, {this, &UICultivatePet::OnPetItemClick});
  // Selecting the first pet gives mSelPet a value from the start. With an empty list it stays
  // null.
  if (!mUiPetItems.empty()) OnPetItemClick(mUiPetItems.front());
}

void UICultivatePet::OnPetItemClick(UIItemRef* icon) {
  // Must happen while mSelPet still points to the old icon; otherwise that icon would stay
  // registered for changes of its pet.
  if (mSelPet) mSelPet->RemovePetViewNotify();
  // The cast relies on the icon coming from mUiPetItems, whose entries are of this type.
  mSelPet = static_cast<UIPetItemRef*>(icon);
  const auto pet = mSelPet->Pet();
  upLevelDescView->SetData(pet);
  mSelPet->AddPetViewNotify();
  btnNewPet->active(pet->IsSample());
  btnUpStarPet->active(!pet->IsSample());
  // A sample is a pet still to be summoned, so its cost is that of summoning; for the others it is
  // that of the next star. Both are written to txtReqDesc.
  pet->IsSample() ? ShowSummoning(*pet) : ShowStar(*pet);
  uiSelPet->SetData(pet);
  goSelBox->position(icon->node().position());
  ShowMagics(pet);
  // A pop-up left open would still show the pet selected before.
  SetPopUpUi(nullptr);
  ShowOwned(pet->IsGot(false));
}

// Sets both states explicitly, because the same labels and pictures serve whichever pet is
// selected next.
void UICultivatePet::ShowOwned(bool owned) {
  for (const UILabelColorRef& one : lblColors) one.lbl->color = owned ? one.normalClr : notGotClr;
  for (const Ref<Image>& sprite : sprIsGots) sprite->grey = owned ? 0 : 1;
}

// Used for the cost on screen as well as for the request, so what is shown and what is sent come
// from the same row. Without a row the list is empty.
static PetManager::Items summonItems(const PetItem& pet) {
  const auto row = Conf::PetItemConfManager::Instance()->GetCompoundConf(pet.pet_id);
  return row ? row->RequiredItems() : PetManager::Items();
}

static PetManager::Items starItems(const PetItem& pet) {
  const auto table = pet.StarCf();
  // The row is looked up by the present star: a pet with 2 stars gets the row stored for 2.
  const auto row = table ? table->UpCf(pet.star) : nullptr;
  return row ? row->RequiredItems() : PetManager::Items();
}

void UICultivatePet::ShowSummoning(const PetItem& pet) {
  std::string desc;
  mCanCompound = SetRequiredDesc(summonItems(pet), desc);
  txtReqDesc->text(desc);
  // Greys the button out. A click that arrives all the same is answered by OnNewPetClick with a
  // message.
  QuvUIUtility::SetSpriteGray(btnNewPet, mCanCompound ? 0 : 1, true);
}

void UICultivatePet::ShowStar(const PetItem& pet) {
  std::string desc;
  // SetRequiredDesc has to stand on the left of the &&. The other way round, a pet that cannot
  // rise would skip the call and leave the description blank.
  mCanStar = SetRequiredDesc(starItems(pet), desc) && pet.CanUpStar();
  txtReqDesc->text(desc);
  QuvUIUtility::SetSpriteGray(btnUpStarPet, mCanStar ? 0 : 1, true);
}

void UICultivatePet::ShowMagics(const std::shared_ptr<PetItem>& pet) {
  pfbMagicCard->node().active(false);
  const auto rows = Conf::PetRepressConfManager::Instance()->Magics(pet->pet_id);
  QuvUIUtility::NewCustomItemList(mMagCards, pfbMagicCard.get(), static_cast<int>(rows.size()));
  for (std::size_t i = 0; i < rows.size(); ++i) {
    mMagCards[i]->SetData(pet, rows[i]->magic_id, {this, &UICultivatePet::OnMagicCardClick});
    // There is a card for each configured magic, but one the pet does not have is hidden.
    mMagCards[i]->node().active(pet->GetMagic(rows[i]->magic_id) != nullptr);
  }
  // Runs after the loop, when it is settled which cards are visible.
  if (auto* const grid = pfbMagicCard->node().parent()->get<Grid>()) grid->layout();
}

Vec3 UICultivatePet::PicturePosition() const { return uiSelPet->icon->node().position(); }

void UICultivatePet::OnNewPetClick() {
  if (!mCanCompound) return Tell("IET_LackOfItems");
  const auto pet = mSelPet->Pet();
  PetManager::Instance()->SendPetCompound(pet->pet_id, summonItems(*pet),
                                          {this, &UICultivatePet::OnPetCompoundReceived});
}

void UICultivatePet::OnPetCompoundReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  const auto reply = granted<PetCompoundEvent>(request);
  const Ref<UIPetItemRef> icon = reply ? GetUIPetItemRef(reply->pet->pet_id) : nullptr;
  // Stops on a refused reply as well as on a pet that has no icon in this list.
  if (!icon) return;
  const auto pet = PetManager::Instance()->NewPetItem(reply->pet->pet_id);
  ShowPet(*icon, pet);
  // Read before OnPetItemClick, which switches this button off once the pet is no longer a sample.
  const Vec3 button = btnNewPet->position();
  OnPetItemClick(icon);
  // PlaySuccessAnim returns its duration, and the award view opens after that time.
  run(ShowAward(UIPetCultivateManager::PlaySuccessAnim(button, PicturePosition()), pet));
}

// Holds its own share of the pet, so the pet lives through the wait even if the selection changes.
Routine UICultivatePet::ShowAward(float delay, std::shared_ptr<PetItem> pet) {
  co_await seconds(delay);
  mAwardView->node().active(true);
  mAwardView->SetShowMoshen(false);
  mAwardView->SetData(pet);
}

void UICultivatePet::OnUpStarPetClick() {
  const auto pet = mSelPet->Pet();
  if (!pet) return;
  // mCanStar joins two conditions. If the pet itself could still rise, the items must be what is
  // lacking; otherwise it has reached its top star.
  if (!mCanStar) return Tell(pet->CanUpStar() ? "IET_LackOfItems" : "Upwards_UpToMax");
  PetManager::Instance()->SendPetUpStar(pet->pet_id, starItems(*pet),
                                        {this, &UICultivatePet::OnPetUpStarReceived});
}

void UICultivatePet::OnPetUpStarReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  const auto reply = granted<SendPetUpStarEvent>(request);
  const Ref<UIPetItemRef> icon = reply ? GetUIPetItemRef(reply->pet->pet_id) : nullptr;
  if (!icon) return;
  const auto pet = PetManager::Instance()->NewPetItem(reply->pet->pet_id);
  ShowPet(*icon, pet);
  // Comes before OnPetItemClick, because ShowStar then asks for the star rows and CanUpStar again.
  if (QuvLua::LuaBugDefine::FixedPetStarLevel > 0) pet->ClearStarUpCfg();
  OnPetItemClick(icon);
  // Sent after OnPetItemClick has registered the icon anew, so that it is among those told.
  pet->Notify();
  UIPetCultivateManager::PlaySuccessAnim(btnUpStarPet->position(), PicturePosition());
}

void UICultivatePet::OnStarDescClick() { SetPopUpUi(upStarDescView); }

void UICultivatePet::OnStarDescBackClick() { upStarDescView->active(false); }

// Opens the hero screen on its pet items and closes the cultivation window. It is static and uses
// no selection, so the draw screen can call it too.
void UICultivatePet::OnGotoHeroBag() {
  constexpr int firstHero = 604;
  const Ref<Shrine> shrine = ownCity()->shrine();
  if (!shrine) return;
  const Ref<HeroUI> heroes = QuvGameManager::instance()->heroUI;
  heroes->Init(shrine);
  const Shrine::HeroList& places = shrine->slotHeroList();
  const int hero = places.empty() ? -1 : static_cast<int>(places.front());
  // Goes to the first hero in the shrine's list, for example 612 for a list of 612 and 604. An
  // empty list gives -1, which is replaced by firstHero.
  heroes->GoToSub(hero == -1 ? firstHero : hero);
  heroes->ShowPetItems();
  UIPetCultivateManager::Close();
}

Ref<UIPetItemRef> UICultivatePet::GetUIPetItemRef(const std::string& pet_id) const {
  return IconOf(mUiPetItems, pet_id);
}

void UICultivatePet::SetPopUpUi(Node* root) {
  for (const Ref<Node>& popup : popupUis) {
    // The wanted pop-up is left out, so one that is already open is not switched off and on again.
    // Passing null closes the whole set.
    if (popup != root) popup->active(false);
  }
  if (root) root->active(true);
}

}  // namespace QelPet
