#include "social/alliance_social/InvitePlayerCardUI.h"

DESCRIBE(InvitePlayerCardUI, EmpireDetailCardUI) {}

DESCRIBE(InvitePlayerData) {}
