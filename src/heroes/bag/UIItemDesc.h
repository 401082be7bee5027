// A block that describes one item, perhaps compared with another. What its template lacks is left
// out.
#pragma once

#include "engine/object/Component.h"

class Label;
class UIItemRef;
namespace Inv {
struct Equipment;
struct Item;
struct SkinData;
}  // namespace Inv

namespace QuvUI {

class UIItemDesc : public Component {
 public:
  Ref<UIItemRef> uiRef;
  Ref<Label> txtName, txtClasses, txtCategory, txtEnhanceLv;
  Ref<Label> txtArmed;  // only on what a hero wears
  Ref<Label> txtDesc;
  Ref<Label> txtHp, txtAtk, txtDefense, txtSpeed;
  Ref<Label> txtRndHp, txtRndAtk, txtRndDefense, txtRndSpeed;  // what chance has added

  // Hides itself without an item.
  void Refresh(const std::shared_ptr<Inv::Item>& it, const std::shared_ptr<Inv::Item>& armedIt);
  const std::shared_ptr<Inv::Item>& Data() const { return mData; }

 private:
  void RefreshSkin(const Inv::SkinData& skin, const Inv::Item* armedIt);
  void RefreshEquipment(const Inv::Equipment& item, const Inv::Item* armedIt);

  std::shared_ptr<Inv::Item> mData;
  std::string whiteClr;  // as labels write it
  DESCRIBED(UIItemDesc)
};

}  // namespace QuvUI
