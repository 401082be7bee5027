/*
 * Describes the fields of a boost and marks three with the names that server data uses.
 */
#include "game/objects/AccelerateData.h"

#include "core/json/ServerNameAttribute.h"

namespace Conf {

DESCRIBE(AccelerateData) {
  FIELDS(toGuid, startTime, endTime, type, factor);
  MARK(toGuid, ServerNameAttribute{"acc_id"});
  MARK(startTime, ServerNameAttribute{"start_time"});
  MARK(endTime, ServerNameAttribute{"end_time"});
}

}  // namespace Conf
