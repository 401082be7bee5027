/*
 * Describes the two fields that commands inherit, protocol and buffer.
 */
#include "net/ZVMessage.h"

DESCRIBE(ZVMessage) { FIELDS(protocol, buffer); }
