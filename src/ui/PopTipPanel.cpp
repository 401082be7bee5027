#include "ui/PopTipPanel.h"

DESCRIBE(PopTipPanel, NewBaseUI) {}
