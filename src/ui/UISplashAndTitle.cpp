/*
 * Describes UISplashAndTitle by three parts. Its description lists no handlers, so Open, Close and
 * SetCopyrights are ordinary methods as far as the description goes.
 */
#include "ui/UISplashAndTitle.h"

namespace QuvUI {

DESCRIBE(UISplashAndTitle, Component) { PARTS(goTitle, goCopyrights, txtVersion); }

void UISplashAndTitle::Open() { NOT_BUILT(); }

void UISplashAndTitle::Close() { NOT_BUILT(); }

void UISplashAndTitle::SetCopyrights() { NOT_BUILT(); }

bool UISplashAndTitle::HasVersion() { NOT_BUILT(); }

void UISplashAndTitle::onWake() { NOT_BUILT(); }

void UISplashAndTitle::onStart() { NOT_BUILT(); }

void UISplashAndTitle::onDestroy() { NOT_BUILT(); }

}  // namespace QuvUI
