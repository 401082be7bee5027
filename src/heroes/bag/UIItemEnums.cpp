#include "heroes/bag/UIItemEnums.h"

DESCRIBE_ENUM(UIItemEnums_EnumSk) { MEMBERS(); }

DESCRIBE(UIItemEnums) {}
