/*
 * Describes AssetsHelper and defines its accessor for a ServerConfig pointer.
 */
#include "net/AssetsHelper.h"

DESCRIBE(AssetsHelper) {}

ServerConfig* AssetsHelper::SvConfig() { NOT_BUILT(); }
