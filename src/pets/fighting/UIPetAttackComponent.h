// Marks an attack as that of a pet, with the pet's table row.
#pragma once

#include "engine/object/Component.h"

namespace Conf {
struct PetConf;
}  // namespace Conf

namespace QelPet {

class UIPetAttackComponent : public Component {
 public:
  static Ref<UIPetAttackComponent> AttachPetAttack(Node* object,
                                                   const std::shared_ptr<Conf::PetConf>& cfg);
  const std::shared_ptr<Conf::PetConf>& Conf() const { return mCfg; }

 private:
  std::shared_ptr<::Conf::PetConf> mCfg;
  DESCRIBED(UIPetAttackComponent)
};

}  // namespace QelPet
