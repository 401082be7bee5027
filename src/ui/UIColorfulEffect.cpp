#include "ui/UIColorfulEffect.h"

DESCRIBE(UIColorfulEffect, Component) {}

DESCRIBE(UIColorfulLabel, Component) {}
