#include "game/HornGiftApplyConf.h"

DESCRIBE(SaveDataManager_HornGiftApplyConf) {}
