#include "game/CardFadeEffect.h"

DESCRIBE(CardFadeEffect, Component) {}

DESCRIBE(CardFlyEffect, Component) {}
