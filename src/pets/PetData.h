/*
 * Declares the battle-side pet types and their enums. The enums live at namespace level and are
 * aliased inside PetData, so both spellings name one type.
 */
#pragma once

#include "battle/units/Hero.h"
#include "game/AvatarData.h"

namespace QelPet {

// Fixing the underlying type here lets the enums be used by value before their members are listed.
// The full definitions must repeat the same type.
enum class PetData_BattleMode : int;
enum class PetData_NotifyStatus : int;
enum class PetData_PetRoleSk : int;

// The explicit numbers keep each value stable if the names are reordered.
enum class PetData_BattleMode : int { None = 0, Standby = 1, Battle = 2, Skill = 3, Destroy = 4 };

enum class PetData_NotifyStatus : int {};

enum class PetData_PetRoleSk : int { None = 0, Normal = 1, Puppet = 2, GodOfWar = 3, Defense = 4 };

struct IBloodSacrifice {
  // Allows an implementation to be destroyed through this interface.
  virtual ~IBloodSacrifice() = default;
  DESCRIBED(IBloodSacrifice)
};

struct PetData : AvatarData, Hero_ISlave {
  using BattleMode = PetData_BattleMode;
  using NotifyStatus = PetData_NotifyStatus;
  using PetRoleSk = PetData_PetRoleSk;
  DESCRIBED(PetData)
};

struct PetDummyData {
  enum class DummySk : int {};
  DESCRIBED(PetDummyData)
};

struct RuntimePetData {
  DESCRIBED(RuntimePetData)
};

}  // namespace QelPet
