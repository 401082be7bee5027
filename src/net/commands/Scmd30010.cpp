/*
 * Turns a received chat command into a typed message object. Content decodes the command's text,
 * and GetMessageData hands the result to QELUtility together with a_type, which decides the class.
 * The remaining descriptions list the fields of each body and message, with a derived class naming
 * its base. Two classes do more than hold data: the help message takes over newer counts and
 * notifies its observers, and the gift message works out its place in the display order.
 */
#include "net/commands/Scmd30010.h"

#include "core/json/RuntimeJSON.h"
#include "game/QELUtility.h"

DESCRIBE_ENUM(ChatType) {
  MEMBERS(None, MESSAGE_TYPE_SOLIDER, MESSAGE_TYPE_NOTIFY, MESSAGE_TYPE_CHAT, MESSAGE_TYPE_REDPACK,
          MESSAGE_TYPE_WORLD, MESSAGE_TYPE_SYSTEM, MESSAGE_TYPE_UNION_SYSTEM,
          MESSAGE_TYPE_EWAR_SOLIDER, MESSAGE_TYPE_Union_Help, MESSAGE_TYPE_Union_AccBuild,
          MESSAGE_TYPE_FIGHT_Data, MESSAGE_TYPE_SYSTEM_Fight, MESSAGE_TYPE_UNION_INVITE,
          MESSAGE_TYPE_PLAYER_INVITE, MESSAGE_TYPE_Union_Invite_Notiy, Msg_Type_Horn_Gift_Notiy,
          Msg_Type_Union_Recruit_Notiy);
}

namespace protocol::s2c {

DESCRIBE(Scmd30010::NewMsgUnionInfo) { FIELDS(union_id, union_name, union_flag, job); }

DESCRIBE(Scmd30010, ZVMessage) { FIELDS(a_type, b_message); }

// The text is decoded afresh on each call and nothing is stored in the command, so a caller that
// needs the message repeatedly should keep the pointer.
std::shared_ptr<Scmd30010_NewGeneralMessage> Scmd30010::GetMessageData() const {
  return QELUtility::GetNewMsgFromJosnData(a_type, Content());
}

JsonValue Scmd30010::Content() const { return VqJson::RuntimeJSON::jsonDecode(b_message); }

DESCRIBE(Scmd30010::NewMsgPlayerInfo) {
  FIELDS(uid, nickname, avatar_title, avatar, avatar_frame, curr_upward_level, special_icon);
}

DESCRIBE(Scmd30010::NewMsgChatBody) { FIELDS(message); }

DESCRIBE(Scmd30010::NewMsgArmyBody) { FIELDS(current, max); }

DESCRIBE(Scmd30010::NewMsgNotifyBody) { FIELDS(op_id, op_name, target_id, target_name, op_type); }

DESCRIBE(Scmd30010::NewMsgRedpackBody) { FIELDS(current, max, message); }

DESCRIBE(Scmd30010::NewEWarSendArmyBody) { FIELDS(uid, castle_soldiers); }

DESCRIBE(Scmd30010::UnionHelpBody) { FIELDS(current, max, build_id, message); }

DESCRIBE(Scmd30010::UnionAccBuildData) { FIELDS(s, b); }

DESCRIBE(Scmd30010::NewMsgInviteBody) { FIELDS(bugle_remain, message); }

// Only the fields added here are listed; message belongs to the description of the base.
DESCRIBE(Scmd30010::HornGiftBody, Scmd30010::NewMsgChatBody) {
  FIELDS(current, max, is_accept, itemcode);
}

DESCRIBE(Scmd30010::NewGeneralMessage) {
  FIELDS(id, type, send_ts, charm, player_info, union_info);
}

// The proxy is made on the first request, so a message that nobody watches or changes has none.
// The returned reference is to the member and must not outlive the message.
const std::shared_ptr<Gof::QelObserverProxy>& Scmd30010_NewGeneralMessage::Observer() {
  if (!mObserver) mObserver = Gof::QelObserverProxy::NewInstance();
  return mObserver;
}

// Going through Observer lets this run before anyone has subscribed; the proxy is then created
// here.
void Scmd30010_NewGeneralMessage::Notify() { Observer()->OnDataChanged(); }

DESCRIBE(Scmd30010::NewWorldMessage, Scmd30010_NewGeneralMessage) { FIELDS(message_body); }

// The list is empty because message_body is described by the world message that this derives from.
DESCRIBE(Scmd30010::NewGuildMessage, Scmd30010_NewWorldMessage) {}

DESCRIBE(Scmd30010::NewSystemMessage, Scmd30010_NewWorldMessage) {}

DESCRIBE(Scmd30010::NewSystemUnionMessage, Scmd30010_NewWorldMessage) {}

DESCRIBE(Scmd30010::SystemFightMessage, Scmd30010_NewWorldMessage) {}

DESCRIBE(Scmd30010::NewSendArmyMessage, Scmd30010_NewGeneralMessage) { FIELDS(message_body); }

DESCRIBE(Scmd30010::NewGuildNotifyMessage, Scmd30010_NewGeneralMessage) { FIELDS(message_body); }

DESCRIBE(Scmd30010::NewRedPackMessage, Scmd30010_NewGeneralMessage) { FIELDS(message_body); }

DESCRIBE(Scmd30010::NewEWarSendArmyMessage, Scmd30010_NewGeneralMessage) { FIELDS(message_body); }

DESCRIBE(Scmd30010::UnionHelpMessage, Scmd30010_NewGeneralMessage) { FIELDS(message_body); }

void Scmd30010_UnionHelpMessage::UpdateMessage(
    const std::shared_ptr<Scmd30010_NewGeneralMessage>& other) {
  // The cast gives null for a null pointer and for a message of another class, and both leave this
  // one unchanged.
  const auto newer = std::dynamic_pointer_cast<Scmd30010_UnionHelpMessage>(other);
  if (!newer) return;
  // exchange stores the new count and returns the old one, so the test below compares before with
  // after. Going from 2 of 5 to 3 of 5 notifies; receiving 3 of 5 again does not. build_id and the
  // text stay as they were.
  const int current = std::exchange(message_body.current, newer->message_body.current);
  const int max = std::exchange(message_body.max, newer->message_body.max);
  if (current != message_body.current || max != message_body.max) Notify();
}

DESCRIBE(Scmd30010::UnionAccBuildMessage, Scmd30010_NewGeneralMessage) { FIELDS(message_body); }

DESCRIBE(Scmd30010::FightDataMessage, Scmd30010_NewGeneralMessage) {
  FIELDS(target_uid, current_hp, message_body);
}

DESCRIBE(Scmd30010::NewInviteMessage, Scmd30010_NewGeneralMessage) { FIELDS(message_body); }

DESCRIBE(Scmd30010::UnionInviteNotifyMessage, Scmd30010_NewGeneralMessage) {
  FIELDS(union_id, union_name, flag, target_id, op_id, op_name, op_exp, caesar_name, member_count);
}

DESCRIBE(Scmd30010::HornGiftMessage, Scmd30010_NewGeneralMessage) { FIELDS(message_body); }

int Scmd30010_HornGiftMessage::DisplayOrder() {
  // Asked before the cached order, so that a gift that fills up later still changes to -1.
  if (message_body.IsFull()) return -1;
  if (mOrder >= 1) return mOrder;
  mOrder = 1;
  const std::string& code = message_body.itemcode;
  int number = 0;
  // The last three characters count on top of 1: a code that ends in 012 gives 13. A shorter code,
  // or an ending that is no number, leaves 1.
  if (code.size() >= 3 && text::parse(code.substr(code.size() - 3), number)) mOrder += number;
  return mOrder;
}

DESCRIBE(Scmd30010::UnionRecruitNotifyMessage, Scmd30010_NewGeneralMessage) {
  FIELDS(union_id, union_name, flag, op_name);
}

}  // namespace protocol::s2c
