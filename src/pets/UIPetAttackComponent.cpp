/*
 * Describes the attack component and defines AttachPetAttack, which takes a node and a pet
 * configuration and is typed to return a reference to the component.
 */
#include "pets/UIPetAttackComponent.h"

namespace QelPet {

DESCRIBE(UIPetAttackComponent, Component) {}

Ref<UIPetAttackComponent> UIPetAttackComponent::AttachPetAttack(
    Node* /*object*/, const std::shared_ptr<Conf::PetConf>& /*cfg*/) {
  NOT_BUILT();
}

}  // namespace QelPet
