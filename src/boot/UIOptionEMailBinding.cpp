#include "boot/UIOptionEMailBinding.h"

DESCRIBE(UIOptionEMailBinding, Component) {}
