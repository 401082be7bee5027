// How a pet fights. Not the numbers of ArmyType.
#pragma once

namespace Conf {

enum class PetProfessionType : int { None = 0, AT_Ground = 1, AT_Air = 2, AT_Shooter = 3 };

}  // namespace Conf
