#pragma once

#include "engine/object/Component.h"

class SkillExplainUI : public Component {
 public:
  DESCRIBED(SkillExplainUI)
};
