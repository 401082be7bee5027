#include "ui/GridExceptionSprite.h"

DESCRIBE(GridExceptionSprite) {}
