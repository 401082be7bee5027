#include "boot/VersionCheckEx.h"

DESCRIBE(VersionCheckEx, Component) {}

DESCRIBE(VersionCheckEx_GatewayRef) {}
