/*
 * Gathers the messages of the chat from histories and from the live link and sorts them into one
 * list for each channel. onStart reads the settings, prepares the lists and asks for two
 * histories; live messages are subscribed to once no history is outstanding. Both sources pass
 * through Route, which picks the channel, drops blocked senders and hands special kinds to their
 * own handlers. AddTo, Replace and Sort then change the lists and refresh what is on show. Joining
 * or leaving an alliance switches the panels and empties the alliance's list on leaving.
 */
#include "social/chat/NewChatManagerV2.h"

#include "alliance/guild/EmpireDataCache.h"
#include "alliance/guild/GuildInfoData.h"
#include "alliance/guild/QelJoinUnionManager.h"
#include "api/alliance/SendUnionHelpEvent.h"
#include "api/messages/GetGuildMsgRecordEvent.h"
#include "api/messages/SendHornEvent.h"
#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "battle/units/ArmyData.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/shop/OpenWTipCnf.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "game/player/SaveDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/Scmd10000.h"
#include "net/commands/Scmd30010.h"
#include "net/link/SocketMessageCenter.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "scripting/Player2PlayerProxy.h"
#include "social/chat/Chat.h"
#include "social/chat/ChatLine.h"
#include "social/chat/NewChatMessage.h"
#include "social/chat/ScrollView.h"
#include "social/horns/ButtonEnableCD.h"
#include "social/horns/GlobalTimerManager.h"
#include "social/horns/SendHornManager.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::GameplayConfManager;
using Conf::LangMappingKeys;
using protocol::s2c::Scmd30010;

DESCRIBE(NewChatManagerV2::ChatInfoConf) { FIELDS(hasNewChatInfo); }

DESCRIBE(NewChatManagerV2, Component) {
  PARTS(GSendPanelObject, WSendPanelObject, WInputPanelObject, RSendPanelObject, NoGuildObject,
        NoGuildInfo, ipMsg, WipMsg, btnArrow, SoldierSelect, VisitSelect, ConfirmSelect,
        ProvokeSelect, ChatTip, ChatTipNumber, GuildTip, WorldTip, RecruitTip, EmpireBtn, PopRoot,
        StaticPoint, pfbPopSelect, pfbMessage, pfbRecruitCondition, txtActivePlayers, btnHornGift,
        btnPlayerPreview, recruitPreviewContainer, btnRedPacket);
  HANDLERS(OnClickMove, OnClickEmpireHandler, OnClickWorldHandler, OnClickRecruitHandler,
           OnClickTempHandler, OnClickSendMessage, OnUseWorldHorn, OnUseAskHorn, OnUseInviteHorn,
           OnClickRecruit, OnHornGiftsClick, OnHornPlayerViewClick, OnClickBuyHorn, goShopUI,
           infoClick, ComfirmProhibit, VisitPlayerClose, OnRedPacketClick, OnUpdateLanguage);
}

DESCRIBE_ENUM(NewChatManagerV2::ChatType) {
  MEMBERS(EMPTY, EMPIRE_CHANNEL, WORLD_CHANNEL, RECRUIT_CHANNEL, TEMP_CHANNEL);
}

namespace {

constexpr int liveChat = 30010;

bool isSame(const std::string& one, const std::string& other) {
  return text::equalsIgnoringCase(one, other);
}

// The two that the game itself puts at the beginning of the world's channel.
std::shared_ptr<Scmd30010::NewGeneralMessage> localLine(const char* key) {
  // No id and no time of sending are set here. isLocal knows these lines by just that, so giving
  // them either would let them be pushed out by the limit and left behind on a change of language.
  const auto line = std::make_shared<Scmd30010::NewSystemMessage>();
  line->type = static_cast<int>(ChatType::MESSAGE_TYPE_SYSTEM);
  line->message_body.message = LangMappingKeys::GetString(key);
  return line;
}

std::vector<NewChatManagerV2::Message> houseRules() {
  return {localLine("MSG_GM_TIP"), localLine("MSG_GM_BANNED_MSG")};
}

bool isLocal(const NewChatManagerV2::Message& message) {
  return message->id.empty() && message->send_ts == 0;
}

// Somebody may still want to help, to send a troop, or to take his share of a red packet.
bool isOpen(const NewChatManagerV2::Message& message) {
  // With 3 of 5 places taken a message is open, with 5 of 5 it is not. A failed cast gives null
  // and counts as having no room, so other kinds of message are never open.
  const auto hasRoom = [](const auto& line) {
    return line && line->message_body.current < line->message_body.max;
  };
  return hasRoom(std::dynamic_pointer_cast<Scmd30010::UnionHelpMessage>(message)) ||
         hasRoom(std::dynamic_pointer_cast<Scmd30010::NewSendArmyMessage>(message)) ||
         hasRoom(std::dynamic_pointer_cast<Scmd30010::NewRedPackMessage>(message));
}

}  // namespace

Ref<NewChatManagerV2> NewChatManagerV2::instance() {
  if (!*live<NewChatManagerV2>) {
    ZVTools::ZVGdb::L("NewChatManagerV2 is singleton, please add the script to a gameobject.");
  }
  return *live<NewChatManagerV2>;
}

void NewChatManagerV2::onWake() {
  if (*live<NewChatManagerV2>) {
    Log::error("NewChatManagerV2 is a singleton, please add the script only once!");
  }
  *live<NewChatManagerV2> = this;
}

void NewChatManagerV2::onStart() {
  if (SnsGlobal::instance()->isEditMode) return;
  // Only one of the two chats may run, so this one switches its node off before it listens to
  // anything or asks for histories.
  if (!newChat()) return node().active(false);
  ZVSnsProxy::Instance()->addListener({this, &NewChatManagerV2::snsReceived}, true);
  GameplayConfManager& settings = *GameplayConfManager::Instance();
  if (const auto normal = settings.GetConfig<GameplayConfManager::NormalConfig>()) {
    townLevel = normal->ChatTownLvLimit;
    int* const limits[] = {&limitGuild, &limitWorld, &limitRecruit};
    const std::vector<std::string> parts = text::split(normal->LimitChatNumber, '|');
    // The parts go by position: "30|50|20" sets 30 for the alliance, 50 for the world and 20 for
    // recruiting. With fewer parts the remaining limits keep their values, and parts after the
    // third are ignored.
    for (std::size_t i = 0; i < std::min(parts.size(), std::size(limits)); ++i) {
      text::parse(parts[i], *limits[i]);
    }
  }
  if (const auto tips = settings.GetConfig<OpenWTipCnf>()) openWTip = tips->open_world_tip == 1;
  if (const auto tips = settings.GetConfig<OpenRTipCnf>()) openRTip = tips->open_recruit_tip == 1;

  dicMsgDatas.clear();
  dicMsgDatas[ChatType::EMPIRE_CHANNEL] = {};
  // The lists are set up before the histories are asked for, since answers are added to them.
  dicMsgDatas[ChatType::WORLD_CHANNEL] = houseRules();
  dicMsgDatas[ChatType::RECRUIT_CHANNEL] = {};
  for (const Ref<Node>& hidden : {ChatTip, GuildTip, WorldTip, RecruitTip, WSendPanelObject,
                                  WInputPanelObject, RSendPanelObject}) {
    hidden->active(false);
  }
  currChatChannel = ChatType::EMPIRE_CHANNEL;
  scrollControl = get<ScrollView>();
  draggable = pfbMessage->node().nearestAbove<ScrollPanel>();
  sendBtnCD = add<ButtonEnableCD>();
  sendBtnCD->init();
  Ask<GetWorldMsgRecordEvent>();
  Ask<GetInviteMsgRecordEvent>();
}

void NewChatManagerV2::OnUpdateLanguage() {
  Messages& world = dicMsgDatas[ChatType::WORLD_CHANNEL];
  // The two lines are made anew because their text was fixed in the old language. Without the
  // removal they would stand there twice; the sort then moves the new ones from the end back to
  // their place.
  std::erase_if(world, isLocal);
  std::ranges::copy(houseRules(), std::back_inserter(world));
  Sort(ChatType::WORLD_CHANNEL);
}

void NewChatManagerV2::onFrame() {
  if (scrollControl && scrollControl->isDisplay) {
    // The times on the rows are refreshed only after more than 15 has added up, not on each frame,
    // and the sum stands still while the chat is not displayed. CountBlocks below runs in either
    // case.
    time += Clock::frameTime();
    if (time > 15) {
      time = 0;
      for (const Ref<NewChatMessage>& row : listMsgs) row->UpdateTime();
    }
    RecycleRows();
  }
  CountBlocks();
}

void NewChatManagerV2::onDestroy() {
  // Asking IsCreated first avoids calling on a proxy during teardown that was never made or is
  // already gone.
  if (ZVSnsProxy::IsCreated()) {
    ZVSnsProxy::Instance()->removeListener({this, &NewChatManagerV2::snsReceived});
  }
  if (SendHornManager::IsCreated()) SendHornManager::instance()->Clear();
  Close();
  DropOldHelps();
  // The member is emptied before the rows are cleared, so whatever looks at listMsgs meanwhile
  // finds no row that is being taken down.
  for (const Ref<NewChatMessage>& row : std::exchange(listMsgs, {})) {
    if (row) row->Clear();
  }
  if (const auto link = SocketMessageCenter::instance()) link->RemoveScmd(liveChat);
}

// Histories

template <class History>
void NewChatManagerV2::Ask() {
  // maxLoad counts the histories still on their way. With two asked for it goes to 2, and the
  // answer that brings it back to 0 starts the live messages, whichever history that is.
  ++maxLoad;
  askInBackground(this, std::make_shared<History>(), [this](const auto& answered) {
    --maxLoad;
    Take(*answered);
    // isLive matters for later calls: the alliance's history can be asked for again at any time,
    // and its answer must not register the handler a second time.
    if (maxLoad == 0 && !isLive) Subscribe();
  });
}

// Shows the messages of a history, by time.
template <class History>
void NewChatManagerV2::Take(History& history) {
  const auto record = history.Data();
  // A history that reports an error changes neither the lists nor the saved data.
  if (record->code != 0) return;
  Messages messages = record->message_list;
  // Display order counts before time: (0, 50) comes ahead of (1, 10) although it was sent later.
  // Equal pairs keep the order in which they arrived.
  std::ranges::stable_sort(messages, {}, [](const Message& one) {
    return std::pair(one->DisplayOrder(), one->send_ts);
  });
  // Adding in this order matters, because AddTo makes room by dropping from the front of the list.
  for (const Message& message : messages) Route(message->type, message);
  // Who has just joined heard of that before he heard what had been said.
  if constexpr (std::is_same_v<History, GetGuildMsgRecordEvent>) Sort(ChatType::EMPIRE_CHANNEL);
  SaveDataManager* const saved = SaveDataManager::instance();
  if (!saved) return;
  if constexpr (std::is_same_v<History, GetGuildMsgRecordEvent>) {
    saved->ClearOlderLocalSoldierData(messages);
  } else if constexpr (std::is_same_v<History, GetInviteMsgRecordEvent>) {
    saved->ClearOlderHornGiftConf(messages);
  }
}

bool NewChatManagerV2::snsReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  // A horn that has been sent may change how many are left, so the buttons are refreshed; other
  // requests pass by unnoticed.
  if (std::dynamic_pointer_cast<SendHornEvent>(request)) RefreshHorns();
  return true;
}

void NewChatManagerV2::Subscribe() {
  const auto link = SocketMessageCenter::instance();
  // Without a link isLive stays false, so the answer to a later history tries again.
  if (!link) return;
  isLive = true;
  link->RegisterScmd(liveChat, {this, &NewChatManagerV2::onReceivedNewChat});
}

void NewChatManagerV2::GetNewGuildMsgRecord() { Ask<GetGuildMsgRecordEvent>(); }

void NewChatManagerV2::onReceivedNewChat(const std::shared_ptr<ZVMessage>& command) {
  const auto chat = std::dynamic_pointer_cast<Scmd30010>(command);
  if (!chat) return;
  // Live messages go by the type on the command, those of a history by the type on the message.
  if (const Message message = chat->GetMessageData()) Route(chat->a_type, message);
  UpdateMessageTips();
}

// The player's rights change with his job, whatever channel he reads.
static void takeJob(const Scmd30010::NewGeneralMessage& message) {
  // Route calls this before AddTo, so the job is taken even when the notice itself is then not
  // listed, as a duplicate for example.
  const auto* const notice = dynamic_cast<const Scmd30010::NewGuildNotifyMessage*>(&message);
  if (!notice) return;
  const auto& body = notice->message_body;
  ChatLine::takeJob(ChatLine::noticeOf(body.op_type, body.op_name, body.target_name),
                    body.target_id, message.send_ts);
}

// Blocking applies to what players say: alliance chat, world messages and fight data, and further
// on recruiting posts. Notices and system lines are let through whoever they are about. Red
// packets go through Replace because the same one comes again with a new count of shares taken.
void NewChatManagerV2::Route(int type, const Message& message) {
  using enum ::ChatType;
  switch (static_cast<::ChatType>(type)) {
    case MESSAGE_TYPE_CHAT:
      if (IsBlocked(message->player_info.uid)) return;
      return AddTo(ChatType::EMPIRE_CHANNEL, message);
    case MESSAGE_TYPE_NOTIFY:
      takeJob(*message);
      // Somebody has come, gone or risen: the list of members is another one.
      EmpireDataCache::RemoveGuildDetailData(player().GuildInfo->GuildID);
      [[fallthrough]];
    case MESSAGE_TYPE_UNION_SYSTEM:
      return AddTo(ChatType::EMPIRE_CHANNEL, message);
    case MESSAGE_TYPE_WORLD:
    case MESSAGE_TYPE_FIGHT_Data:
      if (IsBlocked(message->player_info.uid)) return;
      [[fallthrough]];
    case MESSAGE_TYPE_SYSTEM:
    case MESSAGE_TYPE_SYSTEM_Fight:
      return AddTo(ChatType::WORLD_CHANNEL, message);
    case MESSAGE_TYPE_SOLIDER:
      return TakeTroopRequest(message);
    case MESSAGE_TYPE_REDPACK:
      return Replace(ChatType::EMPIRE_CHANNEL, message);
    case MESSAGE_TYPE_Union_Help:
      return TakeHelpRequest(message);
    case MESSAGE_TYPE_Union_AccBuild:
      return TakeSpeedUp(message);
    default:
      RouteRecruiting(type, message);
  }
}

void NewChatManagerV2::RouteRecruiting(int type, const Message& message) {
  using protocol::s2c::Scmd30010_NewInviteMessage;
  if (const auto post = std::dynamic_pointer_cast<Scmd30010_NewInviteMessage>(message)) {
    // The number of free horns left comes with the post itself. A request by the player sets his
    // own count, a post by his alliance sets the recruiting count. Both are taken before the check
    // for blocked senders, so they stay right even if the post is not listed.
    const int left = post->message_body.bugle_remain;
    const bool asks = type == static_cast<int>(::ChatType::MESSAGE_TYPE_PLAYER_INVITE);
    if (asks && isSame(post->player_info.uid, player().GUID)) player().FreeAskNumber = left;
    if (!asks && isSame(post->union_info.union_id, player().GuildInfo->GuildID)) {
      player().FreeRecruitNumber = left;
    }
    if (currChatChannel == ChatType::RECRUIT_CHANNEL) RefreshHorns();
    if (IsBlocked(post->player_info.uid)) return;
    AddTo(ChatType::RECRUIT_CHANNEL, message);
    // AddTo puts the post at the end, while its display order may belong further up.
    Sort(ChatType::RECRUIT_CHANNEL);
  } else if (std::dynamic_pointer_cast<Scmd30010::HornGiftMessage>(message)) {
    // This must be asked before Replace, after which the message would be found in either case.
    // The preview button is refreshed only for a gift that was already listed.
    const bool known = Find(ChatType::RECRUIT_CHANNEL, message->id) != nullptr;
    Replace(ChatType::RECRUIT_CHANNEL, message);
    Sort(ChatType::RECRUIT_CHANNEL);
    if (known) RefreshPreviewButton();
  } else if (const auto invited =
                 std::dynamic_pointer_cast<Scmd30010::UnionInviteNotifyMessage>(message)) {
    OnInvited(invited->op_name);
    QelTut::QelJoinUnionManager::Instance()->OpenJoinUnionDialog(*invited);
  } else if (const auto taken =
                 std::dynamic_pointer_cast<Scmd30010::UnionRecruitNotifyMessage>(message)) {
    ZVTools::ZVGdb::E("SetUnionRecruitNotifyMessage...");
    OnInvited(taken->op_name);
    QuvLua::Player2PlayerProxy::Instance()->RecruitGuild(taken);
  }
}

void NewChatManagerV2::OnInvited(const std::string& name) {
  showTip(text::format(LangMappingKeys::SCM_INVTEJOIN(), {name}));
  if (const auto session = SnsGameManager::instance()) session->UpdateAllMails();
}

// Histories may overlap with each other and with live messages.
void NewChatManagerV2::AddTo(ChatType channel, const Message& message) {
  // What an alliance says of the player's leaving may come after he has left.
  if (channel == ChatType::EMPIRE_CHANNEL && !player().GuildInfo->HasGuild) return;
  // Messages without an id are not compared, or the first of them would keep out all later ones.
  if (!message->id.empty() && Find(channel, message->id)) return;
  Messages& list = dicMsgDatas[channel];
  const int limit = Limit(channel);
  const auto passes = [](const Message& one) { return !isLocal(one) && !isOpen(one); };
  // Only closed messages from the server count towards the limit and can be dropped. With a limit
  // of 50, a world list of 50 such messages, 2 local lines and 3 open requests loses its first
  // closed one and stays at 55. A limit of 0 or less means no limit; above that, the count ensures
  // that there is one to erase.
  if (limit > 0 && std::ranges::count_if(list, passes) >= limit)
    list.erase(std::ranges::find_if(list, passes));
  list.push_back(message);
  RefreshChannel(channel);
}

void NewChatManagerV2::Replace(ChatType channel, const Message& message) {
  Messages& list = dicMsgDatas[channel];
  const auto known = std::ranges::find(list, message->id, &Scmd30010::NewGeneralMessage::id);
  // A message not yet listed is added as a new one. If the id is known but the type differs, AddTo
  // finds the id and the old message stays.
  if (known == list.end() || (*known)->type != message->type) return AddTo(channel, message);
  *known = message;
  // The message keeps its place in the list, so redrawing its one row is enough, and only in the
  // channel on show.
  if (channel == currChatChannel) RefreshRow(message->id);
}

void NewChatManagerV2::Sort(ChatType channel) {
  std::ranges::stable_sort(dicMsgDatas[channel], {}, [](const Message& one) {
    return std::pair(one->DisplayOrder(), one->send_ts);
  });
  RefreshChannel(channel);
}

NewChatManagerV2::Message NewChatManagerV2::Find(ChatType channel, const std::string& id) const {
  // Looking up with find lets this stay const and add no list for an unknown channel.
  const Messages* const list = dicMsgDatas.find(channel);
  if (!list) return nullptr;
  const auto found = std::ranges::find(*list, id, &Scmd30010::NewGeneralMessage::id);
  return found == list->end() ? nullptr : *found;
}

void NewChatManagerV2::Remove(ChatType channel, const std::string& id) {
  // Only the list changes here; refreshing the channel is left to the caller.
  std::erase_if(dicMsgDatas[channel], [&](const Message& one) { return one->id == id; });
}

int NewChatManagerV2::Limit(ChatType channel) const {
  // Channels other than these two share the limit for recruiting.
  if (channel == ChatType::EMPIRE_CHANNEL) return limitGuild;
  return channel == ChatType::WORLD_CHANNEL ? limitWorld : limitRecruit;
}

// The alliance

void NewChatManagerV2::SetGuildStatus(bool isOpen) {
  // The exchange stores the new state and compares the old one, so repeated calls with the same
  // state leave an open recruiting window alone.
  if (std::exchange(HasGuild, isOpen) != isOpen) CloseRecruiting();  // it asks something else now
  CheckRedPacketSystem();
  const Ref<GlobalTimerManager> timers = GlobalTimerManager::instance();
  if (isOpen) {
    NoGuildObject->active(false);
    ShowSendPanel(currChatChannel);
    if (timers) timers->HideAskBtn();
    return;
  }
  GSendPanelObject->active(false);
  // Without an alliance the player can write only in the world's channel. The setting decides
  // which of its two panels serves for that, and the other one is not touched.
  const bool talksToWorld = currChatChannel == ChatType::WORLD_CHANNEL;
  const bool typed = Conf::GameSettingsConfManager::Instance()->HideHorn();
  (typed ? WInputPanelObject : WSendPanelObject)->active(talksToWorld);
  if (typed) ClearInputs();
  RSendPanelObject->active(false);
  if (currChatChannel == ChatType::EMPIRE_CHANNEL) NoGuildObject->active(true);
  if (timers) timers->HideInviteBtn();
  const auto base = ownCity();
  const Ref<EmpireCastle> castle = base ? base->empireCastle() : nullptr;
  // No city, no castle or a castle at level 0 gives the text about rebuilding; from level 1 on it
  // is the one about joining.
  NoGuildInfo->key(castle && castle->level() > 0 ? "HM_JOINGUILDTIP" : "HM_REBUILDGUILDTIP");
}

void NewChatManagerV2::ExitGuild() {
  ClosePopups();  // they may serve a member's request
  // The old alliance's messages must go before the refresh, which would otherwise draw them again,
  // and before the tips are counted anew.
  dicMsgDatas[ChatType::EMPIRE_CHANNEL] = {};
  RefreshChannel(ChatType::EMPIRE_CHANNEL);
  UpdateMessageTips();
}

void NewChatManagerV2::updateActivePlayers(const protocol::s2c::Scmd11114& command) {
  if (currChatChannel == ChatType::EMPIRE_CHANNEL) ShowActivePlayers(true);
  // The text is set whatever channel is open, so the numbers are up to date when the label is next
  // shown.
  txtActivePlayers->text(
      text::format(LangMappingKeys::TIT_ACTIVE_PLAYERS(), {command.a_current, command.b_total}));
}
