/*
 * Describes the help item and the status data that holds such items.
 */
#include "alliance/UnionHelpStatusData.h"

namespace QelTut {

DESCRIBE(HelpItemData) {}

DESCRIBE(UnionHelpStatusData) {}

}  // namespace QelTut
