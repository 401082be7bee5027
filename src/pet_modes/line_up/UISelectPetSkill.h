// Which of the heroes' pets give their skills to the player.
#pragma once

#include "engine/object/Component.h"
#include "pet_modes/cards/UIPetCard.h"

class Label;
class Routine;
class UIItemRef;

namespace QelPet {
class UIArmedPetSkillCard;
class UIPetItemRef;
struct EquipHeroPetEvent_ServerData;
struct EquipPet;
struct PetItem;
}  // namespace QelPet

namespace QelPet {

// One place for a chosen skill. Clear empties only the record and the card; the labels change in
// SetSkillDescs, so call that afterwards.
struct UiMainSkillConf {
  Ref<UIPetCard> selSkillCard;
  Ref<Label> txtSkillAtk, txtSkillDuration, txtSkillName, txtSkillDesc;

  // Null marks the slot as free when a pet is added.
  std::shared_ptr<EquipPet> mData;
  // Set in Init; Clear leaves it and master_position as they are.
  bool mIsLocked = false;
  int master_position = 0;

  void SetData(const std::shared_ptr<EquipPet>& equipped);
  void Clear();
  void SetSkillDescs();
  DESCRIBED(UiMainSkillConf)
};

class UISelectPetSkill : public Component, public IPetCardLister {
 public:
  Ref<UIArmedPetSkillCard> pfbArmedCard;
  Ref<UIPetItemRef> pfbBagCard;
  std::vector<UiMainSkillConf> mainSkillCards;

  // Call it first: it numbers the slots, sets their locks and fills the lists that the clicks rely
  // on.
  void Init();
  void OnPetCardClick(UIPetCard* card) override;
  void RefreshAllUiMainSkillCards();
  void OnPetItemSet(const std::shared_ptr<PetItem>& pet);

 private:
  void LoadCurrentSkill();
  void SetSelectedCard(const std::shared_ptr<EquipPet>& equipped);
  void CreatedAllPetCards();
  void AddArmedCard(const std::shared_ptr<PetItem>& pet, const std::shared_ptr<EquipPet>& equipped);
  void AddBagCard(const std::shared_ptr<PetItem>& pet);
  void OnPetItemClick(UIItemRef* icon);
  void OnEquipMasterReceived(const std::shared_ptr<EquipHeroPetEvent_ServerData>& reply);
  Routine RefreshLater();

  // Ids of the heroes in the shrine's slots.
  std::vector<int> mSlotHeros;
  // Equip records of those heroes' pets, chosen or not.
  std::vector<std::shared_ptr<EquipPet>> mCanEquipPetList;
  // This list and mBagCards only grow; unused cards stay in them hidden.
  std::vector<Ref<UIArmedPetSkillCard>> mArmedCards;
  std::vector<Ref<UIPetItemRef>> mBagCards;
  DESCRIBED(UISelectPetSkill)
};

}  // namespace QelPet
