#include "base_ui/training/UnlockBuildingCard.h"

DESCRIBE(UnlockBuildingCard, Component) {}
