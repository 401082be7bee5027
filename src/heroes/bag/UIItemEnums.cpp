/*
 * Gives the loading steps and their holder to the type descriptions.
 */
#include "heroes/bag/UIItemEnums.h"

DESCRIBE_ENUM(UIItemEnums_EnumSk) { MEMBERS(None, Init, RearrangeItems, Loading, Ready, Done); }

DESCRIBE(UIItemEnums) {}
