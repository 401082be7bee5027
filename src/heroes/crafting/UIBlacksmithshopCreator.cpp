#include "heroes/crafting/UIBlacksmithshopCreator.h"

DESCRIBE(UIBlacksmithshopCreator, Component) {}
