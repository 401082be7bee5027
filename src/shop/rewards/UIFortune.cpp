#include "shop/rewards/UIFortune.h"

DESCRIBE(UIFortune, Component) {}

DESCRIBE_ENUM(UIFortune::FStatus) { MEMBERS(); }
