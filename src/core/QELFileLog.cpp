#include "core/QELFileLog.h"

DESCRIBE(QELFileLog, Component) {}
