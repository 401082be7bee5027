/*
 * Describes the ServerType values to reflection under their own names.
 */
#include "net/requests/ZVSnsDefs.h"

DESCRIBE_ENUM(ZVSnsDefs::ServerType) { MEMBERS(Game, BattleGet, BattleSet); }
