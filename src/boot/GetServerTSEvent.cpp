#include "boot/GetServerTSEvent.h"

DESCRIBE(GetServerTSEvent, ZVSnsEvent) {}
