/*
 * Opens and runs a small menu of actions on one player, with an entry point for each kind of
 * record that can name one. Each public Init lets IsToggledOff close a menu already open for that
 * player, stores the target through Select, gathers the permitted actions as bits of one int and
 * hands them to the private Init. That one switches the buttons, lays out the grid and lets Place
 * fit the background. The click handlers work from the state left behind (mPlayerUID, mSelData,
 * mEmpireInfo, mPromoteJob), so it must match the buttons shown.
 */
#include "alliance/window/EmpirePopupUI.h"

#include "alliance/guild/EmpireDataCache.h"
#include "alliance/guild/GuildDetailData.h"
#include "alliance/guild/GuildManager.h"
#include "alliance/guild/GuildRankData.h"
#include "alliance/ladder/LadderData.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "battle_session/replay/BattleLogData.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/shop/NewShopConfManager.h"
#include "config/shop/RedPacket.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "pets/collection/PlayerInfo.h"
#include "scripting/Player2PlayerProxy.h"
#include "social/alliance_social/InvitePlayerCardUI.h"
#include "social/profile/QELMailData.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;
using PopupButton = EmpireAndRankUI::PopupButton;
using enum EmpireAndRankUI::PopupButton;

namespace {

QuvLua::Player2PlayerProxy& proxy() { return *QuvLua::Player2PlayerProxy::Instance(); }

bool isHere(int server) { return server == ::player().SERVER_ID; }

// Into the player's alliance.
bool canInvite(const std::string& alliance, int points) {
  // An empty GuildID stands for no alliance, on either side. The points must exceed the
  // requirement: if that comes to 1000, a player with 1000 is refused and one with 1001 passes.
  const GuildInfoData& guild = *::player().GuildInfo;
  return alliance.empty() && !guild.GuildID.empty() && guild.Job >= PlayerManager::cJobMember &&
         guild.RequirementId != PlayerManager::cJoinReqClosed &&
         QuvUIUtility::CalculateJoinEmpireRequirement(guild.RequirementId) < points;
}

}  // namespace

DESCRIBE(EmpirePopupUI, Component) {
  PARTS(m_TsfRoot, m_BackgroundRoot, m_BackgroundSprite, m_MainName, m_Grid, m_BtnVisit, m_BtnKick,
        m_BtnView, m_BtnPromote, m_PromoteText, m_BtnPromoteGoddess, m_PromoteGoddessText,
        m_BtnDemote, m_BtnInvite, m_BtnProvoke, m_BtnRedPacket, m_BtnFight, m_BtnWonder,
        m_MessageReceiver);
  STATICS(sClickPosition);
  // ShowCatcher binds OnHideClick by its name in a string, so a rename has to reach both places.
  HANDLERS(OnVisitClick, OnKickClick, OnViewClick, OnPromoteClick, OnPromoteGoddessClick,
           OnDemoteClick, OnInviteClick, OnProvokeClick, OnRedPacketClick, OnFightClick,
           OnWonderClick, OnHideClick);
}

void EmpirePopupUI::Init(const std::shared_ptr<GuildMemberDetailData>& member,
                         const GuildInfoData& empire) {
  // Has to come before Select, which overwrites mPlayerUID; after it, the comparison would match
  // whenever the menu is open.
  if (IsToggledOff(member->UID)) return;
  Select(member->UID, member->NickName, member->PlayerAvatar, member->PlayerAvatarFrame);
  const PlayerData& player = ::player();
  int buttons = 0;
  std::string promotion;
  // Jobs only compare within one alliance, so for a member of another the rank rules are skipped
  // altogether.
  if (empire.GuildID != player.GuildInfo->GuildID) {
    return Init(member->NickName, "", int(Visit) | int(Provoke));
  }
  const bool isOther = member->UID != player.GUID;
  if (isOther) buttons |= int(Visit);
  buttons |= ButtonsForMember(member->Job, promotion);
  // Needs a red packet in the bag as well as a released shop; the private Init adds a further
  // condition from the gameplay settings.
  if (isOther && Conf::NewShopConfManager::Instance()->IsReleased() &&
      !ItemDataManager::Instance()->getCategories<Conf::RedPacket>(Inv::Item::InTheBag).empty()) {
    buttons |= int(RedPacket);
  }
  // On the player's own row no bit may be set, and then this call hides the menu instead of
  // opening it.
  Init(member->NickName, promotion, buttons);
}

void EmpirePopupUI::Init(const std::shared_ptr<PlayerRankData>& player) {
  if (IsToggledOff(player->UID)) return;
  Select(player->UID, player->NickName, player->PlayerAvatar, player->PlayerAvatarFrame);
  const bool here = isHere(player->Server_ID);
  const std::string alliance = player->GuildID.value_or("");
  int buttons = 0;
  // View goes together with SetEmpire in every overload that offers it. mEmpireInfo is not cleared
  // between openings, so View without SetEmpire would show the alliance of an earlier target.
  if (player->GuildID && here) {
    buttons |= int(View);
    SetEmpire(*player->GuildID, player->GuildName, player->BannerId);
  }
  // The parameter hides the function player(), hence the leading colons. On the own row at most
  // View is left.
  if (player->UID != ::player().GUID) {
    buttons |= int(Visit);
    if (here && canInvite(alliance, player->ReputationPoint)) buttons |= int(Invite);
    // The test for an empty id matters: without it, two players who both lack an alliance would
    // count as fellow members and lose Provoke.
    const bool isMember = !alliance.empty() && alliance == ::player().GuildInfo->GuildID;
    if (here && !isMember) buttons |= int(Provoke);
  }
  Init(player->NickName, "", buttons);
}

void EmpirePopupUI::Init(const std::shared_ptr<BattleLogData>& log) {
  if (IsToggledOff(log->EnemyId)) return;
  Select(log->EnemyId, log->EnemyName, 0, 0);
  // Compares the two servers named in the log, not the present one. Across servers only Visit
  // remains.
  const bool here = log->Player_Server_ID == log->Opponent_server_ID;
  int buttons = int(Visit);
  if (log->EnemyGuildId && here) {
    buttons |= int(View);
    SetEmpire(*log->EnemyGuildId, log->EnemyGuildName, log->EnemyGuildBannerId);
  } else if (here && canInvite(log->EnemyGuildId.value_or(""), log->EnemyReputationPoint)) {
    buttons |= int(Invite);
  }
  if (here) buttons |= int(Provoke);
  Init(log->EnemyName, "", buttons);
}

void EmpirePopupUI::Init(const std::shared_ptr<QELMailData_Invite>& invite) {
  if (IsToggledOff(invite->InviterId)) return;
  Select(invite->InviterId, invite->InviterName, 0, 0);
  int buttons = int(Visit);
  if (!invite->InviterGuildId.empty()) {
    buttons |= int(View);
    SetEmpire(invite->InviterGuildId, invite->InviterGuildName, invite->InviterGuildBannerId);
  }
  // The heading is the inviter's alliance, not the inviter. OnProvokeClick reads the heading as a
  // player name, so Provoke can't be offered here.
  Init(invite->InviterGuildName, "", buttons);
}

void EmpirePopupUI::Init(const std::shared_ptr<InvitePlayerData>& player) {
  if (IsToggledOff(player->UID)) return;
  Select(player->UID, player->NickName, 0, 0);
  const GuildInfoData& guild = *::player().GuildInfo;
  // Asks for a job above cJobMember, while canInvite accepts that job too. The other player's
  // alliance and points play no part here.
  const bool canAsk = !guild.GuildID.empty() && guild.Job > PlayerManager::cJobMember &&
                      guild.RequirementId != PlayerManager::cJoinReqClosed;
  Init(player->NickName, "", int(Visit) | (canAsk ? int(Invite) : 0));
}

void EmpirePopupUI::Init(const std::shared_ptr<LadderRankData>& player) {
  if (IsToggledOff(player->uid)) return;
  Select(player->uid, player->nickname, player->avatar, player->avatar_frame);
  int buttons = int(Visit);
  if (player->union_id.empty()) {
    if (QuvUIUtility::HasPermissionOfInvited()) buttons |= int(Invite);
  } else {
    buttons |= int(View);
    SetEmpire(player->union_id, player->name, player->flag);
  }
  // Shows the alliance name if there is one, otherwise the nickname; so this overload leaves out
  // Provoke as well.
  Init(player->name.empty() ? player->nickname : player->name, "", buttons);
}

void EmpirePopupUI::Init(const std::shared_ptr<QelPet::PlayerInfo>& player) {
  if (IsToggledOff(player->uid)) return;
  Select(player->uid, player->nickname, player->avatar, player->avatar_frame);
  // The one overload that sets up the catcher, so that a tap beside the menu closes it.
  ShowCatcher();
  Init(player->nickname, "", int(Visit));
}

bool EmpirePopupUI::IsToggledOff(const std::string& uid) {
  if (!node().active() || mPlayerUID != uid) return false;
  // Forgetting the player lets the next tap on the same row open the menu again, whatever Hide
  // does to the node. Other ways of hiding keep the id, and there the test for an active node does
  // this work.
  mPlayerUID.clear();
  Hide();
  return true;
}

void EmpirePopupUI::Select(const std::string& uid, const std::string& name, int avatar, int frame) {
  mPlayerUID = uid;
  // A fresh object each time, because OnFightClick and OnWonderClick give theirs up after use.
  mSelData = std::make_shared<QuvLua::AvatarData>();
  mSelData->uid = uid;
  mSelData->nickName = name;
  mSelData->icon = proxy().AvatarInt2Name(avatar);
  mSelData->frame = proxy().FrameInt2Name(frame);
}

void EmpirePopupUI::SetEmpire(const std::string& id, const std::string& name, int banner) {
  mEmpireInfo.GuildID = id;
  mEmpireInfo.GuildName = name;
  mEmpireInfo.BannerId = banner;
}

// What the player may do with a member of that rank.
int EmpirePopupUI::ButtonsForMember(int job, std::string& promotion) {
  using Jobs = PlayerManager;
  // May be null. The counts are then taken as 0, so missing details never hold back a promotion.
  const auto& detail = PlayerManager::instance()->guildDetail;
  const int rank = ::player().GuildInfo->Job;
  int buttons = 0;
  // Sets the bit, the target job and its caption together, since OnPromoteClick relies on
  // mPromoteJob. With the rank already full nothing changes, and the caption stays empty.
  const auto promoteTo = [&](int next, int count, int most) {
    if (count >= most) return;
    buttons |= int(Promote);
    mPromoteJob = next;
    promotion = QuvUIUtility::ConvertJob(next);
  };
  const int elders = detail ? detail->ElderCount : 0;
  // A praetor may remove elders and those below, but demote only elders. For a plain member with
  // an elder's place free, the result is Kick and Promote, with cJobElder as the target.
  if (rank == Jobs::cJobPraetor) {
    if (job == Jobs::cJobElder) buttons |= int(Kick) | int(Demote);
    if (job == Jobs::cJobMember || job == Jobs::cJobNone) buttons |= int(Kick);
    if (job == Jobs::cJobMember) promoteTo(Jobs::cJobElder, elders, Jobs::cMaxElderCount);
  } else if (rank == Jobs::cJobCaesar && job != Jobs::cJobCaesar) {
    buttons |= int(Kick);
    // Returns early, or a goddess would be offered a promotion to goddess.
    if (job == Jobs::cJobGoddess) return buttons | int(Demote);
    if (!detail || detail->GoddessCount < Jobs::cMaxGoddessCount) buttons |= int(PromoteGoddess);
    if (job == Jobs::cJobElder) {
      promoteTo(Jobs::cJobPraetor, detail ? detail->PraetorCount : 0, Jobs::cMaxPraetorCount);
    }
    if (job == Jobs::cJobMember) promoteTo(Jobs::cJobElder, elders, Jobs::cMaxElderCount);
    // OnDemoteClick makes anyone a plain member, whatever the job was, so this is offered from
    // elder upwards.
    if (job >= Jobs::cJobElder) buttons |= int(Demote);
  } else if (rank == Jobs::cJobGoddess && (job == Jobs::cJobNone || job == Jobs::cJobMember)) {
    buttons |= int(Kick);
  }
  return buttons;
}

// Beside the tapped row, and on the screen.
void EmpirePopupUI::Place() {
  int count = 0;
  // Counts active buttons only, so their visibility must be settled before this runs.
  for (const Node* const button : m_Grid->node().children()) count += button->active() ? 1 : 0;
  // One button gives 52 + 56 = 108; each further one adds a cell height.
  const float height =
      m_Grid->cellHeight * static_cast<float>(count - 1) + cBtnSideSpace + cBtnHeight;
  const Vec2 size = m_BackgroundSprite->size();
  m_BackgroundSprite->size({size.x, height});
  // The collider follows the new size; otherwise taps would still be judged by the area of the
  // previous menu.
  BoxCollider::fit(m_BackgroundSprite->node());
  const Node* const above = m_TsfRoot->parent();
  // The stored place is in world coordinates and is converted to the parent's, as localPosition
  // expects. Only the height is used; x and z stay.
  const float y = above ? above->toLocal(*sClickPosition).y : 0;
  const Vec3 root = m_TsfRoot->localPosition();
  m_TsfRoot->localPosition({root.x, y, root.z});
  const float half = height / 2;
  float shift = 0;
  // Example with height 108 and y = 300: 300 + 54 passes 320, so shift = 320 - 300 - 54 = -34. The
  // background root then gets 54 - 34 = 20, which is 320 in all, right at the limit. At y = -300
  // the shift is +34 instead.
  if (y + half > cHalfUIHeight) {
    shift = cHalfUIHeight - y - half;
  } else if (y - half < -cHalfUIHeight) {
    shift = half - y - cHalfUIHeight;
  }
  m_BackgroundRoot->localPosition({0, half + shift, 0});
}

// Takes the taps beside the menu, which close it.
void EmpirePopupUI::ShowCatcher() {
  // Made on first use and then kept; later calls only switch it on again.
  if (!mGoClder) {
    mGoClder = Node::create("HideCollider", m_TsfRoot);
    mGoClder->setLayer(node().layer);
    auto* const touch = mGoClder->add<BoxCollider>();
    touch->center = {0, 0, 1};
    touch->size = {2000, 2000, 1};
    mGoClder->add<Button>()->click = {this, "OnHideClick"};
  }
  mGoClder->active(true);
}

void EmpirePopupUI::Hide() {
  // With a hub, hiding is left to it; without one, the menu switches off its own node.
  if (m_MessageReceiver) {
    m_MessageReceiver->HidePopup();
  } else {
    node().active(false);
  }
}

void EmpirePopupUI::ChangeJob(int job) {
  GuildManager::instance()->UpdateMemberJob(mPlayerUID, job);
  if (m_MessageReceiver) m_MessageReceiver->OnCloseClick();
  // Drops the cached details, which still hold the old job.
  EmpireDataCache::RemoveGuildDetailData(player().GuildInfo->GuildID);
}

void EmpirePopupUI::OnVisitClick() {
  // The callback holds the hub and not this menu, which is hidden by the time the answer arrives,
  // and tests the hub before closing it.
  const Ref<EmpireAndRankUI> hub = m_MessageReceiver;
  proxy().BuildToFriend(mPlayerUID, {hub, [hub] {
                                       if (hub) hub->OnCloseClick();
                                     }});
  Hide();
}

void EmpirePopupUI::OnKickClick() {
  // Copied because the answer comes later, when the menu may already be open for someone else and
  // mPlayerUID changed.
  const std::string uid = mPlayerUID;
  std::string name;
  if (const auto& detail = PlayerManager::instance()->guildDetail) {
    const auto member =
        std::ranges::find(detail->guildMemberDetail, uid, &GuildMemberDetailData::UID);
    if (member != detail->guildMemberDetail.end()) name = (*member)->NickName;
  }
  Hide();
  const Ref<EmpireAndRankUI> hub = m_MessageReceiver;
  askPlayer({Owner::always(),
             [uid, hub](bool yes) {
               // Nothing is sent before a yes; a no leaves the window and the cache as they were.
               if (!yes) return;
               if (hub) hub->OnCloseClick();
               GuildManager::instance()->KickMember(uid);
               EmpireDataCache::RemoveGuildDetailData(player().GuildInfo->GuildID);
             }},
            text::format(LangMappingKeys::IET_CONFIRM_KICK(), {name}),
            LangMappingKeys::SBM_WARNING(), LangMappingKeys::DC_YES(), LangMappingKeys::DC_NO());
}

void EmpirePopupUI::OnViewClick() {
  if (m_MessageReceiver) {
    // Hands over a copy, so a later SetEmpire can't change what the hub received. Only id, name
    // and banner have been filled in.
    m_MessageReceiver->OnViewEmpireDetail(std::make_shared<GuildInfoData>(mEmpireInfo));
  }
}

void EmpirePopupUI::OnPromoteClick() { ChangeJob(mPromoteJob); }

void EmpirePopupUI::OnPromoteGoddessClick() { ChangeJob(PlayerManager::cJobGoddess); }

void EmpirePopupUI::OnDemoteClick() { ChangeJob(PlayerManager::cJobMember); }

void EmpirePopupUI::OnInviteClick() {
  proxy().InviteFriend(mPlayerUID);
  Hide();
}

void EmpirePopupUI::OnProvokeClick() {
  Hide();
  // Takes the name from the heading, so Provoke belongs only in menus whose heading is the
  // player's nickname.
  proxy().ProvokePlayer(m_MainName->text());
  if (m_MessageReceiver) m_MessageReceiver->OnCloseClick();
}

void EmpirePopupUI::OnRedPacketClick() {
  Hide();
  proxy().SendPersonalRedPacket(mPlayerUID);
}

void EmpirePopupUI::OnFightClick() {
  const auto fight = std::make_shared<QuvLua::SneerClderData>();
  // Copies the contents, so the panel's data stays intact when mSelData is dropped below.
  if (mSelData) *fight->Opponent = *mSelData;
  proxy().OpenFightPanel(fight);
  Hide();
  if (const auto& hub = QuvGameManager::instance()->empireAndRankUI) hub->OnCloseClick();
  mSelData = nullptr;
}

void EmpirePopupUI::OnWonderClick() {
  if (!mSelData) return;
  // The exchange empties mSelData, so a second tap does nothing until Select runs again. The
  // temporary pointer keeps uid alive until the call is over.
  QuvGameManager::instance()->BuildToWonder(std::exchange(mSelData, nullptr)->uid);
  Hide();
  if (m_MessageReceiver) m_MessageReceiver->OnCloseClick();
}

void EmpirePopupUI::OnHideClick() {
  if (mGoClder) mGoClder->active(false);
  Hide();
}

void EmpirePopupUI::Init(const std::string& name, const std::string& promoteText, int buttons) {
  // Tests the mask alone: Fight and Wonder, which follow from the settings and have no bit here,
  // can't keep a menu open by themselves.
  if (buttons == 0) return Hide();
  node().active(true);
  // Names are free text, so markup characters in them have to appear as written.
  m_MainName->markup = false;
  m_MainName->text(name);
  // The argument more is a second condition on top of the bit: a caption for Promote, a setting
  // for RedPacket.
  const auto show = [&](const Ref<Node>& button, PopupButton flag, bool more = true) {
    button->active(more && (buttons & int(flag)) != 0);
  };
  const auto promote = [](const std::string& job) {
    return text::format(LangMappingKeys::IET_PROMOTE(), {job});
  };
  show(m_BtnVisit, Visit);
  show(m_BtnKick, Kick);
  show(m_BtnView, View);
  show(m_BtnDemote, Demote);
  show(m_BtnInvite, Invite);
  show(m_BtnProvoke, Provoke);
  show(m_BtnPromote, Promote, !promoteText.empty());
  m_PromoteText->text(promote(promoteText));
  show(m_BtnPromoteGoddess, PromoteGoddess);
  m_PromoteGoddessText->text(promote(QuvUIUtility::ConvertJob(PlayerManager::cJobGoddess)));
  auto* const settings = Conf::GameplayConfManager::Instance();
  show(m_BtnRedPacket, RedPacket, settings->GetConfField(cKeyHasPersonalRedpack) > 0);
  m_BtnFight->active(Conf::GameSettingsConfManager::Instance()->HasFight());
  m_BtnWonder->active(Conf::GameSettingsConfManager::Instance()->HasWonder());
  // Layout and Place come last, as both depend on which buttons are active.
  m_Grid->layout();
  Place();
}
