#include "social/alliance_social/UIPopOpenRedPacket.h"

DESCRIBE(UIPopOpenRedPacket, Component) {}
