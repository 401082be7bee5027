/*
 * Gives pet code a numbered set of battle kinds and a manager struct that reaches its two
 * companion types through nested aliases.
 */
#pragma once

namespace QelPet {

enum class PetManager_TutSk : int;
struct PetManager_MainSkillConf;

// Unknow is -10 and None is 0, so a nonzero test also accepts Unknow; compare with None and Unknow
// separately where the difference matters.
enum class EBattleSk : int {
  Unknow = -10,
  None = 0,
  Dungeon = 10,
  Pvp = 20,
  Champion = 30,
  CrossChampion = 40,
  Raid = 50
};

// The underlying type must stay int, as in the earlier declaration. With no named members, values
// of this type come from casts.
enum class PetManager_TutSk : int {};

struct PetManager {
  using TutSk = PetManager_TutSk;
  using MainSkillConf = PetManager_MainSkillConf;
  DESCRIBED(PetManager)
};

struct PetManager_MainSkillConf {
  DESCRIBED(PetManager_MainSkillConf)
};

}  // namespace QelPet
