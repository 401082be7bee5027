#include "alliance/UILadderController.h"

DESCRIBE(UILadderController, Component) {}
