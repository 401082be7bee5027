#include "ui/PrefabAssets.h"

DESCRIBE(PrefabAssets, DataAsset) {}

DESCRIBE(PrefabAssets::AtlasFont) {}

DESCRIBE(PrefabAssets::EWarPfbs) {}
