#include "social/horns/GlobalTimerManager.h"

DESCRIBE(GlobalTimerManager, Component) {}
