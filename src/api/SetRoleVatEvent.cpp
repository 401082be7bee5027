#include "api/SetRoleVatEvent.h"

DESCRIBE(SetRoleVatEvent, ZVSnsEvent) {}
