#include "channels/ShareSDKUIRoot.h"

DESCRIBE(ShareSDKShareBtn, Component) {}

DESCRIBE(ShareSDKUIRoot, Component) {}
