#include "heroes/screens/HeroDefensePostUI.h"

DESCRIBE(HeroDefensePostUI, QuvUIBase) {}

DESCRIBE(HeroIconInDefensePost, Component) {}
