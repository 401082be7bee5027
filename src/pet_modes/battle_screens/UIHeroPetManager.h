// The skills that the heroes' pets give to the player in ordinary battles.
#pragma once

#include "engine/object/Component.h"
#include "pet_modes/cards/UIPetCard.h"

namespace QelPet {
class UIPetSkillCard;
struct PetData;
}  // namespace QelPet

namespace QelPet {

class UIHeroPetManager : public Component, public IPetCardLister {
 public:
  Ref<UIPetSkillCard> pfbSkillCard;

  static Ref<UIHeroPetManager> Instance();
  static Ref<UIHeroPetManager> Open();
  static void Close();
  static void ClearCards();
  void InitPetSkillCards();
  void SetPetSkillCard(const std::shared_ptr<PetData>& pet);
  Ref<UIPetSkillCard> GetCard(const PetData* pet) const;
  void InitGodPets();
  void OnPetCardClick(UIPetCard* card) override;

 private:
  std::vector<Ref<UIPetSkillCard>> mCards;
  DESCRIBED(UIHeroPetManager)
};

}  // namespace QelPet
