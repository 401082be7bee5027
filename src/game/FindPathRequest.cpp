#include "game/FindPathRequest.h"

DESCRIBE(FindPathRequest) {}
