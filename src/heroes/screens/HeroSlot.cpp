#include "heroes/screens/HeroSlot.h"

DESCRIBE(HeroSlot, Component) {}
