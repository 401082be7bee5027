#include "social/chat/NewChatInfoPop.h"

#include "alliance/EmpirePopupUI.h"
#include "alliance/GuildCastleData.h"
#include "alliance/GuildInfoData.h"
#include "base/BuildSceneManager.h"
#include "base/EmpireCastle.h"
#include "config/core/GameplayConfManager.h"
#include "config/shop/NewShopConfManager.h"
#include "config/shop/RedPacket.h"
#include "core/EnumExAttribute.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "game/PlayerData.h"
#include "game/PlayerManager.h"
#include "game/QELCamera.h"
#include "game/QuvGameManager.h"
#include "inventory/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/Scmd30010.h"
#include "net/SnsGameManager.h"
#include "net/SnsGlobal.h"
#include "scripting/Player2PlayerProxy.h"
#include "social/chat/ChatLine.h"
#include "social/chat/NewChatManagerV2.h"
#include "social/chat/NewChatSelect.h"
#include "social/profile/PlayerAvatar.h"
#include "ui/NewChatSelectEvent.h"
#include "ui/PopupTips.h"
#include "ui/QuvUIUtility.h"

using protocol::s2c::Scmd30010;
using QuvLua::Player2PlayerProxy;

static const PlayerData& player() { return *PlayerManager::instance()->Player; }

DESCRIBE_ENUM(NewChatInfoPop_SelectType) {
  MEMBERS(None, VisitGuild, VisitPlayer, Provoke, Shield, Invite, Join, Jmpeach, RedPacket);
  MARK(VisitGuild, EnumExAttribute{"IET_VIEW"});
  MARK(VisitPlayer, EnumExAttribute{"IET_VISIT"});
  MARK(Provoke, EnumExAttribute{"IET_PROVOKE_PALYER"});
  MARK(Shield, EnumExAttribute{"IET_SHIELD"});
  MARK(Invite, EnumExAttribute{"IET_INVITE"});
  MARK(Join, EnumExAttribute{"IET_TAB_JOINEMPIRE"});
  MARK(Jmpeach, EnumExAttribute{"IET_IMPEACH"});
  MARK(RedPacket, EnumExAttribute{"RP_RedPacket"});
}

DESCRIBE(NewChatInfoPop, Component) {
  PARTS(pfbSelect, selectGrid, ClearRoot);
  HANDLERS(OnDialogRedPacketClick, OnVisitFriendFinished);
}

void NewChatInfoPop::init(const Message& message) {
  guildData = nullptr;
  if (Toggles(message)) return Clear();
  const Message shown = message;
  RemoveActions();
  PlayerUID = shown->player_info.uid;
  Name = shown->player_info.nickname;
  MessageID = shown->id;
  ShowPlayer(*shown);
  CreateActions(shown);
  selectGrid->layout();
}

// A second tap on the same message closes its card; for some there is none.
bool NewChatInfoPop::Toggles(const Message& message) {
  if (message->id == MessageID) return true;
  const auto type = static_cast<::ChatType>(message->type);
  return type == ::ChatType::MESSAGE_TYPE_SOLIDER || type == ::ChatType::MESSAGE_TYPE_SYSTEM ||
         message->player_info.uid == player().GUID;
}

void NewChatInfoPop::ShowPlayer(const Scmd30010::NewGeneralMessage& message) {
  const auto& sender = message.player_info;
  const auto& alliance = message.union_info;
  if (!infoArea) infoArea = node().find("InfoArea");
  if (!playerAvatar) playerAvatar = PlayerAvatar::NewInstance(infoArea->find("avatarPanel"));
  if (playerAvatar) {
    playerAvatar->ChangeAvatar(sender.avatar);
    playerAvatar->ChangeAvatarFrame(sender.avatar_frame);
  }
  const auto show = [this](const char* label, const std::string& text) {
    QuvUIUtility::SetLabel(infoArea.get(), label, text);
  };
  show("lblPlayerName", sender.nickname);
  show("lblPlayerTitle", sender.avatar_title);
  show("lblEmpireName", alliance.union_name);
  show("lblJob", QuvUIUtility::ConvertJob(alliance.job));
  QuvUIUtility::SetUiGameObject(infoArea.get(), "guildIcon", !alliance.union_id.empty());
  if (!alliance.union_id.empty()) {
    QuvUIUtility::SetSprite(infoArea.get(), "guildIcon",
                            QuvUIUtility::cBannerPrefix + std::to_string(alliance.union_flag));
  }
}

void NewChatInfoPop::CreateActions(const Message& message) {
  using enum ::ChatType;
  Message_ = ChatLine::textOf(*message);
  const auto type = static_cast<::ChatType>(message->type);
  switch (type) {
    case MESSAGE_TYPE_NOTIFY: {
      constexpr int left = 11, kicked = 12;
      const auto notice = std::dynamic_pointer_cast<Scmd30010::NewGuildNotifyMessage>(message);
      const int happened = notice ? notice->message_body.op_type : 0;
      Add(SelectType::VisitPlayer);
      Add(SelectType::Shield);
      if (happened != left && happened != kicked) Add(SelectType::RedPacket);
      break;
    }
    case MESSAGE_TYPE_CHAT:
    case MESSAGE_TYPE_REDPACK:
    case MESSAGE_TYPE_UNION_SYSTEM:
      Add(SelectType::VisitPlayer);
      Add(SelectType::Shield);
      Add(SelectType::Jmpeach);
      if (type == MESSAGE_TYPE_CHAT) Add(SelectType::RedPacket);
      break;
    case MESSAGE_TYPE_WORLD:
    case MESSAGE_TYPE_UNION_INVITE:
    case MESSAGE_TYPE_PLAYER_INVITE:
      ActOnAlliance(message);
      break;
    default:
      break;
  }
}

void NewChatInfoPop::ActOnAlliance(const Message& message) {
  const auto& alliance = message->union_info;
  guildData = std::make_shared<GuildInfoData>();
  guildData->GuildID = alliance.union_id;
  guildData->GuildName = alliance.union_name;
  guildData->BannerId = alliance.union_flag;
  Add(SelectType::VisitPlayer);
  const auto type = static_cast<::ChatType>(message->type);
  if (type == ::ChatType::MESSAGE_TYPE_UNION_INVITE) {
    Add(SelectType::VisitGuild);
    if (player().GuildInfo->HasGuild) return;
    if (player().GuildInfo->HasPermissionOfJoin()) return Add(SelectType::Join);
    SnsGlobal::instance()->popupTips->PushTip(Conf::LangMappingKeys::SCM_REPIRECASTLE(),
                                              {1, 0, 0, 1}, 2);
    return;
  }
  if (type == ::ChatType::MESSAGE_TYPE_PLAYER_INVITE || alliance.union_id.empty()) {
    if (QuvUIUtility::HasPermissionOfInvited()) Add(SelectType::Invite);
  } else if (!ChatLine::isOwnAlliance(alliance.union_id)) {
    Add(SelectType::VisitGuild);
  }
  if (type != ::ChatType::MESSAGE_TYPE_WORLD) return;
  Add(SelectType::Shield);
  Add(SelectType::Jmpeach);
}

void NewChatInfoPop::Add(SelectType type) {
  if (type == SelectType::RedPacket &&
      Conf::GameplayConfManager::Instance()->GetConfField(EmpirePopupUI::cKeyHasPersonalRedpack) <=
          0) {
    return;
  }
  const auto action = QuvUIUtility::CreateInstance(pfbSelect.get(), &selectGrid->node());
  action->node().active(true);
  action->init(type);
  action->AddEventListener(NewChatSelectEvent::CLICK, {this, &NewChatInfoPop::onClickHandler});
  listSelects.push_back(action);
}

void NewChatInfoPop::RemoveActions() {
  for (const Ref<NewChatSelect>& action : std::exchange(listSelects, {})) {
    action->RemoveEventListeners();
    action->node().parent(ClearRoot.get());
    action->node().destroy();
  }
}

void NewChatInfoPop::Clear() {
  RemoveActions();
  PlayerUID = Name = MessageID = Message_ = "";
  node().active(false);
}

void NewChatInfoPop::CreateRedPacketButton() {
  if (Conf::NewShopConfManager::Instance()->IsReleased() &&
      !ItemDataManager::Instance()->getCategories<Conf::RedPacket>(0).empty()) {
    Add(SelectType::RedPacket);
  }
}

void NewChatInfoPop::setSendSoliderType(const Message& /*message*/) {
  Message_ = "";
  for (const SelectType type : {SelectType::VisitPlayer, SelectType::Shield, SelectType::Jmpeach,
                                SelectType::RedPacket}) {
    Add(type);
  }
}

void NewChatInfoPop::OnDialogRedPacketClick(
    const std::shared_ptr<SendUnionRedPacketEvent_RedPacketSendData>& data) {
  SnsGameManager::instance()->SendPersonalRedPacket(*data);
}

void NewChatInfoPop::CloudFadeInEnd(const std::string& uid) {
  QuvGameManager::instance()->BuildToFriend(uid);
  Clear();
}

void NewChatInfoPop::OnVisitFriendFinished() { Clear(); }

void NewChatInfoPop::onClickHandler(const std::shared_ptr<NewBaseEvent>& evt) {
  const auto* const action = dynamic_cast<const NewChatSelect*>(evt->target.get());
  if (!action) return;
  Player2PlayerProxy& others = *Player2PlayerProxy::Instance();
  const auto slideAway = [] { NewChatManagerV2::instance()->node().send("OnClickMove"); };
  // Closing the chat empties the card.
  const std::string uid = PlayerUID, name = Name;
  const std::shared_ptr<GuildInfoData> alliance = guildData;
  switch (action->NewCurrType()) {
    case SelectType::VisitGuild:
      slideAway();
      others.VisitGuildMembers(alliance);
      break;
    case SelectType::VisitPlayer:
      others.BuildToFriend(uid, {this, &NewChatInfoPop::OnVisitFriendFinished});
      return slideAway();
    case SelectType::Provoke:
      others.ProvokePlayer(name);
      break;
    case SelectType::Shield:
      others.ShieldPlayer(uid, name);
      break;
    case SelectType::Invite:
      others.InviteFriend(uid, name);
      break;
    case SelectType::Join:
      others.JoinGuild(alliance->GuildID);
      break;
    case SelectType::Jmpeach:
      others.JmpeachPlayer(uid, MessageID, Message_);
      break;
    case SelectType::RedPacket:
      return others.RedPacket2Player(uid);
    default:
      return;
  }
  Clear();
}
