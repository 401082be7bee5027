// Which of the heroes' pets give their skills to the player.
#pragma once

#include "engine/object/Component.h"
#include "pet_modes/UIPetCard.h"

// Label is a global class, so it is declared outside QelPet; inside, the name would mean a
// different type.
class Label;

namespace QelPet {
// Forward declarations are enough here, as these types appear only inside Ref and shared_ptr.
class UIArmedPetSkillCard;
class UIPetItemRef;
struct EquipPet;
struct PetItem;
}  // namespace QelPet

namespace QelPet {

// One main skill: its card and texts, next to the equipped pet it belongs to.
struct UiMainSkillConf {
  Ref<UIPetCard> selSkillCard;
  Ref<Label> txtSkillAtk, txtSkillDuration, txtSkillName, txtSkillDesc;

  // Null until a pet is assigned.
  std::shared_ptr<EquipPet> mData;
  bool mIsLocked = false;
  int master_position = 0;
  DESCRIBED(UiMainSkillConf)
};

class UISelectPetSkill : public Component, public IPetCardLister {
 public:
  Ref<UIArmedPetSkillCard> pfbArmedCard;
  Ref<UIPetItemRef> pfbBagCard;
  // The records are held by value, so growing the vector invalidates references to them.
  std::vector<UiMainSkillConf> mainSkillCards;

  void Init();
  void OnPetCardClick(UIPetCard* card) override;
  void RefreshAllUiMainSkillCards();
  void OnPetItemSet(const std::shared_ptr<PetItem>& pet);

 private:
  std::vector<int> mSlotHeros;
  std::vector<std::shared_ptr<EquipPet>> mCanEquipPetList;
  std::vector<Ref<UIArmedPetSkillCard>> mArmedCards;
  std::vector<Ref<UIPetItemRef>> mBagCards;
  DESCRIBED(UISelectPetSkill)
};

}  // namespace QelPet
