// The pop-ups of the tab: souls are fed for levels, or spent on a magic.
#include "config/pets/PetItemConfManager.h"
#include "config/units/MagRepressConf.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "l10n/LangMappingKeys.h"
#include "pet_modes/cards/UIPetItemRef.h"
#include "pet_modes/cards/UIPetMagicCard.h"
#include "pet_modes/cards/UIRequiredSoulCard.h"
#include "pet_modes/cultivation/GrowthReply.h"
#include "pet_modes/cultivation/UICultivatePet.h"
#include "pet_modes/cultivation/UIPetCultivateLevelUpView.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PetSoul.h"
#include "pets/collection/UpgradeItemConf.h"
#include "scripting/LuaBugDefine.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

using Conf::LangMappingKeys;

void UICultivatePet::OnUpLevelClick() {
  const auto pet = mSelPet ? mSelPet->Pet() : nullptr;
  // A sample has not been summoned yet and cannot be fed, so the player is told to unlock it
  // first.
  if (!pet || pet->IsSample()) return Tell("Pet_WM_UnlockPetItem");
  InitUpLevelView(mSelPet);
}

void UICultivatePet::InitUpLevelView(UIPetItemRef* icon) {
  SetPopUpUi(upLevelView->uiRoot);
  InitRequiredView(icon->Pet());
}

void UICultivatePet::InitRequiredView(const std::shared_ptr<PetItem>& pet) {
  // Without a card template the view is left untouched.
  if (upLevelView->pfbReqCard) upLevelView->InitView(pet, GetRequiredSoulList(pet));
}

// The soul of the pet's level, and all essences.
std::vector<UICultivatePet::RequiredData> UICultivatePet::GetRequiredSoulList(
    const std::shared_ptr<PetItem>& pet) const {
  PetManager* const pets = PetManager::Instance();
  const auto table = pet->LevelCf();
  const std::string code = table ? table->GetRequiredCode(pet->pet_level) : "";
  std::shared_ptr<PetSoul> allowed = pets->GetSoulByCode(code);
  if (!allowed) {
    // Stands in when the player has none of the soul this level asks for, so its card still
    // appears.
    allowed = std::make_shared<PetSoul>();
    allowed->item_code = code;
  }
  // The level's own soul comes first, and the essences follow.
  PetManager::Items souls{allowed};
  for (const std::shared_ptr<PetSoul>& essence : pets->GetMoshenSouls()) {
    // The level's soul may itself be an essence; without this test it would get two cards.
    if (essence->item_code != code) souls.push_back(essence);
  }
  return NewRequiredDataList(souls);
}

void UICultivatePet::OnUpgradeClick() {
  ZVTools::ZVGdb::L("OnUpgradeClick...");
  const auto pet = mSelPet ? mSelPet->Pet() : nullptr;
  if (!pet) return;
  PetManager::Items souls;
  for (const RequiredData& entry : upLevelView->RequiredItems()) {
    // Cards from which nothing was chosen are not sent.
    if (entry->curNum < 1) continue;
    // A new item carries the chosen amount, so the stack in the bag is not touched. With 20 owned
    // and 5 chosen, the request holds a stack of 5.
    const auto soul = std::make_shared<Inv::Item>();
    soul->item_guid = soul->item_code = entry->item->item_code;
    soul->stack = entry->curNum;
    souls.push_back(soul);
  }
  if (souls.empty()) return Tell("Pet_WM_SelectSomeSouls");
  const auto row = pet->LevelUpCf();
  // The next level may ask for a star: with 3 required, a pet with 2 is turned down here, before a
  // request is sent. Without a row there is no such condition.
  if (row && pet->star < row->required_star) return showTip("star not enough!");
  if (pet->LevelCf() && pet->pet_level > pet->LevelCf()->max_level) return showTip("max level");
  PetManager::Instance()->SendPetUpLevel(pet->pet_id, souls, upLevelView->SelectedExp(),
                                         {this, &UICultivatePet::OnUpLevelReceived});
}

void UICultivatePet::OnUpLevelReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  const auto reply = granted<SendPetUpLevelEvent>(request);
  const auto pet = reply ? PetManager::Instance()->GetPetItem(reply->pet->pet_id) : nullptr;
  if (!pet) return;
  // The pop-up stays open, so its cards are rebuilt to show the new level's soul and what is left
  // in the bag.
  InitRequiredView(pet);
  pet->Notify();
  // Looked up by its path in the layout. If the node is not found, the animation is skipped and
  // the level still counts.
  const Node* const button = upLevelView->uiRoot->find("MannaRoot/btnUpgradeClick");
  if (button) UIPetCultivateManager::PlaySuccessAnim(button->position(), PicturePosition());
}

void UICultivatePet::OnUpLevelBack() {
  upLevelView->uiRoot->active(false);
  upLevelView->ClearView();
}

void UICultivatePet::OnMagicCardClick(UIPetMagicCard* card) {
  const auto pet = mSelPet ? mSelPet->Pet() : nullptr;
  const auto magic = card->MagicData();
  if (!pet || pet->IsSample() || !magic) return Tell("Pet_WM_UnlockPetItem");
  // A released magic opens its pop-up. For one still locked, the tip names the star it needs, or 0
  // if there is no row to read it from.
  if (magic->IsReleased()) {
    SetPopUpUi(upMagicView.uiRoot);
    return upMagicView.InitView(pet, card->MagicId());
  }
  const auto row = magic->Cnf();
  showTip(text::format(LangMappingKeys::notication_magic_requried_star(),
                       {row ? row->required_star : 0}));
}

void UICultivatePet::OnMagicUpClick() {
  const auto magic = upMagicView.Magic();
  const auto row = magic ? magic->Cnf() : nullptr;
  if (!row) return;
  // At level 5 with max_level 5 nothing is sent; at 4 one more step is possible.
  if (magic->level >= row->max_level) return Tell("Pet_Info_Magic_Maxed");
  // The pet and the magic come from the pop-up, not from mSelPet, so the request matches what the
  // player sees there.
  PetManager::Instance()->SendPetUpMagic(upMagicView.Pet()->pet_id, magic->magic_id,
                                         upMagicView.Souls(),
                                         {this, &UICultivatePet::OnPetUpMagicReceived});
}

void UICultivatePet::OnPetUpMagicReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  const auto reply = granted<SendPetUpMagicEvent>(request);
  if (!reply) return;
  // The texts and costs are redrawn for the level just reached before the other views of the pet
  // are told.
  if (const auto pet = PetManager::Instance()->GetPetItem(reply->pet->pet_id)) {
    upMagicView.ReInitView();
    pet->Notify();
  }
  const Node* const button = upMagicView.uiRoot->findBelow("btnUpSkill");
  if (button) UIPetCultivateManager::PlaySuccessAnim(button->position(), PicturePosition());
}

void UICultivatePet::OnUpMagicBack() {
  upMagicView.uiRoot->active(false);
  upMagicView.ClearView();
  // The cards beneath the pop-up may still show the level from before, so they are refreshed on
  // the way out.
  for (const Ref<UIPetMagicCard>& card : mMagCards) card->OnDataChanged();
}

DESCRIBE(UICultivatePet::UIUpMagicRef) {
  FIELDS(uiRoot, pfbSoul, sprMagIcon, txtName, txtLevel, txtDesc, txtHero, txtNextDesc);
}

void UICultivatePet_UIUpMagicRef::InitView(const std::shared_ptr<PetItem>& pet,
                                           const std::string& magicId) {
  mData = pet;
  mMagicId = magicId;
  ReInitView();
}

std::shared_ptr<PetMagic> UICultivatePet_UIUpMagicRef::Magic() const {
  // Looked up by id on each call instead of being stored, so a magic object that has been replaced
  // in the pet is found as well.
  return mData ? mData->GetMagic(mMagicId) : nullptr;
}

std::vector<std::shared_ptr<Inv::Item>> UICultivatePet_UIUpMagicRef::Souls() const {
  std::vector<std::shared_ptr<Inv::Item>> souls;
  // Hands over the items as the cost row lists them. The owned amount in curNum belongs to the
  // display and is not sent.
  for (const auto& entry : mItems) souls.push_back(entry->item);
  return souls;
}

// Redraws the pop-up for the present level. It leaves early if the magic or its row is missing,
// which is what allows the code further down to use both untested.
void UICultivatePet_UIUpMagicRef::ReInitView() {
  const auto magic = Magic();
  const auto row = magic ? magic->Cnf() : nullptr;
  if (!row) return;
  const auto table = Conf::PetItemConfManager::Instance()->GetMagicConf(mData->pet_id, mMagicId);
  // The cost row is the one for the present level. Where there is none, the item list is empty and
  // no cards appear.
  const auto cost = table ? table->GetUpConf(magic->level) : nullptr;
  mItems = UICultivatePet::NewRequiredDataList(cost ? cost->RequiredItems() : PetManager::Items());
  UICultivatePet::AutoFillRequiredDataList(mItems);
  UICultivatePet::NewRequiredCardList(mCards, mItems, pfbSoul, false);
  if (QuvLua::LuaBugDefine::FixedPetCultivateDesc > 0) {
    sprMagIcon->picture(row->sprite);
    txtName->text(fmt::format("{}    Lv.{}", LangMappingKeys::GetString(row->name), magic->level));
    txtLevel->text("");
  }
  const auto now = magic->UpCnf();
  // Decided once from the present level and used for both texts, so the two can be compared line
  // by line.
  const bool bonus = now && now->hero_ratio > 0;  // that heroes have of it
  txtDesc->text(Desc(*mData, bonus));
  // At level 4 of 5 this describes a copy raised to level 5. At 5 of 5 it says the magic is at its
  // maximum, and no copy is made.
  txtNextDesc->text(magic->level < row->max_level
                        ? Desc(*WithNextLevel(), bonus)
                        : LangMappingKeys::GetString("Pet_Info_Magic_Maxed"));
  txtHero->text("");
}

std::string UICultivatePet_UIUpMagicRef::Desc(const PetItem& pet, bool withBonus) const {
  const auto magic = pet.GetMagic(mMagicId);
  const std::string written = magic->PropertyDesc();
  // A written description takes precedence; if it is empty, one is put together from the
  // properties.
  const std::string effects = written.empty() ? magic->PropertyDescEx("\n") : written;
  return withBonus ? pet.PropertyFitnessAndHp("+", "") + "\n" + effects : effects;
}

// A copy: the pet itself stays as it is.
std::shared_ptr<PetItem> UICultivatePet_UIUpMagicRef::WithNextLevel() const {
  const auto grown = std::make_shared<PetItem>();
  for (const std::shared_ptr<PetMagic>& magic : mData->magicList) {
    // Each magic is copied, not just its pointer. With shared pointers, the increase below would
    // raise the level of the real pet.
    grown->magicList.push_back(std::make_shared<PetMagic>(*magic));
  }
  grown->CopyProperties(*mData);
  ++grown->GetMagic(mMagicId)->level;
  return grown;
}

// Called when the pop-up closes and when the tab is destroyed.
void UICultivatePet_UIUpMagicRef::ClearView() { UICultivatePet::ClearRequiredCardList(mCards); }

std::vector<UICultivatePet::RequiredData> UICultivatePet::NewRequiredDataList(
    const std::vector<std::shared_ptr<Inv::Item>>& items) {
  std::vector<RequiredData> entries;
  for (const std::shared_ptr<Inv::Item>& item : items) {
    // Items that are not pet souls are dropped, so the result can be shorter than the input: two
    // souls and one other item give two entries.
    const auto soul = std::dynamic_pointer_cast<PetSoul>(item);
    if (!soul) continue;
    entries.push_back(std::make_shared<UIRequiredSoulCard::RequiredSoulData>());
    entries.back()->item = soul;
  }
  return entries;
}

void UICultivatePet::AutoFillRequiredDataList(std::vector<RequiredData>& entries) {
  for (const RequiredData& entry : entries) {
    if (!entry->item) continue;
    const auto owned = PetManager::Instance()->GetSoulByCode(entry->item->item_code);
    // Takes the whole stack, without a limit at what is needed: a player who owns 8 gets 8, even
    // where 5 would do.
    if (owned) entry->curNum = owned->stack;
  }
}

UICultivatePet::Cards& UICultivatePet::NewRequiredCardList(Cards& cards,
                                                           const std::vector<RequiredData>& entries,
                                                           UIRequiredSoulCard* pfb,
                                                           bool selectMode) {
  // Must come first. GetRequiredCard treats a card without data as free, so cards not cleared here
  // would be passed over and new ones made.
  ClearRequiredCardList(cards);
  pfb->node().active(false);
  for (const RequiredData& entry : entries) {
    const Ref<UIRequiredSoulCard> card = GetRequiredCard(cards, entry, pfb);
    card->SetMode(selectMode);
    // Also marks the card as taken. If it were left until after the loop, the next entry would be
    // given the same card.
    card->SetRequiredData(entry);
    card->node().active(true);
  }
  if (auto* const grid = pfb->node().parent()->get<Grid>()) grid->layout();
  return cards;
}

Ref<UIRequiredSoulCard> UICultivatePet::GetRequiredCard(Cards& cards, const RequiredData& /*entry*/,
                                                        UIRequiredSoulCard* pfb) {
  // Reuses before it creates: with 3 free cards, 2 entries take two and leave the third hidden,
  // while 4 entries lead to one new card.
  for (const Ref<UIRequiredSoulCard>& card : cards) {
    if (!card->Data()) return card;
  }
  // The new card goes beside the template, under the node whose grid is laid out afterwards.
  return cards.emplace_back(QuvUIUtility::CreateInstance(pfb, pfb->node().parent()));
}

// Empties and hides the cards without destroying them, which leaves them free for the next list.
void UICultivatePet::ClearRequiredCardList(Cards& cards) {
  for (const Ref<UIRequiredSoulCard>& card : cards) {
    if (!card) continue;
    card->ClearData();
    card->node().active(false);
  }
}

}  // namespace QelPet
