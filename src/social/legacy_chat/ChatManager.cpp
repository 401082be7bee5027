/*
 * Runs the alliance chat window: incoming records become cards in messageList, and the input field
 * sends new lines. Each record goes through AddMessage, which updates a known troop request, drops
 * other repeats or builds a card with Create and stacks it with Place. Place and RemoveMessage
 * shift the other cards by hand, so the order of messageList and the heights on screen must agree.
 * The same list feeds the unread badge, the troop panel and the regular refresh of times. With the
 * newer chat on, onStart hides the node and sets up nothing.
 */
#include "social/legacy_chat/ChatManager.h"

#include "alliance/guild/GuildInfoData.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "battle/units/ArmyData.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/TextInput.h"
#include "engine/widgets/UiRoot.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "game/player/SaveDataManager.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/Ccmd10000.h"
#include "net/commands/GeneralMessage.h"
#include "net/commands/Scmd10000.h"
#include "net/link/SocketMessageCenter.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "social/alliance_social/SendSoldierPanel.h"
#include "social/chat/Chat.h"
#include "social/chat/ScrollView.h"
#include "social/legacy_chat/ChatPopupUI.h"
#include "social/legacy_chat/MsgBase.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;
using namespace protocol::s2c;

namespace {

void setTop(Node& node, float y) {
  const Vec3 place = node.localPosition();
  node.localPosition({place.x, y, place.z});
}

// The scale serves as the height of these pieces; it may be negative for a mirrored one, hence the
// absolute value.
float heightOf(const Node& node) { return std::abs(node.localScale().y); }

}  // namespace

DESCRIBE(ChatManager, Component) {
  PARTS(msgGrid, pfbChat, pfbNotify, pfbSoldierRequest, ipMsg, ChatBGUp, ChatBGUCenter, ChatBGUDown,
        btnArrow, clipArea, GuildName, GuildLevel, BannerIcon, HasGuildObject, NoGuildObject,
        NoGuildInfo, SoldierSelect, VisitSelect, ChatTip, ChatTipNumber, txtActivePlayers);
  HANDLERS(OnClickSendMessage, infoClick);
}

Ref<ChatManager> ChatManager::instance() {
  if (!*live<ChatManager>) {
    ZVTools::ZVGdb::L("ChatManager is singleton, please add the script to a gameobject.");
  }
  return *live<ChatManager>;
}

void ChatManager::onWake() {
  if (*live<ChatManager>) {
    Log::error("ChatManager is a singleton, please add the script only once!");
  }
  *live<ChatManager> = this;
}

// The pieces of the background fill the height of the screen.
void ChatManager::onStart() {
  // scrollControl and mUIRoot stay null in this case; onFrame and UpdateMessageTips test
  // scrollControl for that.
  if (newChat()) return node().active(false);
  scrollControl = get<ScrollView>();
  mUIRoot = node().nearestAbove<UiRoot>();
  const float screen = mUIRoot->activeHeight;
  // The pieces hang from their top edges. With a screen of 800, the upper piece at y 400 and 100
  // high and the lower one 60 high, top is 300 and middle 640. The lower piece then starts at -340
  // and ends at -400, the bottom edge.
  const float top = ChatBGUp->localPosition().y - heightOf(*ChatBGUp);
  const float middle = screen - heightOf(*ChatBGUDown) - heightOf(*ChatBGUp);
  setTop(*ChatBGUCenter, top);
  const Vec3 scale = ChatBGUCenter->localScale();
  ChatBGUCenter->localScale({scale.x, middle, scale.z});
  setTop(*ChatBGUDown, top - middle);
  // Only a ClipPanel can be given a clip area; another kind of panel is left as it is. The clip is
  // placed by its centre, so the numbers above give -20 with a height of 640.
  if (auto* const clip = dynamic_cast<ClipPanel*>(clipArea.get())) {
    clip->clipCenter.y = top - middle / 2;
    clip->clipSize.y = middle;
  }
  setTop(*btnArrow, -(screen + heightOf(*btnArrow)) / 2);
  ChatTip->active(false);
  LeftStorage = 0;
}

void ChatManager::onFrame() {
  // Time counts only while the chat is on display, and a null scrollControl means that onStart has
  // not set it up.
  if (!scrollControl || !scrollControl->isDisplay) return;
  time += Clock::frameTime();
  // The times on the cards are refreshed a little over every 15 seconds, not each frame.
  if (time <= 15) return;
  time = 0;
  for (const Ref<MsgBase>& line : messageList) line->UpdateTime();
}

void ChatManager::SetGuildStatus(bool isOpen) {
  // OnClickSendMessage reads this flag, so sending stays blocked until a call with true.
  HasGuild = isOpen;
  HasGuildObject->active(isOpen);
  NoGuildObject->active(!isOpen);
  if (isOpen) {
    // GuildInfo is read without a test, so it must be filled before a call with true.
    const GuildInfoData& guild = *player().GuildInfo;
    GuildName->text(guild.GuildName);
    GuildLevel->text(std::to_string(guild.Level));
    BannerIcon->picture(QuvUIUtility::cBannerPrefix + std::to_string(guild.BannerId));
    return;
  }
  const auto base = ownCity();
  const Ref<EmpireCastle> castle = base ? base->empireCastle() : nullptr;
  // A castle of level 1 or more gives the hint to join; level 0, no castle or no city gives the
  // one to rebuild.
  NoGuildInfo->text(castle && castle->level() != 0 ? LangMappingKeys::HM_JOINGUILDTIP()
                                                   : LangMappingKeys::HM_REBUILDGUILDTIP());
}

// Messages

void ChatManager::AddMessage(const Message& message) {
  if (!player().GuildInfo->HasGuild) return;
  // A record without an id never counts as known, so it cannot be dropped as a repeat.
  const bool known = !message->d_message_id.empty() && Find(message->d_message_id);
  // Both kinds of request are tested before the check for known ids, because a repeated id brings
  // new numbers for an existing card. Moved below that check, requests would never be updated.
  if (const auto troops = std::dynamic_pointer_cast<Scmd11152>(message)) {
    PlaceRequest(*troops, troops->e_current, troops->f_max);
  } else if (const auto packet = std::dynamic_pointer_cast<Scmd11154>(message)) {
    PlaceRequest(*packet, packet->e_current, packet->f_max);
  } else if (known) {
    return;  // the history also brings what was heard before it
  } else if (const auto line = std::dynamic_pointer_cast<Scmd11150>(message)) {
    PlaceChat(*line);
  } else if (const auto notice = std::dynamic_pointer_cast<Scmd11151>(message)) {
    PlaceNotice(*notice);
  }
  UpdateMessageTips();
}

// By time; of those sent at the same time the last one comes first.
static std::vector<ChatManager::Message> sorted(std::vector<ChatManager::Message> messages) {
  // The sort must be stable to keep the reversed order of equal times: A at 10, B at 10 and C at 5
  // become C, B, A.
  std::ranges::reverse(messages);
  std::ranges::stable_sort(messages, {}, &GeneralMessage::b_sendTime);
  return messages;
}

void ChatManager::AddMessage(const std::vector<Message>& chat, const std::vector<Message>& notify,
                             const std::vector<Message>& army, const std::vector<Message>& money) {
  std::vector<Message> all = chat;
  for (const auto* const list : {&notify, &army, &money}) {
    // The four lists are joined before sorting, as Place puts each new card on top and so relies
    // on records arriving by time.
    all.insert(all.end(), list->begin(), list->end());
  }
  for (const Message& message : sorted(std::move(all))) AddMessage(message);
  // Once after the whole batch is enough, as it walks over all cards.
  UpdateCloseStatus();
}

void ChatManager::UpdateCloseStatus() {
  for (const Ref<MsgBase>& line : messageList) {
    if (auto* const request = dynamic_cast<MsgSendSoldier*>(line.get())) {
      request->UpdateSoldierCloseStatus();
    }
  }
}

// Takes the records by value, because the routine goes on after the caller's own list may be gone.
// It waits half a second before each one, so 10 records take about 5 seconds.
Routine ChatManager::HandleParallelAllMessage(std::vector<Message> messages) {
  for (const Message& message : sorted(std::move(messages))) {
    co_await seconds(0.5f);
    AddMessage(message);
  }
  UpdateCloseStatus();
}

template <class T>
T& ChatManager::Create(const T& original) {
  // The copy becomes a child of msgGrid and starts at the top of the middle piece. It is not in
  // messageList until Place is called, so every caller must finish with that.
  T* const line = QuvUIUtility::CreateInstance(&original, msgGrid.get()).get();
  line->node().localPosition({0, ChatBGUCenter->localPosition().y, -1});
  // Switches the copy on even if the original is kept inactive.
  line->node().active(true);
  return *line;
}

// On top of all others.
void ChatManager::Place(MsgBase& line) {
  // Makes room by moving every older card down by the height of the new one: for a height of 40,
  // cards at 300 and 220 go to 260 and 180. The height is read here, so a card must be filled
  // before it is placed.
  for (const Ref<MsgBase>& older : messageList) {
    setTop(older->node(), older->node().localPosition().y - line.height);
  }
  // Added after the loop, or the new card would be moved down too.
  messageList.push_back(&line);
}

void ChatManager::PlaceChat(const Scmd11150& record) {
  if (!pfbChat) return;
  MsgChat& line = Create(*pfbChat);
  line.SetChatMessage(record.e_message, record.c0_player_id, record.c1_player_name,
                      record.d_message_id, record.b_sendTime, record.z_player_exp);
  line.SetJob(record.c2_player_rank);
  Place(line);
}

void ChatManager::PlaceNotice(const Scmd11151& record) {
  constexpr int left = 11, kicked = 12;
  if (!pfbChat) return;
  MsgNotify& line = Create(*pfbNotify);
  line.SetNotifyMessage(record.e_op_type, record.f_target_id, record.g_target_name,
                        record.d_message_id, record.b_sendTime, record.i_op_name,
                        record.z_player_exp);
  line.SetJob(record.c2_player_rank);
  Place(line);
  // Whoever has left or been kicked out can no longer be sent troops, so his open request goes as
  // well. One removal is enough, since PlaceRequest keeps one per player.
  if (record.e_op_type != left && record.e_op_type != kicked) return;
  if (MsgBase* const request = RequestOf(record.f_target_id)) RemoveMessage(request);
}

// Chat lines and notices can carry the same player id, so the type of the card is tested too.
MsgBase* ChatManager::RequestOf(const std::string& playerId) const {
  for (const Ref<MsgBase>& line : messageList) {
    if (line->PlayerID == playerId && dynamic_cast<MsgSendSoldier*>(line.get())) return line.get();
  }
  return nullptr;
}

MsgBase* ChatManager::Find(const std::string& messageId) const {
  const auto found = std::ranges::find_if(
      messageList, [&](const Ref<MsgBase>& line) { return line->MessageID == messageId; });
  return found == messageList.end() ? nullptr : found->get();
}

// A player has one request at most, the newest.
void ChatManager::PlaceRequest(const GeneralMessage& record, int current, int max) {
  // The cast gives null both for an unknown id and for a card of another kind. A known request
  // only gets new numbers and keeps its place in the list.
  if (auto* const known = dynamic_cast<MsgSendSoldier*>(Find(record.d_message_id))) {
    return known->UpdateSoldierRequest(current, max);
  }
  ZVTools::ZVGdb::L(fmt::format("time{} messageID{} playerID{} current: {} name:{}",
                                record.b_sendTime, record.d_message_id, record.c0_player_id,
                                current, record.c1_player_name));
  // Ends because each round takes the found card out of messageList.
  while (MsgBase* const older = RequestOf(record.c0_player_id)) {
    ZVTools::ZVGdb::L("delete message");
    RemoveMessage(older);
  }
  MsgSendSoldier& card = Create(*pfbSoldierRequest);
  card.SetSoldierRequest(record.c0_player_id, record.c1_player_name, current, max,
                         record.d_message_id, record.b_sendTime, record.z_player_exp);
  card.SetJob(record.c2_player_rank);
  Place(card);
}

// What is older moves up.
void ChatManager::RemoveMessage(MsgBase* widget) {
  // Compares by card, not by message id. A card that is not in the list is ignored, so a second
  // removal does no harm.
  const auto place = std::ranges::find(messageList, Ref<MsgBase>(widget));
  if (place == messageList.end()) return;
  // Cards before this one in the list are older and lie below it, so they close the gap; newer
  // ones above stay. Removing a card 40 high moves an older one from 180 to 220.
  for (auto older = messageList.begin(); older != place; ++older) {
    setTop((*older)->node(), (*older)->node().localPosition().y + widget->height);
  }
  // The troop panel closes when any request goes, as it may have been opened for this one.
  if (dynamic_cast<MsgSendSoldier*>(widget)) SoldierSelect->active(false);
  messageList.erase(place);
  widget->node().destroy();
}

void ChatManager::ClearMessage() {
  // The list is emptied before the first node is destroyed, so nothing can find a dying card in
  // it.
  for (const Ref<MsgBase>& line : std::exchange(messageList, {})) line->node().destroy();
  ZVTools::ZVGdb::L("ClearMessage");
}

void ChatManager::UpdateMessageTips() {
  const Ref<SaveDataManager> saved = SaveDataManager::instance();
  // While the chat is on display nothing counts as unread. Without saved data there is no time to
  // compare with, so the badge is hidden as well.
  if ((scrollControl && scrollControl->isDisplay) || !saved) return ChatTip->active(false);
  const int read = saved->LoadTimeStamp(SaveDataManager::SAVETIMESTAMP::TotalChat);
  // Counts cards newer than the stored reading time, own lines included; a card with exactly that
  // time counts as read.
  const auto count = std::ranges::count_if(
      messageList, [&](const Ref<MsgBase>& line) { return line->TimeStamp > read; });
  ChatTip->active(count > 0);
  // 99 is still written out, 100 becomes 99+.
  ChatTipNumber->text(count > 99 ? "99+" : std::to_string(count));
}

void ChatManager::OnClickSendMessage() {
  if (!ipMsg) return;
  const std::string line = ipMsg->text();
  // Without a guild the typed text is thrown away, not kept for later.
  if (!HasGuild || line.empty()) return ipMsg->text("");
  protocol::c2s::Ccmd11100 command;
  command.a_message = SnsGlobal::instance()->CheckBanString(line);
  // The field is cleared only if the command was taken; otherwise the text stays for another try.
  if (SocketMessageCenter::instance()->SendChatMessage(command)) ipMsg->text("");
}

// Players and troops

void ChatManager::CloseChat() {
  SoldierSelect->active(false);
  VisitSelect->active(false);
}

void ChatManager::VisitPlayerOpen(const std::string& name, const std::string& playerId,
                                  Vec3 position, const std::string& messageId) {
  auto* const card = VisitSelect->get<ChatPopupUI>();
  // A second click on the same message closes the card, while a click on another message of that
  // player moves it there. A click on one's own name opens nothing and closes what is open.
  const bool toggles = VisitSelect->active() && card->MessageId() == messageId;
  if (playerId == player().GUID || toggles) return VisitSelect->active(false);
  card->Init(name, playerId, position, messageId, mUIRoot->activeHeight);
}

void ChatManager::SelectSendSoldierPanel(const std::string& messageId, const std::string& playerId,
                                         Vec3 position, float height, float offset) {
  SelectPlayerID = playerId;
  // Null if the line is gone by now; SendSoldier tests for it.
  SelectMessage = Find(messageId);
  SoldierSelect->active(true);
  VisitSelect->active(false);
  const Vec3 place = SoldierSelect->localPosition();
  Ref(SoldierSelect->get<SendSoldierPanel>())
      ->init(messageId, playerId, place.x, position.y - height / 2 + offset, place.z);
}

// Only points SelectMessage at that line again, or at null if there is none. The panel and
// SelectPlayerID stay as they are.
void ChatManager::CloseSendSolider(const std::string& messageId) {
  SelectMessage = Find(messageId);
}

// If the selected card is gone, the waiting handler is told false. It is taken off the session
// before the call, so it runs once and may set a new one itself. Otherwise the session gets the
// player and message chosen in SelectSendSoldierPanel.
void ChatManager::SendSoldier(int armyId) {
  SnsGameManager& session = *SnsGameManager::instance();
  // The request may have gone meanwhile.
  if (!SelectMessage) return std::exchange(session.onSendSoldierComplete, nullptr)(false);
  session.SendSoldier(SelectPlayerID, armyId, SelectMessage->MessageID);
}

void ChatManager::UpdateSendSoldierNumber(const std::string& messageId) {
  const Ref<SaveDataManager> saved = SaveDataManager::instance();
  if (messageId.empty() || !saved) return;
  // Must come first, since the number shown in the open panel is read back from the saved data
  // below.
  saved->SaveSendSoldierDataTemp(messageId);
  UpdateCloseStatus();
  if (!SoldierSelect->active()) return;
  Ref(SoldierSelect->get<SendSoldierPanel>())
      ->SetSentNumbers(saved->GetSendSoldierNumber(messageId), messageId);
}

void ChatManager::updateActivePlayers(const Scmd11114& command) {
  // The label sits in a parent that may be hidden, so that is switched on before the text is set.
  txtActivePlayers->node().parent()->active(true);
  txtActivePlayers->text(text::format(LangMappingKeys::TIT_ACTIVE_PLAYERS(),
                                      {int(command.a_current), int(command.b_total)}));
}

void ChatManager::infoClick() { QuvGameManager::instance()->empireAndRankUI->InitOwn(); }
