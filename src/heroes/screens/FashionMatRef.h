// The parts of a hero's model that a fashion colours anew.
#pragma once

class Material;
class Renderer;

namespace QuvData {

struct RenderMatRef {
  Ref<Renderer> render;
  std::vector<Ref<Material>> srcMats;  // its own, by place; some places are empty
  DESCRIBED(RenderMatRef)
};

struct FashionMatRef {
  std::vector<RenderMatRef> renders;
  std::vector<Ref<Material>> mats;  // changed in place while fashions are switched off
  DESCRIBED(FashionMatRef)
};

}  // namespace QuvData
