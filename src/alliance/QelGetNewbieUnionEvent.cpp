/*
 * Describes the newbie alliance event and its data type.
 */
#include "alliance/QelGetNewbieUnionEvent.h"

DESCRIBE(NewbieUnionData) {}

namespace QelTut {

DESCRIBE(QelGetNewbieUnionEvent, ZVSnsEvent) {}

}  // namespace QelTut
