#include "social/chat/ChatLine.h"

#include "alliance/GuildInfoData.h"
#include "game/PlayerData.h"
#include "game/PlayerManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/Scmd30010.h"

using protocol::s2c::Scmd30010;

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
  // Other players write the key: it chooses among the texts of horns only.
  const std::string key = text::upper(text.substr(0, end));
  const bool known = key.starts_with("IET_PROVOKE_") || key.starts_with("IET_WORLD_");
  const std::string format = known ? Conf::LangMappingKeys::GetString(key) : "";
  const std::string name = text.substr(end + separator.size());
  if (format.empty()) return text;
  return text::format(format, {colored ? "[993500]" + name + "[-]" : name});
}

bool ChatLine::isOwnAlliance(const std::string& id) {
  return text::equalsIgnoringCase(id, PlayerManager::instance()->Player->GuildInfo->GuildID);
}
