/*
 * Describes the army list that PlayerData holds as reinforcements, with an IsDirty flag beside it.
 */
#include "game/PlayerCastleArmy.h"

DESCRIBE(PlayerCastleArmy) { FIELDS(militaryList, IsDirty); }

void PlayerCastleArmy::SetMilitaryList(const JsonValue& /*reply*/) { NOT_BUILT(); }

void PlayerCastleArmy::SetServerMilitaryList(const MilitaryList& /*rows*/) { NOT_BUILT(); }
