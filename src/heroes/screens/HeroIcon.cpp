#include "heroes/screens/HeroIcon.h"

DESCRIBE_ENUM(HeroIcon_EmClickType) { MEMBERS(); }

DESCRIBE(HeroIcon, Component) {}

DESCRIBE(HeroIcon_IFollowVerify) {}
