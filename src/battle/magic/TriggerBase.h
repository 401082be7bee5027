#pragma once

#include "engine/object/Component.h"

class TriggerBase : public Component {
 public:
  DESCRIBED(TriggerBase)
};

class ProbTrigger : public TriggerBase {
 public:
  DESCRIBED(ProbTrigger)
};

class TimeTrigger : public TriggerBase {
 public:
  DESCRIBED(TimeTrigger)
};
