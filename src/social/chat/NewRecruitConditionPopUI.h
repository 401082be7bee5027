#pragma once

#include "engine/object/Component.h"

struct HornGiftRef {
  DESCRIBED(HornGiftRef)
};

class NewRecruitConditionPopUI : public Component {
 public:
  enum class ConditionType : int {};
  DESCRIBED(NewRecruitConditionPopUI)
};
