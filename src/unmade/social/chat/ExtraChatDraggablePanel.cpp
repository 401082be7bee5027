/*
 * Registers three scroll panels as parts, without behaviour of its own.
 */
#include "unmade/social/chat/ExtraChatDraggablePanel.h"

#include "engine/widgets/ScrollPanel.h"

DESCRIBE(ExtraChatDraggablePanel, Component) { PARTS(GuildPanel, WorldPanel, RecruitPanel); }
