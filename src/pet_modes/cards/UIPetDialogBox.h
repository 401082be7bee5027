// The dialog of a pet or a pet soul that was clicked.
#pragma once

#include "engine/object/Component.h"
#include "pet_modes/cultivation/UIPetCultivateLevelDescView.h"

class Label;

namespace Inv {
struct Item;
}  // namespace Inv

namespace QelPet {
class UIPetItemRef;
class UIPetSoulRef;
struct PetItem;
}  // namespace QelPet

namespace QelPet {

class UIPetDialogBox : public Component {
 public:
  static constexpr const char* UIResName = "UIPetDialogBox";

  Ref<UIPetItemRef> pfbItemRef;
  Ref<UIPetSoulRef> pfbSoulRef;
  Ref<Label> txtName, txtDesc;
  UIPetCultivateLevelDescView_UIPropertyRef uiPrtAt, uiPrtDt, uiPrtSkill, uiPrtHero;

  static Ref<UIPetDialogBox> Instance();
  static bool Open(const std::shared_ptr<Inv::Item>& item);  // false: it is something else
  void OnCloseClick();

 private:
  bool Show(const std::shared_ptr<Inv::Item>& item);
  void ShowProperties(const PetItem* pet);  // none: of a soul

  std::shared_ptr<Inv::Item> mTgtItem;
  DESCRIBED(UIPetDialogBox)
};

}  // namespace QelPet
