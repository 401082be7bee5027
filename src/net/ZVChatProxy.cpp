#include "net/ZVChatProxy.h"

DESCRIBE(ZVChatProxy) {}
