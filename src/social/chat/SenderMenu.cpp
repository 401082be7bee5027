/*
 * Supplies the common parts of menus about a message's sender. A derived menu stores the message
 * with SetSender and SetAlliance and adds the buttons it wants; clicks come to onClickHandler,
 * which passes the stored data to Player2PlayerProxy. Most choices end in Clear, which removes the
 * buttons and forgets the sender.
 */
#include "social/chat/SenderMenu.h"

#include "alliance/guild/GuildInfoData.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/Scmd30010.h"
#include "scripting/Player2PlayerProxy.h"
#include "social/chat/ChatLine.h"
#include "social/chat/NewChatManagerV2.h"
#include "ui/events/NewChatSelectEvent.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(SenderMenu, Component) { PARTS(pfbSelect, selectGrid, ClearRoot); }

void SenderMenu::SetSender(const GeneralMessage& message) {
  PlayerUID = message.player_info.uid;
  Name = message.player_info.nickname;
  MessageID = message.id;
  MessageText = ChatLine::textOf(message);
}

// Makes a new object each time, so a pointer handed out for an earlier message keeps its own
// alliance. Needed before Join is offered, as its handler reads GuildID.
void SenderMenu::SetAlliance(const GeneralMessage& message) {
  guildData = std::make_shared<GuildInfoData>();
  guildData->GuildID = message.union_info.union_id;
  guildData->GuildName = message.union_info.union_name;
  guildData->BannerId = message.union_info.union_flag;
}

// Adds nothing for a player who has an alliance. One without gets the button, or a red tip if he
// may not join yet.
void SenderMenu::AddJoin() {
  const auto& own = player().GuildInfo;
  if (own->HasGuild) return;
  if (own->HasPermissionOfJoin()) return Add(SelectType::Join);
  showRedTip(Conf::LangMappingKeys::SCM_REPIRECASTLE(), 2);
}

void SenderMenu::Add(SelectType type) {
  const auto action = QuvUIUtility::CreateInstance(pfbSelect.get(), &selectGrid->node());
  action->node().active(true);
  action->init(type);
  action->AddEventListener(NewChatSelectEvent::CLICK, {this, &SenderMenu::onClickHandler});
  listSelects.push_back(action);
}

void SenderMenu::RemoveActions() {
  // The member list is already empty while the old buttons are taken down.
  for (const Ref<NewChatSelect>& action : std::exchange(listSelects, {})) {
    action->RemoveEventListeners();
    // Leaves the grid before being destroyed, so a later layout no longer finds it there.
    action->node().parent(ClearRoot.get());
    action->node().destroy();
  }
}

// guildData stays until SetAlliance replaces it.
void SenderMenu::Clear() {
  RemoveActions();
  PlayerUID = Name = MessageID = MessageText = "";
}

void SenderMenu::onClickHandler(const std::shared_ptr<NewBaseEvent>& evt) {
  const auto* const action = dynamic_cast<const NewChatSelect*>(evt->target.get());
  if (!action) return;
  QuvLua::Player2PlayerProxy& others = *QuvLua::Player2PlayerProxy::Instance();
  const auto slideAway = [] { NewChatManagerV2::instance()->node().send("OnClickMove"); };
  // Closing the chat empties the menu.
  const std::string uid = PlayerUID, name = Name;
  // Holds the alliance for the whole handler, even if the member is replaced meanwhile.
  const std::shared_ptr<GuildInfoData> alliance = guildData;
  switch (action->CurrType()) {
    case SelectType::VisitGuild:
      // The chat slides away before the visit, which is why the copies are taken above.
      slideAway();
      others.VisitGuildMembers(alliance);
      break;
    case SelectType::VisitPlayer:
      // Clearing is left to the callback, so this case does not reach the Clear below.
      others.BuildToFriend(uid, {this, &SenderMenu::Clear});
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
      others.JmpeachPlayer(uid, MessageID, MessageText);
      break;
    case SelectType::RedPacket:
      // The derived menu decides what happens, including whether the menu is cleared.
      return SendRedPacket(uid);
    default:
      return;
  }
  Clear();
}
