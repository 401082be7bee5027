/*
 * Declares the record that pairs a skill target's uid with its skRnd value.
 */
#pragma once

namespace QelPet {

struct PetSkillTargetData {
  DESCRIBED(PetSkillTargetData)
};

}  // namespace QelPet
