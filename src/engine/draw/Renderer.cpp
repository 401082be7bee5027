/*
 * Draws the mesh of a node with the first material present, taking each corner from the node
 * through the world to the canvas. Changes to the look go through material(), which puts a private
 * copy into the first slot, so that renderers sharing the original keep theirs. The copy is
 * unloaded when it is replaced or the renderer is destroyed.
 */
#include "engine/draw/Renderer.h"

#include "engine/camera/Camera.h"
#include "engine/object/Node.h"

DESCRIBE(Mesh, Asset) { FIELDS(vertices, textureCoordinates, triangles); }
DESCRIBE(MeshHolder, Component) { FIELDS(mesh); }
DESCRIBE(Renderer, Drawable) {
  FIELDS(materials, behind);
  PROPERTIES(sharedMaterial, alpha);
}

Ref<Mesh> Mesh::create(std::string name) {
  auto made = std::make_unique<Mesh>();
  made->name = std::move(name);
  return Asset::own(std::move(made));
}

void Renderer::sharedMaterial(const Ref<Material>& material) {
  if (materials.empty()) materials.resize(1);
  materials.front() = material;
}

Ref<Material> Renderer::material() {
  const Ref<Material> shared = sharedMaterial();
  // The copy counts as long as it is still in the first slot. Once another material was put there,
  // the old copy is unloaded and a new one made from that material.
  if (own_ && own_ == shared) return own_;
  if (own_) own_->unload();
  own_ = shared ? shared->copy() : Material::create("");
  sharedMaterial(own_);
  return own_;
}

float Renderer::alpha() const {
  const Ref<Material> shown = sharedMaterial();
  return shown ? shown->color.a : 0;
}

// Goes through material(), so even setting the same value makes the private copy.
void Renderer::alpha(float value) { material()->color.a = value; }

void Renderer::onDestroy() {
  if (own_) own_->unload();
}

const Material* Renderer::drawingMaterial() const {
  for (const Ref<Material>& material : materials) {
    if (material) return material;
  }
  return nullptr;
}

float Renderer::distance(const Camera& camera) const { return Drawable::distance(camera) + behind; }

Bounds Renderer::bounds() const {
  Bounds bounds;
  const auto* holder = get<MeshHolder>();
  if (!holder || !holder->mesh) return bounds;
  for (const Vec3 vertex : holder->mesh->vertices) bounds.add(node().toWorld(vertex));
  return bounds;
}

void Renderer::draw(Canvas& canvas, const Camera& camera) {
  const auto* holder = get<MeshHolder>();
  const Material* material = drawingMaterial();
  if (!holder || !holder->mesh || !material || !material->visible()) return;
  const Mesh& mesh = *holder->mesh;
  const Material::Look look = material->look();
  if (look.color.a <= 0) return;
  std::vector<Vertex> vertices;
  for (std::size_t i = 0; i < mesh.vertices.size(); ++i) {
    // A mesh may have fewer texture coordinates than corners; the rest take the default.
    const Vec2 texture = i < mesh.textureCoordinates.size() ? mesh.textureCoordinates[i] : Vec2();
    // Texture coordinates count up from the bottom while rows run from the top, so 0.25 becomes
    // 0.75.
    vertices.push_back({camera.toCanvas(node().toWorld(mesh.vertices[i])),
                        {texture.x, 1 - texture.y},
                        look.color});
  }
  canvas.triangles(material->texture, vertices, mesh.triangles, look.grey, look.light);
}
