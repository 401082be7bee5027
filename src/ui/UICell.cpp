#include "ui/UICell.h"

DESCRIBE(UICell, Component) {}
