// A surface of triangles in a node's own space.
#pragma once

#include "engine/object/Asset.h"

class Mesh : public Asset {
 public:
  std::vector<Vec3> vertices;
  std::vector<Vec2> textureCoordinates;  // one for each vertex; from the bottom left
  std::vector<int> triangles;            // three vertices each

  static Ref<Mesh> create(std::string name);
  DESCRIBED(Mesh)
};
