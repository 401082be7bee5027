/*
 * Describes a click component that gets its addresses as a list from ReadUrls.
 */
#include "ui/OpenURLOnClick.h"

DESCRIBE(OpenURLOnClick, Component) { HANDLERS(OnClick); }

std::vector<std::string> OpenURLOnClick::ReadUrls() const { NOT_BUILT(); }

void OpenURLOnClick::OnClick() { NOT_BUILT(); }
