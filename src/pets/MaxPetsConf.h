/*
 * Declares two plain types with no base and no link.
 */
#pragma once

namespace QelPet {

struct LocalJsonDesc {
  DESCRIBED(LocalJsonDesc)
};

struct MaxPetsConf {
  DESCRIBED(MaxPetsConf)
};

}  // namespace QelPet
