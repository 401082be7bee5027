// Asks whether to pay diamonds for more room in the bag.
#pragma once

#include "engine/object/Component.h"

class ClickListener;
class Label;

class UIExpansionBagsTester : public Component {
 public:
  Ref<Node> rootUI;
  Ref<Label> txtInfo;
  Ref<ClickListener> btnClosed, btnConfirm;

  static Ref<UIExpansionBagsTester> Instance();
  void onWake() override;
  void onStart() override;
  void onDestroy() override;
  // The callback receives requiredDiamonds on confirming and is dropped without a call on closing.
  // A second open() replaces the first request.
  void open(int requiredDiamonds, const Delegate<void(int)>& callback);
  void onClosedClick(Node* button);
  void onConfirmClick(Node* button);

 private:
  int mRequiredDiamonds = 0;
  // Held from open() until the player confirms or closes.
  Delegate<void(int)> mCallback;
  DESCRIBED(UIExpansionBagsTester)
};
