/*
 * Names the fields of the timing records; the codecs find them through these descriptions.
 */
#include "devtools/self_checks/TestJson.h"

namespace SkrelFramework {

DESCRIBE(TestJson) { FIELDS(name, age, aid); }

DESCRIBE(TestJsonEx) { FIELDS(jsons); }

DESCRIBE(ClsNum) { FIELDS(nums); }

}  // namespace SkrelFramework
