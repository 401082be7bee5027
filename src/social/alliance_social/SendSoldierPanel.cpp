#include "social/alliance_social/SendSoldierPanel.h"

DESCRIBE(SendSoldierPanel, Component) {}
