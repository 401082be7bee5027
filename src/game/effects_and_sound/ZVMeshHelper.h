// Flat meshes.
#pragma once

#include "core/patterns/Singleton.h"
#include "engine/object/Component.h"

class Mesh;
class Node;

// Gives its node a square to draw, one unit wide and lying on the ground, unless it has a mesh.
class UnitPlane : public Component {
 public:
  void onWake() override;
  DESCRIBED(UnitPlane)
};

namespace ZVTools {

class ZVMeshHelper : public Gof::Singleton<ZVMeshHelper> {
 public:
  Ref<Mesh> NewQuadMesh(float size);  // standing
  DESCRIBED(ZVMeshHelper)
};

}  // namespace ZVTools
