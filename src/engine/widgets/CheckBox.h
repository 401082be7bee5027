// On or off. Handlers are called only when the state changes, by click or by code. Under one radio
// root the check of one clears the others, and the checked one cannot be cleared by a click.
#pragma once

#include "engine/widgets/Button.h"
#include "engine/widgets/Widget.h"

class CheckBox : public Component {
 public:
  bool startsChecked = false;
  Ref<Widget> mark;
  Ref<Node> radioRoot;
  HandlerLink change;  // with the new state
  Event<bool> changed;
  bool checked() const { return checked_; }
  void checked(bool on);
  static CheckBox* current();  // during its handlers
  void onWake() override;
  void onStart() override;
  void OnClick();

 private:
  void showMark();
  bool checked_ = false;
  DESCRIBED(CheckBox)
};
