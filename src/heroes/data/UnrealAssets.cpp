#include "heroes/data/UnrealAssets.h"

DESCRIBE(UnrealAssets, DataAsset) {}
