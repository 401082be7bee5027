#pragma once

#include "alliance/GuildRankData.h"
#include "net/Scmd30010.h"

namespace QuvData {

struct HornGiftPlayerData : PlayerRankData {
  DESCRIBED(HornGiftPlayerData)
};

struct HornGiftPlayerDataMessage : protocol::s2c::Scmd30010_NewGeneralMessage {
  DESCRIBED(HornGiftPlayerDataMessage)
};

}  // namespace QuvData
