#include "ui/CustomDialogUI.h"

DESCRIBE(CustomDialogUI, QuvUIBase) {}

DESCRIBE(DialogButton, Component) {}
