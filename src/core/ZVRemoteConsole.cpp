/*
 * Describes a console component with two constants and one message handler. Logging is switched on
 * with an address and an expiry number, and switched off without arguments.
 */
#include "core/ZVRemoteConsole.h"

namespace ZVTools {

DESCRIBE(ZVRemoteConsole, Component) {
  CONSTANTS(cUrlKey, cExpireKey);
  // Names the handler by its identifier, so renaming the method means changing this line too.
  HANDLERS(OnRemoteScmdReceived);
}

ZVRemoteConsole* ZVRemoteConsole::Instance() { NOT_BUILT(); }

void ZVRemoteConsole::Init() { NOT_BUILT(); }

void ZVRemoteConsole::InitSocket() { NOT_BUILT(); }

// The message arrives as a reference to a shared pointer; code that needs it after the call must
// copy the pointer.
void ZVRemoteConsole::OnRemoteScmdReceived(const std::shared_ptr<ZVMessage>& /*message*/) {
  NOT_BUILT();
}

void ZVRemoteConsole::EnableLogging(const std::string& /*url*/, int /*expire*/) { NOT_BUILT(); }

void ZVRemoteConsole::DisableLogging() { NOT_BUILT(); }

void ZVRemoteConsole::InitInst(const std::string& /*url*/) { NOT_BUILT(); }

void ZVRemoteConsole::Log(const std::string& /*tag*/, const std::string& /*s*/) { NOT_BUILT(); }

void ZVRemoteConsole::onDestroy() { NOT_BUILT(); }

}  // namespace ZVTools
