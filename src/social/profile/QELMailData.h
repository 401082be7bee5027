#pragma once

struct QELMailData_Invite;
struct QELMailData_SystemGift;

struct QELMailData {
  using Invite = QELMailData_Invite;
  struct ReqItemData {
    DESCRIBED(ReqItemData)
  };
  using SystemGift = QELMailData_SystemGift;
  virtual ~QELMailData() = default;
  DESCRIBED(QELMailData)
};

struct QELMailData_Invite : QELMailData {
  DESCRIBED(QELMailData_Invite)
};

struct QELMailData_SystemGift : QELMailData {
  DESCRIBED(QELMailData_SystemGift)
};
