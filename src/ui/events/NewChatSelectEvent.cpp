/*
 * Describes the two chat events, which add no fields.
 */
#include "ui/events/NewChatSelectEvent.h"

DESCRIBE(NewChatOperateEvent, NewBaseEvent) {}

DESCRIBE(NewChatSelectEvent, NewBaseEvent) {}
