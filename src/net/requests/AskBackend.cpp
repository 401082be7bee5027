#include "net/requests/AskBackend.h"

#include "game/AtHand.h"
#include "game/scenes/GameMode.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/ZVSnsData.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/ProcessingMask.h"

using Conf::LangMappingKeys;

namespace {

// What the player waits for. The mask over the screen is held as long as there is anything.
struct AskedForPlayer {
  std::vector<std::pair<std::weak_ptr<ZVSnsEvent>, std::string>> operations;
  bool holdsMask = false;

  bool has(const std::string& operation) {
    remove(nullptr);
    return std::ranges::count(operations, operation, [](const auto& one) { return one.second; });
  }
  void add(const std::shared_ptr<ZVSnsEvent>& request, const std::string& operation) {
    if (operations.empty()) holdsMask = !ProcessingMask::IsActive();
    operations.emplace_back(request, operation);
    if (holdsMask) ProcessingMask::Show();
  }
  // With those that a session before this one asked: nobody hears of their end.
  void remove(const ZVSnsEvent* request) {
    std::erase_if(operations, [&](const auto& one) {
      const std::shared_ptr<ZVSnsEvent> asked = one.first.lock();
      return !asked || asked.get() == request;
    });
    if (operations.empty() && std::exchange(holdsMask, false)) ProcessingMask::Hide();
  }
};
Static<AskedForPlayer> asked_;

// Some classes stand for several operations, which their parameters name.
std::string operationOf(const ZVSnsEvent& request) {
  const Type* type = typeOf(request);
  return (type ? type->name : "") + request.snsData->sendData->get(ZVSnsDefs::API_NAME).text();
}

// Answers tell what the player has then: the backend must have heard of what he earned and spent
// just before, or it would be lost.
void uploadFirst() {
  const auto game = QuvGameManager::instance();
  const auto session = SnsGameManager::instance();
  if (game && session && isInCity(game->currentMode())) session->BindAllSendData();
}

}  // namespace

bool isAwaited(const std::weak_ptr<ZVSnsEvent>& request) {
  const std::shared_ptr<ZVSnsEvent> asked = request.lock();
  return asked && !asked->snsData->recvData;
}

// An error that ends the session has been told by then.
void tellRefusal(std::string reason, int code) {
  if (*SnsGlobal::isInResetMode) return;
  if (reason.empty())
    reason = LangMappingKeys::GetString(fmt::format("Error_{}", std::abs(std::int64_t(code))));
  if (reason.empty()) reason = text::format(LangMappingKeys::WM_UserNetError(), {code});
  showRedTip(reason);
}

// Some operations call their words "message".
void tellRefusal(const ZVSnsEvent& answered) {
  if (answered.code == ServerErrorCode::OK) return;
  const auto& reply = answered.snsData->recvData;
  std::string reason = reply ? reply->get("msg").text() : "";
  if (reply && reason.empty()) reason = reply->get("message").text();
  tellRefusal(reason, static_cast<int>(answered.code));
}

bool askBackendFor(const std::shared_ptr<ZVSnsEvent>& request, const ZVSnsEvent::SnsDlg& agreed) {
  return askBackendForAnyAnswer(
      request, {Owner::always(), [agreed](const std::shared_ptr<ZVSnsEvent>& answered) {
                  answered->code == ServerErrorCode::OK ? agreed(answered) : tellRefusal(*answered);
                }});
}

bool askBackendForAnyAnswer(const std::shared_ptr<ZVSnsEvent>& request,
                            const ZVSnsEvent::SnsDlg& answered) {
  const std::string operation = operationOf(*request);
  if (asked_->has(operation)) {
    request->GiveBack();
    return false;
  }
  uploadFirst();
  asked_->add(request, operation);
  const ZVSnsEvent* const asked = request.get();
  request->WhenRefused({Owner::always(), [asked] { asked_->remove(asked); }});
  request->SetSnsDlg({Owner::always(), [answered](const std::shared_ptr<ZVSnsEvent>& reply) {
                        asked_->remove(reply.get());
                        answered(reply);
                      }});
  ZVSnsProxy::Instance()->addToSendQueue(request);
  return true;
}

void askInBackgroundFor(const std::shared_ptr<ZVSnsEvent>& request,
                        const ZVSnsEvent::SnsDlg& answered) {
  uploadFirst();
  request->SetSnsDlg(answered);
  ZVSnsProxy::Instance()->addToSendQueue(request);
}

void askForListeners(const std::shared_ptr<ZVSnsEvent>& request) {
  askInBackgroundFor(request, nullptr);
}

void askInBackground(const std::shared_ptr<ZVSnsEvent>& request) {
  askInBackgroundFor(request, {Owner::always(), [](const std::shared_ptr<ZVSnsEvent>& answered) {
                                 tellRefusal(*answered);
                               }});
}
