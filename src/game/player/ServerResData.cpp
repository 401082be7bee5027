#include "game/player/ServerResData.h"

#include "core/json/ServerNameAttribute.h"

DESCRIBE(ServerResData) {
  FIELDS(gem, oil, iron, gold, arena_coin, pet_coin);
  // A truth is no amount, though it reads as the number 1.
  const VqJson::IgnoreNullAttribute truth{"true"};
  MARK(gem, truth);
  MARK(oil, truth);
  MARK(iron, truth);
  MARK(gold, truth);
  MARK(arena_coin, truth);
  MARK(pet_coin, truth);
}
