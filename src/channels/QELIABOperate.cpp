/*
 * Describes the operation type and its request, reached through the alias IRequest.
 */
#include "channels/QELIABOperate.h"

DESCRIBE(QELIABOperate::IRequest) {}

DESCRIBE(QELIABOperate) {}
