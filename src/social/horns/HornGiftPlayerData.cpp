/*
 * Describes the fields of an applicant and of his chat message form, and turns the first into the
 * second.
 */
#include "social/horns/HornGiftPlayerData.h"

namespace QuvData {

DESCRIBE(HornGiftPlayerData, PlayerRankData) { FIELDS(message_id, apply_uid); }

DESCRIBE(HornGiftPlayerDataMessage, protocol::s2c::Scmd30010_NewGeneralMessage) {
  FIELDS(apply_uid, achieve_point);
}

std::shared_ptr<HornGiftPlayerDataMessage> HornGiftPlayerDataMessage::CopyInst(
    const HornGiftPlayerData& player) {
  const auto message = std::make_shared<HornGiftPlayerDataMessage>();
  // A player without a GuildID gets an empty union_id, as the message field is a plain string.
  message->union_info.union_id = player.GuildID.value_or("");
  message->union_info.union_name = player.GuildName;
  message->union_info.union_flag = player.BannerId;
  message->player_info.uid = message->apply_uid = player.apply_uid;
  message->player_info.nickname = player.NickName;
  message->player_info.avatar = player.PlayerAvatar;
  message->player_info.avatar_frame = player.PlayerAvatarFrame;
  message->player_info.curr_upward_level = player.upward_level;
  // The id of the gift, not of a chat line; SendHornManager sends it back with apply_uid to accept
  // him.
  message->id = player.message_id;
  message->achieve_point = player.ReputationPoint;
  return message;
}

}  // namespace QuvData
