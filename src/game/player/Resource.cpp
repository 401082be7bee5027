/*
 * Describes the members of Resource; a new one must be added here too.
 */
#include "game/player/Resource.h"

DESCRIBE_ENUM(Resource) {
  MEMBERS(RESOURCE_Gold, RESOURCE_Food, RESOURCE_Diamond, RESOURCE_WarPoints, RESOURCE_Honor,
          RESOURCE_Iron, RESOURCE_Cash, RESOURCE_Wonder_Gold, RESOURCE_Wonder_Silver,
          RESOURCE_Arena_Coin);
}
