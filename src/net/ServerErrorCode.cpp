/*
 * Provides the enum description for ServerErrorCode through an argument-free MEMBERS().
 */
#include "net/ServerErrorCode.h"

DESCRIBE_ENUM(ServerErrorCode) { MEMBERS(); }
