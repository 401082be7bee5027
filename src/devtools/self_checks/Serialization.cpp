#include "devtools/self_checks/Serialization.h"

namespace ZVTest {

DESCRIBE(BindData) { FIELDS(msg); }

void BindData::beforeWriting() { NOT_BUILT(); }

void BindData::afterReading() { NOT_BUILT(); }

}  // namespace ZVTest
