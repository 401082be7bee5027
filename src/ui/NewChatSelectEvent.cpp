/*
 * Describes two chat events, neither of which adds a described field to NewBaseEvent.
 */
#include "ui/NewChatSelectEvent.h"

DESCRIBE(NewChatOperateEvent, NewBaseEvent) {}

DESCRIBE(NewChatSelectEvent, NewBaseEvent) {}
