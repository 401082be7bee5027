#include "inventory/HoroscopeUIRoot.h"

DESCRIBE(HoroscopeUIRoot, NewBaseUI) {}

DESCRIBE_ENUM(HoroscopeUIRoot::ModelType) { MEMBERS(); }

DESCRIBE(HoroscopeUIRoot_ArmyIgnoreConf) {}
