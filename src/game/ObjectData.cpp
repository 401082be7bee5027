/*
 * Describes a placed object and looks up the level of its wall rune. The rune is not stored with
 * the object; it is fetched from the rune manager on each call.
 */
#include "game/ObjectData.h"

#include "base/WallRuneData.h"
#include "base/WallRuneManager.h"
#include "core/ServerNameAttribute.h"
#include "game/QELObjectID.h"

DESCRIBE(ObjectData) {
  FIELDS(uniqueID, objectID, level, leftTopPos);
  // Ties a member to the name it has on the server: uniqueID is build_id there. level has no mark
  // of its own.
  MARK(uniqueID, ServerNameAttribute{"build_id"});
  MARK(objectID, ServerNameAttribute{"build_type"});
  MARK(leftTopPos, ServerNameAttribute{"position"});
}

int ObjectData::rune_level() const {
  // Leaves before the rune manager is touched, so for other objects it need not exist yet.
  if (objectID != BID_Wall) return 0;
  const auto rune = QuvData::WallRuneManager::Instance()->GetWallRune(uniqueID, true);
  // A wall for which no rune is found also gives 0, so the result alone does not tell it from an
  // object that is no wall.
  return rune ? rune->rune_level : 0;
}
