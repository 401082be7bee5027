#include "social/alliance_social/InvitationCodeUI.h"

DESCRIBE(InvitationCodeUI, QuvUIBase) {}
