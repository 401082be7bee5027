// What stands in a message of the chat.
#pragma once

namespace protocol::s2c {
struct Scmd30010_NewGeneralMessage;
}  // namespace protocol::s2c

namespace ChatLine {

std::string textOf(const protocol::s2c::Scmd30010_NewGeneralMessage& message);

// Some horns carry the key of a text and a name, "IET_WORLD_ASK_1[az]Julia": each player reads them
// in his own language. Any other text stays as it is. The name is coloured on request.
std::string readable(const std::string& text, bool colored = false);

// Whatever the case of its id.
bool isOwnAlliance(const std::string& id);

// What has happened to a member, by the number that notices carry.
struct Notice {
  std::string text;  // empty for an unknown number
  int job = 0;       // that the member has now; 0: no other one
};
Notice noticeOf(int opType, const std::string& opName, const std::string& targetName);
// The player's own job follows a notice about him, unless it is an old one from a history.
void takeJob(const Notice& notice, const std::string& targetId, int sendTime);

}  // namespace ChatLine
