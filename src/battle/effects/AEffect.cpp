#include "battle/effects/AEffect.h"

DESCRIBE(AEffect, Component) {}

DESCRIBE_ENUM(AEffect::AtkType) { MEMBERS(); }
