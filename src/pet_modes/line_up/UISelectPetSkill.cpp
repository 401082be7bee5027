/*
 * Shows which pets give their skills to the player and lets a click add or remove one. Init
 * collects the heroes in the shrine, keeps the equip records of their pets, puts the chosen ones
 * into the main slots and deals the Moshen pets out to armed and bag cards. A click on a card or
 * slot ends in OnPetItemSet, which sends a changed copy of the record. The answer then rebuilds
 * the slots from the records in mCanEquipPetList.
 */
#include "pet_modes/line_up/UISelectPetSkill.h"

#include "base/buildings/Shrine.h"
#include "base/scene/BuildSceneManager.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "pet_modes/cards/UIPetItemRef.h"
#include "pet_modes/line_up/UIArmedPetSkillCard.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerPetData.h"
#include "pets/requests/EquipHeroPetEvent.h"
#include "pets/skills/PetSkillConf.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

DESCRIBE(UiMainSkillConf) {
  FIELDS(selSkillCard, txtSkillAtk, txtSkillDuration, txtSkillName, txtSkillDesc, mData, mIsLocked,
         master_position);
}

DESCRIBE(UISelectPetSkill, Component, IPetCardLister) {
  PARTS(pfbArmedCard, pfbBagCard, mainSkillCards);
  HANDLERS(OnPetItemSet);
}

// Places count from 0 but the config is asked by number of skills, so place 2 looks up the row for
// 3. Without a row or a text it falls back to the coming-soon words.
static std::string lockedWords(int place) {
  const auto row = PetManager::Instance()->GetMainSkillConfBySkillNum(place + 1);
  const std::string words = textOf("notication_fmt_mainskill_hint");
  if (!row || words.empty()) return textOf("notication_comesoon");
  return text::format(words, {row->moqi_num});
}

void UiMainSkillConf::SetData(const std::shared_ptr<EquipPet>& equipped) {
  // Compares the pointers, not the contents: a record changed in place counts as the same one and
  // is only shown again.
  if (mData != equipped) {
    Clear();
    mData = equipped;
  }
  SetSkillDescs();
}

void UiMainSkillConf::Clear() {
  mData = nullptr;
  selSkillCard->forceMoqi = true;
  selSkillCard->ClearData();
}

void UiMainSkillConf::SetSkillDescs() {
  // A locked slot gets no pet even if it has a record, so its card is emptied and the labels tell
  // what unlocks it. An open slot without a pet shows the hint texts, and one with a pet shows the
  // values from its skill.
  const auto pet =
      mIsLocked || !mData ? nullptr : PetManager::Instance()->GetPetItem(mData->pet_id, true);
  const auto row = pet ? pet->SkillCnf() : nullptr;
  if (!pet) selSkillCard->ClearData();
  if (mIsLocked) {
    txtSkillAtk->text(textOf("notication_comesoon"));
    txtSkillDuration->text(textOf("notication_comesoon"));
    txtSkillName->text("");
    txtSkillDesc->text(lockedWords(master_position));
    return;
  }
  const int damage = pet ? pet->CustomUpSkillDamage() : 0;
  const float duration = pet ? pet->CustomUpSkillDuration() : 0;
  // A value of 0 is shown as the word for none, both for an empty slot and for a pet whose skill
  // does no damage.
  txtSkillAtk->text(damage > 0 ? std::to_string(damage) : textOf("EWAR_NONE"));
  txtSkillDuration->text(duration > 0 ? text::format("{0}", {duration}) : textOf("EWAR_NONE"));
  txtSkillName->text(textOf(pet ? row ? row->name : "" : "Pet_UI_Info_TIP_4008_103_03"));
  txtSkillDesc->text(textOf(pet ? row ? row->desc : "" : "Pet_UI_Info_TIP_4008_103_02"));
  if (!pet) return;
  selSkillCard->SetData(pet);
  selSkillCard->SetModel3D();
}

void UISelectPetSkill::Init() {
  // Must be filled before LoadCurrentSkill, which drops the pets of heroes not listed here.
  // Without a shrine the list stays empty and no pet counts as armed.
  mSlotHeros.clear();
  if (const auto shrine = ownCity()->shrine()) {
    for (const auto hero : shrine->slotHeroList()) mSlotHeros.push_back(hero);
  }
  // The two templates stay hidden and are only copied. The collider goes off before the first bag
  // card is made from its template.
  pfbArmedCard->node().active(false);
  pfbBagCard->node().active(false);
  if (auto* const box = pfbBagCard->get<BoxCollider>()) box->enabled(false);
  for (int i = 0; i < std::ssize(mainSkillCards); ++i) {
    UiMainSkillConf& slot = mainSkillCards[i];
    slot.Clear();
    // SetSelectedCard finds a slot by this number, so it has to be set before the records are
    // loaded.
    slot.master_position = i;
    slot.selSkillCard->SetCardLister(this);
    // With room for 2 skills and 3 slots, places 0 and 1 are open and place 2 is locked.
    slot.mIsLocked = i >= PetManager::Instance()->MaxMainPetSkills();
  }
  LoadCurrentSkill();
  CreatedAllPetCards();
  run(RefreshLater());
}

// The cards have their places only then.
Routine UISelectPetSkill::RefreshLater() {
  co_await endOfFrame();
  co_await endOfFrame();
  RefreshAllUiMainSkillCards();
}

void UISelectPetSkill::LoadCurrentSkill() {
  if (!PetManager::Instance()->HasMoshen()) return;
  const auto equipped = PetManager::Instance()->GetPlayerPetData()->pet_equip_list;
  mCanEquipPetList.clear();
  if (equipped) {
    for (const auto& record : *equipped) {
      if (std::ranges::find(mSlotHeros, record->hero_id) == mSlotHeros.end()) continue;
      // The record is shared with the player's data, not copied, so writing into it changes both.
      mCanEquipPetList.push_back(record);
      SetSelectedCard(record);
    }
  }
  // Goes over all slots, because those that got no record need their texts too.
  for (UiMainSkillConf& slot : mainSkillCards) slot.SetSkillDescs();
}

void UISelectPetSkill::SetSelectedCard(const std::shared_ptr<EquipPet>& equipped) {
  if (equipped->is_master < 1 || mainSkillCards.empty()) return;
  auto slot = std::ranges::find(mainSkillCards, equipped->master_position,
                                &UiMainSkillConf::master_position);
  // A lone slot takes a chosen pet whatever its position: one at position 3 still lands in slot 0.
  // With several slots, a position that none of them has is not shown.
  if (slot == mainSkillCards.end() && mainSkillCards.size() == 1) slot = mainSkillCards.begin();
  if (slot != mainSkillCards.end()) slot->SetData(equipped);
}

void UISelectPetSkill::CreatedAllPetCards() {
  if (!PetManager::Instance()->HasMoshen()) return;
  // Cards are reused: all are hidden first, then shown again as needed. If 5 exist and 3 are
  // needed, 2 stay hidden. A grid is laid out again only when its list has grown.
  const std::size_t armed = mArmedCards.size(), inBag = mBagCards.size();
  for (const auto& card : mArmedCards) {
    card->Clear();
    card->node().active(false);
  }
  for (const auto& card : mBagCards) card->node().active(false);
  for (const auto& pet : *PetManager::Instance()->PlayerPetItems()) {
    if (!pet->IsMoshen()) continue;
    const auto record = std::ranges::find(mCanEquipPetList, pet->pet_id, &EquipPet::pet_id);
    record != mCanEquipPetList.end() ? AddArmedCard(pet, *record) : AddBagCard(pet);
  }
  const auto arrange = [](const Component& pfb) {
    if (Grid* const grid = pfb.node().parent()->get<Grid>()) grid->layout();
  };
  if (mArmedCards.size() != armed) arrange(*pfbArmedCard);
  if (mBagCards.size() != inBag) arrange(*pfbBagCard);
}

// A hidden card of the list, or a new one.
template <class T>
static T& freeCard(std::vector<Ref<T>>& cards, const Ref<T>& pfb) {
  // Hidden means free, so the caller must show the card before asking for the next one, or it gets
  // the same card twice.
  for (const Ref<T>& card : cards) {
    if (!card->node().active()) return *card;
  }
  return *cards.emplace_back(QuvUIUtility::CreateInstance(pfb.get(), pfb->node().parent()));
}

void UISelectPetSkill::AddArmedCard(const std::shared_ptr<PetItem>& pet,
                                    const std::shared_ptr<EquipPet>& equipped) {
  UIArmedPetSkillCard& card = freeCard(mArmedCards, pfbArmedCard);
  card.node().active(true);
  card.AutoSetUis(pet, equipped);
  card.Refresh();
  card.pfbCard->evtOnBagRefClick = {this, &UISelectPetSkill::OnPetItemClick};
}

void UISelectPetSkill::AddBagCard(const std::shared_ptr<PetItem>& pet) {
  UIPetItemRef& card = freeCard(mBagCards, pfbBagCard);
  card.node().active(true);
  card.itRef = pet;
  card.refresh();
  card.SetPickedStatus(true);
}

void UISelectPetSkill::OnPetItemClick(UIItemRef* icon) {
  // An item that is no pet becomes null here, and OnPetItemSet ignores it.
  OnPetItemSet(std::dynamic_pointer_cast<PetItem>(icon->itRef));
}

void UISelectPetSkill::OnPetCardClick(UIPetCard* card) {
  OnPetItemSet(card->Data().as<std::shared_ptr<PetItem>>());
}

void UISelectPetSkill::RefreshAllUiMainSkillCards() {
  for (UiMainSkillConf& slot : mainSkillCards) slot.SetSkillDescs();
  for (const auto& card : mArmedCards) {
    // Hidden cards were cleared in CreatedAllPetCards and have nothing to show.
    if (card->node().active()) card->Refresh();
  }
}

void UISelectPetSkill::OnPetItemSet(const std::shared_ptr<PetItem>& pet) {
  if (!pet) return;
  const auto equipped = PetManager::Instance()->GetEquipPetByPet(pet->pet_id);
  if (!equipped) return showTip("Can not find equip pet " + pet->pet_id);
  // Works on a copy, so the shared record keeps its old state until the backend agrees.
  const auto changed = std::make_shared<EquipPet>(*equipped);
  if (equipped->is_master < 1) {
    // Both limits must allow it: fewer chosen pets than MaxMainPetSkills, and a slot without a
    // record. With room for 2 and only slot 0 taken, the pet gets is_master 1 and master_position
    // 1.
    const auto masters = std::ranges::count_if(
        mCanEquipPetList, [](const auto& record) { return record->is_master > 0; });
    const auto free = std::ranges::find(mainSkillCards, nullptr, &UiMainSkillConf::mData);
    if (masters >= PetManager::Instance()->MaxMainPetSkills() || free == mainSkillCards.end()) {
      return showTip(textOf("notication_nomore_hint"));
    }
    changed->is_master = 1;
    changed->master_position = free->master_position;
  } else {
    changed->is_master = changed->master_position = 0;
    // The slot's card is emptied at once, but its labels wait for the answer.
    for (UiMainSkillConf& slot : mainSkillCards) {
      if (slot.master_position == equipped->master_position) slot.Clear();
    }
  }
  PetManager::Instance()->SendEquipSkill(mCanEquipPetList, changed,
                                         {this, &UISelectPetSkill::OnEquipMasterReceived});
}

// After a refusal the slots show again what holds.
void UISelectPetSkill::OnEquipMasterReceived(
    const std::shared_ptr<EquipHeroPetEvent_ServerData>& reply) {
  // All are emptied first, since a record may have left its slot or moved to another.
  for (UiMainSkillConf& slot : mainSkillCards) slot.Clear();
  for (const auto& record : mCanEquipPetList) {
    const auto now =
        reply->code == 0 ? PetManager::Instance()->GetEquipPetByPet(record->pet_id) : nullptr;
    // Written into the existing object, because the armed cards were given this same record. When
    // PetManager still holds that very object there is nothing to copy. After a refusal the record
    // is untouched and SetSelectedCard puts it back.
    if (now && now != record) *record = *now;
    SetSelectedCard(record);
  }
  RefreshAllUiMainSkillCards();
}

}  // namespace QelPet
