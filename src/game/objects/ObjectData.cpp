/*
 * Ties the record's fields to the names the server uses, and looks up the rune level of a wall on
 * demand instead of storing it.
 */
#include "game/objects/ObjectData.h"

#include "base/walls_and_items/WallRuneData.h"
#include "base/walls_and_items/WallRuneManager.h"
#include "core/json/ServerNameAttribute.h"
#include "game/objects/QELObjectID.h"

DESCRIBE(ObjectData) {
  FIELDS(uniqueID, objectID, level, leftTopPos);
  MARK(uniqueID, ServerNameAttribute{"build_id"});
  MARK(objectID, ServerNameAttribute{"build_type"});
  MARK(leftTopPos, ServerNameAttribute{"position"});
}

int ObjectData::rune_level() const {
  if (objectID != BID_Wall) return 0;
  const auto rune = QuvData::WallRuneManager::Instance()->GetWallRune(uniqueID, true);
  // A wall for which no rune is found gives 0 as well.
  return rune ? rune->rune_level : 0;
}
