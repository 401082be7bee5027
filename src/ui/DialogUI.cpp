#include "ui/DialogUI.h"

DESCRIBE(DialogUI, QuvUIBase) {}

DESCRIBE(DialogUI::deResult) {}

DESCRIBE(DialogUI::deSubmit) {}
