#include "heroes/screens/HeroInfoUI.h"

DESCRIBE(HeroInfoUI, Component) {}
