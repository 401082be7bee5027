/*
 * Puts a pet's row on a node; a mark already there is used again and its row replaced.
 */
#include "pets/fighting/UIPetAttackComponent.h"

#include "engine/object/Node.h"

namespace QelPet {

DESCRIBE(UIPetAttackComponent, Component) {}

Ref<UIPetAttackComponent> UIPetAttackComponent::AttachPetAttack(
    Node* object, const std::shared_ptr<::Conf::PetConf>& cfg) {
  if (!object || !cfg) return nullptr;
  auto* const mark = object->getOrAdd<UIPetAttackComponent>();
  mark->mCfg = cfg;
  return mark;
}

}  // namespace QelPet
