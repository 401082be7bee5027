/*
 * Prepares a bag space through the base class and shows the background for either unlocked or
 * locked.
 */
#include "inventory/blessing_equipment/HoroscopeSpace.h"

#include "engine/object/Node.h"
#include "inventory/blessing_equipment/HoroscopeItem.h"

DESCRIBE(HoroscopeSpace, BlessEquipmentSpace) { PARTS(UnlockBG, LockBG); }

void HoroscopeSpace::init(int i, bool isUnlock) {
  init(i);
  UnlockBG->active(isUnlock);
  LockBG->active(!isUnlock);
}
