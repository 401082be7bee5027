#include "ui/PopupTips.h"

DESCRIBE(PopupTips, Component) {}
