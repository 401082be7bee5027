#include "boot/LoginMode.h"

DESCRIBE(LoginMode, Component) {}
