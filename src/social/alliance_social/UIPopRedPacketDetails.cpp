#include "social/alliance_social/UIPopRedPacketDetails.h"

DESCRIBE(UIPopRedPacketDetails, Component) {}
