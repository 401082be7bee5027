/*
 * Fills a card with the sender of a chat message and offers the actions that suit the kind of
 * message. init either closes the card or rebuilds it: old actions go, the sender is set, the
 * details are shown, new actions are added and the grid is laid out last. Actions are chosen here
 * by type of message and alliance, while SenderMenu supplies the common menu underneath.
 */
#include "social/chat/NewChatInfoPop.h"

#include "alliance/guild/GuildCastleData.h"
#include "alliance/guild/GuildInfoData.h"
#include "alliance/window/EmpirePopupUI.h"
#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/shop/NewShopConfManager.h"
#include "config/shop/RedPacket.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/items/ItemDataManager.h"
#include "net/commands/Scmd30010.h"
#include "net/session/SnsGameManager.h"
#include "scripting/Player2PlayerProxy.h"
#include "social/chat/ChatLine.h"
#include "social/profile/PlayerAvatar.h"
#include "ui/windows/QuvUIUtility.h"

using protocol::s2c::Scmd30010;

DESCRIBE(NewChatInfoPop, SenderMenu) {
  HANDLERS(Clear, OnDialogRedPacketClick, OnVisitFriendFinished);
}

void NewChatInfoPop::init(const Message& message) {
  guildData = nullptr;
  if (Toggles(message)) return Clear();
  // Holding a pointer of its own keeps the message alive through the steps below, even if one of
  // them lets go of the reference that was passed in.
  const Message shown = message;
  RemoveActions();
  SetSender(*shown);
  ShowPlayer(*shown);
  CreateActions(shown);
  // The layout comes after the last action has been added, so that it takes in the whole new set.
  selectGrid->layout();
}

// A second tap on the same message closes its card; for some there is none.
bool NewChatInfoPop::Toggles(const Message& message) {
  // This has to be compared before init sets the new sender. The other cases below close the card
  // whichever message it showed before: troop requests, system lines and the player's own
  // messages.
  if (message->id == MessageID) return true;
  const auto type = static_cast<::ChatType>(message->type);
  return type == ::ChatType::MESSAGE_TYPE_SOLIDER || type == ::ChatType::MESSAGE_TYPE_SYSTEM ||
         message->player_info.uid == player().GUID;
}

void NewChatInfoPop::ShowPlayer(const GeneralMessage& message) {
  const auto& sender = message.player_info;
  const auto& alliance = message.union_info;
  // The area and the avatar are looked up or made once and kept for later messages; only their
  // contents change.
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
  // The icon is switched both ways because the card is reused: after a member of an alliance, a
  // sender without one must not keep the old banner.
  QuvUIUtility::SetUiGameObject(infoArea.get(), "guildIcon", !alliance.union_id.empty());
  if (!alliance.union_id.empty()) {
    QuvUIUtility::SetSprite(infoArea.get(), "guildIcon",
                            QuvUIUtility::cBannerPrefix + std::to_string(alliance.union_flag));
  }
}

void NewChatInfoPop::CreateActions(const Message& message) {
  using enum ::ChatType;
  const auto type = static_cast<::ChatType>(message->type);
  switch (type) {
    case MESSAGE_TYPE_NOTIFY: {
      constexpr int left = 11, kicked = 12;
      const auto notice = std::dynamic_pointer_cast<Scmd30010::NewGuildNotifyMessage>(message);
      // A message that is not a guild notice counts as 0, which is neither leaving nor being
      // kicked, so the red packet is still offered.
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

// An alliance's invitation gets visits and joining only. A player's request gets Invite if the
// reader may invite. A world message gets Invite when its sender has no alliance, VisitGuild when
// he is in another one and neither when he is in the reader's own; Shield and Jmpeach follow in
// each of these cases.
void NewChatInfoPop::ActOnAlliance(const Message& message) {
  const auto& alliance = message->union_info;
  SetAlliance(*message);
  Add(SelectType::VisitPlayer);
  const auto type = static_cast<::ChatType>(message->type);
  if (type == ::ChatType::MESSAGE_TYPE_UNION_INVITE) {
    Add(SelectType::VisitGuild);
    return AddJoin();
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

// The actions added in this class pass through here, so the setting for personal red packets is
// checked in one place: at 0 or below the button is left out without a word.
void NewChatInfoPop::Add(SelectType type) {
  if (type == SelectType::RedPacket && Conf::GameplayConfManager::Instance()->GetConfField(
                                           EmpirePopupUI::cKeyHasPersonalRedpack) <= 0) {
    return;
  }
  SenderMenu::Add(type);
}

void NewChatInfoPop::SendRedPacket(const std::string& uid) {
  QuvLua::Player2PlayerProxy::Instance()->RedPacket2Player(uid);
}

void NewChatInfoPop::Clear() {
  SenderMenu::Clear();
  node().active(false);
}

void NewChatInfoPop::CreateRedPacketButton() {
  // The shop must be released and have red packets in it; Add then still applies its own check of
  // the setting.
  if (Conf::NewShopConfManager::Instance()->IsReleased() &&
      !ItemDataManager::Instance()->getCategories<Conf::RedPacket>(0).empty()) {
    Add(SelectType::RedPacket);
  }
}

void NewChatInfoPop::setSendSoliderType(const Message& /*message*/) {
  // The message itself is not read: the text is emptied and the same four actions are offered for
  // whatever is passed.
  MessageText = "";
  for (const SelectType type :
       {SelectType::VisitPlayer, SelectType::Shield, SelectType::Jmpeach, SelectType::RedPacket}) {
    Add(type);
  }
}

void NewChatInfoPop::OnDialogRedPacketClick(
    const std::shared_ptr<SendUnionRedPacketEvent_RedPacketSendData>& data) {
  SnsGameManager::instance()->SendPersonalRedPacket(*data);
}

void NewChatInfoPop::CloudFadeInEnd(const std::string& uid) {
  // The visit is started before the card is cleared and hidden.
  QuvGameManager::instance()->BuildToFriend(uid);
  Clear();
}

void NewChatInfoPop::OnVisitFriendFinished() { Clear(); }
