#include "social/profile/FriendUI.h"

DESCRIBE(FriendUI, Component) {}
