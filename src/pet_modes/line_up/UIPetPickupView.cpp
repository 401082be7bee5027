/*
 * Handles the picking shared by the line-up screens. A pet's place is held in three spots that
 * must agree: its own EmMode, the card that shows it and the entry in mLocalData. A click on a
 * card or icon ends in SetPetItemPicked, which toggles the pet, updates its icon and reports a
 * change to the derived screen. SetMaxPickupNum has to run first, then the cards and icons are
 * built, and SetLocalEmModeData brings all three into line.
 */
#include "pet_modes/line_up/UIPetPickupView.h"

#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/object/Node.h"
#include "engine/store/Settings.h"
#include "engine/widgets/Grid.h"
#include "pet_modes/cards/UIPetItemRef.h"
#include "pet_modes/line_up/PickupEmModePets.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "pets/fighting/BattlePet.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

using EmbattleMode = PetItem::EmbattleMode;

DESCRIBE(UIPetPickupView, Component, IPetCardLister) { HANDLERS(OnPetItemClick); }

// Null for an empty card, which is how a free place is found.
static std::shared_ptr<PetItem> petOf(const UIPetCard& card) {
  return card.Data().as<std::shared_ptr<PetItem>>();
}

static void show(UIPetCard& card, const std::shared_ptr<PetItem>& pet) {
  card.SetData(pet);
  card.SetModel3D();
}

void UIPetPickupView::OnPetCardClick(UIPetCard* card) { SetPetItemPicked(petOf(*card)); }

void UIPetPickupView::OnPetItemClick(UIItemRef* icon) {
  SetPetItemPicked(std::dynamic_pointer_cast<PetItem>(icon->itRef));
}

void UIPetPickupView::SetPetItemPicked(const std::shared_ptr<PetItem>& pet) {
  if (!pet) return;
  // The pet's own mode decides: a pet without a place is put in, any other is taken out.
  const bool changed = pet->EmMode() == EmbattleMode::None ? PutIn(pet) : TakeOut(pet);
  ShowPicked(*pet);
  // A pick refused by a full line-up is not reported, so nothing is saved for it.
  if (changed) OnEmModeDataChanged();
}

// False when the line-up is full.
bool UIPetPickupView::PutIn(const std::shared_ptr<PetItem>& pet) {
  if (CurPickupNum() >= mMaxPickupNum) return false;
  // The search stops at the limit or at the last card, whichever is smaller: a limit of 6 with 5
  // cards looks at 5. Greyed cards beyond the limit are never filled.
  const auto end =
      mSelCards.begin() + std::min<std::ptrdiff_t>(mMaxPickupNum, std::ssize(mSelCards));
  const auto free =
      std::find_if(mSelCards.begin(), end, [](const auto& card) { return !petOf(*card); });
  if (free == end) return false;
  show(**free, pet);
  // The place comes from the card, and has to be set before AddPet reads it for the entry.
  pet->EmMode((*free)->emMode);
  mLocalData->AddPet(pet->pet_id, static_cast<int>(pet->EmMode()));
  return true;
}

bool UIPetPickupView::TakeOut(const std::shared_ptr<PetItem>& pet) {
  pet->EmMode(EmbattleMode::None);
  mLocalData->RemovePet(pet->pet_id);
  // Goes over all cards rather than stopping at the first, so no card goes on showing the pet.
  for (const auto& card : mSelCards) {
    if (petOf(*card) == pet) card->ClearData();
  }
  return true;
}

void UIPetPickupView::ShowPicked(const PetItem& pet) {
  for (const auto& icon : mUiItems) {
    // Compares addresses, so the icon must hold the very same pet object and not just the same id.
    if (icon->itRef.get() == &pet) icon->SetPickedStatus(pet.EmMode() != EmbattleMode::None);
  }
}

void UIPetPickupView::SetMaxPickupNum(int maxNum) {
  mMaxPickupNum = maxNum;
  // A copy taken here; later steps use it, so pets gained afterwards appear only after another
  // call.
  mPetItems = PetManager::Instance()->PlayerBattlePetItems();
}

std::vector<Ref<UIPetCard>>& UIPetPickupView::InitSelectCards(std::vector<Ref<UIPetCard>>& cards,
                                                              Node* root, IPetCardLister* lister) {
  // Cards found earlier are only emptied. Their lister and grey state stay from the first call.
  if (!cards.empty()) {
    for (const auto& card : cards) card->ClearData();
    return cards;
  }
  for (UIPetCard* const card : root->allBelow<UIPetCard>(true)) {
    // Measured before the card is added: with a limit of 3, sizes 0, 1 and 2 are usable and the
    // fourth card turns grey.
    const bool usable = static_cast<int>(cards.size()) < mMaxPickupNum;
    cards.emplace_back(card);
    card->ClearData();
    card->SetCardLister(lister);
    QuvUIUtility::SetSpriteGray(&card->node(), usable ? 0 : 1, true);
    if (!usable) FreePlace(card->emMode);
  }
  return cards;
}

// Whoever stood there in another line-up.
void UIPetPickupView::FreePlace(EmbattleMode place) {
  for (const auto& pet : mPetItems) {
    // A card without a place frees nobody, since otherwise every unplaced pet would match. Only
    // the first pet found is freed.
    if (place == EmbattleMode::None || pet->EmMode() != place) continue;
    pet->EmMode(EmbattleMode::None);
    return OnEmModeDataChanged();
  }
}

std::vector<Ref<UIPetItemRef>>& UIPetPickupView::InitPetItems(std::vector<Ref<UIPetItemRef>>& views,
                                                              UIPetItemRef* pfb,
                                                              const ItemClickDlg& onClick) {
  if (!pfb) {
    Log::error("pfbPetItem not set please check it!");
    return views;
  }
  // The prefab sits in the list as a template, so it is hidden and its copies go under the same
  // parent.
  pfb->node().active(false);
  if (mPetItems.empty()) return views;
  // All icons are hidden first and those still listed shown again, so icons of pets that have gone
  // stay hidden but can be reused.
  for (const auto& view : views) view->node().active(false);
  for (const auto& pet : mPetItems) {
    auto known = std::ranges::find_if(views, [&](const auto& view) { return view->itRef == pet; });
    if (known == views.end()) {
      const auto made = QuvUIUtility::CreateInstance(pfb, pfb->node().parent());
      made->itRef = pet;
      made->evtOnBagRefClick = onClick;
      made->refresh();
      // insert returns a valid position even when the vector has moved its storage.
      known = views.insert(views.end(), made);
    }
    (*known)->node().active(true);
  }
  if (Grid* const grid = pfb->node().parent()->get<Grid>()) grid->layout();
  return views;
}

void UIPetPickupView::SetLocalEmModeData(const std::shared_ptr<PickupEmModePets>& record) {
  mLocalData = record ? record : std::make_shared<PickupEmModePets>();
  // A loaded record may lack its list, and the calls below read it without a test.
  if (!mLocalData->pets) mLocalData->pets = std::make_shared<PickupEmModePets::Entries>();
  mLocalData->ClearInvalidPets(mMaxPickupNum);
  for (const auto& pet : mPetItems) {
    const auto entry = mLocalData->GetPet(pet->pet_id);
    // Every pet is rewritten, so a place left over from another line-up does not carry into this
    // one.
    pet->EmMode(entry ? EmbattleMode(entry->mode) : EmbattleMode::None);
    const auto place = std::ranges::find_if(
        mSelCards, [&](const auto& card) { return card->emMode == pet->EmMode(); });
    // The entry is tested too, because a pet without one has mode None and could match a card that
    // also has None.
    if (entry && place != mSelCards.end()) show(**place, pet);
    ShowPicked(*pet);
  }
}

void UIPetPickupView::onEnable() {
  if (!mLocalData) return;
  // SetLocalEmModeData fills cards but never empties them, so old pets have to go first.
  for (const auto& card : mSelCards) card->ClearData();
  SetLocalEmModeData(mLocalData);
}

void UIPetPickupView::SaveEmModeDataToLocal(const std::string& key) {
  // Before a line-up is loaded there is nothing to save, and an early change must not overwrite
  // the stored one.
  if (!mLocalData || key.empty()) return;
  const auto data = VqJson::JsonDataReflector::Instance()->getJsonDataFromObject(mLocalData);
  Settings::set(key, VqJson::RuntimeJSON::jsonEncode(data));
}

int UIPetPickupView::CurPickupNum() const {
  return mLocalData ? mLocalData->CurPickupNum(mMaxPickupNum) : 0;
}

}  // namespace QelPet
