/*
 * Describes three buttons that list no parts, only an OnClick handler each. None defines an Init,
 * so they inherit the one of BuildingOperate.
 */
#include "base_ui/BOSetDefence.h"

DESCRIBE(BOCall, BuildingOperate) { HANDLERS(OnClick); }

void BOCall::OnClick() { NOT_BUILT(); }

DESCRIBE(BOSetDefence, BuildingOperate) { HANDLERS(OnClick); }

void BOSetDefence::OnClick() { NOT_BUILT(); }

DESCRIBE(BOCancelDefence, BuildingOperate) { HANDLERS(OnClick); }

void BOCancelDefence::OnClick() { NOT_BUILT(); }
