// Opens a gift from a raid and shows what was in it.
#pragma once

#include "engine/object/Component.h"

class UIItemRef;

namespace Inv {
struct Item;
}  // namespace Inv

namespace QelPet {
class UIPetSoulRef;
struct ServerPetRaidGiftData;
}  // namespace QelPet

namespace QelPet {

class UIPetRaidGiftDialog : public Component {
 public:
  static constexpr const char* cResName = "UIPetRaidGiftDialog";

  Ref<UIPetSoulRef> pfbSoulRef;
  Ref<UIItemRef> pfbItemRef;

  static Ref<UIPetRaidGiftDialog> Open(const std::shared_ptr<Inv::Item>& gift);
  void OpenGift(const std::shared_ptr<Inv::Item>& gift);
  void OnRewardCloseClick();

 private:
  void Show(const std::shared_ptr<ServerPetRaidGiftData>& reply);

  std::vector<Ref<UIItemRef>> mUiItems;
  DESCRIBED(UIPetRaidGiftDialog)
};

}  // namespace QelPet
