/*
 * Registers z_player_exp as a described field of five messages, each derived from the message that
 * it extends by this one number.
 */
#include "unmade/net/commands/GeneralMessageNew.h"

namespace protocol::s2c {

DESCRIBE(GeneralMessageNew, GeneralMessage) { FIELDS(z_player_exp); }
DESCRIBE(Scmd11150New, Scmd11150) { FIELDS(z_player_exp); }
DESCRIBE(Scmd11151New, Scmd11151) { FIELDS(z_player_exp); }
DESCRIBE(Scmd11152New, Scmd11152) { FIELDS(z_player_exp); }
DESCRIBE(Scmd11153New, Scmd11153) { FIELDS(z_player_exp); }

}  // namespace protocol::s2c
