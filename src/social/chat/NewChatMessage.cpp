/*
 * Fills one row of the chat from a message of any kind and works out how tall the row is. SetData
 * is the way in: it puts the row back into a common state, copies the sender's fields, lets the
 * kind of message choose texts and panels, and then measures the result. A row can be given one
 * message after another, so whatever a kind hides, moves or resizes has to be undone in Reset.
 * While it shows a message, the row may be registered as an observer of it or as a listener of a
 * panel. Clicks are passed on to the chat and game managers.
 */
#include "social/chat/NewChatMessage.h"

#include "alliance/guild/GuildInfoData.h"
#include "config/items/ConsumableConf.h"
#include "config/items/ItemConfManager.h"
#include "config/shop/CnfPlayerAvatarManager.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/HornGiftApplyConf.h"
#include "game/player/PlayerData.h"
#include "game/player/SaveDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/Scmd30010.h"
#include "net/session/SnsGameManager.h"
#include "scripting/BuiltInAtlasHelper.h"
#include "scripting/Player2PlayerProxy.h"
#include "scripting/QelCsProxy.h"
#include "social/alliance_social/PartRedpackPanel.h"
#include "social/alliance_social/PartSoldierPanel.h"
#include "social/chat/ChatLine.h"
#include "social/chat/NewChatManagerV2.h"
#include "social/profile/PlayerAvatar.h"
#include "ui/events/NewChatSelectEvent.h"
#include "ui/texts_and_pictures/UILabelEx.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;
using protocol::s2c::Scmd30010;

// Fields such as avatar and mGoBtnUnionHelp are not listed as parts, since the code makes or finds
// them when they are first needed.
DESCRIBE(NewChatMessage, Component, Gof::IQelObserver) {
  PARTS(SoldierPanel, RedpackPanel, lblPlayerName, lblPlayerTitle, lblEmpireName, lblTime, lblJob,
        lblMessage, ladderBg, ladderLv, empireIcon, SystemIcon, msgBG, SneerClder, AvatarPanel,
        NormalFrame, RedpackSysFrame, SpecialIcon, sprMsgIcon);
  HANDLERS(OnClick, OnInfoClick, OnUnionHelpClick);
}

namespace {

template <class T>
const T& as(const NewChatMessage::Message& message) {
  // The cast is to a reference, so a message whose class does not fit its type number throws
  // std::bad_cast instead of giving null.
  return dynamic_cast<const T&>(*message);
}

// Heights run downwards as negative numbers: a text at -54 begins 14 below a background at -40.
void setTop(Node& node, float y) {
  const Vec3 place = node.localPosition();
  node.localPosition({place.x, y, place.z});
}

// Of a label in the list; a hidden one has the given one.
float printedHeight(const Label& label, float hidden) {
  return label.node().active() ? label.printedSize().y : hidden;
}

}  // namespace

void NewChatMessage::onWake() {
  // This icon is optional, so each use tests for it first.
  if (sprMsgIcon) sprMsgIcon->node().active(false);
}

void NewChatMessage::onStart() {
  // Collected once; widgets put below the row later are not in the list, and SetUIAlpha does not
  // reach them.
  for (Widget* const widget : node().allBelow<Widget>(true)) allWidget.push_back(widget);
}

// The message is shared and can outlive the row, and its observer list was given a plain pointer
// to this row.
void NewChatMessage::onDestroy() { StopObserving(); }

void NewChatMessage::SetData(const Message& message, int index) {
  dataIndex = index;
  SetData(message);
}

// The order matters. Reset needs the state of the former message to let go of it, ShowContent uses
// the name, title and job that ShowSender stores, and LayOut measures what ShowContent has placed.
void NewChatMessage::SetData(const Message& message) {
  QuvLua::Player2PlayerProxy::Instance()->OnChatMessageReceived(&node(), message);
  Reset();
  msgData = message;
  ShowSender();
  ShowContent();
  LayOut();
  UpdateTime();
}

// An active panel stands for an added listener, because ShowContent switches the panel on and adds
// the listener together. Call this before hiding a panel, or its listener stays behind.
void NewChatMessage::StopListening() {
  if (SoldierPanel->node().active()) {
    SoldierPanel->RemoveEventListener(NewChatOperateEvent::Click,
                                      {this, &NewChatMessage::onSoldierClick});
  }
  if (RedpackPanel->node().active()) {
    RedpackPanel->RemoveEventListener(NewChatOperateEvent::Click,
                                      {this, &NewChatMessage::onRedpackClick});
  }
}

void NewChatMessage::Reset() {
  node().active(true);  // a gift that is used up has hidden it
  timeStamp = avatarID = avatarFrameID = -1;
  // Has to come before the panels are switched off below, as it looks at whether they are active.
  StopListening();
  StopObserving();
  for (const Ref<Label>& label :
       {Ref<Label>(lblMessage), lblPlayerName, lblPlayerTitle, lblEmpireName, lblJob, lblTime}) {
    label->node().active(true);
  }
  for (const Ref<Image>& image : {ladderBg, ladderLv, empireIcon}) image->node().active(true);
  msgBG->active(true);
  AvatarPanel->active(true);
  SystemIcon->active(false);
  SoldierPanel->node().active(false);
  RedpackPanel->node().active(false);
  // ShowAllianceSystem hangs this frame below RedpackSysFrame; here it returns to the row.
  NormalFrame->parent(&node(), false);
  NormalFrame->localPosition({});
  SneerClder->active(IsOpenSneerClder());
  // These are the starting values. ShowStranger allows 3 lines, system texts and horn gifts set
  // the limit to 0, and a horn icon narrows the width to 360.
  lblMessage->lineLimit = 2;
  lblMessage->lineWidth = 420;
  lblMessage->node().localPosition({-168, -44, -1});
  lblTime->node().localPosition({248, -92, -1});
  lblPlayerTitle->node().localPosition({176, -19, -1});
  if (mGoBtnUnionHelp) mGoBtnUnionHelp->active(false);
  if (sprMsgIcon) sprMsgIcon->node().active(false);
}

// Parts of all kinds

void NewChatMessage::ShowSender() {
  const Scmd30010::NewMsgPlayerInfo& player = msgData->player_info;
  const Scmd30010::NewMsgUnionInfo& alliance = msgData->union_info;
  msgType = msgData->type;
  timeStamp = msgData->send_ts;
  messageID = msgData->id;
  playerID = player.uid;
  nickName = player.nickname;
  avatarID = player.avatar;
  avatarFrameID = player.avatar_frame;
  avatarTitle = player.avatar_title;
  upward = player.curr_upward_level;
  // The guild as the message gives it; ShowMember replaces the ID and name with the reader's own
  // for kinds from the alliance's channel.
  guildID = alliance.union_id;
  guildName = alliance.union_name;
  guildFlag = alliance.union_flag;
  job = QuvUIUtility::ConvertJob(alliance.job);
  empireIcon->node().active(!guildID.empty());
  if (!guildID.empty()) {
    // The picture's name is the prefix followed by the flag's number, so flag 7 gives the prefix
    // and then "7".
    empireIcon->picture(QuvUIUtility::cBannerPrefix + std::to_string(guildFlag));
  }
  if (!SpecialIcon) return;
  // The exchange gives false only the first time, so the atlas is replaced once in the life of a
  // row.
  if (!std::exchange(isLoadSpecialIcon, true)) {
    QuvLua::BuiltInAtlasHelper::ReplaceBuiltAtlas(&SpecialIcon->node());
  }
  SpecialIcon->node().active(!player.special_icon.empty());
  if (!player.special_icon.empty()) SpecialIcon->picture(player.special_icon);
}

void NewChatMessage::ShowAvatar() {
  // Made once and kept for later messages. If none could be made, the row goes without it and the
  // next message tries again.
  if (!avatar) avatar = PlayerAvatar::NewInstance(AvatarPanel.get());
  if (!avatar) return;
  avatar->ChangeAvatar(avatarID);
  avatar->ChangeAvatarFrame(avatarFrameID);
}

void NewChatMessage::ShowLadder() {
  QuvUIUtility::SetLadderIcons(ladderBg.get(), ladderLv.get(), upward);
  for (const Ref<Image>& icon : {ladderBg, ladderLv}) {
    // Going back to the natural size first keeps the shrinking from adding up: an icon 100 wide
    // becomes 90 for each message, not 90 and then 81.
    icon->naturalSize();
    icon->size(icon->size() * 0.9f);
  }
}

// Sets the usual places below the line with the name. A kind that wants others has to move the
// nodes after this call, and LayOut reads whatever places are left.
void NewChatMessage::PlaceText(const std::string& text) {
  lblMessage->text(text);
  setTop(lblMessage->node(), -54);
  setTop(*msgBG, -40);
}

// Runs after ShowSender, whose guild it overwrites and whose empire icon it hides again. With the
// ladder icons gone too, the title moves right from 176 to 254.
void NewChatMessage::ShowMember() {
  lblEmpireName->node().active(false);
  empireIcon->node().active(false);
  const GuildInfoData& own = *player().GuildInfo;
  guildID = own.GuildID;
  guildName = own.GuildName;
  lblPlayerName->text(nickName);
  lblPlayerTitle->text(avatarTitle);
  lblJob->text(job);
  ShowAvatar();
  ladderBg->node().active(false);
  ladderLv->node().active(false);
  lblPlayerTitle->node().localPosition({254, -19, -1});
}

// Unlike ShowMember it keeps the guild that came with the message and shows the ladder icons.
void NewChatMessage::ShowStranger(const std::string& text) {
  lblMessage->lineLimit = 3;
  lblPlayerName->text(nickName);
  lblPlayerTitle->text(avatarTitle);
  lblEmpireName->text(guildName);
  lblJob->text(job);
  PlaceText(text);
  ShowAvatar();
  ShowLadder();
}

// The kinds

void NewChatMessage::ShowContent() {
  using enum ::ChatType;
  // The type is a plain number in the message and decides which class the body is cast to.
  switch (static_cast<::ChatType>(msgType)) {
    case MESSAGE_TYPE_SOLIDER: {
      const auto& troops = as<Scmd30010::NewSendArmyMessage>(msgData).message_body;
      ShowMember();
      // The empty text is still placed because this also places the background, from which LayOut
      // measures. The label is then hidden, and LayOut counts a fixed 40 for it.
      PlaceText("");
      lblMessage->node().active(false);
      SoldierPanel->node().active(true);
      SoldierPanel->SetData(playerID, messageID, troops.current, troops.max);
      return SoldierPanel->AddEventListener(NewChatOperateEvent::Click,
                                            {this, &NewChatMessage::onSoldierClick});
    }
    case MESSAGE_TYPE_REDPACK:
      ShowMember();
      PlaceText("");
      lblMessage->node().active(false);
      RedpackPanel->node().active(true);
      RedpackPanel->SetData(playerID, messageID,
                            as<Scmd30010::NewRedPackMessage>(msgData).message_body.message);
      return RedpackPanel->AddEventListener(NewChatOperateEvent::Click,
                                            {this, &NewChatMessage::onRedpackClick});
    case MESSAGE_TYPE_NOTIFY:
      return ShowNotice();
    case MESSAGE_TYPE_CHAT:
      ShowMember();
      return PlaceText(as<Scmd30010::NewWorldMessage>(msgData).message_body.message);
    case MESSAGE_TYPE_WORLD:
    case MESSAGE_TYPE_FIGHT_Data:
    case MESSAGE_TYPE_UNION_INVITE:
    case MESSAGE_TYPE_PLAYER_INVITE:
      // The text of these four kinds is picked out by ChatLine, not by a cast here.
      return ShowStranger(ChatLine::readable(ChatLine::textOf(*msgData)));
    case MESSAGE_TYPE_SYSTEM:
    case MESSAGE_TYPE_SYSTEM_Fight:
      return ShowSystem(as<Scmd30010::NewWorldMessage>(msgData).message_body.message);
    case MESSAGE_TYPE_UNION_SYSTEM:
      return ShowAllianceSystem(as<Scmd30010::NewWorldMessage>(msgData).message_body.message);
    case MESSAGE_TYPE_Union_Help:
      // Comes before ShowHelp, which reads the text from mMsg and not from msgData.
      Observe(msgData);
      ShowMember();
      return ShowHelp();
    case Msg_Type_Horn_Gift_Notiy:
      return ShowHornGift();
    // Such a row keeps what Reset and ShowSender have set, and LayOut still measures it.
    default:
      return;
  }
}

void NewChatMessage::ShowNotice() {
  const auto& body = as<Scmd30010::NewGuildNotifyMessage>(msgData).message_body;
  const ChatLine::Notice notice = ChatLine::noticeOf(body.op_type, body.op_name, body.target_name);
  // Set before ShowMember, which writes it on the label; afterwards the label would show the job
  // from the message's sender data.
  job = QuvUIUtility::ConvertJob(notice.job);
  ShowMember();
  PlaceText(notice.text);
}

void NewChatMessage::ShowSystem(const std::string& text) {
  for (const Ref<Label>& label : {lblPlayerName, lblPlayerTitle, lblEmpireName, lblJob, lblTime}) {
    label->node().active(false);
  }
  for (const Ref<Image>& image : {ladderBg, ladderLv, empireIcon}) image->node().active(false);
  AvatarPanel->active(false);
  lblMessage->lineLimit = 0;
  PlaceText(text);
  // There is no line with a name above, so the text and background move up, after PlaceText has
  // set them to -54 and -40.
  setTop(lblMessage->node(), -10);
  setTop(*msgBG, 0);
}

void NewChatMessage::ShowAllianceSystem(const std::string& text) {
  for (const Ref<Label>& label : {lblPlayerName, lblPlayerTitle, lblEmpireName, lblJob, lblTime}) {
    label->node().active(false);
  }
  for (const Ref<Image>& image : {ladderBg, ladderLv, empireIcon}) image->node().active(false);
  AvatarPanel->active(false);
  PlaceText(text);
  NormalFrame->parent(RedpackSysFrame.get(), false);
  NormalFrame->localPosition({});
  SneerClder->active(false);
}

// Runs when the row is filled and again from OnDataChanged, so it depends only on mMsg and the
// stored playerID.
void NewChatMessage::ShowHelp() {
  PlaceText(as<Scmd30010::UnionHelpMessage>(mMsg).message_body.message);
  if (!mGoBtnUnionHelp) mGoBtnUnionHelp = node().findBelow("btnUnionHelp");
  // Players get no button on their own call for help.
  if (mGoBtnUnionHelp) mGoBtnUnionHelp->active(playerID != player().GUID);
}

void NewChatMessage::ShowHornGift() {
  Observe(msgData);
  ShowMember();
  lblMessage->lineLimit = 0;
  const auto& gift = as<Scmd30010::HornGiftMessage>(msgData).message_body;
  PlaceText(gift.message);
  // A gift that is full, or whose message is already recorded in the saved data, hides the whole
  // row until the next Reset.
  if (gift.IsFull() || SaveDataManager::instance()->HornGiftConf()->HasMessage(messageID)) {
    StopObserving();
    node().active(false);
  }
  ShowHornIcon(gift.itemcode);
}

void NewChatMessage::ShowHornIcon(const std::string& itemCode) {
  if (!sprMsgIcon || itemCode.empty()) return;
  const auto item = std::dynamic_pointer_cast<Conf::HornConf>(
      Conf::ItemConfManager::Instance()->getItemConfig(itemCode));
  // Without a horn for this code the text keeps its full width.
  if (!item) return;
  // The icon takes 60 of the usual 420. This has to be set before LayOut fits the lines.
  lblMessage->lineWidth = 360;
  sprMsgIcon->node().active(true);
  sprMsgIcon->picture(item->sprite);
}

// mMsg shares ownership, so the message stays alive while the row is registered with it. The
// former message must have been released first, as Reset does, because mMsg is overwritten.
void NewChatMessage::Observe(const Message& message) {
  mMsg = message;
  mMsg->Observer()->AddObserver(this);
}

// mMsg stays set, so this can run several times for one message, and RemoveObserver has to bear a
// row that is no longer registered.
void NewChatMessage::StopObserving() {
  if (mMsg) mMsg->Observer()->RemoveObserver(this);
}

void NewChatMessage::OnDataChanged() {
  // mMsg may also be a horn gift, for which the cast gives null and nothing is drawn anew.
  if (std::dynamic_pointer_cast<Scmd30010::UnionHelpMessage>(mMsg)) ShowHelp();
}

// Sizes

void NewChatMessage::LayOut() {
  // Example with a text 60 high at -54, a background at -40 and a time 20 high: the time goes to
  // -114, the bubble is 60 + 20 + 5 + 14 = 99, and the row is 99 + 40 + 20 = 159.
  lblMessage->FitLines();
  const float text = printedHeight(*lblMessage, 40);
  const float textTop = lblMessage->node().localPosition().y;
  setTop(lblTime->node(), textTop - text);
  const float age = printedHeight(*lblTime, 0);
  const float top = msgBG->localPosition().y;
  const float bubble = text + age + 5 + (top - textTop);
  const Vec3 scale = msgBG->localScale();
  // The vertical scale is used as the height itself; x and z stay as they were.
  msgBG->localScale({scale.x, bubble, scale.z});
  height = bubble + std::abs(top) + 20;
  if (msgType == static_cast<int>(::ChatType::MESSAGE_TYPE_UNION_SYSTEM)) {
    // A text 60 high with the time hidden gives a bubble of 79 and a height of 139, which becomes
    // 85 once the 54 above the text is taken off.
    height -= std::abs(textTop);
  }
  if (auto* const touch = get<BoxCollider>()) {
    touch->size.y = height;
    // The row hangs down from its origin, so a height of 159 puts the middle at -79.5.
    touch->center.y = -height / 2;
  }
}

void NewChatMessage::UpdateTime() {
  if (!lblTime) return;
  const int passed = serverNow() - timeStamp;
  // Less than 5 in either direction counts as now, so a timestamp slightly ahead of the server's
  // clock shows no negative age: -3 and 4 are now, 5 is converted.
  lblTime->text(std::abs(passed) < 5 ? LangMappingKeys::CT_RIGHTNOW()
                                     : QELUtility::ConvertToString(passed));
}

void NewChatMessage::UpdateUvs() {}

// Does nothing before onStart has filled the list.
void NewChatMessage::SetUIAlpha(float alpha) {
  for (const Ref<Widget>& widget : allWidget) widget->alpha(alpha);
}

void NewChatMessage::Clear() {
  if (sprMsgIcon) sprMsgIcon->node().active(false);
  // Before the panel is hidden, since an inactive panel is skipped.
  StopListening();
  RedpackPanel->node().active(false);
}

// Touches

bool NewChatMessage::IsOpenSneerClder() {
  // The scripts are asked once for each row; a later change of the setting does not reach a row
  // that has its answer.
  if (!openSneerClder) openSneerClder = QuvLua::QelCsProxy::Instance()->GetLuaConf("Sneer") == 1;
  return *openSneerClder;
}

void NewChatMessage::OnClick() { NewChatManagerV2::instance()->VisitPlayerOpen(msgData); }

void NewChatMessage::OnInfoClick() {
  // The other kinds ignore this touch.
  if (msgType != static_cast<int>(::ChatType::MESSAGE_TYPE_WORLD)) return;
  const auto data = std::make_shared<QuvLua::SneerClderData>();
  data->Opponent->uid = playerID;
  data->Opponent->nickName = nickName;
  Conf::CnfPlayerAvatarManager& pictures = *Conf::CnfPlayerAvatarManager::Instance();
  // If the tables have no row for the ID, the icon keeps the value it was created with.
  if (const auto row = pictures.GetAvatarData(avatarID)) data->Opponent->icon = row->image_rec;
  if (const auto row = pictures.GetAvatarFrameData(avatarFrameID)) {
    data->Opponent->frame = row->image_rec;
  }
  NewChatManagerV2::instance()->OnSneerClick(data);
}

void NewChatMessage::OnUnionHelpClick() { NewChatManagerV2::instance()->OnUnionHelpClick(mMsg); }

void NewChatMessage::onSoldierClick(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  // LayOut has made the collider as tall as the row; a row without one gives the measured height
  // itself.
  const auto* const touch = get<BoxCollider>();
  NewChatManagerV2::instance()->SelectSendSoldierPanel(messageID, playerID, node().localPosition(),
                                                       touch ? touch->size.y : height,
                                                       node().parent()->localPosition().y);
}

void NewChatMessage::onRedpackClick(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  SnsGameManager::instance()->SendGetUnionRedPacketState(messageID);
}
