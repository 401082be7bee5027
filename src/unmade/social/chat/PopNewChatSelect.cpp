/*
 * Builds the menu of actions for the sender of a tapped chat message. For a new message, init
 * replaces the old actions with those that CreateActions picks by message type, lays out the grid
 * and switches on both backgrounds at the right height. SetBackGroud then hides one of the two and
 * places the grid, so it has to run after init.
 */
#include "unmade/social/chat/PopNewChatSelect.h"

#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "net/commands/Scmd30010.h"
#include "scripting/Player2PlayerProxy.h"
#include "social/chat/ChatLine.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(PopNewChatSelect, SenderMenu) { PARTS(BackGroud, OverBackGroud); }

void PopNewChatSelect::init(const std::shared_ptr<GeneralMessage>& record, float /*x*/, float /*y*/,
                            float /*z*/, float /*screenHeight*/) {
  guildData = nullptr;
  if (record->id == MessageID) {  // a second tap
    // Forgetting the id lets the next tap on the same message open the menu again.
    MessageID.clear();
    return Hide();
  }
  const int type = record->type;
  const bool post = type == static_cast<int>(ChatType::MESSAGE_TYPE_UNION_INVITE) ||
                    type == static_cast<int>(ChatType::MESSAGE_TYPE_PLAYER_INVITE);
  // The player's own messages get no menu, and neither do recruiting posts that belong to the
  // player's own alliance.
  if (record->player_info.uid == ::player().GUID ||
      (post && ChatLine::isOwnAlliance(record->union_info.union_id))) {
    return Hide();
  }
  RemoveActions();
  SetSender(*record);
  CreateActions(*record);
  selectGrid->layout();
  // Four entries with a cell height of 50 give 4 * 50 + 30 = 230.
  const float height = selectGrid->cellHeight * static_cast<float>(listSelects.size()) + 30;
  for (const Ref<Node>& back : {BackGroud, OverBackGroud}) {
    const Vec3 scale = back->localScale();
    back->localScale({scale.x, height, scale.z});
    back->active(true);
  }
}

void PopNewChatSelect::CreateActions(const GeneralMessage& record) {
  using enum ::ChatType;
  const auto& alliance = record.union_info;
  const auto type = static_cast<::ChatType>(record.type);
  // These are the types whose menus can hold an action about an alliance, so it is handed over
  // before the entries are added.
  if (type == MESSAGE_TYPE_WORLD || type == MESSAGE_TYPE_UNION_INVITE ||
      type == MESSAGE_TYPE_PLAYER_INVITE) {
    SetAlliance(record);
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
      // A flag of -1 means that the sender has no alliance and can be invited, if the player has
      // that permission. Otherwise the alliance can be visited, unless it is the player's own.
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
      return AddJoin();
    default:
      // With no entries added, SetBackGroud finds an empty list and hides the menu.
      return;
  }
}

void PopNewChatSelect::SendRedPacket(const std::string& uid) {
  QuvLua::Player2PlayerProxy::Instance()->SendPersonalRedPacket(uid);
}

void PopNewChatSelect::Hide() {
  RemoveActions();
  BackGroud->active(false);
  OverBackGroud->active(false);
}

// Low on the screen the actions stand above the tapped point.
void PopNewChatSelect::SetBackGroud() {
  if (listSelects.empty()) return Hide();
  const bool above = node().localPosition().y < -420;
  (above ? BackGroud : OverBackGroud)->active(false);
  // Four actions with a cell height of 50 raise the grid by 50 * 3 - 10 = 140. The early return
  // above keeps the size from being 0 here, where subtracting 1 would wrap around.
  const auto rows = static_cast<float>(listSelects.size() - 1);
  const Vec3 place = selectGrid->node().localPosition();
  selectGrid->node().localPosition(
      {place.x, above ? selectGrid->cellHeight * rows - 10 : 0, place.z});
}

void PopNewChatSelect::Clear() {
  Hide();
  SenderMenu::Clear();
}
