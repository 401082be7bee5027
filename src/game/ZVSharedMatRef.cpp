#include "game/ZVSharedMatRef.h"

DESCRIBE(ZVSharedMatRef) {}
