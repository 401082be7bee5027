#include "social/alliance_social/InvitationPanel.h"

DESCRIBE(INvitationMessageProxy, Component) {}

DESCRIBE(InvitationPanel, QuvUIBase) {}
