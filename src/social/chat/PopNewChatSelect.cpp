/*
 * Builds the menu for a tapped message and carries out what is chosen. init stores the sender,
 * CreateActions picks the buttons by message type, and SetBackGroud then places them by the height
 * of the menu on the screen. A click arrives in onClickHandler, which passes the stored sender or
 * alliance to Player2PlayerProxy. MessageID remembers the message last opened, so a second tap on
 * it closes the menu.
 */
#include "social/chat/PopNewChatSelect.h"

#include "alliance/GuildInfoData.h"
#include "core/EnumExAttribute.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "game/PlayerData.h"
#include "game/PlayerManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/Scmd30010.h"
#include "net/SnsGlobal.h"
#include "scripting/Player2PlayerProxy.h"
#include "social/chat/ChatLine.h"
#include "social/chat/NewChatManagerV2.h"
#include "social/chat/NewChatSelect.h"
#include "ui/NewChatSelectEvent.h"
#include "ui/PopupTips.h"
#include "ui/QuvUIUtility.h"

using protocol::s2c::Scmd30010;

// Dereferences the current player unchecked, so one must be set before a message is tapped.
static const PlayerData& player() { return *PlayerManager::instance()->Player; }

DESCRIBE_ENUM(PopNewChatSelect_SelectType) {
  MEMBERS(None, VisitGuild, VisitPlayer, Provoke, Shield, Invite, Join, Jmpeach, RedPacket);
  // Each choice except None carries a key; a new choice needs its own MARK to have one.
  MARK(VisitGuild, EnumExAttribute{"IET_VIEW"});
  MARK(VisitPlayer, EnumExAttribute{"IET_VISIT"});
  MARK(Provoke, EnumExAttribute{"IET_PROVOKE_PALYER"});
  MARK(Shield, EnumExAttribute{"IET_SHIELD"});
  MARK(Invite, EnumExAttribute{"IET_INVITE"});
  MARK(Join, EnumExAttribute{"IET_TAB_JOINEMPIRE"});
  MARK(Jmpeach, EnumExAttribute{"IET_IMPEACH"});
  MARK(RedPacket, EnumExAttribute{"RP_RedPacket"});
}

DESCRIBE(PopNewChatSelect, Component) {
  PARTS(pfbSelect, selectGrid, ClearRoot, BackGroud, OverBackGroud);
}

void PopNewChatSelect::init(const std::shared_ptr<Scmd30010::NewGeneralMessage>& record,
                            float /*x*/, float /*y*/, float /*z*/, float /*screenHeight*/) {
  // Dropped first, so a message without alliance data cannot act on the alliance of the one
  // before.
  guildData = nullptr;
  if (record->id == MessageID) {  // a second tap
    // Emptied, so that a third tap opens the menu again.
    MessageID.clear();
    return Hide();
  }
  const int type = record->type;
  // Invitations from the player's own alliance get no menu, just like his own messages.
  const bool post = type == static_cast<int>(ChatType::MESSAGE_TYPE_UNION_INVITE) ||
                    type == static_cast<int>(ChatType::MESSAGE_TYPE_PLAYER_INVITE);
  if (record->player_info.uid == player().GUID ||
      (post && ChatLine::isOwnAlliance(record->union_info.union_id))) {
    return Hide();
  }
  // The old buttons must go before CreateActions adds new ones, because the height below is taken
  // from the length of the list.
  RemoveActions();
  PlayerUID = record->player_info.uid;
  Name = record->player_info.nickname;
  MessageID = record->id;
  CreateActions(*record);
  selectGrid->layout();
  // One cell per button plus a margin of 30: three buttons with cells 40 high give 150.
  const float height = selectGrid->cellHeight * static_cast<float>(listSelects.size()) + 30;
  for (const Ref<Node>& back : {BackGroud, OverBackGroud}) {
    const Vec3 scale = back->localScale();
    back->localScale({scale.x, height, scale.z});
    // Both backgrounds are shown here; SetBackGroud afterwards switches off the one that does not
    // fit.
    back->active(true);
  }
}

void PopNewChatSelect::CreateActions(const Scmd30010::NewGeneralMessage& record) {
  using enum ::ChatType;
  Message = ChatLine::textOf(record);
  const auto& alliance = record.union_info;
  const auto type = static_cast<::ChatType>(record.type);
  // Only these types fill guildData. VisitGuild and Join are added for no others, so their
  // handlers find it set.
  if (type == MESSAGE_TYPE_WORLD || type == MESSAGE_TYPE_UNION_INVITE ||
      type == MESSAGE_TYPE_PLAYER_INVITE) {
    guildData = std::make_shared<GuildInfoData>();
    guildData->GuildID = alliance.union_id;
    guildData->GuildName = alliance.union_name;
    guildData->BannerId = alliance.union_flag;
  }
  switch (type) {
    case MESSAGE_TYPE_NOTIFY:
      Add(SelectType::VisitPlayer);
      return Add(SelectType::Shield);
    case MESSAGE_TYPE_CHAT:
      Add(SelectType::VisitPlayer);
      Add(SelectType::Shield);
      return Add(SelectType::Jmpeach);
    case MESSAGE_TYPE_WORLD:
      Add(SelectType::VisitPlayer);
      // A flag of -1 marks a sender without an alliance, who can be invited. For one of the
      // player's own alliance neither Invite nor VisitGuild is added.
      if (alliance.union_flag == -1) {
        if (QuvUIUtility::HasPermissionOfInvited()) Add(SelectType::Invite);
      } else if (!ChatLine::isOwnAlliance(alliance.union_id)) {
        Add(SelectType::VisitGuild);
      }
      Add(SelectType::Shield);
      return Add(SelectType::Jmpeach);
    case MESSAGE_TYPE_PLAYER_INVITE:
      Add(SelectType::VisitPlayer);
      if (QuvUIUtility::HasPermissionOfInvited()) Add(SelectType::Invite);
      return;
    case MESSAGE_TYPE_UNION_INVITE:
      Add(SelectType::VisitGuild);
      // A player already in an alliance can only look at this one. Without one he gets Join, or a
      // red tip if he may not join yet.
      if (player().GuildInfo->HasGuild) return;
      if (player().GuildInfo->HasPermissionOfJoin()) return Add(SelectType::Join);
      return SnsGlobal::instance()->popupTips->PushTip(Conf::LangMappingKeys::SCM_REPIRECASTLE(),
                                                       {1, 0, 0, 1}, 2);
    default:
      return;
  }
}

void PopNewChatSelect::Add(SelectType type) {
  const auto action = QuvUIUtility::CreateInstance(pfbSelect.get(), &selectGrid->node());
  action->node().active(true);
  action->init(type);
  action->AddEventListener(NewChatSelectEvent::CLICK, {this, &PopNewChatSelect::onClickHandler});
  listSelects.push_back(action);
}

void PopNewChatSelect::RemoveActions() {
  // The list is emptied by the exchange while the loop works on the old buttons.
  for (const Ref<NewChatSelect>& action : std::exchange(listSelects, {})) {
    action->RemoveEventListeners();
    // Moved out of the grid before being destroyed, so the layout that follows in init deals with
    // the new buttons only.
    action->node().parent(ClearRoot.get());
    action->node().destroy();
  }
}

void PopNewChatSelect::Hide() {
  RemoveActions();
  BackGroud->active(false);
  OverBackGroud->active(false);
}

// Low on the screen the actions stand above the tapped point.
void PopNewChatSelect::SetBackGroud() {
  // An empty menu is hidden, which also keeps size() - 1 below from wrapping around.
  if (listSelects.empty()) return Hide();
  // Below -420 BackGroud goes and the grid is raised so that its rows fit above the point: four
  // buttons with cells 40 high give 3 * 40 - 10 = 110. Otherwise the grid sits at 0.
  const bool above = node().localPosition().y < -420;
  (above ? BackGroud : OverBackGroud)->active(false);
  const auto rows = static_cast<float>(listSelects.size() - 1);
  const Vec3 place = selectGrid->node().localPosition();
  selectGrid->node().localPosition(
      {place.x, above ? selectGrid->cellHeight * rows - 10 : 0, place.z});
}

// guildData is left alone, so VisitGuild can still use it if sliding the chat away clears the
// menu.
void PopNewChatSelect::Clear() {
  Hide();
  PlayerUID = Name = MessageID = Message = "";
}

void PopNewChatSelect::onClickHandler(const std::shared_ptr<NewBaseEvent>& evt) {
  const auto* const action = dynamic_cast<const NewChatSelect*>(evt->target.get());
  if (!action) return;
  QuvLua::Player2PlayerProxy& others = *QuvLua::Player2PlayerProxy::Instance();
  const auto slideAway = [] { NewChatManagerV2::instance()->node().send("OnClickMove"); };
  switch (action->CurrType()) {
    case SelectType::VisitGuild:
      slideAway();
      others.VisitGuildMembers(guildData);
      break;
    case SelectType::VisitPlayer:
      // Clear is passed on as a callback, so this case returns without clearing the menu itself.
      others.BuildToFriend(PlayerUID, {this, &PopNewChatSelect::Clear});
      return slideAway();
    case SelectType::Provoke:
      others.ProvokePlayer(Name);
      break;
    case SelectType::Shield:
      others.ShieldPlayer(PlayerUID, Name);
      break;
    case SelectType::Invite:
      others.InviteFriend(PlayerUID, Name);
      break;
    case SelectType::Join:
      others.JoinGuild(guildData->GuildID);
      break;
    case SelectType::Jmpeach:
      others.JmpeachPlayer(PlayerUID, MessageID, Message);
      break;
    case SelectType::RedPacket:
      return others.SendPersonalRedPacket(PlayerUID);
    default:
      return;
  }
  Clear();
}
