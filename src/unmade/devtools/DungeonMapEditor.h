// Placeholders of the older map tools. They do nothing.
#pragma once

#include "engine/object/Component.h"

class BuildMode : public Component {
 public:
  DESCRIBED(BuildMode)
};

class DragDropContainer : public Component {
 public:
  DESCRIBED(DragDropContainer)
};

class ForwardCamera : public Component {
 public:
  DESCRIBED(ForwardCamera)
};

class UpgradeAllWallsTest : public Component {
 public:
  // A constant of the class and not a part: it takes no room in an object, and DESCRIBE does not
  // list it.
  static constexpr const char* UpgradeKey = "UpgradeToggle";
  DESCRIBED(UpgradeAllWallsTest)
};

namespace ZVTools {

class CustomMapHelper : public Component {
 public:
  DESCRIBED(CustomMapHelper)
};

class DungeonMapEditor : public Component {
 public:
  // Just a name; nothing in this class opens or writes the file.
  static constexpr const char* cMapFile = "DungeonMaps.txt";
  DESCRIBED(DungeonMapEditor)
};

}  // namespace ZVTools
