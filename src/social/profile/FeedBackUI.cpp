#include "social/profile/FeedBackUI.h"

DESCRIBE(FeedBackInfo, Component) {}

DESCRIBE(FeedBackUI, Component) {}
