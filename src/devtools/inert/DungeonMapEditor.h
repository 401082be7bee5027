/*
 * Six components that declare no fields, handlers or overrides of their own, so whatever they do
 * on a node comes from Component; DESCRIBED is their only addition.
 */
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
  DESCRIBED(UpgradeAllWallsTest)
};

namespace ZVTools {

class CustomMapHelper : public Component {
 public:
  DESCRIBED(CustomMapHelper)
};

class DungeonMapEditor : public Component {
 public:
  DESCRIBED(DungeonMapEditor)
};

}  // namespace ZVTools
