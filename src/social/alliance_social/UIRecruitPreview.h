#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UIRecruitPreview : public Component {
 public:
  DESCRIBED(UIRecruitPreview)
};

}  // namespace QuvUI
