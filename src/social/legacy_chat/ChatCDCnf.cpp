/*
 * Reads chat_cd as one text; nothing here splits it.
 */
#include "social/legacy_chat/ChatCDCnf.h"

DESCRIBE(ChatCDCnf) { FIELDS(chat_cd); }
