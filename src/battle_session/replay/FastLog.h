#pragma once

#include "engine/object/Component.h"

class FastLog : public Component {
 public:
  DESCRIBED(FastLog)
};

class FastLogInfo : public Component {
 public:
  DESCRIBED(FastLogInfo)
};
