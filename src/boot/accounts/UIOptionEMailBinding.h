// The row of the options screen that shows the bound e-mail address and opens its binding.
#pragma once

#include "engine/object/Component.h"

class Button;
class Label;

class UIOptionEMailBinding : public Component {
 public:
  Ref<Label> txtEmail, txtBtn;
  Ref<Button> btnBinding;

  void refreshEmail();
  void OnBindingClick();
  void bindingOver();

  void onWake() override;
  void onStart() override;
  void onDestroy() override;

 private:
  bool useNewBinding = false;  // through PlayerBindingManager, else EMailManager
  DESCRIBED(UIOptionEMailBinding)
};
