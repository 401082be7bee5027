/*
 * Declares the plain status record described in PetPvpStatusData.cpp.
 */
#pragma once

namespace QelPet {

struct PetPvpStatusData {
  DESCRIBED(PetPvpStatusData)
};

}  // namespace QelPet
