// Red packets: gems and goods for the alliance or one player.
#include "api/alliance/GetUnionRedPacketEvent.h"
#include "api/alliance/SendUnionRedPacketEvent.h"
#include "game/AtHand.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "social/alliance_social/UIPopOpenRedPacket.h"
#include "social/alliance_social/UIPopRedPacketDetails.h"
#include "social/chat/NewChatManagerV2.h"
#include "ui/windows/OpenScreen.h"

// Sends red packets and opens received ones, with the server's code deciding what the player sees.
// Both senders copy the caller's data into a request and take the used items out of the bag only
// on code 0. For a received packet, the state request picks the window to show, and the opening
// request then leads to the details. Every handler takes refusals as well, because the code must
// be turned into a window or a tip.
void SnsGameManager::SendRedPacketRequest(const SendUnionRedPacketEvent_RedPacketSendData& data) {
  const auto request = std::make_shared<SendUnionRedPacketEvent>();
  auto packet = data;
  request->SetData(packet);
  askBackendForAnyAnswer(this, request, [](const auto& sent) {
    const auto reply = sent->Data();
    if (reply->code == 0) {
      ItemDataManager::Instance()->RemovedUsedItems(reply->items);
    } else {
      showTip(fmt::format("SendUnionRedPacketEvent failed! {}", reply->code));
    }
    // The chat looks for red packets after a failure too, not just after a packet was sent.
    NewChatManagerV2::instance()->CheckRedPacketSystem();
  });
}

void SnsGameManager::SendPersonalRedPacket(const SendUnionRedPacketEvent_RedPacketSendData& data) {
  const auto request = std::make_shared<SendPersonalRedPacketEvent>();
  auto packet = data;
  request->SetData(packet);
  askBackendForAnyAnswer(this, request, [](const auto& sent) {
    const auto reply = sent->Data();
    const bool ok = reply->code == 0;
    if (ok) ItemDataManager::Instance()->RemovedUsedItems(reply->items);
    // GetErrorString supplies the text for success as well; the code only decides whether the tip
    // is green or red.
    const std::string outcome = sent->GetErrorString(reply->code);
    ok ? showGreenTip(outcome) : showRedTip(outcome);
  });
}

void SnsGameManager::SendGetUnionRedPacketState(const std::string& redpack_id) {
  const auto request = std::make_shared<GetUnionRedPacketStateEvent>();
  request->SetData(redpack_id);
  askBackendForAnyAnswer(this, request, [](const auto& looked) {
    constexpr int empty = -11, taken = -12;
    const auto reply = looked->Data();
    // An empty packet opens the same window as one that can still be opened. One already taken
    // goes straight to the details.
    if (reply->code == 0 || reply->code == empty) {
      UIPopOpenRedPacket::Open(screenLayer(), reply);
    } else if (reply->code == taken) {
      UIPopRedPacketDetails::Open(screenLayer(), reply);
    } else {
      showTip(GetUnionRedPacketEvent::GetError(reply->code));
    }
  });
}

void SnsGameManager::SendGetUnionRedPacket(const std::string& redpack_id) {
  const auto request = std::make_shared<GetUnionRedPacketEvent>();
  request->SetData(redpack_id);
  askBackendForAnyAnswer(this, request, [](const auto& opened) {
    // An answer already marked as done is left alone, so no second window or tip appears for it.
    if (opened->IsDone) return;
    const auto reply = opened->Data();
    if (reply->code == 0) {
      UIPopRedPacketDetails::Open(screenLayer(), reply);
    } else {
      showTip(GetUnionRedPacketEvent::GetError(reply->code));
    }
  });
}
