// Templates of pets that are tried out before they are in a bundle.
#pragma once

#include "engine/object/Component.h"

class Clip;
class Material;

namespace QelPet {
class UIQelPet;
}  // namespace QelPet

namespace QelPet {

class LocalPetPrefabs : public Component {
 public:
  std::vector<Ref<UIQelPet>> pets;
  std::vector<Ref<Material>> mats;
  std::vector<Ref<Node>> uis, effects;
  std::vector<Ref<Clip>> clips;

  void onWake() override;
  void onDestroy() override;
  static Ref<UIQelPet> GetPrefabs(int pid);
  static Ref<Material> GetMatPrefab(const std::string& mtName);
  static Ref<Node> GetUIPrefab(const std::string& uiName);
  static Ref<Node> GetEffectPrefab(const std::string& ename);
  static Ref<Clip> GetAnimClip(const std::string& aname);
  DESCRIBED(LocalPetPrefabs)
};

}  // namespace QelPet
