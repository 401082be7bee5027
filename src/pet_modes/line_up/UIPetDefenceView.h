// The line-up that defends the player while he is away. It is sent when he saves it.
#pragma once

#include "pet_modes/line_up/UIPetPickupView.h"
#include "pets/collection/PetManager.h"

class Node;

namespace QelPet {
class UIPetItemRef;
struct BattlePet;
}  // namespace QelPet

namespace QelPet {

class UIPetDefenceView : public UIPetPickupView {
 public:
  Ref<UIPetItemRef> pfbItem;
  Ref<Node> cardRoot;
  EBattleSk mBattleSk = EBattleSk::Pvp;

  static Ref<UIPetDefenceView> Open(const std::string& uname, EBattleSk bSk);
  void LoadEmModeData(const std::string& uname,
                      const std::shared_ptr<std::vector<std::shared_ptr<BattlePet>>>& list);
  void OnUploadDefensePetsToServer();
  void OnInfoClick();
  void OnCloseClick();
  DESCRIBED(UIPetDefenceView)
};

}  // namespace QelPet
