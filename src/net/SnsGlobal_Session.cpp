/*
 * Groups SnsGlobal's session methods: received events, error messages, reset, quit and the
 * per-frame and quit callbacks.
 */
#include "net/SnsGlobal.h"

#include "engine/time/Routine.h"

bool SnsGlobal::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*obj*/) { NOT_BUILT(); }

// code comes before errCode, the same order as in GetErrorMessage. Both are int, so reversed
// arguments would compile.
void SnsGlobal::MessageNeedReset(int /*code*/, int /*errCode*/, const std::string& /*msgStr*/) {
  NOT_BUILT();
}

std::string SnsGlobal::GetErrorMessage(int /*code*/, int /*errCode*/) const { NOT_BUILT(); }

void SnsGlobal::PopupUnkowError(int /*code*/) { NOT_BUILT(); }

void SnsGlobal::SendNetErrorLog(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void SnsGlobal::SendOfflineMessage() { NOT_BUILT(); }

void SnsGlobal::GameReset(bool /*ret*/) { NOT_BUILT(); }

void SnsGlobal::ReinitPlayerData() { NOT_BUILT(); }

void SnsGlobal::GameQuit(bool /*isQuit*/) { NOT_BUILT(); }

void SnsGlobal::QuitWarning() { NOT_BUILT(); }

void SnsGlobal::OnQuitEscape(bool /*ret*/) { NOT_BUILT(); }

void SnsGlobal::AntiAddiction(const std::string& /*msg*/) { NOT_BUILT(); }

void SnsGlobal::onFrame() { NOT_BUILT(); }

void SnsGlobal::onQuit() { NOT_BUILT(); }

// Returns a Routine and takes a float, which sets it apart from the void GameReset(bool).
Routine SnsGlobal::reset(float /*time*/) { NOT_BUILT(); }
