#include "heroes/screens/HeroUI.h"

DESCRIBE(HeroUI, QuvUIBase, ZVTools::IEventMessage) {}
