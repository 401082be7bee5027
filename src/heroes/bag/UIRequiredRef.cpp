#include "heroes/bag/UIRequiredRef.h"

DESCRIBE(UIRequiredRef, Component) {}
