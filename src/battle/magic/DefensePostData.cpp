#include "battle/magic/DefensePostData.h"

DESCRIBE(DefensePostData, BuildingData) {}
