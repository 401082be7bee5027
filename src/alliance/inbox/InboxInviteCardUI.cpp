/*
 * Shows who invites the player and to which alliance, and acts on the answer. Init() keeps the
 * mail as mMailData, of the base type, so accepting and opening the popup first cast it back to an
 * invitation. Joining and removing the mail go through GuildManager, while the popup belongs to
 * the hub.
 */
#include "alliance/inbox/InboxInviteCardUI.h"

#include "alliance/guild/GuildManager.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "alliance/window/EmpirePopupUI.h"
#include "base/scene/BuildSceneManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/objects/QELObject.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "social/profile/QELMailData.h"

using Conf::LangMappingKeys;

DESCRIBE(InboxInviteCardUI, InboxCardUI) {
  PARTS(m_InviterLevel, m_InviterName, m_InviterEmpireName, m_InviterEmpireBanner, m_MenuIcon,
        m_Message, BgSp);
  HANDLERS(OnAcceptClick, OnRejectClick, OnClick, OnDrag);
}

void InboxInviteCardUI::Init(EmpireAndRankUI* hub,
                             const std::shared_ptr<QELMailData_Invite>& invite) {
  mMessageReceiver = hub;
  mMailData = invite;
  // Size and mail are set before the check below, so a card without an invitation still takes its
  // place in the list.
  height = BgSp->size().y;
  mSize = {0, height, 0};
  if (!invite) return;
  m_InviterLevel->text(std::to_string(QELUtility::PlayerExp2Level(invite->InviterExp)));
  // Names are shown as they are written, so that signs in them do not act as markup.
  m_InviterName->markup = m_InviterEmpireName->markup = false;
  m_InviterName->text(invite->InviterName);
  m_InviterEmpireName->text(invite->InviterGuildName);
  m_InviterEmpireBanner->node().active(true);
  m_InviterEmpireBanner->picture("ES" + std::to_string(invite->InviterGuildBannerId));
  const Vec3 menu = m_MenuIcon->node().localPosition();
  // The name must be set before it is measured. With the label at -100 and a name 80 wide, the
  // icon goes to -100 + 80 + 10 = -10.
  const float end = m_InviterName->node().localPosition().x + m_InviterName->printedSize().x + 10;
  m_MenuIcon->node().localPosition({end, menu.y, menu.z});
}

void InboxInviteCardUI::OnAcceptClick() {
  const auto invite = std::dynamic_pointer_cast<QELMailData_Invite>(mMailData);
  if (!invite) return;
  const Ref<BuildSceneManager> home = ownCity();
  const auto castles = home ? home->GetBuilding(BID_EmpireCastle) : SceneManager::Objects();
  // No city at hand, no castle and a castle below level 1 all end in the same hint.
  if (castles.empty() || castles[0]->level() < 1)
    return showTip(LangMappingKeys::SCM_REPIRECASTLE());
  if (!player().GuildInfo->GuildID.empty()) {
    return showTip(LangMappingKeys::SCM_ALREADYCASTLE());
  }
  GuildManager::instance()->JoinGuild(invite->InviterGuildId);
}

void InboxInviteCardUI::OnRejectClick() {
  if (mMailData) GuildManager::instance()->RemoveSingleMail(mMailData);
}

void InboxInviteCardUI::OnClick() {
  *EmpirePopupUI::sClickPosition = node().position();
  const auto invite = std::dynamic_pointer_cast<QELMailData_Invite>(mMailData);
  if (mMessageReceiver && invite) mMessageReceiver->OnShowPopup(invite);
}

void InboxInviteCardUI::OnDrag() {
  if (mMessageReceiver) mMessageReceiver->HidePopup();
}
