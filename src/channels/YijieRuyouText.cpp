/*
 * Describes a component with two handlers, one for the click and one for the text that comes back.
 */
#include "channels/YijieRuyouText.h"

namespace QuvSP {

DESCRIBE(YijieRuyouText, Component) { HANDLERS(OnClick, OnRuyouInputReceived); }

void YijieRuyouText::OnClick() { NOT_BUILT(); }

void YijieRuyouText::OnRuyouInputReceived(const std::string& /*text*/) { NOT_BUILT(); }

void YijieRuyouText::onStart() { NOT_BUILT(); }

}  // namespace QuvSP
