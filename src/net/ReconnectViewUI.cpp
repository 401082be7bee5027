/*
 * Describes the reconnect view as a Component with two constants and a cancel handler, and defines
 * its opening and closing.
 */
#include "net/ReconnectViewUI.h"

DESCRIBE(ReconnectViewUI, Component) {
  CONSTANTS(cUIKey, AnimSearching);
  HANDLERS(OnCancelClick);
}

void ReconnectViewUI::Open() { NOT_BUILT(); }

void ReconnectViewUI::Close() { NOT_BUILT(); }

void ReconnectViewUI::OnCancelClick() { NOT_BUILT(); }

void ReconnectViewUI::onWake() { NOT_BUILT(); }

ReconnectViewUI* ReconnectViewUI::sInstance() { NOT_BUILT(); }
