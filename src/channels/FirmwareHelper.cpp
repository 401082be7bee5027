#include "channels/FirmwareHelper.h"

DESCRIBE(FirmwareHelper) {}
