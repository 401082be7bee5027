/*
 * Lists the fields by which a battle's outcome is stored.
 */
#include "battle_session/replay/BattleResult.h"

DESCRIBE(BattleResult) { FIELDS(star, damageRatio); }
