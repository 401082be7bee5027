#include "game/ObjectData.h"

#include "core/ServerNameAttribute.h"

DESCRIBE(ObjectData) {
  FIELDS(uniqueID, objectID, level, leftTopPos);
  MARK(uniqueID, ServerNameAttribute{"build_id"});
  MARK(objectID, ServerNameAttribute{"build_type"});
  MARK(leftTopPos, ServerNameAttribute{"position"});
}

int ObjectData::rune_level() const { NOT_BUILT(); }
