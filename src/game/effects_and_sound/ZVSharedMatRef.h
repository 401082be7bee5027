// A material that several parts of a building share, with the one that they take while the building
// is selected.
#pragma once

class Material;
class Renderer;

struct ZVSharedMatRef {
  Ref<Material> orginalMat, dstMat;
  std::vector<Ref<Renderer>> renderers;

  bool AddRenderer(Renderer* renderer);  // false when it has another material, or is known
  bool RemoveRenderer(Renderer* renderer);
  void SetMats(const Ref<Material>& material, const std::string& shaderName);
  void SetOrginalMats(const std::string& shaderName) { SetMats(orginalMat, shaderName); }
  void SetSelectedMats(const std::string& shaderName) { SetMats(dstMat, shaderName); }
  DESCRIBED(ZVSharedMatRef)
};
