// How a decoy appears, stays and goes: its animation moves these values, which go to its materials.
#pragma once

#include "engine/object/Component.h"

class Material;

namespace QelPet {

class PetMaterialHelper : public Component {
 public:
  int mode = 0;
  float alpha = 1, force = 0;

  void onStart() override;
  void onFrame() override;
  void SetDummyMaterials();
  void SetDummyStartEffect();
  void SetDummyNormalEffect();
  void SetDummyDeadEffect();
  void PlayDummyEftAnim(const std::string& clip, bool loop);

 private:
  int mLastMode = 0;
  bool mIsDummy = false;
  std::vector<Ref<Material>> mCfxMats;
  DESCRIBED(PetMaterialHelper)
};

}  // namespace QelPet
