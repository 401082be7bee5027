#include "config/assets/NormalConfigData.h"

DESCRIBE(NormalConfigData, DataAsset) {}
