#include "ui/OptionUI.h"

DESCRIBE(OptionUI, QuvUIBase) {}

DESCRIBE(SelectLanguage, Component) {}
