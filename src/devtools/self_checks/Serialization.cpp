/*
 * Both steps log msg, so that their order around a write and a read can be followed.
 */
#include "devtools/self_checks/Serialization.h"

namespace ZVTest {

DESCRIBE(BindData, RecordSteps) { FIELDS(msg); }

void BindData::beforeWriting() { Log::error("beforeWriting...{}", msg); }

void BindData::afterReading() { Log::error("afterReading...{}", msg); }

}  // namespace ZVTest
