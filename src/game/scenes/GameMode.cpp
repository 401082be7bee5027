/*
 * Registers the names of the game modes, in the order of their values.
 */
#include "game/scenes/GameMode.h"

#include "engine/reflect/Type.h"

DESCRIBE_ENUM(GameMode) {
  MEMBERS(MODE_Build, MODE_Battle, MODE_PVP_Battle, MODE_Friend, MODE_Replay, Mode_Challenge,
          Mode_CustomMap, Mode_Wonder, Mode_PetDungeon, Mode_PetPvp, Mode_PetReplay);
}
