#include "social/alliance_social/SendSelectSoldier.h"

DESCRIBE(SendSelectSoldier, Component) {}
