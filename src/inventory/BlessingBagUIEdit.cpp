#include "inventory/BlessingBagUIEdit.h"

DESCRIBE(BlessingBagUIEdit) {}

DESCRIBE(BlessingBagUIEdit::BlessingUIEditData) {}
