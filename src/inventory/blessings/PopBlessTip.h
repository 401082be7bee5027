// Asks before gems are spent on a summons.
#pragma once

#include "engine/object/Component.h"

class CheckBox;
class Label;

class PopBlessTip : public Component {
 public:
  using ResultHandler = Delegate<void(int price, bool noMoreTips)>;

  Ref<Label> LabTitle, LabMsg;
  Ref<CheckBox> ckNoTip;

  void init(const ResultHandler& handler, int price, const std::string& title,
            const std::string& message);
  void onClickOK();
  void onClickCancel();

 private:
  // Kept from init() so that OK can hand the handler the same price the question was asked with.
  int gem = 0;
  // Called on OK only, and emptied on closing.
  ResultHandler resultHandler;
  DESCRIBED(PopBlessTip)
};
