#include "base_ui/training/MagicCard_Complete.h"

DESCRIBE(MagicCard_Complete, Component) {}
