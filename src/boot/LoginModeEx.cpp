#include "boot/LoginModeEx.h"

DESCRIBE(LoginModeEx, Component) {}
