#pragma once

#include "engine/object/Component.h"

class RecruitConditionPanel : public Component {
 public:
  DESCRIBED(RecruitConditionPanel)
};
