#include "battle/units/Hero.h"

DESCRIBE(Hero, Army, Gof::IQelObserver) {}

DESCRIBE_ENUM(Hero::NewStateSk) { MEMBERS(); }

DESCRIBE(Hero_ISlave) {}
