// The screen where the player picks a pet to guard a building.
#pragma once

#include "engine/object/Component.h"

class Button;
class QELBuilding;

namespace QelPet {

class UIPetItemRef;
struct PetItem;

class UIPetDefensePost : public Component {
 public:
  static constexpr const char* cResName = "UIPetDefensePost";

  // Moved onto the clicked card; hidden while no pet is chosen.
  Ref<Node> selGo;
  Ref<Button> btnSelConfirm;
  // The pattern for the cards: it stays hidden itself, and its copies hang under its parent.
  Ref<UIPetItemRef> pfbPet;

  static Ref<UIPetDefensePost> Open(QELBuilding* building);
  static void Close();
  void OnDefensePetClick(UIPetItemRef* card);
  void OnSelectConfirmClick();
  void OnCloseClick();
  void OnSetDefensePetConfirm(bool yes);
  void OnSetDefensePetConfirm(const std::string& answer);

 private:
  void ShowPets();
  void OnDefensePetReceived(const Ref<QELBuilding>& building, const std::shared_ptr<PetItem>& pet);

  // Set by Open, cleared when an answer to the request arrives.
  Ref<QELBuilding> mTgtBuild;
  // Only grows; cards without a pet are hidden, not destroyed.
  std::vector<Ref<UIPetItemRef>> mAvbCards;
  // Null until a card is clicked, and again after ShowPets.
  std::shared_ptr<PetItem> mSelPet;
  DESCRIBED(UIPetDefensePost)
};

}  // namespace QelPet
