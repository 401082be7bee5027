#pragma once

#include "engine/object/Component.h"

class DebugBuild : public Component {
 public:
  DESCRIBED(DebugBuild)
};

class DebugBuildMain : public Component {
 public:
  DESCRIBED(DebugBuildMain)
};
