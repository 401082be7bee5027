#include "social/horns/HornGiftPlayerData.h"

namespace QuvData {

DESCRIBE(HornGiftPlayerData, PlayerRankData) {}

DESCRIBE(HornGiftPlayerDataMessage, protocol::s2c::Scmd30010_NewGeneralMessage) {}

}  // namespace QuvData
