/*
 * Posts forms to our services with retries, and shows the prompts and steps that close a game or
 * end a session.
 */
#include "channels/platform/StoreSession.h"

#include "core/logs/ZVGdb.h"
#include "engine/device/App.h"
#include "engine/device/NativeBridge.h"
#include "engine/time/Routine.h"
#include "engine/web/Form.h"
#include "engine/web/WebRequest.h"
#include "game/AtHand.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/EndOfSession.h"

using Conf::LangMappingKeys;

// The reply is a reference, so the caller has to keep it alive until the routine ends. Each
// failure is followed by a longer wait; five failures add 1+2+3+4+5 = 15 seconds.
Routine QuvSP::postToService(std::string url, std::shared_ptr<Form> form, std::string& reply) {
  constexpr int attempts = 5;
  for (int attempt = 1; attempt <= attempts; ++attempt) {
    const auto web = WebRequest::post(url, *form);
    web->send();
    co_await web->finished();
    if (!web->failed()) {
      reply = web->text();
      co_return;
    }
    co_await seconds(static_cast<float>(attempt));
  }
}

void QuvSP::tellOfClosing() {
  ZVTools::ZVGdb::L("SdkProxy quit account cause quit!");
  showTip(LangMappingKeys::SCM_CloseAppTip());
}

void QuvSP::leaveSession() { endSession(); }

Routine QuvSP::closeGame(float delay, std::string restarter) {
  co_await seconds(delay);
  App::quit();
  // Runs after App::quit, and only when a native target was given.
  if (!restarter.empty()) NativeBridge::call(restarter, "RestartApplication");
}

void QuvSP::askToQuit(const Delegate<void(bool ok)>& answer) {
  askPlayer(answer, LangMappingKeys::WM_QUITWARNING(), LangMappingKeys::DC_Prompt());
}
