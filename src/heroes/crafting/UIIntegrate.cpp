#include "heroes/crafting/UIIntegrate.h"

DESCRIBE(UIIntegrate, Component) {}
