// Shows a thing of the scene with its materials: the mesh that its node holds, and in the classes
// derived from it a sprite or a line.
#pragma once

#include "engine/draw/Drawable.h"
#include "engine/draw/Material.h"
#include "engine/draw/Mesh.h"

class Renderer : public Drawable {
 public:
  // In order and replaced as a whole; some may be empty. The first one that is not draws.
  std::vector<Ref<Material>> materials;
  // Counts as so much farther away when the order of drawing is made: the ground lies behind what
  // stands on it, wherever its own middle is.
  float behind = 0;

  Ref<Material> sharedMaterial() const { return materials.empty() ? nullptr : materials.front(); }
  void sharedMaterial(const Ref<Material>& material);
  // A copy of the first one that only this renderer uses; made when first asked for, freed with it.
  Ref<Material> material();
  virtual Bounds bounds() const;  // in the world
  float alpha() const;            // of its own material
  void alpha(float value);

  float distance(const Camera& camera) const override;
  void draw(Canvas& canvas, const Camera& camera) override;
  void onDestroy() override;

 protected:
  const Material* drawingMaterial() const;

 private:
  Ref<Material> own_;
  DESCRIBED(Renderer)
};

// The mesh that the renderer of its node draws.
class MeshHolder : public Component {
 public:
  Ref<Mesh> mesh;
  DESCRIBED(MeshHolder)
};
