/*
 * Declares the relative damage record as a plain struct with no base type.
 */
#pragma once

namespace QelPet {

struct RelativeDamageData {
  DESCRIBED(RelativeDamageData)
};

}  // namespace QelPet
