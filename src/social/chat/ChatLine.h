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

// Report, block and visit: the player's own alliance, whatever the case of its id.
bool isOwnAlliance(const std::string& id);

}  // namespace ChatLine
