#pragma once

#include "engine/object/Component.h"

class VipPreviewUI : public Component {
 public:
  enum class PreviewSk : int {};
  struct UIVipBar {
    DESCRIBED(UIVipBar)
  };
  DESCRIBED(VipPreviewUI)
};
