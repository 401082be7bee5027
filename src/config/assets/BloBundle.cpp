/*
 * Makes the fields of both records known by their names.
 */
#include "config/assets/BloBundle.h"

DESCRIBE(BloBundle, DataAsset) { FIELDS(a); }

DESCRIBE(BloPacker, DataAsset) { FIELDS(a, b); }
