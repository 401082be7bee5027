/*
 * Gathers renderers that share one material and switches them together to another. Renderers have
 * to be added first, as SetMats does nothing for an empty list.
 */
#include "game/effects_and_sound/ZVSharedMatRef.h"

#include "engine/draw/Renderer.h"

DESCRIBE(ZVSharedMatRef) { FIELDS(orginalMat, dstMat, renderers); }

bool ZVSharedMatRef::AddRenderer(Renderer* renderer) {
  // Compares with orginalMat, so a part that currently wears dstMat is refused.
  if (renderer->sharedMaterial() != orginalMat ||
      std::find(renderers.begin(), renderers.end(), renderer) != renderers.end()) {
    return false;
  }
  renderers.emplace_back(renderer);
  return true;
}

bool ZVSharedMatRef::RemoveRenderer(Renderer* renderer) {
  return std::erase(renderers, renderer) > 0;
}

void ZVSharedMatRef::SetMats(const Ref<Material>& material, const std::string& shaderName) {
  if (renderers.empty() || !material) return;
  // Changes the material itself, not a copy.
  material->shader = shaderName;
  for (const Ref<Renderer>& renderer : renderers) {
    if (renderer) renderer->sharedMaterial(material);
  }
}
