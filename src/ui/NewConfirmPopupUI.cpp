#include "ui/NewConfirmPopupUI.h"

DESCRIBE(NewConfirmPopupUI, Component) {}
