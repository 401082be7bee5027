#include "alliance/InboxRefreshButton.h"

DESCRIBE(InboxRefreshButton, Component) {}
