/*
 * Describes AutoUIChooser as a Component with three parts and a single handler, OnClickVip. The
 * remaining methods, such as DettachEvents and onDestroy, are not in the handler list.
 */
#include "ui/AutoUIChooser.h"

DESCRIBE(AutoUIChooser, Component) {
  PARTS(rootPopUI, rootGameInUI, btnVip);
  HANDLERS(OnClickVip);
}

AutoUIChooser* AutoUIChooser::sInstance() { NOT_BUILT(); }

void AutoUIChooser::OnClickVip() { NOT_BUILT(); }

void AutoUIChooser::DettachEvents() { NOT_BUILT(); }

void AutoUIChooser::onWake() { NOT_BUILT(); }

void AutoUIChooser::onStart() { NOT_BUILT(); }

void AutoUIChooser::onDestroy() { NOT_BUILT(); }
