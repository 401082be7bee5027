#include "base_ui/training/MagicCard_Train.h"

DESCRIBE_ENUM(UnavailableReason) { MEMBERS(None, NoSpace, LevelLimited); }

DESCRIBE(MagicCard_Train, Component) {}
