#include "heroes/crafting/UIBrokenRef.h"

DESCRIBE(UIBrokenRef, Component) {}
