// A letter in the player's mail: a gift of the game, or an invitation into an alliance.
#pragma once

enum QELObjectID : int;

namespace Inv {
struct Item;
}  // namespace Inv

struct QELMailData_Invite;
struct QELMailData_SystemGift;

struct QELMailData_ReqItemData {
  std::string item_code;
  int stack = 0;
  int maxStack = 0;  // in one cell of the bag

  int CellNum() const;
  DESCRIBED(QELMailData_ReqItemData)
};

struct QELMailData {
  using ReqItemData = QELMailData_ReqItemData;
  using Invite = QELMailData_Invite;
  using SystemGift = QELMailData_SystemGift;

  std::string MailId;
  int TimeStamp = 0;

  virtual ~QELMailData() = default;
  DESCRIBED(QELMailData)
};

struct QELMailData_Invite : QELMailData {
  std::string InviterId, InviterName;
  int InviterExp = 0;
  std::string InviterGuildId, InviterGuildName;
  int InviterGuildBannerId = 0;
  DESCRIBED(QELMailData_Invite)
};

struct QELMailData_SystemGift : QELMailData {
  std::vector<QELObjectID> GiftId;
  std::vector<int> GiftCount;
  std::vector<std::shared_ptr<Inv::Item>> Items;
  std::string Message;
  int Time = 0;

  bool isNotice() const { return GiftId.empty() && Items.empty(); }  // it is only to be read
  int ReqItemCells() const;                                          // that the bag must have free
  static std::shared_ptr<QELMailData_ReqItemData> GetReqItemData(
      const std::vector<std::shared_ptr<QELMailData_ReqItemData>>& srcLst,
      const std::string& item_code);
  DESCRIBED(QELMailData_SystemGift)
};
