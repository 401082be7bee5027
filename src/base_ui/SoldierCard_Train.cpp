#include "base_ui/SoldierCard_Train.h"

DESCRIBE(SoldierCard_Train, Component) {}

DESCRIBE_ENUM(SoldierCard_Train::UnavailableReason) { MEMBERS(); }
