#include "net/ZVMessage.h"

DESCRIBE(ZVMessage) {}
