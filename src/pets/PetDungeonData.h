/*
 * Declares four dungeon record types that share no base, so one cannot stand in for another.
 */
#pragma once

namespace QelPet {

struct PetDungeonData {
  DESCRIBED(PetDungeonData)
};

struct PetSingleMapOpenStatus {
  DESCRIBED(PetSingleMapOpenStatus)
};

struct SetSingleDungeonData {
  DESCRIBED(SetSingleDungeonData)
};

struct SinglePetDungeonData {
  DESCRIBED(SinglePetDungeonData)
};

}  // namespace QelPet
