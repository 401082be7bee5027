#include "net/ReconnectViewUI.h"

DESCRIBE(ReconnectViewUI, Component) {}
