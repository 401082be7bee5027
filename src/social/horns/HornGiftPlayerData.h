// Who answered the player's horn gift.
#pragma once

#include "alliance/guild/GuildRankData.h"
#include "net/commands/Scmd30010.h"

namespace QuvData {

struct HornGiftPlayerData : PlayerRankData {
  std::string message_id;
  std::string apply_uid;
  DESCRIBED(HornGiftPlayerData)
};

// The same as a chat message, so that the chat's cards can show him.
struct HornGiftPlayerDataMessage : protocol::s2c::Scmd30010_NewGeneralMessage {
  std::string apply_uid;
  int achieve_point = 0;

  static std::shared_ptr<HornGiftPlayerDataMessage> CopyInst(const HornGiftPlayerData& player);
  DESCRIBED(HornGiftPlayerDataMessage)
};

}  // namespace QuvData
