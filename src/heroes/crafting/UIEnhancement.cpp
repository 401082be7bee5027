#include "heroes/crafting/UIEnhancement.h"

DESCRIBE(UIEnhancement, Component) {}
