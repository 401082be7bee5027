#include "ui/UITitleHelper.h"

DESCRIBE(UITitleHelper, Component) {}
