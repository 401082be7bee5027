#include "api/GetTopUnionsAwardsDetailEvent.h"

DESCRIBE(GetTopUnionsAwardsDetailEvent, ZVSnsEvent) {}
