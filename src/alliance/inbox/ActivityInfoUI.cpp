/*
 * Opens the window on Init() and closes it on a click on OK.
 */
#include "alliance/inbox/ActivityInfoUI.h"

DESCRIBE(ActivityInfoUI, QuvUIBase) { HANDLERS(OnOKClick); }

void ActivityInfoUI::Init() { Open(true); }

void ActivityInfoUI::OnOKClick() { CloseDialog(); }

void ActivityInfoUI::CloseDialog() { Close(false); }
