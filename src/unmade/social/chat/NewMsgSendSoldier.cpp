/*
 * Fills two kinds of chat line from server records: a red packet, and a request for troops. Each
 * setter keeps the record, takes over its message id and send time, refreshes the progress and
 * stops early once the current amount equals the maximum. Otherwise it decides whether the button
 * shows, measures the height and fades the line in.
 */
#include "unmade/social/chat/NewMsgSendSoldier.h"

#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Slider.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "net/commands/GeneralMessage.h"
#include "net/session/SnsGameManager.h"

static bool isOwn(const std::string& id) { return id == ::player().GUID; }

DESCRIBE(NewMsgSendRedPacket, NewMsgBase) {
  PARTS(barStorage, btnDonate, lblThanks, txtNum);
  HANDLERS(OnGetRedPacketInfoClick);
}

void NewMsgSendRedPacket::SetRedPacketRequest(
    const std::shared_ptr<protocol::s2c::Scmd11154>& record) {
  WData = record;
  lblThanks->text(record->g_desc);
  UpdateRedPacketRequest(record->d_message_id, record->e_current, record->f_max);
  MessageID = record->d_message_id;
  TimeStamp = record->b_sendTime;
  // At 10 of 10, for example, the line has its text and count, but the name and the button stay as
  // they were and nothing fades in.
  if (record->e_current == record->f_max) return;
  lblPlayerName->text(record->c1_player_name);
  btnDonate->node().active(!isOwn(record->c0_player_id));
  leftStorage = record->f_max - record->e_current;
  TakeHeight();
  FadeIn();
}

void NewMsgSendRedPacket::UpdateRedPacketRequest(const std::string& /*id*/, int current, int max) {
  txtNum->text(fmt::format("{}/{}", current, max));
}

void NewMsgSendRedPacket::OnGetRedPacketInfoClick() {
  SnsGameManager::instance()->SendGetUnionRedPacketState(MessageID);
}

DESCRIBE(NewMsgSendSoldier, NewMsgBase) {
  PARTS(barStorage, btnDonate, lblThanks);
  HANDLERS(OnClickSendSoldier);
}

void NewMsgSendSoldier::SetSoldierRequest(const std::shared_ptr<protocol::s2c::Scmd11152>& record) {
  WData = record;
  setPlayerInfo(record->c0_player_id, record->c1_player_name, record->c2_player_rank);
  ZVTools::ZVGdb::L("SelectMessageID" + record->d_message_id + "name" + node().name);
  MessageID = record->d_message_id;
  TimeStamp = record->b_sendTime;
  lblThanks->node().active(false);
  UpdateSoldierRequest(MessageID, record->e_current, record->f_max);
  // UpdateSoldierRequest has already called DestoryMessage in this case, so the line must not be
  // measured or faded in.
  if (record->e_current == record->f_max) return;
  btnDonate->node().active(!isOwn(PlayerID));
  TakeHeight();
  FadeIn();
}

void NewMsgSendSoldier::UpdateSoldierRequest(const std::string& /*id*/, int current, int max) {
  leftStorage = max - current;
  // The casts come before the division because whole numbers would give 0 for 3 of 10; this way
  // the bar gets 0.3.
  barStorage->value(static_cast<float>(current) / static_cast<float>(max));
  if (current == max) DestoryMessage();
}

void NewMsgSendSoldier::UpdateSoldierCloseStatus() {
  const bool done = localSendNum == 5;
  if (done) btnDonate->node().active(false);
  lblThanks->node().active(done);
}

// Whoever holds the lines opens the panel for troops.
void NewMsgSendSoldier::OnClickSendSoldier() {}
