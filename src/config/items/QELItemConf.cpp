/*
 * Describes the fields that record a limited item's purchase.
 */
#include "config/items/QELItemConf.h"

namespace Conf {

DESCRIBE(QELItemConf) { FIELDS(objectID, lastBuyTime, coolDownTime, isDirty); }

}  // namespace Conf
