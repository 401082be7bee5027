/*
 * Describes EmpirePopupUI, a Component with a button part and a click handler for each value of
 * EmpireAndRankUI_PopupButton, plus OnHideClick. One public-facing Init overload exists for each
 * kind of player or log record, and a last one takes plain name, text and button values.
 */
#include "alliance/EmpirePopupUI.h"

DESCRIBE(EmpirePopupUI, Component) {
  PARTS(m_TsfRoot, m_BackgroundRoot, m_BackgroundSprite, m_MainName, m_Grid, m_BtnVisit, m_BtnKick,
        m_BtnView, m_BtnPromote, m_PromoteText, m_BtnPromoteGoddess, m_PromoteGoddessText,
        m_BtnDemote, m_BtnInvite, m_BtnProvoke, m_BtnRedPacket, m_BtnFight, m_BtnWonder,
        m_MessageReceiver);
  STATICS(sClickPosition);
  // The first eleven stand in the order of the PopupButton enum. A new button needs an enum bit,
  // its name in MEMBERS, a part above, an entry here and a click method.
  HANDLERS(OnVisitClick, OnKickClick, OnViewClick, OnPromoteClick, OnPromoteGoddessClick,
           OnDemoteClick, OnInviteClick, OnProvokeClick, OnRedPacketClick, OnFightClick,
           OnWonderClick, OnHideClick);
}

// The one record overload that needs a second argument, the empire; it is a reference, so a caller
// holding a shared_ptr must dereference it and may not do so on null.
void EmpirePopupUI::Init(const std::shared_ptr<GuildMemberDetailData>& /*member*/,
                         const GuildInfoData& /*empire*/) {
  NOT_BUILT();
}

void EmpirePopupUI::Init(const std::shared_ptr<PlayerRankData>& /*player*/) { NOT_BUILT(); }

void EmpirePopupUI::Init(const std::shared_ptr<BattleLogData>& /*log*/) { NOT_BUILT(); }

void EmpirePopupUI::Init(const std::shared_ptr<QELMailData_Invite>& /*invite*/) { NOT_BUILT(); }

void EmpirePopupUI::Init(const std::shared_ptr<InvitePlayerData>& /*player*/) { NOT_BUILT(); }

void EmpirePopupUI::Init(const std::shared_ptr<LadderRankData>& /*player*/) { NOT_BUILT(); }

// Has no counterpart among the OnShowPopup overloads of EmpireAndRankUI, so it is reached by
// another way than that panel's popup handlers.
void EmpirePopupUI::Init(const std::shared_ptr<QelPet::PlayerInfo>& /*player*/) { NOT_BUILT(); }

void EmpirePopupUI::OnVisitClick() { NOT_BUILT(); }

void EmpirePopupUI::OnKickClick() { NOT_BUILT(); }

void EmpirePopupUI::OnViewClick() { NOT_BUILT(); }

void EmpirePopupUI::OnPromoteClick() { NOT_BUILT(); }

void EmpirePopupUI::OnPromoteGoddessClick() { NOT_BUILT(); }

void EmpirePopupUI::OnDemoteClick() { NOT_BUILT(); }

void EmpirePopupUI::OnInviteClick() { NOT_BUILT(); }

void EmpirePopupUI::OnProvokeClick() { NOT_BUILT(); }

void EmpirePopupUI::OnRedPacketClick() { NOT_BUILT(); }

void EmpirePopupUI::OnFightClick() { NOT_BUILT(); }

void EmpirePopupUI::OnWonderClick() { NOT_BUILT(); }

void EmpirePopupUI::OnHideClick() { NOT_BUILT(); }

// buttons is a plain int, so PopupButton values have to be cast before they are passed. Both
// strings have the same type, name first and promoteText second.
void EmpirePopupUI::Init(const std::string& /*name*/, const std::string& /*promoteText*/,
                         int /*buttons*/) {
  NOT_BUILT();
}
