/*
 * Describes the base fields, which fieldsOf leaves out and Deserialize fills itself.
 */
#include "net/link/ZVMessage.h"

DESCRIBE(ZVMessage) { FIELDS(protocol, buffer); }
