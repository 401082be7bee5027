/*
 * Declares UnitPlane globally, and RotateHelper and the plain struct ZVMeshHelper inside ZVTools.
 */
#pragma once

#include "engine/object/Component.h"

class UnitPlane : public Component {
 public:
  DESCRIBED(UnitPlane)
};

namespace ZVTools {

class RotateHelper : public Component {
 public:
  DESCRIBED(RotateHelper)
};

struct ZVMeshHelper {
  DESCRIBED(ZVMeshHelper)
};

}  // namespace ZVTools
