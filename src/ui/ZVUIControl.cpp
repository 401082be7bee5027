/*
 * Describes a control with tabs and a helper with states.
 */
#include "ui/ZVUIControl.h"

namespace QuvUI {

DESCRIBE(ZVUIControl, Component) { PARTS(tabs, goDisplays, goInvisibles); }

void ZVUIControl::Open(Node* /*object*/) { NOT_BUILT(); }

void ZVUIControl::Close(Node* /*object*/) { NOT_BUILT(); }

// Two forms exist for opening and closing: one is given a node, the other just a tab name.
void ZVUIControl::OpenTab(Node* /*object*/, const std::string& /*tName*/) { NOT_BUILT(); }

void ZVUIControl::CloseTab(Node* /*object*/, const std::string& /*tName*/) { NOT_BUILT(); }

void ZVUIControl::SetTab(const std::string& /*tName*/) { NOT_BUILT(); }

void ZVUIControl::CloseTab(const std::string& /*tName*/) { NOT_BUILT(); }

void ZVUIControl::AddTab(const std::string& /*tName*/) { NOT_BUILT(); }

// A tab has the same two lists as the whole control, goDisplays and goInvisibles, and adds the
// name it is found by.
DESCRIBE(ZVUIControl::UITabRef) { FIELDS(tName, goDisplays, goInvisibles); }

DESCRIBE(ZVUIControlHelper, Component) { PARTS(states); }

Ref<ZVUIControl> ZVUIControlHelper::ActiveControl() { NOT_BUILT(); }

void ZVUIControlHelper::SetState(int /*index*/) { NOT_BUILT(); }

}  // namespace QuvUI
