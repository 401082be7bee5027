/*
 * Opens a menu of actions for the sender of a chat record. Init reads the sender from the record,
 * decides whether the menu appears at all, lets ShowActions choose the buttons and the height, and
 * then sizes and places the menu. What it read stays in the fields, and the click handlers work
 * from these, so a handler acts on the record that was read last. The handlers for visiting,
 * shielding, inviting and provoking hide the menu before they hand over to Player2PlayerProxy.
 */
#include "unmade/social/chat/NewChatPopupUI.h"

#include "alliance/guild/GuildInfoData.h"
#include "api/messages/SendHornEvent.h"
#include "config/core/GameSettingsConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "net/commands/GeneralMessage.h"
#include "net/commands/Scmd10000.h"
#include "scripting/Player2PlayerProxy.h"
#include "social/chat/NewChatManagerV2.h"

using namespace protocol::s2c;
using QuvLua::Player2PlayerProxy;

DESCRIBE(NewChatPopupUI, Component) {
  PARTS(m_TsfRoot, m_BackgroundRoot, m_BackgroundSprite, m_BtnVisit, m_BtnSheidl, m_BtnInvite,
        m_BtnVisitGuild, m_BtnProvoke, m_BtnJoin, m_BtnBG, l_delayTime);
  HANDLERS(OnVisitClick, OnVisitGuildClick, OnShieldClick, OnInviteClick, OnProvokeClick,
           OnJoinClick);
}

// A button without a touch area counts as 0 high, so hiding it takes nothing off the background.
static float heightOf(const Node& button) {
  const auto* const touch = button.get<BoxCollider>();
  return touch ? touch->size.y : 0;
}

// Built on the first call and shared by all instances; the reference lets Init assign to it.
Vec3& NewChatPopupUI::sClickPosition() {
  static Static<Vec3> place;
  return *place;
}

void NewChatPopupUI::onStart() { l_delayTime->node().active(false); }

// Who has sent the record; false for records that nobody has.
bool NewChatPopupUI::ReadSender(const ZVMessage& record, std::string& id) {
  // Cleared first, as just the branch for Scmd31001 sets it and the value of an earlier record
  // would otherwise remain.
  isRecruit = false;
  if (const auto* line = dynamic_cast<const Scmd11150*>(&record)) {
    PlayerUID = line->c0_player_id;
    Name = line->c1_player_name;
    id = line->d_message_id;
  } else if (const auto* notice = dynamic_cast<const Scmd11151*>(&record)) {
    PlayerUID = notice->f_target_id;
    Name = notice->g_target_name;
    id = notice->d_message_id;
  } else if (const auto* world = dynamic_cast<const Scmd31001*>(&record)) {
    using Horn = SendHornEvent::HornType;
    PlayerUID = world->d_uid;
    Name = world->e_name;
    id = world->k_message_id;
    isRecruit = world->a_type == static_cast<int>(Horn::RecruitInvite) ||
                world->a_type == static_cast<int>(Horn::RecruitAsk);
  } else {
    return false;
  }
  return true;
}

void NewChatPopupUI::Init(const std::shared_ptr<ZVMessage>& record, Vec3 position,
                          float /*halfHeight*/) {
  // ShowActions mostly hides buttons, so those hidden for the last record have to come back first.
  // Join is the reverse: it starts hidden and is shown for recruiting lines.
  for (const Ref<Node>& button :
       {m_BtnVisit, m_BtnSheidl, m_BtnInvite, m_BtnVisitGuild, m_BtnProvoke}) {
    button->active(true);
  }
  m_BtnJoin->active(false);
  const PlayerData& player = ::player();
  const auto* const world = dynamic_cast<const Scmd31001*>(record.get());
  std::string id;
  // The order matters. A null record ends the test before it is dereferenced, and ReadSender fills
  // PlayerUID, id and isRecruit before they are compared. The menu stays shut for the player's own
  // lines and for recruiting by the player's own alliance, and a second call for the same message
  // closes an open menu. In the last test world is not null, since isRecruit is true just for a
  // Scmd31001.
  if (!record || !ReadSender(*record, id) || PlayerUID == player.GUID ||
      (id == MessageID && node().active()) ||
      (isRecruit && world->g_guild_id == player.GuildInfo->GuildID)) {
    return node().active(false);
  }
  node().active(true);
  MessageID = id;
  // Height and depth come from the given position, while x stays that of the menu itself.
  sClickPosition() = {node().position().x, position.y, position.z};
  // Read once, before the scale is first changed below; a later reading would return the height
  // set for the previous record.
  if (defaultHeight == 0) defaultHeight = m_BackgroundSprite->localScale().y;
  float height = defaultHeight;
  const float step = m_BtnBG->size().y;
  const bool hidesHorns = Conf::GameSettingsConfManager::Instance()->HideHorn();
  if (!isRecruit && hidesHorns) {
    // Invite and VisitGuild can share the place of Provoke because ShowActions leaves at most one
    // of them visible. That makes three rows: with a step of 60 the height is 3 * 60 + 80 = 260.
    m_BtnInvite->localPosition(m_BtnProvoke->localPosition());
    m_BtnVisitGuild->localPosition(m_BtnProvoke->localPosition());
    m_BtnProvoke->active(false);
    height = 3 * step + 80;
  }
  ShowActions(world, height, step);
  const Vec3 scale = m_BackgroundSprite->localScale();
  m_BackgroundSprite->localScale({scale.x, height, scale.z});
  // The stored position is in world space, so it is converted to the parent's space before its y
  // is used for a local position.
  const Vec3 place = m_TsfRoot->localPosition();
  m_TsfRoot->localPosition(
      {place.x, m_TsfRoot->parent()->toLocal(sClickPosition()).y + 60, place.z});
}

// The height comes in as a starting value and is changed in place to fit the buttons that remain.
void NewChatPopupUI::ShowActions(const Scmd31001* world, float& height, float step) {
  if (!world) {  // of the own alliance
    for (const Ref<Node>& button : {m_BtnInvite, m_BtnVisitGuild, m_BtnProvoke}) {
      button->active(false);
    }
    // Three buttons go but two heights are taken off, as Invite and VisitGuild exclude each other
    // and count as one row. With areas 70 high, 400 becomes 260.
    height -= heightOf(*m_BtnInvite) + heightOf(*m_BtnProvoke);
    return;
  }
  BannerId = world->i0_guild_flag;
  GuildID = world->g_guild_id;
  GuildName = world->h_guild_name;
  if (isRecruit) {
    for (const Ref<Node>& button : {m_BtnVisit, m_BtnSheidl, m_BtnInvite, m_BtnProvoke}) {
      button->active(false);
    }
    m_BtnJoin->active(true);
    // VisitGuild and Join remain, which makes two rows: a step of 60 gives 200.
    height = 2 * step + 80;
    return;
  }
  // A flag of -1 means that the sender has no alliance. Such a sender can be invited, if the
  // player's Job is above 1; any other sender's alliance can be visited.
  const bool hasAlliance = BannerId != -1;
  const bool mayInvite = player().GuildInfo->Job > 1;
  m_BtnVisitGuild->active(hasAlliance);
  m_BtnInvite->active(!hasAlliance && mayInvite);
  // Neither Invite nor VisitGuild is shown in this case, so their shared row is taken off.
  if (!hasAlliance && !mayInvite) height -= heightOf(*m_BtnInvite);
}

void NewChatPopupUI::OnVisitClick() {
  node().active(false);
  NewChatManagerV2::instance()->node().send("OnClickMove");
  Player2PlayerProxy::Instance()->BuildToFriend(PlayerUID, nullptr);
}

void NewChatPopupUI::OnVisitGuildClick() {
  node().active(false);
  NewChatManagerV2::instance()->node().send("OnClickMove");
  // Carries just the three values known from the record; the other fields keep their defaults.
  const auto guild = std::make_shared<GuildInfoData>();
  guild->BannerId = BannerId;
  guild->GuildID = GuildID;
  guild->GuildName = GuildName;
  Player2PlayerProxy::Instance()->VisitGuildMembers(guild);
}

void NewChatPopupUI::OnShieldClick() {
  node().active(false);
  Player2PlayerProxy::Instance()->ShieldPlayer(PlayerUID, Name);
}

void NewChatPopupUI::OnInviteClick() {
  node().active(false);
  Player2PlayerProxy::Instance()->InviteFriend(PlayerUID, Name);
}

void NewChatPopupUI::OnProvokeClick() {
  node().active(false);
  Player2PlayerProxy::Instance()->ProvokePlayer(Name);
}

void NewChatPopupUI::OnJoinClick() { ZVTools::ZVGdb::L("OnJoinClick " + GuildName); }

// PlayerUID outlives the hiding of the menu, so the sender is still known here.
void NewChatPopupUI::CloudFadeInEnd() { QuvGameManager::instance()->BuildToFriend(PlayerUID); }
