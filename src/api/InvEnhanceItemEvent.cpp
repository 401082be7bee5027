#include "api/InvEnhanceItemEvent.h"

DESCRIBE(InvClearDecomposedCDEvent, ZVSnsEvent) {}

DESCRIBE(InvCompoundItemEvent, ZVSnsEvent) {}

DESCRIBE(InvCompoundItemEvent_IntegrateData) {}

DESCRIBE(InvDecomposedItemsEvent, ZVSnsEvent) {}

DESCRIBE(InvDecomposedItemsEvent_CodeInfo) {}

DESCRIBE(InvDecomposedItemsEvent_DecomposedData) {}

DESCRIBE(InvEnhanceItemEvent, ZVSnsEvent) {}

DESCRIBE(InvEnhanceItemEvent_EnhanceData) {}

DESCRIBE(InvRefineItemsEvent, ZVSnsEvent) {}

DESCRIBE(InvSacrificeItemsEvent, ZVSnsEvent) {}
