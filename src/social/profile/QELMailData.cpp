/*
 * Works out how many bag cells the items of a gift letter need. ReqItemCells first adds up the
 * amounts by item code and then rounds each sum up to whole cells through CellNum.
 */
#include "social/profile/QELMailData.h"

#include "inventory/items/Equipment.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemConfig.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetSoul.h"

// Pets, their souls and skins have places of their own.
static bool liesElsewhere(const Inv::Item& item) {
  return dynamic_cast<const QelPet::PetItem*>(&item) ||
         dynamic_cast<const QelPet::PetSoul*>(&item) || dynamic_cast<const Inv::SkinData*>(&item);
}

DESCRIBE(QELMailData::ReqItemData) { FIELDS(item_code, stack, maxStack); }

// Rounds up: 25 items at 10 a cell give 24 / 10 + 1 = 3, and 20 give 19 / 10 + 1 = 2. The max
// keeps a maxStack of 0 from dividing by zero.
int QELMailData_ReqItemData::CellNum() const { return (stack - 1) / std::max(maxStack, 1) + 1; }

DESCRIBE(QELMailData) { FIELDS(MailId, TimeStamp); }

DESCRIBE(QELMailData::Invite, QELMailData) {
  FIELDS(InviterId, InviterName, InviterExp, InviterGuildId, InviterGuildName,
         InviterGuildBannerId);
}

DESCRIBE(QELMailData::SystemGift, QELMailData) { FIELDS(GiftId, GiftCount, Items, Message, Time); }

int QELMailData_SystemGift::ReqItemCells() const {
  std::vector<std::shared_ptr<ReqItemData>> needed;
  for (const std::shared_ptr<Inv::Item>& item : Items) {
    if (!item || liesElsewhere(*item)) continue;  // none: no table knows it
    // Entries with the same code share cells: 3 and 4 of an item that stacks to 10 need one cell
    // together, not two.
    auto record = GetReqItemData(needed, item->item_code);
    if (!record) {
      record = std::make_shared<ReqItemData>();
      record->item_code = item->item_code;
      // An item without a config counts as one to a cell.
      record->maxStack = item->ItCf() ? item->ItCf()->max_stack : 1;
      needed.push_back(record);
    }
    record->stack += item->stack;
  }
  int cells = 0;
  for (const auto& record : needed) cells += record->CellNum();
  return cells;
}

std::shared_ptr<QELMailData_ReqItemData> QELMailData_SystemGift::GetReqItemData(
    const std::vector<std::shared_ptr<QELMailData_ReqItemData>>& srcLst,
    const std::string& item_code) {
  const auto found = std::ranges::find(srcLst, item_code, &ReqItemData::item_code);
  return found == srcLst.end() ? nullptr : *found;
}
