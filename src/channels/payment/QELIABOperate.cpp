/*
 * Describes the two purchase types; neither lists any fields.
 */
#include "channels/payment/QELIABOperate.h"

DESCRIBE(QELIABOperate::IRequest) {}

DESCRIBE(QELIABOperate) {}
