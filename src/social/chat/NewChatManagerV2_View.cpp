/*
 * Shows the chat: the rows of the current channel, the marks and the badge for unread messages,
 * the tabs, and the panel with its pop-ups. Messages lie in dicMsgDatas with the newest last,
 * while a small fixed set of rows in listMsgs shows a part of them. RefreshChannel fills the rows
 * anew, and RecycleRows moves them round while the list is dragged. Unread means sent after the
 * time that SaveTime has stored. Each Open needs its Close, which takes the two event handlers off
 * again.
 */
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/player/SaveDataManager.h"
#include "inventory/items/ItemDataManager.h"
#include "net/commands/Scmd30010.h"
#include "net/session/SnsGlobal.h"
#include "scripting/Player2PlayerProxy.h"
#include "social/alliance_social/UIRecruitPreview.h"
#include "social/chat/NewChatInfoPop.h"
#include "social/chat/NewChatManagerV2.h"
#include "social/chat/NewChatMessage.h"
#include "social/chat/ScrollView.h"
#include "social/horns/SendHornManager.h"
#include "ui/windows/QuvUIUtility.h"

using TimeStamp = SaveDataManager::SAVETIMESTAMP;

void NewChatManagerV2::CreateRows() {
  for (int i = 0; i < cRows; ++i) {
    const auto row =
        QuvUIUtility::CreateInstance<NewChatMessage>(pfbMessage.get(), &draggable->node());
    row->node().active(false);
    listMsgs.push_back(row);
  }
  // The resting place of the clip, from which RecycleRows measures how far the list has moved.
  draggableClippingY = draggable->clipCenter.y;
  pfbMessage->node().active(false);
}

// The newest is on top.
void NewChatManagerV2::RefreshChannel(ChatType channel) {
  const Messages* const list = dicMsgDatas.find(channel);
  // Another channel has only its data changed; it is drawn when ChangeChannel turns to it.
  if (channel != currChatChannel || !list) return;
  if (listMsgs.empty()) CreateRows();
  draggable->reset();
  // Counts down from the newest: with 3 messages and 10 rows, the first three rows get the indexes
  // 2, 1 and 0, and the other seven are hidden.
  int index = static_cast<int>(list->size());
  Vec3 place;
  for (const Ref<NewChatMessage>& row : listMsgs) {
    row->node().active(--index >= 0);
    row->node().localPosition(index >= 0 ? place : Vec3::one());
    if (index < 0) continue;
    row->SetData(list->at(index), index);
    // The height is asked for after SetData, when the row holds its new message.
    place.y -= row->Height();
  }
  draggable->measure();
  draggable->reset();
}

void NewChatManagerV2::RefreshRow(const std::string& messageId) {
  const Message message = Find(currChatChannel, messageId);
  const auto row = std::ranges::find_if(
      listMsgs, [&](const auto& one) { return one->MessageId() == messageId; });
  // Nothing happens if the message is in another channel or if no row shows it at the moment.
  if (message && row != listMsgs.end()) (*row)->SetData(message);
}

// While the list moves, the row that has left it at one end comes back at the other one.
void NewChatManagerV2::RecycleRows() {
  const Messages* const list = dicMsgDatas.find(currChatChannel);
  // With fewer messages than rows each message has its row already, and there is nothing to move.
  if (listMsgs.empty() || !list || list->size() < listMsgs.size()) return;
  const float momentum = draggable->momentum().y;
  const float moved = draggable->clipCenter.y - draggableClippingY;
  // The third row is the turning point, so cRows must not fall below 3. Both values shrink on the
  // way to older messages: with the third row at -200, a moved of -250 sends the first row to the
  // bottom, and -150 with the opposite momentum brings the last one to the top.
  const float third = listMsgs[2]->node().localPosition().y;
  const Ref<NewChatMessage> first = listMsgs.front(), last = listMsgs.back();
  if (momentum < 0 && moved > third) {
    const int index = first->DataIndex() + 1;
    if (index >= static_cast<int>(list->size())) return;
    last->SetData(list->at(index), index);
    const Vec3 below = first->node().localPosition();
    // The row must rise by its own height, so SetData comes first: above a row at 0, one that is
    // 60 high goes to 60.
    last->node().localPosition({below.x, below.y + last->Height(), below.z});
    // Turning the vector by one keeps it in the order of the screen, so that front() is the top
    // row at the next call.
    std::ranges::rotate(listMsgs, listMsgs.end() - 1);
  } else if (momentum > 0 && moved < third) {
    const int index = last->DataIndex() - 1;
    if (index < 0) return;
    first->SetData(list->at(index), index);
    const Vec3 above = last->node().localPosition();
    // Rows hang down from their position, so here the step is the height of the row above and not
    // that of the row being moved.
    first->node().localPosition({above.x, above.y - last->Height(), above.z});
    std::ranges::rotate(listMsgs, listMsgs.begin() + 1);
  } else {
    return;
  }
  first->UpdateUvs();
  last->UpdateUvs();
  draggable->measure();
}

// Unread messages

int NewChatManagerV2::Unread(ChatType channel) const {
  if (channel == ChatType::RECRUIT_CHANNEL) return 0;
  const Messages* const list = dicMsgDatas.find(channel);
  const Ref<SaveDataManager> saved = SaveDataManager::instance();
  if (!list || !saved) return 0;
  const int read = saved->LoadTimeStamp(channel == ChatType::WORLD_CHANNEL ? TimeStamp::WorldChat
                                                                           : TimeStamp::GuildChat);
  // Strictly later: with a stored time of 100, a message from 100 is read and one from 101 is not.
  return static_cast<int>(
      std::ranges::count_if(*list, [&](const Message& one) { return one->send_ts > read; }));
}

// All that is in the channel counts as read, also what came from a clock that is ahead of ours.
void NewChatManagerV2::SaveTime(ChatType channel) const {
  const Ref<SaveDataManager> saved = SaveDataManager::instance();
  const Ref<SnsGlobal> global = SnsGlobal::instance();
  if (!saved || !global) return;
  int now = global->GetIntServerTime();
  if (const Messages* const list = dicMsgDatas.find(channel)) {
    // With a server time of 1000 and a message from 1003, 1003 is stored; storing 1000 would leave
    // that message unread.
    for (const Message& message : *list) now = std::max(now, message->send_ts);
  }
  // EMPTY and TEMP_CHANNEL match none of these and store nothing, so Close may pass in whatever
  // channel is current.
  if (channel == ChatType::EMPIRE_CHANNEL) saved->SaveTimeStamp(TimeStamp::GuildChat, now);
  if (channel == ChatType::WORLD_CHANNEL) saved->SaveTimeStamp(TimeStamp::WorldChat, now);
  if (channel == ChatType::RECRUIT_CHANNEL) saved->SaveTimeStamp(TimeStamp::RecruitChat, now);
}

void NewChatManagerV2::LightTip(ChatType channel) {
  if (Unread(channel) <= 0) return;
  const auto light = [](bool& lit, Node& tip) {
    // The node is touched only when the mark changes from dark to lit.
    if (!std::exchange(lit, true)) tip.active(true);
  };
  if (channel == ChatType::EMPIRE_CHANNEL) light(showGuildTip, *GuildTip);
  if (channel == ChatType::WORLD_CHANNEL) light(showWorldTip, *WorldTip);
  if (channel == ChatType::RECRUIT_CHANNEL) light(showRecruitTip, *RecruitTip);
}

void NewChatManagerV2::ClearTip(ChatType channel) {
  const auto clear = [](bool& lit, Node& tip) {
    lit = false;
    tip.active(false);
  };
  if (channel == ChatType::EMPIRE_CHANNEL) clear(showGuildTip, *GuildTip);
  if (channel == ChatType::WORLD_CHANNEL) clear(showWorldTip, *WorldTip);
  if (channel == ChatType::RECRUIT_CHANNEL) clear(showRecruitTip, *RecruitTip);
}

void NewChatManagerV2::UpdateMessageTips() {
  constexpr ChatType channels[] = {ChatType::EMPIRE_CHANNEL, ChatType::WORLD_CHANNEL,
                                   ChatType::RECRUIT_CHANNEL};
  if (scrollControl && scrollControl->isDisplay) {
    // An open panel needs no badge, and the tabs carry the marks instead. In a channel outside the
    // three, the marks stay as they are.
    ChatTip->active(false);
    if (std::ranges::find(channels, currChatChannel) == std::end(channels)) return;
    ClearTip(currChatChannel);
    for (const ChatType channel : channels) {
      if (channel != currChatChannel) LightTip(channel);
    }
    return;
  }
  for (const ChatType channel : channels) LightTip(channel);
  // The alliance always counts. The other two need the setting for the world chat and their own
  // flag as well.
  int count = Unread(ChatType::EMPIRE_CHANNEL);
  if (Conf::GameSettingsConfManager::Instance()->WorldChat()) {
    if (openWTip) count += Unread(ChatType::WORLD_CHANNEL);
    if (openRTip) count += Unread(ChatType::RECRUIT_CHANNEL);
  }
  ChatTip->active(count > 0);
  // 99 is shown as it is, 100 becomes "99+".
  ChatTipNumber->text(count > 99 ? "99+" : std::to_string(count));
}

// Tabs

void NewChatManagerV2::ShowActivePlayers(bool shown) {
  // The parent is switched, so whatever lies beside the label under it appears and disappears with
  // it.
  txtActivePlayers->node().parent()->active(shown);
}

void NewChatManagerV2::ChangeChannel(ChatType channel) {
  if (channel == currChatChannel) return;
  currChatChannel = channel;
  const bool guild = channel == ChatType::EMPIRE_CHANNEL;
  NoGuildObject->active(guild && !HasGuild);
  if (channel != ChatType::TEMP_CHANNEL) {
    EmpireBtn->active(guild);
    ShowActivePlayers(guild && HasGuild);
    for (const ChatType other :
         {ChatType::EMPIRE_CHANNEL, ChatType::WORLD_CHANNEL, ChatType::RECRUIT_CHANNEL}) {
      if (other != channel) SaveTime(other);
    }
    ClearTip(channel);
  }
  MarkTab(channel);
  RefreshChannel(channel);
}

void NewChatManagerV2::MarkTab(ChatType channel) {
  const struct {
    ChatType channel;
    std::string tab, label, title;
  } tabs[] = {{ChatType::EMPIRE_CHANNEL, TabEmpire, LblEmpire, TtlEmpire},
              {ChatType::WORLD_CHANNEL, TabWorld, LblWorld, TtlWorld},
              {ChatType::RECRUIT_CHANNEL, TabRecruit, LblRecruit, TtlRecruit}};
  for (const auto& one : tabs) {
    const bool chosen = one.channel == channel;
    // The path is put together from the constants, for example "TabWorld/Label_World/labelBG".
    // TEMP_CHANNEL has no entry, so choosing it dims all three tabs.
    if (Node* const mark = node().find(one.tab + one.label + "/labelBG")) mark->active(chosen);
    if (Label* const title = node().find<Label>(one.tab + one.title)) {
      title->color = chosen ? Color::white() : Color{0.76f, 0.76f, 0.76f, 1};
    }
  }
}

void NewChatManagerV2::OnTab(ChatType channel) {
  // A tap on the current tab ends early in there, but the two calls below still run, so the
  // pop-ups close even then.
  ChangeChannel(channel);
  ShowSendPanel(channel);
  ClosePopups();
}

void NewChatManagerV2::OnClickEmpireHandler() { OnTab(ChatType::EMPIRE_CHANNEL); }

void NewChatManagerV2::OnClickWorldHandler() { OnTab(ChatType::WORLD_CHANNEL); }

void NewChatManagerV2::OnClickRecruitHandler() { OnTab(ChatType::RECRUIT_CHANNEL); }

void NewChatManagerV2::OnClickTempHandler() { OnTab(ChatType::TEMP_CHANNEL); }

// Opening and closing

void NewChatManagerV2::Open() {
  SendHornManager& horns = *SendHornManager::instance();
  horns.GetFreeHorn({this, &NewChatManagerV2::CountHorns});
  // Has to come before ChangeChannel, which stores new read times for the other channels; after
  // that their messages would no longer count as unread and their marks would stay dark.
  UpdateMessageTips();
  // Makes ChangeChannel see a change even if the alliance's tab was the last one shown; otherwise
  // it would return without drawing anything.
  currChatChannel = ChatType::EMPTY;
  ChangeChannel(ChatType::EMPIRE_CHANNEL);
  ShowSendPanel(ChatType::EMPIRE_CHANNEL);
  isDisplay = true;
  ItemDataManager::Instance()->onItemChanged += {this, &NewChatManagerV2::OnItemChanged};
  horns.onFreeHornChanged += {this, &NewChatManagerV2::RefreshHorns};
  CheckRedPacketSystem();
}

void NewChatManagerV2::Close() {
  ClosePopups();
  SaveTime(currChatChannel);
  isDisplay = false;
  // Asked first, so that closing does not reach for a manager that is not there.
  if (ItemDataManager::IsCreated()) {
    ItemDataManager::Instance()->onItemChanged -= {this, &NewChatManagerV2::OnItemChanged};
  }
  if (SendHornManager::IsCreated()) {
    SendHornManager::instance()->onFreeHornChanged -= {this, &NewChatManagerV2::RefreshHorns};
  }
}

void NewChatManagerV2::ClosePopups() {
  for (const Ref<Node>& popup : {SoldierSelect, VisitSelect, ConfirmSelect, ProvokeSelect}) {
    if (popup) popup->active(false);
  }
  // The player's card comes in two forms. This closes the built-in one and CloseChatInfoPanel the
  // scripted one, without asking which of them is in use.
  VisitPlayerClose();
  CloseRecruiting();
  QuvLua::Player2PlayerProxy::Instance()->CloseChatInfoPanel();
  HidePreview();
}

void NewChatManagerV2::HidePreview() {
  if (recruitPreviewContainer) recruitPreviewContainer->active(false);
}

void NewChatManagerV2::OnClickMove() { HidePreview(); }

Vec3 NewChatManagerV2::PlaceOfCards() const {
  // The arrow's place is turned into the space of PopRoot before the shift, so the 200 are units
  // of that space: an arrow at x 300 gives 500.
  return PopRoot->toLocal(btnArrow->position()) + Vec3{200, 0, 0};
}

void NewChatManagerV2::VisitPlayerOpen(const Message& message) {
  if (!mChatCnf) mChatCnf = Conf::GameplayConfManager::Instance()->GetConfig<ChatInfoConf>();
  // Without the configuration, or with hasNewChatInfo at 0, the built-in card below is used.
  if (mChatCnf && mChatCnf->hasNewChatInfo > 0) {
    QuvLua::Player2PlayerProxy::Instance()->OpenChatInfoPanel(message, PlaceOfCards());
    return;
  }
  // Created once and then reused, so its place is worked out only the first time, while the
  // scripted card gets a fresh one with each call.
  if (!PopSelect) {
    PopSelect = QuvUIUtility::CreateInstance<NewChatInfoPop>(pfbPopSelect.get(), PopRoot.get(),
                                                             PlaceOfCards());
  }
  PopSelect->node().active(true);
  PopSelect->init(message);
}

void NewChatManagerV2::VisitPlayerClose() {
  if (PopSelect) PopSelect->Clear();
}
