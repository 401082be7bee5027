/*
 * Supplies the out-of-class descriptions for the message types that the header marks with
 * DESCRIBED. The second argument, where present, names the direct base and follows the inheritance
 * in the header, so a type whose base changes has to be edited in both places. The braces are
 * empty for the structs here, so none of them lists a field.
 */
#include "net/Scmd30010.h"

// ChatType lives in the global namespace, so its description comes before protocol::s2c is opened.
DESCRIBE_ENUM(ChatType) { MEMBERS(); }

namespace protocol::s2c {

DESCRIBE(Scmd30010, ZVMessage) {}

DESCRIBE(Scmd30010::NewMsgChatBody) {}

DESCRIBE(Scmd30010::HornGiftBody, Scmd30010::NewMsgChatBody) {}

DESCRIBE(Scmd30010::NewEWarSendArmyBody) {}

DESCRIBE(Scmd30010::NewMsgArmyBody) {}

DESCRIBE(Scmd30010::NewMsgInviteBody) {}

DESCRIBE(Scmd30010::NewMsgNotifyBody) {}

DESCRIBE(Scmd30010::NewMsgPlayerInfo) {}

DESCRIBE(Scmd30010::NewMsgRedpackBody) {}

DESCRIBE(Scmd30010::UnionAccBuildData) {}

DESCRIBE(Scmd30010::UnionHelpBody) {}

DESCRIBE(Scmd30010_NewGeneralMessage) {}

DESCRIBE(Scmd30010_FightDataMessage, Scmd30010_NewGeneralMessage) {}

DESCRIBE(Scmd30010_HornGiftMessage, Scmd30010_NewGeneralMessage) {}

DESCRIBE(Scmd30010_NewEWarSendArmyMessage, Scmd30010_NewGeneralMessage) {}

DESCRIBE(Scmd30010_NewWorldMessage, Scmd30010_NewGeneralMessage) {}

// The base given is the direct one, NewWorldMessage, and NewGeneralMessage is reached through it.
DESCRIBE(Scmd30010_NewGuildMessage, Scmd30010_NewWorldMessage) {}

DESCRIBE(Scmd30010_NewGuildNotifyMessage, Scmd30010_NewGeneralMessage) {}

DESCRIBE(Scmd30010_NewInviteMessage, Scmd30010_NewGeneralMessage) {}

// No base is given because this struct stands alone, outside the NewGeneralMessage tree.
DESCRIBE(Scmd30010_NewMsgUnionInfo) {}

DESCRIBE(Scmd30010_NewRedPackMessage, Scmd30010_NewGeneralMessage) {}

DESCRIBE(Scmd30010_NewSendArmyMessage, Scmd30010_NewGeneralMessage) {}

DESCRIBE(Scmd30010_NewSystemMessage, Scmd30010_NewWorldMessage) {}

DESCRIBE(Scmd30010_NewSystemUnionMessage, Scmd30010_NewWorldMessage) {}

DESCRIBE(Scmd30010_SystemFightMessage, Scmd30010_NewWorldMessage) {}

DESCRIBE(Scmd30010_UnionAccBuildMessage, Scmd30010_NewGeneralMessage) {}

DESCRIBE(Scmd30010_UnionHelpMessage, Scmd30010_NewGeneralMessage) {}

DESCRIBE(Scmd30010_UnionInviteNotifyMessage, Scmd30010_NewGeneralMessage) {}

DESCRIBE(Scmd30010_UnionRecruitNotifyMessage, Scmd30010_NewGeneralMessage) {}

}  // namespace protocol::s2c
