#include "engine/widgets/CheckBox.h"

#include "engine/object/Node.h"

DESCRIBE(CheckBox, Component) {
  PARTS(startsChecked, mark, radioRoot, change);
  PROPERTIES(checked);
  HANDLERS(OnClick);
}

CheckBox* CheckBox::current() { return live<CheckBox>->get(); }

void CheckBox::onWake() { onStart(); }
void CheckBox::onStart() {  // once more: its creator may have set the fields meanwhile
  checked_ = startsChecked;
  showMark();
}

void CheckBox::checked(bool on) {
  startsChecked = on;  // so that a box set before it wakes, and a copy of it, keep the state
  if (checked_ == on) return;
  if (on && radioRoot) {
    for (const Ref<CheckBox> other : radioRoot->allBelow<CheckBox>(true)) {
      if (other && other != this && other->radioRoot == radioRoot) other->checked(false);
    }
  }
  checked_ = on;
  showMark();
  const Ref<CheckBox> before = std::exchange(*live<CheckBox>, this);
  guarded("telling that a check box has changed", [&] {
    change.call(on);
    changed(on);
  });
  *live<CheckBox> = before;
}

void CheckBox::showMark() {
  if (mark) mark->shown = checked_;
}

void CheckBox::OnClick() {
  if (running() && !(radioRoot && checked_)) checked(!checked_);
}
