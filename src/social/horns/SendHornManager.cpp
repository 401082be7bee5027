/*
 * Sends horns, recruiting lines and horn gifts to the backend and applies the replies to the
 * player's data and items. Paid and free horns meet in Blow, whose reply goes to Take: that either
 * stores the new free count or starts the button delays and removes the item. SendHorn relies on
 * counts taken by InitHornNumber, so that has to run first and again after the bag changes.
 * Listeners of onFreeHornChanged hear of changes through NotifyChanged.
 */
#include "social/horns/SendHornManager.h"

#include "api/alliance/SendUnionHelpEvent.h"
#include "api/messages/SendHornEvent.h"
#include "config/core/GameSettingsConfManager.h"
#include "core/json/EnumExAttribute.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/AskBackend.h"
#include "social/horns/GlobalTimerManager.h"
#include "social/horns/HornGiftPlayerData.h"
#include "social/horns/SendHornGiftEvent.h"

namespace {

Static<std::unique_ptr<SendHornManager>> instance_;

constexpr float hornDelay = 15;  // seconds until the next one of that kind

// One code can be spread over several stacks in the bag, hence a list: SendHorn uses its first
// entry and GetHornNumber adds them all up.
ItemDataManager::Items horns(const std::string& item_code) {
  return ItemDataManager::Instance()->getSameItemsByCode("", item_code, Inv::Item::InTheBag, 0);
}

}  // namespace

// The mark of each kind is its item code. SendHorn uses it to find the item in the bag, and Take
// to tell from the reply which kind was blown.
DESCRIBE_ENUM(SendHornManager_HornType) {
  MEMBERS(askHorn, inviteHorn, provokeHorn, worldHorn);
  MARK(askHorn, EnumExAttribute{"2030001"});
  MARK(inviteHorn, EnumExAttribute{"2030002"});
  MARK(provokeHorn, EnumExAttribute{"2030003"});
  MARK(worldHorn, EnumExAttribute{"2030004"});
}

DESCRIBE(SendHornManager) {}

SendHornManager* SendHornManager::instance() {
  if (!*instance_) *instance_ = std::make_unique<SendHornManager>();
  return instance_->get();
}

// Looks without creating, unlike instance().
bool SendHornManager::IsCreated() { return *instance_ != nullptr; }

void SendHornManager::Blow(const std::shared_ptr<SendHornEvent>& horn) {
  // A refusal also notifies the listeners, so that they can bring their display up to date.
  horn->WhenRefused({this, &SendHornManager::NotifyChanged});
  askBackend(this, horn, [this](const auto& blown) { Take(*blown->Data()); });
}

void SendHornManager::Take(const SendHornEvent::HornData& reply) {
  if (!reply.item) {  // it was a free one
    // The exchange stores the new count and yields the old one, so listeners are called only on a
    // change: 3 to 2 notifies, 2 to 2 does not. This branch returns before the timers, so a free
    // horn starts no delay.
    if (std::exchange(player().FreeHorn, reply.free_bugle) != reply.free_bugle) NotifyChanged();
    return;
  }
  const std::string& code = reply.item->item_code;
  // The buttons may not exist at the moment; the item must be removed all the same.
  if (const auto timers = GlobalTimerManager::instance()) {
    if (code == EnumExAttribute::GetName(HornType::askHorn)) timers->AskHornDelay(hornDelay);
    if (code == EnumExAttribute::GetName(HornType::inviteHorn)) timers->InviteHornDelay(hornDelay);
    // Two buttons spend this one item, so both have to wait. The code of the world horn matches
    // none of these tests and starts no delay.
    if (code == EnumExAttribute::GetName(HornType::provokeHorn)) {
      timers->ProvokePersonHornDelay(hornDelay);
      timers->ProvokeGuildHornDelay(hornDelay);
    }
  }
  ItemDataManager::Instance()->removeItemWithCheck(reply.item);
}

void SendHornManager::GetFreeHorn(const Action& callback) {
  if (!Conf::GameSettingsConfManager::Instance()->HideHorn()) return callback();
  askInBackground(this, std::make_shared<GetFreeBugleEvent>(), [callback](const auto& counted) {
    const auto left = counted->Data();
    // -1 stands for a reply without counts. SendHornUseFree treats it like 0 and sends nothing.
    player().FreeHorn = left ? left->free_bugle : -1;
    player().FreeRecruitNumber = left ? left->union_bugle : -1;
    player().FreeAskNumber = left ? left->invite_bugle : -1;
    callback();
  });
}

void SendHornManager::SendHorn(HornType type, const std::string& message) {
  using Wire = SendHornEvent::HornType;
  // Indexed by the value of HornType, as is counts below, so both must keep the order of that
  // enum: provokeHorn is 2 and picks Wire::provokeP and provokeHornNumber.
  static constexpr Wire wire[] = {Wire::askHorn, Wire::invite, Wire::provokeP, Wire::worldHorn};
  const int counts[] = {askHornNumber, inviteHornNumber, provokeHornNumber, worldHornNumber};
  const auto kind = static_cast<std::size_t>(type);
  // The cast to an unsigned type turns a negative value into a huge one, so this single test
  // catches both ends before counts is read.
  if (kind >= std::size(wire) || counts[kind] < 1) return;
  const ItemDataManager::Items owned = horns(EnumExAttribute::GetName(type));
  // The count is a snapshot and the bag may have changed since; without this test front() could be
  // called on an empty list.
  if (owned.empty()) return;
  const auto request = std::make_shared<SendHornEvent>();
  request->SetRequestData(wire[kind], owned.front()->item_guid, message);
  Blow(request);
}

void SendHornManager::SendHornUseFree(const std::string& message) {
  if (player().FreeHorn <= 0) return;
  const auto request = std::make_shared<SendHornEvent>();
  // A free horn names no item and is sent as a world horn. Take then knows it by the missing item
  // in the reply.
  request->SetRequestData(SendHornEvent::HornType::worldHorn, {}, message);
  Blow(request);
}

void SendHornManager::SendRecruit(int type, const std::string& message) {
  const auto request = std::make_shared<SendRecruitEvent>();
  // The number is already the wire value, so it is cast and not looked up in the table of
  // SendHorn.
  request->SetRequestData(static_cast<SendHornEvent::HornType>(type), message);
  askBackend(this, request, [](const auto& /*the line comes over the link*/) {});
}

// Takes a snapshot of the bag; the four numbers stay as they are until the next call.
void SendHornManager::InitHornNumber() {
  askHornNumber = GetHornNumber(EnumExAttribute::GetName(HornType::askHorn));
  inviteHornNumber = GetHornNumber(EnumExAttribute::GetName(HornType::inviteHorn));
  provokeHornNumber = GetHornNumber(EnumExAttribute::GetName(HornType::provokeHorn));
  worldHornNumber = GetHornNumber(EnumExAttribute::GetName(HornType::worldHorn));
}

int SendHornManager::GetHornNumber(const std::string& item_code) const {
  int number = 0;
  // Adds up the pieces, not the stacks: stacks of 3 and 5 give 8.
  for (const auto& item : horns(item_code)) number += item->stack;
  return number;
}

void SendHornManager::Clear() { onFreeHornChanged = {}; }

void SendHornManager::SendHornGift(const std::string& item_code, int player_achieve_point_required,
                                   int player_level_required, int job_type) {
  // Counts the bag afresh, so it works without InitHornNumber and for any item code.
  if (GetHornNumber(item_code) < 1) {
    return showTip("no number with " + item_code);
  }
  const auto request = std::make_shared<QuvData::SendHornGiftEvent>();
  request->SetData(item_code, player_level_required, player_achieve_point_required, job_type,
                   "horn gift.");
  askBackend(this, request, [this](const auto& offered) {
    const auto reply = offered->Data();
    if (!reply->msg.empty()) showGreenTip(reply->msg);
    // Stored before the listeners are told, so that they find the new state of the item.
    if (reply->used_item) ItemDataManager::Instance()->setRecvItem(reply->used_item);
    NotifyChanged();
  });
}

void SendHornManager::GetHornGiftPreviewList(const PreviewDlg& callback) {
  askBackend(this, std::make_shared<QuvData::GetHornGiftPreviewEvent>(),
             [callback](const auto& answered) {
               const auto reply = answered->Data();
               // The list is handed over before the message of the reply is shown.
               callback(reply->apply_list);
               reply->ShowMessage();
             });
}

void SendHornManager::Accept(const std::string& messageId, const std::string& uid,
                             const Action& callback) {
  const auto request = std::make_shared<QuvData::AcceptHornGiftEvent>();
  request->SetData(messageId, uid);
  // The callback runs after a refusal as well as after success, so it may refresh a view but must
  // not conclude that the player was accepted.
  request->WhenRefused(callback);
  askBackend(this, request, [callback](const auto& accepted) {
    accepted->Data()->ShowMessage();
    callback();
  });
}

void SendHornManager::AcceptHornGiftPlayer(const QuvData::HornGiftPlayerData& player,
                                           const Action& callback) {
  Accept(player.message_id, player.apply_uid, callback);
}

// Same as above for the chat form of an applicant, where CopyInst has put the gift's message_id
// into id.
void SendHornManager::AcceptHornGiftPlayer(const QuvData::HornGiftPlayerDataMessage& player,
                                           const Action& callback) {
  Accept(player.id, player.apply_uid, callback);
}

DESCRIBE_ENUM(SendHornManager::RecruitTypeSk) { MEMBERS(Legacy, Pvp, Cash); }
