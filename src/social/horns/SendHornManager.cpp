#include "social/horns/SendHornManager.h"

#include "api/alliance/SendUnionHelpEvent.h"
#include "api/messages/SendHornEvent.h"
#include "config/core/GameSettingsConfManager.h"
#include "core/json/EnumExAttribute.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGlobal.h"
#include "social/horns/GlobalTimerManager.h"
#include "social/horns/HornGiftPlayerData.h"
#include "social/horns/SendHornGiftEvent.h"
#include "ui/dialogs/PopupTips.h"

namespace {

Static<std::unique_ptr<SendHornManager>> instance_;

constexpr float hornDelay = 15;  // seconds until the next one of that kind


ItemDataManager::Items horns(const std::string& item_code) {
  return ItemDataManager::Instance()->getSameItemsByCode("", item_code, Inv::Item::InTheBag, 0);
}

void tell(int code, const std::string& msg) {
  const Color green{0, 1, 0, 1}, red{1, 0, 0, 1};
  if (!msg.empty()) SnsGlobal::instance()->popupTips->PushTip(msg, code == 0 ? green : red);
}

}  // namespace

DESCRIBE_ENUM(SendHornManager_HornType) {
  MEMBERS(askHorn, inviteHorn, provokeHorn, worldHorn);
  MARK(askHorn, EnumExAttribute{"2030001"});
  MARK(inviteHorn, EnumExAttribute{"2030002"});
  MARK(provokeHorn, EnumExAttribute{"2030003"});
  MARK(worldHorn, EnumExAttribute{"2030004"});
}

DESCRIBE(SendHornManager) {}

SendHornManager* SendHornManager::instance() {
  if (!*instance_) {
    *instance_ = std::make_unique<SendHornManager>();
    SendHornManager* const made = instance_->get();
    ZVSnsProxy::Instance()->addListener({made, &SendHornManager::snsReceived});
  }
  return instance_->get();
}

bool SendHornManager::IsCreated() { return *instance_ != nullptr; }

bool SendHornManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  if (const auto horn = std::dynamic_pointer_cast<SendHornEvent>(request)) Take(*horn);
  if (const auto free = std::dynamic_pointer_cast<GetFreeBugleEvent>(request)) {
    const auto left = free->Data();
    player().FreeHorn = left ? left->free_bugle : -1;
    player().FreeRecruitNumber = left ? left->union_bugle : -1;
    player().FreeAskNumber = left ? left->invite_bugle : -1;
    GetFreeBackFun();
  }
  return true;
}

void SendHornManager::Take(SendHornEvent& horn) {
  const auto reply = horn.Data();
  if (!reply || reply->code != 0) return NotifyChanged();
  if (!reply->item) {  // it was a free one
    if (std::exchange(player().FreeHorn, reply->free_bugle) != reply->free_bugle) NotifyChanged();
    return;
  }
  const std::string& code = reply->item->item_code;
  if (const auto timers = GlobalTimerManager::instance()) {
    if (code == EnumExAttribute::GetName(HornType::askHorn)) timers->AskHornDelay(hornDelay);
    if (code == EnumExAttribute::GetName(HornType::inviteHorn)) timers->InviteHornDelay(hornDelay);
    if (code == EnumExAttribute::GetName(HornType::provokeHorn)) {
      timers->ProvokePersonHornDelay(hornDelay);
      timers->ProvokeGuildHornDelay(hornDelay);
    }
  }
  ItemDataManager::Instance()->removeItemWithCheck(reply->item);
}

void SendHornManager::GetFreeHorn(const Action& callback) {
  if (!Conf::GameSettingsConfManager::Instance()->HideHorn()) return callback();
  GetFreeBackFun = callback;
  ZVSnsProxy::Instance()->addToSendQueue(std::make_shared<GetFreeBugleEvent>());
}

void SendHornManager::SendHorn(HornType type, const std::string& message) {
  using Wire = SendHornEvent::HornType;
  static constexpr Wire wire[] = {Wire::askHorn, Wire::invite, Wire::provokeP, Wire::worldHorn};
  const int counts[] = {askHornNumber, inviteHornNumber, provokeHornNumber, worldHornNumber};
  const auto kind = static_cast<std::size_t>(type);
  if (kind >= std::size(wire) || counts[kind] < 1) return;
  const ItemDataManager::Items owned = horns(EnumExAttribute::GetName(type));
  if (owned.empty()) return;
  const auto request = std::make_shared<SendHornEvent>();
  request->SetRequestData(wire[kind], owned.front()->item_guid, message);
  request->WhenRefused({this, &SendHornManager::NotifyChanged});
  ZVSnsProxy::Instance()->addToSendQueue(request);
}

void SendHornManager::SendHornUseFree(const std::string& message) {
  if (player().FreeHorn <= 0) return;
  const auto request = std::make_shared<SendHornEvent>();
  request->SetRequestData(SendHornEvent::HornType::worldHorn, {}, message);
  request->WhenRefused({this, &SendHornManager::NotifyChanged});
  ZVSnsProxy::Instance()->addToSendQueue(request);
}

void SendHornManager::SendRecruit(int type, const std::string& message) {
  const auto request = std::make_shared<SendRecruitEvent>();
  request->SetRequestData(static_cast<SendHornEvent::HornType>(type), message);
  ZVSnsProxy::Instance()->addToSendQueue(request);
}

void SendHornManager::InitHornNumber() {
  askHornNumber = GetHornNumber(EnumExAttribute::GetName(HornType::askHorn));
  inviteHornNumber = GetHornNumber(EnumExAttribute::GetName(HornType::inviteHorn));
  provokeHornNumber = GetHornNumber(EnumExAttribute::GetName(HornType::provokeHorn));
  worldHornNumber = GetHornNumber(EnumExAttribute::GetName(HornType::worldHorn));
}

int SendHornManager::GetHornNumber(const std::string& item_code) const {
  int number = 0;
  for (const auto& item : horns(item_code)) number += item->stack;
  return number;
}

void SendHornManager::Clear() {
  GetFreeBackFun = nullptr;
  onFreeHornChanged = {};
}

void SendHornManager::SendHornGift(const std::string& item_code, int player_achieve_point_required,
                                   int player_level_required, int job_type) {
  if (GetHornNumber(item_code) < 1) {
    return SnsGlobal::instance()->popupTips->PushTip("no number with " + item_code);
  }
  const auto request = std::make_shared<QuvData::SendHornGiftEvent>();
  request->SetData(item_code, player_level_required, player_achieve_point_required, job_type,
                   "horn gift.");
  request->SetSnsDlg({this, &SendHornManager::OnSendHornGiftReceived});
  ZVSnsProxy::Instance()->addToSendQueue(request);
}

void SendHornManager::OnSendHornGiftReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  const auto reply = std::static_pointer_cast<QuvData::SendHornGiftEvent>(request)->Data();
  if (!reply) return;
  tell(reply->code, reply->msg);
  if (reply->used_item) ItemDataManager::Instance()->setRecvItem(reply->used_item);
  NotifyChanged();
}

void SendHornManager::GetHornGiftPreviewList(const PreviewDlg& callback) {
  mPreviewDlg = callback;
  const auto request = std::make_shared<QuvData::GetHornGiftPreviewEvent>();
  request->SetSnsDlg({this, &SendHornManager::OnHornGiftPreviewListReceived});
  ZVSnsProxy::Instance()->addToSendQueue(request);
}

void SendHornManager::OnHornGiftPreviewListReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  const auto reply = std::static_pointer_cast<QuvData::GetHornGiftPreviewEvent>(request)->Data();
  if (!reply) return;
  if (reply->code == 0) std::exchange(mPreviewDlg, nullptr)(reply->apply_list);
  reply->ShowMessage();
}

void SendHornManager::Accept(const std::string& messageId, const std::string& uid,
                             const Action& callback) {
  mAcceptDlg = callback;
  const auto request = std::make_shared<QuvData::AcceptHornGiftEvent>();
  request->SetData(messageId, uid);
  request->SetSnsDlg({this, &SendHornManager::OnAcceptHornGiftReceived});
  ZVSnsProxy::Instance()->addToSendQueue(request);
}

void SendHornManager::OnAcceptHornGiftReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  const auto reply = std::static_pointer_cast<QuvData::AcceptHornGiftEvent>(request)->Data();
  if (reply) tell(reply->code, reply->msg);
  std::exchange(mAcceptDlg, nullptr)();
}

void SendHornManager::AcceptHornGiftPlayer(const QuvData::HornGiftPlayerData& player,
                                           const Action& callback) {
  Accept(player.message_id, player.apply_uid, callback);
}

void SendHornManager::AcceptHornGiftPlayer(const QuvData::HornGiftPlayerDataMessage& player,
                                           const Action& callback) {
  Accept(player.id, player.apply_uid, callback);
}

DESCRIBE_ENUM(SendHornManager::RecruitTypeSk) { MEMBERS(Legacy, Pvp, Cash); }
