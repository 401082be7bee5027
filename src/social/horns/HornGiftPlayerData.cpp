#include "social/horns/HornGiftPlayerData.h"

namespace QuvData {

DESCRIBE(HornGiftPlayerData, PlayerRankData) { FIELDS(message_id, apply_uid); }

DESCRIBE(HornGiftPlayerDataMessage, protocol::s2c::Scmd30010_NewGeneralMessage) {
  FIELDS(apply_uid, achieve_point);
}

std::shared_ptr<HornGiftPlayerDataMessage> HornGiftPlayerDataMessage::CopyInst(
    const HornGiftPlayerData& /*player*/) {
  NOT_BUILT();
}

}  // namespace QuvData
