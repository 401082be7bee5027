/*
 * Builds two flat squares of four corners and two triangles: one in the x-z plane for a node
 * without a mesh, one in the x-y plane of any size.
 */
#include "game/effects_and_sound/ZVMeshHelper.h"

#include "engine/draw/Renderer.h"
#include "engine/object/Node.h"

DESCRIBE(UnitPlane, Component) {}

void UnitPlane::onWake() {
  auto* holder = get<MeshHolder>();
  // An existing mesh is kept, and without a holder nothing happens.
  if (!holder || holder->mesh) return;
  holder->mesh = Mesh::create("UnitPlane");
  holder->mesh->vertices = {{-0.5f, 0, 0.5f}, {0.5f, 0, 0.5f}, {0.5f, 0, -0.5f}, {-0.5f, 0, -0.5f}};
  holder->mesh->textureCoordinates = {{0, 0}, {1, 0}, {1, 1}, {0, 1}};
  holder->mesh->triangles = {0, 1, 2, 0, 2, 3};
}

namespace ZVTools {

DESCRIBE(ZVMeshHelper) {}

Ref<Mesh> ZVMeshHelper::NewQuadMesh(float size) {
  // Half the size to each side of the origin: size 2 puts the corners at -1 and 1.
  const float s = size / 2;
  const Ref<Mesh> mesh = Mesh::create("Quad");
  mesh->vertices = {{-s, -s, 0}, {-s, s, 0}, {s, s, 0}, {s, -s, 0}};
  mesh->textureCoordinates = {{0, 0}, {0, 1}, {1, 1}, {1, 0}};
  mesh->triangles = {0, 1, 2, 2, 3, 0};
  return mesh;
}

}  // namespace ZVTools
