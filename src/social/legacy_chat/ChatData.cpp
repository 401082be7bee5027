/*
 * Names the two fields, module and time, that are read.
 */
#include "social/legacy_chat/ChatData.h"

DESCRIBE(ChatData) { FIELDS(module, time); }
