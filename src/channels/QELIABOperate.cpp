#include "channels/QELIABOperate.h"

DESCRIBE(QELIABOperate) {}

DESCRIBE(QELIABOperate_IRequest) {}
