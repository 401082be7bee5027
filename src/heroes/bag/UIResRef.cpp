#include "heroes/bag/UIResRef.h"

DESCRIBE(UIResRef, Component) {}
