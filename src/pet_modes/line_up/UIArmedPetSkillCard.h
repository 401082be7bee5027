// A pet that serves a hero, marked when its skill is one of the main ones.
#pragma once

#include "engine/object/Component.h"

namespace EWarEvent {
struct Data;
}  // namespace EWarEvent

namespace QelPet {
class UIPetItemRef;
struct EquipPet;
struct PetItem;
}  // namespace QelPet

namespace QelPet {

class UIArmedPetSkillCard : public Component {
 public:
  Ref<UIPetItemRef> pfbCard;
  Ref<Node> selGo;

  void AutoSetUis(const std::shared_ptr<PetItem>& pet, const std::shared_ptr<EquipPet>& equipped);
  void Refresh();
  void Clear();
  void OnClick();
  const std::shared_ptr<EquipPet>& Data() const { return mEPet; }

 private:
  std::shared_ptr<EquipPet> mEPet;
  DESCRIBED(UIArmedPetSkillCard)
};

}  // namespace QelPet
