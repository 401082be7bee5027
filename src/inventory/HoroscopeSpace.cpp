/*
 * Adds two backgrounds, UnlockBG and LockBG, to the description of BlessEquipmentSpace.
 */
#include "inventory/HoroscopeSpace.h"

DESCRIBE(HoroscopeSpace, BlessEquipmentSpace) { PARTS(UnlockBG, LockBG); }

// Hides the init(int) of BlessEquipmentSpace, which is not virtual; that one needs a qualified
// call on a HoroscopeSpace.
void HoroscopeSpace::init(int /*i*/, bool /*isUnlock*/) { NOT_BUILT(); }
