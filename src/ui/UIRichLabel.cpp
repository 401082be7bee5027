#include "ui/UIRichLabel.h"

DESCRIBE(UIRichLabel, Component) {}
