#include "social/profile/QELMailData.h"

DESCRIBE(QELMailData) {}

DESCRIBE(QELMailData::ReqItemData) {}

DESCRIBE(QELMailData_Invite, QELMailData) {}

DESCRIBE(QELMailData_SystemGift, QELMailData) {}
