#include "boot/LoginTask.h"

DESCRIBE(LoginTask) {}
