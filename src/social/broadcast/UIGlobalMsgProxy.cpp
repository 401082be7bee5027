/*
 * Runs the broadcast bar: sends the player's line for a horn, turns incoming broadcasts into
 * widgets in the grid, and carries out what the menu on a sender offers. onStart shares one
 * PlayerMsgData with the horn chooser, so counts and choices written here appear there after
 * refreshUI. A line leaves through sayMessage; the server's answer returns through onMsgReceived
 * to TakeAnswer, which sets the count, while broadcasts go to Show. The menu's handlers work on
 * mSelectedMsg, so onMsgGlobalClick has to come before them.
 */
#include "social/broadcast/UIGlobalMsgProxy.h"

#include "alliance/guild/GuildInfoData.h"
#include "alliance/guild/GuildManager.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "api/items/BuyItemEvent.h"
#include "api/messages/SendHornEvent.h"
#include "base/scene/BuildSceneManager.h"
#include "config/shop/ShopItemBaseConf.h"
#include "config/shop/ShopItemConfManager.h"
#include "config/shop/VipConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/TextInput.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/Ccmd10000.h"
#include "net/commands/Scmd10000.h"
#include "net/link/SocketMessageCenter.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGlobal.h"
#include "scripting/Player2PlayerProxy.h"
#include "shop/vip/VipData.h"
#include "shop/window/ShopUI.h"
#include "social/broadcast/GlobalMessageAsset.h"
#include "social/broadcast/UIAssistedText.h"
#include "social/broadcast/UIGlobalMsgGrid.h"
#include "social/broadcast/UIMsgPrompt.h"
#include "social/broadcast/UIMsgSelector.h"
#include "social/broadcast/UIMsgSettings.h"
#include "social/broadcast/UIMsgTabs.h"
#include "social/chat/ScrollView.h"
#include "social/legacy_chat/MsgGlobal.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;
using protocol::s2c::Scmd30001;
using protocol::s2c::Scmd31001;

namespace {

// 30001 answers a line the player has sent, 31001 carries a broadcast. onStart registers both and
// onDestroy removes both, so a further command has to be added in both loops.
constexpr int answers = 30001, broadcasts = 31001;

constexpr int kinds[] = {IBI_COMMON_MESSAGE, IBI_EMPIRE_MESSAGE, IBI_COLORFUL_MESSAGE,
                         IBI_DYNAMIC_MESSAGE};

const GlobalMessageAsset& settings() {
  return *GlobalMessageHelper::Instance()->GlobalMessageDefs();
}

float now() { return static_cast<float>(Clock::realNow()); }

}  // namespace

DESCRIBE(BlockedPlayer) { FIELDS(playerUid, startBlockedTime); }

// A block ends by time alone. If maxBlockedTime were 600, a player blocked at second 100 would
// stay blocked up to and including second 700.
bool BlockedPlayer::IsBlocked() const {
  return now() - startBlockedTime <= settings().maxBlockedTime;
}

DESCRIBE(MsgTime) { FIELDS(type, mStartSendTime, mMaxTime); }

// Falls below zero once the wait is over: a line sent at second 100 with a limit of 30 has 10 left
// at 120 and -1 at 131, where IsTimeOut holds.
float MsgTime::LeftTime() const { return mMaxTime - (now() - mStartSendTime); }

DESCRIBE(PlayerMsgData) {
  FIELDS(mPlayerVip, mPlayerColor, mCommonBugles, mEmpireBugles, mColorfulBugles, mDynamicBugles,
         mSelType);
}

// Points into this object, so callers can change a count in place. The pointer is good only as
// long as the data lives, and it is null for a kind outside the four.
int* PlayerMsgData::Horns(int kind) {
  switch (kind) {
    case IBI_COMMON_MESSAGE:
      return &mCommonBugles;
    case IBI_EMPIRE_MESSAGE:
      return &mEmpireBugles;
    case IBI_COLORFUL_MESSAGE:
      return &mColorfulBugles;
    case IBI_DYNAMIC_MESSAGE:
      return &mDynamicBugles;
    default:
      return nullptr;
  }
}

DESCRIBE(PredefinedMessage) { FIELDS(pfbCommon, pfbEmpire, pfbColorful, pfbDynamic); }

DESCRIBE(UIGlobalMsgProxy, Component) {
  PARTS(rootView, msgInput, preMessages, msgGrid, rootMsgTips);
  HANDLERS(sayMessage, openMsgSetting, closeMsgSetting, onPlayerSettings, onVisitPlayer,
           onBlockPlayer, onVisitEmpire, onInvitePlayer, enterShopUI);
}

Ref<UIGlobalMsgProxy> UIGlobalMsgProxy::Instance() { return *live<UIGlobalMsgProxy>; }

void UIGlobalMsgProxy::onWake() {
  *live<UIGlobalMsgProxy> = this;
  // Made before onStart, which hands this same object to the chooser. Replacing it later would
  // leave the chooser reading the old one.
  mPlayerData = std::make_shared<PlayerMsgData>();
}

void UIGlobalMsgProxy::onStart() {
  const Ref<UIMsgSettings> chooser = UIMsgSettings::Instance();
  // Has to come before refreshUI, which does nothing while the chooser has no data.
  chooser->initPlayerData(mPlayerData);
  chooser->initMsgEvents({this, &UIGlobalMsgProxy::onGlobalMsgTypeChanged});
  UIPlayerMsgSettings::Instance()->evtColorChanged = {this,
                                                      &UIGlobalMsgProxy::onPlayerColorChanged};
  chooser->refreshUI();
  if (!rootView) rootView = get<ScrollView>();
  rootView->evtScrollChanged = {this, [](bool) { UIPopManager::Instance()->closeAllDialogs(); }};
  // Without a link nothing is registered here, and then neither answers nor broadcasts reach the
  // bar through it.
  if (const auto link = SocketMessageCenter::instance()) {
    for (const int command : {answers, broadcasts}) {
      link->RegisterScmd(command, {this, &UIGlobalMsgProxy::onMsgReceived});
    }
  }
  // The horn counts come from the backend after the first refreshUI has run, so the chooser is
  // drawn again once they are in. For each kind the present count goes into getBuglesByType and
  // its result replaces it.
  askInBackground(this, std::make_shared<GetBugleInfoEvent>(), [this](const auto& owned) {
    for (const int kind : kinds) {
      // Dereferenced without a test because kinds lists just the values that Horns knows. A new
      // kind must be added to both.
      int& horns = *mPlayerData->Horns(kind);
      horns = owned->getBuglesByType(horns, QELBugleID(kind));
    }
    UIMsgSettings::Instance()->refreshUI();
  });
}

// Undoes what onStart has hooked up, since those delegates were made for this object. The link is
// tested again, as it may be gone by now.
void UIGlobalMsgProxy::onDestroy() {
  if (rootView) rootView->evtScrollChanged = nullptr;
  if (const auto link = SocketMessageCenter::instance()) {
    for (const int command : {answers, broadcasts}) link->RemoveScmd(command);
  }
}

// Sending

float UIGlobalMsgProxy::leftMsgTime(int kind) {
  // Waits that are over are dropped here, when somebody asks, so the list needs no timer. An entry
  // with exactly 0 left still stays.
  std::erase_if(mLimitedMsgs, [](const MsgTime& sent) { return sent.IsTimeOut(); });
  float left = -1;
  for (const MsgTime& sent : mLimitedMsgs) {
    // The longest wait counts: with 4 and 9 seconds left for the same kind the result is 9. Other
    // kinds do not hold this one back.
    if (sent.type == kind) left = std::max(left, sent.LeftTime());
  }
  return left;
}

void UIGlobalMsgProxy::sayMessage() {
  const std::string line = msgInput ? msgInput->text() : "";
  if (line.empty()) return;
  const int kind = mPlayerData->mSelType;
  const int* const horns = mPlayerData->Horns(kind);
  // An unknown kind is treated like an empty stock. The prompt calls onPurchaseBugles only if the
  // player confirms, and the line is not sent by itself afterwards.
  if (!horns || *horns < 1) {
    return UIMsgPrompt::Instance()->openPurchasePrompt({this, &UIGlobalMsgProxy::onPurchaseBugles});
  }
  // With no wait running leftMsgTime gives -1, which passes this test.
  if (const int left = num::toInt(leftMsgTime(kind)); left >= 1) {
    return showTip(text::format(LangMappingKeys::PMT_MESSAGE_BUSY(), {left}));
  }
  // Only the empire kind asks for a guild; the other kinds go out without one.
  if (kind == IBI_EMPIRE_MESSAGE && !player().GuildInfo->HasGuild) {
    return showTip(LangMappingKeys::PMT_JOIN_GUILD());
  }
  protocol::c2s::Ccmd30001 command;
  command.a_type = static_cast<std::int16_t>(kind);
  command.b0_color_id = static_cast<std::int16_t>(mPlayerData->mPlayerColor);
  // What goes out is the text CheckBanString returns, not the line as typed.
  command.b1_message = SnsGlobal::instance()->CheckBanString(line);
  // A wait starts only for a line that went out, so after a failed send the player may try again
  // at once. The horn is not taken off here: the count changes when the answer comes.
  if (!SocketMessageCenter::instance()->sendGlobalMessage(command)) return;
  mLimitedMsgs.push_back({kind, now(), settings().getLimitedTime(kind)});
}

void UIGlobalMsgProxy::onMsgReceived(const std::shared_ptr<ZVMessage>& message) {
  // A cast to the wrong command gives null, so each message reaches the one handler that fits, and
  // any other command is ignored.
  if (const auto answer = std::dynamic_pointer_cast<Scmd30001>(message)) TakeAnswer(*answer);
  if (const auto line = std::dynamic_pointer_cast<Scmd31001>(message)) Show(line);
}

void UIGlobalMsgProxy::TakeAnswer(const Scmd30001& answer) {
  ZVTools::ZVGdb::L(fmt::format("sendMsgSuccess==>{},remain==>{},code==>{}", answer.a_type,
                                answer.b0_remain, answer.b1_code));
  // Codes 1 to 3 mean the line was refused, and the count stays as it was. With any other code
  // b0_remain is taken over.
  if (answer.b1_code >= 1 && answer.b1_code <= 3) {
    return ZVTools::ZVGdb::L(fmt::format(
        "code==>{},1==>duplicate,2==>too frequent ,3==>not enough bugles.", answer.b1_code));
  }
  // The server's number replaces the local one instead of being subtracted: with 3 horns here and
  // a remainder of 2 the count becomes 2. An answer for an unknown kind changes nothing.
  if (int* const horns = mPlayerData->Horns(answer.a_type)) *horns = answer.b0_remain;
  UIMsgSettings::Instance()->refreshUI();
}

// Broadcasts of others

Ref<MsgGlobal> UIGlobalMsgProxy::Create(int kind) {
  // The copy becomes a child of the grid's node, which is where getMessages looks for it.
  const auto made = [this](const auto& original) -> Ref<MsgGlobal> {
    return QuvUIUtility::CreateInstance(original.get(), &msgGrid->node()).get();
  };
  switch (kind) {
    case IBI_COMMON_MESSAGE:
      return made(preMessages.pfbCommon);
    case IBI_EMPIRE_MESSAGE: {
      const Ref<MsgGlobal> line = made(preMessages.pfbEmpire);
      // The downcast holds because the copy is made from a Ref<MsgEmpire>. Joining goes straight
      // from this widget to onJoinGuild, past the sender's menu.
      static_cast<MsgEmpire*>(line.get())->evtOnJoinClick = {this, &UIGlobalMsgProxy::onJoinGuild};
      return line;
    }
    case IBI_COLORFUL_MESSAGE:
      return made(preMessages.pfbColorful);
    case IBI_DYNAMIC_MESSAGE:
      return made(preMessages.pfbDynamic);
    default:
      // Show takes null as a kind it cannot display and drops the broadcast.
      return nullptr;
  }
}

bool UIGlobalMsgProxy::IsBlocked(const std::string& player) {
  // Lapsed blocks go first, so finding the uid afterwards is enough to know that the block still
  // runs.
  std::erase_if(mBlackList, [](const BlockedPlayer& one) { return !one.IsBlocked(); });
  return std::ranges::find(mBlackList, player, &BlockedPlayer::playerUid) != mBlackList.end();
}

void UIGlobalMsgProxy::Show(const std::shared_ptr<Scmd31001>& broadcast) {
  // Tested before Create, so that no widget is made for a blocked sender. Broadcasts already on
  // show are not touched by a block.
  if (IsBlocked(broadcast->d_uid)) {
    return ZVTools::ZVGdb::L("The player are in blacklist, remove it message!");
  }
  const Ref<MsgGlobal> line = Create(broadcast->a_type);
  if (!line) return;
  line->node().active(true);
  line->setGlobalMessage(broadcast);
  line->evtMsgGlobalSelected = {this, &UIGlobalMsgProxy::onMsgGlobalClick};
  line->evtMsgDragging = {this, &UIGlobalMsgProxy::onMsgDragging};
  // The oldest makes room before the new one is added: with a limit of 50 and 50 on show, the
  // first one goes and the list is at 50 again.
  if (static_cast<int>(mShowMsgs.size()) >= settings().maxMessages) {
    mShowMsgs.front()->node().destroy();
    mShowMsgs.erase(mShowMsgs.begin());
  }
  mShowMsgs.push_back(line);
  // Comes after setGlobalMessage, because the grid stacks by heights that follow from the text.
  msgGrid->reposition();
  const auto marquee = UIAssistedText::Instance();
  if (marquee && broadcast->a_type == IBI_DYNAMIC_MESSAGE) {
    // Gives [colour]name[-]:message, so the colour covers the sender's name and not what he says.
    // It runs through the screen once.
    marquee->addPlayerText(
        fmt::format("[{}]{}[-]:{}", settings().NameColor(broadcast->f_color_id).hex(),
                    broadcast->e_name, broadcast->j_message),
        1);
  }
  // Counted only while the grid is not active in the scene, so the badge leaves out lines that
  // arrive in an open bar.
  if (rootMsgTips && !msgGrid->node().activeInScene()) rootMsgTips->addMessage();
}

// Their senders

void UIGlobalMsgProxy::onMsgGlobalClick(MsgGlobal* widget) {
  // Remembered before the test below, so a click on the player's own line also replaces the
  // selection, though it opens no menu.
  mSelectedMsg = widget;
  if (widget->Data()->d_uid == player().GUID) return;
  const Ref<UIInteractedSettings> menu = UIInteractedSettings::Instance();
  // True means the menu already belonged to this widget, so a second click closes it. For another
  // widget adjustPositon has moved the menu, and it is opened there.
  if (menu->adjustPositon(widget)) return menu->close();
  menu->open();
}

void UIGlobalMsgProxy::onMsgDragging(MsgGlobal* /*widget*/) {
  UIInteractedSettings::Instance()->close();
}

// Needs a clicked widget. The result refers to the broadcast that widget holds, so whatever must
// outlast it has to be copied; the action name is just for the log.
const Scmd31001& UIGlobalMsgProxy::Selected(const char* action) const {
  const Scmd31001& broadcast = *mSelectedMsg->Data();
  ZVTools::ZVGdb::L(fmt::format("{}==>{},==>{}", action, broadcast.e_name, broadcast.f_color_id));
  return broadcast;
}

// What they lead to lies behind the chat.
void UIGlobalMsgProxy::SlideAway() {
  UIInteractedSettings::Instance()->close();
  // Only while isDisplay is set, so a bar that is already away is left alone.
  if (rootView->isDisplay) rootView->OnClickMove();
}

void UIGlobalMsgProxy::onVisitPlayer() {
  // A copy, so the uid does not depend on the widget while the bar slides away and the visit
  // begins.
  const std::string uid = Selected("onVisitPlayer").d_uid;
  SlideAway();
  QuvLua::Player2PlayerProxy::Instance()->BuildToFriend(uid, nullptr);
}

void UIGlobalMsgProxy::onBlockPlayer() {
  const Scmd31001& sender = Selected("onBlockPlayer");
  // Blocking somebody again renews his entry instead of adding a second one, so his time starts
  // anew.
  const auto known = std::ranges::find(mBlackList, sender.d_uid, &BlockedPlayer::playerUid);
  BlockedPlayer& blocked = known == mBlackList.end() ? mBlackList.emplace_back() : *known;
  blocked = {sender.d_uid, now()};
  // This can move entries within the list, so the reference blocked must not be used after it. The
  // name below is still good, as sender refers to the widget's data.
  std::erase_if(mBlackList, [](const BlockedPlayer& one) { return !one.IsBlocked(); });
  UIMsgPrompt::Instance()->openBlockedPrompt(sender.e_name);
}

void UIGlobalMsgProxy::onVisitEmpire() {
  const Scmd31001& sender = Selected("onVisitEmpire");
  // Carries just what the broadcast tells about the guild: its flag, id and name.
  const auto guild = std::make_shared<GuildInfoData>();
  guild->BannerId = sender.i0_guild_flag;
  guild->GuildID = sender.g_guild_id;
  guild->GuildName = sender.h_guild_name;
  const Ref<EmpireAndRankUI> window = QuvGameManager::instance()->empireAndRankUI;
  window->Init(EmpireAndRankUI::TabGroup::Mail);
  window->OnViewEmpireDetail(guild);
  SlideAway();
}

void UIGlobalMsgProxy::onInvitePlayer() {
  const Scmd31001& sender = Selected("onInvitePlayer");
  // The menu hides its invite button for such senders as well; here the invitation is skipped, and
  // the menu closes either way.
  if (!mSelectedMsg->HasAlliance()) GuildManager::instance()->InvitePlayer(sender.d_uid);
  UIInteractedSettings::Instance()->close();
}

void UIGlobalMsgProxy::onJoinGuild(MsgGlobal* widget) {
  const Scmd31001& sender = *widget->Data();
  // Works on the widget that was clicked, not on mSelectedMsg. Nothing is sent if the player has a
  // guild already or the line is his own.
  if (player().GuildInfo->HasGuild || sender.d_uid == player().GUID) return;
  GuildManager::instance()->JoinGuild(sender.g_guild_id);
}

// Kind, colour and horns

void UIGlobalMsgProxy::openMsgSetting() {
  // Also serves to close: openWithType shuts the chooser if it is visible.
  UIMsgSettings::Instance()->openWithType(mPlayerData->mSelType);
}

void UIGlobalMsgProxy::closeMsgSetting() { UIMsgSettings::Instance()->close(); }

void UIGlobalMsgProxy::onGlobalMsgTypeChanged(UIMsgSelector* selector) {
  // Set before refreshUI, which takes the name and the count to show from mSelType.
  mPlayerData->mSelType = selector->msgType;
  UIMsgSettings::Instance()->refreshUI();
  closeMsgSetting();
}

void UIGlobalMsgProxy::onPlayerSettings() {
  const auto& vip = player().vip;
  // Worked out at each opening, so a VIP level gained since the last one counts. A player without
  // VIP data is rated as having spent 0.
  mPlayerData->mPlayerVip = Conf::VipConfManager::Instance()->GetVipLevel(vip ? vip->cost : 0);
  UIPlayerMsgSettings::Instance()->openWithPlayerData(mPlayerData);
}

void UIGlobalMsgProxy::onPlayerColorChanged(int index) {
  // Stored first, because refreshUI colours the name by this index.
  mPlayerData->mPlayerColor = index;
  UIPlayerMsgSettings::Instance()->refreshUI(*mPlayerData);
}

void UIGlobalMsgProxy::enterShopUI() {
  SlideAway();
  const Ref<ShopUI> shop = QuvGameManager::instance()->ShopUI->get<ShopUI>();
  shop->Init();
  shop->OnResourcesClick();
}

void UIGlobalMsgProxy::onPurchaseBugles() {
  constexpr int horns = 1100;
  for (const auto& pack : Conf::ShopItemConfManager::Instance()->cnf_bugles) {
    const Ref<BuildSceneManager> home = ownCity();
    // The price is checked for pack 1100 alone: for other ids the left side is already true, and
    // HasEnoughResource is not asked.
    if (pack->m_Id != horns || home->HasEnoughResource({RESOURCE_Diamond, pack->shopPrice}))
      continue;
    return;  // it has told the player
  }
  const auto request = std::make_shared<BuyItemEvent>();
  request->shop_code = horns;
  askBackendForAnyAnswer(this, request, [this](const auto& bought) {
    // The callback also gets answers with an error code, and those must not add horns.
    if (bought->CodeErr() != 0) return;  // the bag tells why
    // The answer holds what was bought, so it is added, unlike in onStart: 3 horns and 10 bought
    // make 13.
    for (const int kind : kinds) {
      *mPlayerData->Horns(kind) += bought->getBuglesByType(QELBugleID(kind));
    }
    UIMsgSettings::Instance()->refreshUI();
  });
}
