#pragma once

#include "ui/NewBaseUI.h"

class MenuAvatarPanel : public NewBaseUI {
 public:
  DESCRIBED(MenuAvatarPanel)
};
