/*
 * Reads what chat messages and notices carry. Some functions get the text out of a message and put
 * a keyed one into the player's language; others turn an operation number into a sentence with a
 * job, which takeJob may then write into the player's own record.
 */
#include "social/chat/ChatLine.h"

#include "alliance/guild/GuildInfoData.h"
#include "engine/time/Clock.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/Scmd30010.h"
#include "strings/L.h"
#include "ui/windows/QuvUIUtility.h"

using protocol::s2c::Scmd30010;

// A message of none of these four kinds gives an empty string.
std::string ChatLine::textOf(const Scmd30010::NewGeneralMessage& message) {
  if (const auto* line = dynamic_cast<const Scmd30010::NewWorldMessage*>(&message)) {
    return line->message_body.message;
  }
  if (const auto* line = dynamic_cast<const Scmd30010::FightDataMessage*>(&message)) {
    return line->message_body.message;
  }
  if (const auto* post = dynamic_cast<const Scmd30010::NewInviteMessage*>(&message)) {
    return post->message_body.message;
  }
  if (const auto* packet = dynamic_cast<const Scmd30010::NewRedPackMessage*>(&message)) {
    return packet->message_body.message;
  }
  return "";
}

std::string ChatLine::readable(const std::string& text, bool colored) {
  constexpr std::string_view separator = "[az]";
  const std::size_t end = text.find(separator);
  if (end == text.npos) return text;
  // The key is looked up in upper case, so iet_world_ask_1 and IET_WORLD_ASK_1 find the same text.
  // An unknown key gives back the whole input, separator included.
  const auto format = QUVLocalization::L::GetString(text::upper(text.substr(0, end)));
  const std::string name = text.substr(end + separator.size());
  if (!format) return text;
  return text::format(*format, {colored ? "[993500]" + name + "[-]" : name});
}

bool ChatLine::isOwnAlliance(const std::string& id) {
  return text::equalsIgnoringCase(id, player().GuildInfo->GuildID);
}

ChatLine::Notice ChatLine::noticeOf(int opType, const std::string& opName,
                                    const std::string& targetName) {
  struct Row {
    const char* key;
    int job;
  };
  constexpr int redPacketTaken = 110;
  static const std::map<int, Row> rows = {
      {1, {"NT_DEMOTE", 1}},          {2, {"NT_PRMOTEELDER", 2}},
      {3, {"NT_PRMOTEPRAETOR", 3}},   {4, {"NT_PRMOTECAESAR", 4}},
      {10, {"NT_JOIN", 1}},           {11, {"NT_LEFT", 1}},
      {12, {"NT_KICK", 1}},           {20, {"IET_EMPIRECHALL_DONATEREP", 0}},
      {100, {"NT_PRMOTEELDER", 100}}, {redPacketTaken, {"IET_REDPACK_COLLECT", 0}},
  };
  const auto row = rows.find(opType);
  if (row == rows.end()) return {};
  // Only 110 puts the target's name second. The other rows put a job there: 3 gives
  // NT_PRMOTEPRAETOR with opName and the name of job 3.
  const std::string second =
      opType == redPacketTaken ? targetName : QuvUIUtility::ConvertJob(row->second.job);
  return {text::format(Conf::LangMappingKeys::GetString(row->second.key), {opName, second}),
          row->second.job};
}

void ChatLine::takeJob(const Notice& notice, const std::string& targetId, int sendTime) {
  PlayerData& player = ::player();
  // The player's record was read in this run.
  const int begun = serverNow() - num::toInt(Clock::realNow());
  // Server time less running time is the start of the run: at 1000, after 300 seconds, begun is
  // 700, so a notice sent at 650 changes nothing. Job 0 leaves the present job alone.
  if (notice.job && targetId == player.GUID && sendTime >= begun) {
    player.GuildInfo->Job = notice.job;
  }
}
