/*
 * Describes the card for one war member and, nested in it, the confirmation object for buying that
 * member another attack.
 */
#include "alliance/EmpireWarMemberCardUI.h"

DESCRIBE(EmpireWarMemberCardUI, Component) {
  PARTS(m_Rank, m_PlayerName, m_Days, m_Star, m_BtnBuyAttackChance);
  HANDLERS(OnBuyAttackChanceClick);
}

void EmpireWarMemberCardUI::Init(EmpireWarUI* /*root*/,
                                 const std::shared_ptr<EWarEvent::MemberInfo>& /*memberInfo*/) {
  NOT_BUILT();
}

void EmpireWarMemberCardUI::OnBuyAttackChanceClick() { NOT_BUILT(); }

// Carries mUid and mDiamond itself, because Confirm takes no arguments. It is not
// EWarEvent::BuyAttackChance, which is the server request.
DESCRIBE(EmpireWarMemberCardUI::BuyAttackChance, GemPromptBox_IConfirmUseDiamond) {
  FIELDS(mUid, mDiamond);
}

void EmpireWarMemberCardUI::BuyAttackChance::Confirm() { NOT_BUILT(); }
