#include "heroes/bag/UIResouceRef.h"

DESCRIBE(UIResouceRef, Component) {}
