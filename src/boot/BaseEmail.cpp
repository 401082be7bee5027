#include "boot/BaseEmail.h"

DESCRIBE(BaseEmail, Component) {}
