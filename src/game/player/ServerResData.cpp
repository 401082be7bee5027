#include "game/player/ServerResData.h"

DESCRIBE(ServerResData) { FIELDS(gem, oil, iron, gold, arena_coin, pet_coin); }
