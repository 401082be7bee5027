#include "net/RefSocket.h"

DESCRIBE(RefSocket) {}
