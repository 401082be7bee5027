/*
 * Describes the inbox card for a system gift, with a grid and a prefab for its items. Accepting
 * has its own handler, and ConfirmAcceptGifts takes the yes or no answer.
 */
#include "alliance/InboxSysGiftCardUI.h"

DESCRIBE(InboxSysGiftCardUI, InboxCardUI) {
  PARTS(m_ItemGrid, m_Message, m_Time, m_GiftPrefab, BottomPart, bgSP);
  HANDLERS(OnAcceptClick, OnDrag);
}

void InboxSysGiftCardUI::Init(EmpireAndRankUI* /*hub*/,
                              const std::shared_ptr<QELMailData_SystemGift>& /*gift*/) {
  NOT_BUILT();
}

void InboxSysGiftCardUI::OnAcceptClick() { NOT_BUILT(); }

void InboxSysGiftCardUI::OnDrag() { NOT_BUILT(); }

void InboxSysGiftCardUI::ConfirmAcceptGifts(bool /*yes*/) { NOT_BUILT(); }

int InboxSysGiftCardUI::GetGiftNumber(const QELMailData_SystemGift* /*gift*/, int /*id*/) {
  NOT_BUILT();
}
