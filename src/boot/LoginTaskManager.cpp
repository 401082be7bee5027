#include "boot/LoginTaskManager.h"

DESCRIBE(LoginTaskManager, Component) {}
