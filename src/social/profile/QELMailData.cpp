#include "social/profile/QELMailData.h"

DESCRIBE(QELMailData::ReqItemData) { FIELDS(item_code, stack, maxStack); }

int QELMailData_ReqItemData::CellNum() const { NOT_BUILT(); }

DESCRIBE(QELMailData) { FIELDS(MailId, TimeStamp); }

DESCRIBE(QELMailData::Invite, QELMailData) {
  FIELDS(InviterId, InviterName, InviterExp, InviterGuildId, InviterGuildName,
         InviterGuildBannerId);
}

DESCRIBE(QELMailData::SystemGift, QELMailData) { FIELDS(GiftId, GiftCount, Items, Message, Time); }

int QELMailData_SystemGift::ReqItemCells() const { NOT_BUILT(); }

std::shared_ptr<QELMailData_ReqItemData> QELMailData_SystemGift::GetReqItemData(
    const std::vector<std::shared_ptr<QELMailData_ReqItemData>>& /*srcLst*/,
    const std::string& /*item_code*/) {
  NOT_BUILT();
}
