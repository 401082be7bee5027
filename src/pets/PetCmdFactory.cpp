/*
 * Defines the factory whose NewSkillCmd signature turns a skill id, shared pet data and a target
 * into a command held through its APetSkillCmd base.
 */
#include "pets/PetCmdFactory.h"

namespace QelPet {

DESCRIBE(PetCmdFactory) {}

PetCmdFactory::PetCmdFactory() { NOT_BUILT(); }

// The command comes back with shared ownership, while target is a raw pointer that conveys none.
std::shared_ptr<APetSkillCmd> PetCmdFactory::NewSkillCmd(const std::string& /*skillId*/,
                                                         const std::shared_ptr<PetData>& /*data*/,
                                                         QELObject* /*target*/) {
  NOT_BUILT();
}

}  // namespace QelPet
