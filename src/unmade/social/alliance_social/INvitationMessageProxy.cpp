/*
 * Passes a change of the input on to the panel's node as the message updateInputInfo.
 */
#include "unmade/social/alliance_social/INvitationMessageProxy.h"

#include "engine/object/Node.h"

DESCRIBE(INvitationMessageProxy, Component) {
  PARTS(panel);
  HANDLERS(OnInputChanged);
}

void INvitationMessageProxy::OnInputChanged() { panel->send("updateInputInfo"); }
