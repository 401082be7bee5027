/*
 * Describes the dialog as a QuvUIBase and names OnOKClick its handler.
 */
#include "alliance/ActivityInfoUI.h"

DESCRIBE(ActivityInfoUI, QuvUIBase) { HANDLERS(OnOKClick); }

void ActivityInfoUI::Init() { NOT_BUILT(); }

void ActivityInfoUI::OnOKClick() { NOT_BUILT(); }

void ActivityInfoUI::CloseDialog() { NOT_BUILT(); }
