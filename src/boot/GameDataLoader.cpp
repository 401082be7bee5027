#include "boot/GameDataLoader.h"

DESCRIBE(GameDataLoader, DataAsset) {}

DESCRIBE(GameDataLoader::RequestGameDataVersionEvent, CommonSnsEvent) {}
