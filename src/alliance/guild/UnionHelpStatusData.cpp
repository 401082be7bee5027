/*
 * Lists the fields of the help records by their names.
 */
#include "alliance/guild/UnionHelpStatusData.h"

namespace QelTut {

DESCRIBE(HelpItemData) { FIELDS(buildID, lastRequestTime, currentRequestTime); }

DESCRIBE(UnionHelpStatusData) { FIELDS(items); }

}  // namespace QelTut
