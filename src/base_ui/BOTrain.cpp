/*
 * Describes three buttons that differ only in their own OnClick; everything else comes from
 * BuildingOperate.
 */
#include "base_ui/BOTrain.h"

DESCRIBE(BOTrain, BuildingOperate) { HANDLERS(OnClick); }

void BOTrain::OnClick() { NOT_BUILT(); }

DESCRIBE(BOMagicTrain, BuildingOperate) { HANDLERS(OnClick); }

void BOMagicTrain::OnClick() { NOT_BUILT(); }

DESCRIBE(BOResearch, BuildingOperate) { HANDLERS(OnClick); }

void BOResearch::OnClick() { NOT_BUILT(); }
