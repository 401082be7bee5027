// Placeholders of scene helpers. They do nothing.
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class DummyHelper : public Component {
 public:
  DESCRIBED(DummyHelper)
};

// Carries three settings but no method that reads them. PARTS in the source file lists them by
// these names, so a field renamed here must be renamed there too.
class RenameChildHelper : public Component {
 public:
  std::string preName = "pre_";
  int startIdx = 0, bits = 2;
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
