/*
 * Five components that add only DESCRIBED to Component; they declare no fields or overrides, so
 * putting one on a node brings just the base behaviour.
 */
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class DummyHelper : public Component {
 public:
  DESCRIBED(DummyHelper)
};

class RenameChildHelper : public Component {
 public:
  DESCRIBED(RenameChildHelper)
};

class RobotHelper : public Component {
 public:
  DESCRIBED(RobotHelper)
};

class StickyEventHelper : public Component {
 public:
  DESCRIBED(StickyEventHelper)
};

class VeskoMovieCaptureHelper : public Component {
 public:
  DESCRIBED(VeskoMovieCaptureHelper)
};

}  // namespace ZVTools
