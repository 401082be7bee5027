/*
 * Describes the settings by name, which is how ZVChatProxy finds them.
 */
#include "net/link/ZVChatDefs.h"

namespace ZVChat {

DESCRIBE(ZVChatDefs) { FIELDS(REQUEST_SERVER, REQUEST_PORT, GAME_SERVER, GAME_PORT, usedPackSize); }

}  // namespace ZVChat
