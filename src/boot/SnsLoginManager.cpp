#include "boot/SnsLoginManager.h"

DESCRIBE(SnsLoginManager, Component) {}

DESCRIBE(SnsPortFriendsEvent, ZVSnsEvent) {}

DESCRIBE(SnsPortLoginEvent, ZVSnsEvent) {}
