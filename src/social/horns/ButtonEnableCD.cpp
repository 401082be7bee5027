#include "social/horns/ButtonEnableCD.h"

DESCRIBE(ButtonEnableCD, Component) {}
