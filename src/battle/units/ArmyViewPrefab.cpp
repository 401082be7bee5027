#include "battle/units/ArmyViewPrefab.h"

DESCRIBE(ArmyViewPrefab, Component) { PARTS(ArmyAvatar); }

void ArmyViewPrefab::init(int /*id*/) { NOT_BUILT(); }

void ArmyViewPrefab::Clear() { NOT_BUILT(); }
