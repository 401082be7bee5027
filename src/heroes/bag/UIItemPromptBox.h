// Asks whether to pay gems, such as for more room in the bag.
#pragma once

#include "engine/object/Component.h"

class Label;
class Node;

class UIItemPromptBox : public Component {
 public:
  Ref<Node> goRootUI;
  Ref<Label> txtInfo, txtGem;

  static UIItemPromptBox* sInstance();
  void Open(const Delegate<void(int)>& onResult, const std::string& text, int gems);  // 1 to buy
  void UseDiamond();
  void OnCancel();

  void onWake() override;
  void onStart() override;
  void onFrame() override;

 private:
  void Close();

  Delegate<void(int)> mDgResult;
  DESCRIBED(UIItemPromptBox)
};
