/*
 * Names the one constant that each view takes.
 */
#include "config/shop/OpenWTipCnf.h"

DESCRIBE(OpenWTipCnf) { FIELDS(open_world_tip); }

DESCRIBE(OpenRTipCnf) { FIELDS(open_recruit_tip); }
