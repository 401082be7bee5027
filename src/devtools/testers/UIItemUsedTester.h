// Offers to wear, take off or use an item.
#pragma once

#include "engine/object/Component.h"

class Button;
class UIItemRef;

class UIItemUsedTester : public Component {
 public:
  Ref<Node> goPopsRoot;
  Ref<Button> btnArmed, btnUnarmed, btnUse;

  static Ref<UIItemUsedTester> Instance();
  void onWake() override;
  void onStart() override;
  void openPopDialog(UIItemRef* icon);
  void openUnarmedDialog(UIItemRef* icon);

 private:
  Ref<UIItemRef> mSelBagRef;  // for which it was opened

  bool open(UIItemRef* icon);
  DESCRIBED(UIItemUsedTester)
};
