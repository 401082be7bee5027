#include "alliance/UpwardPlayerRankUI.h"

DESCRIBE(UpwardPlayerRankUI, ZVTools::ScrollItem) {}
