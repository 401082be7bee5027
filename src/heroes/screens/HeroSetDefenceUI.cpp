#include "heroes/screens/HeroSetDefenceUI.h"

DESCRIBE(HeroIconInDefence, Component) {}

DESCRIBE(HeroSetDefenceUI, QuvUIBase) {}
