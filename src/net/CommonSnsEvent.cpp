#include "net/CommonSnsEvent.h"

DESCRIBE(CommonSnsEvent, ZVSnsEvent) {}
