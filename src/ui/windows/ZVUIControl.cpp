/*
 * Switches groups of nodes on and off, for a whole screen or for one named tab. The static methods
 * look up the control on a node and ignore nodes without one; ZVUIControlHelper turns a number
 * into a tab name and passes it to SetTab.
 */
#include "ui/windows/ZVUIControl.h"

#include "engine/object/Node.h"

namespace QuvUI {

DESCRIBE(ZVUIControl, Component) {
  PARTS(tabs, goDisplays, goInvisibles);
  FUNCTIONS(Open, Close, OpenTab, SetTab, AddTab);
  // CloseTab has two overloads, so the signature picks the member that takes just the name.
  FUNCTION(CloseTab, void(const std::string&));
}

namespace {

// Works for a control and for a tab, which have the same two lists. Switching off isn't just
// hiding: the goInvisibles come back on.
template <class T>
void show(const T& set, bool on) {
  for (const Ref<Node>& node : set.goDisplays) {
    if (node) node->active(on);
  }
  for (const Ref<Node>& node : set.goInvisibles) {
    if (node) node->active(!on);
  }
}

ZVUIControl* controlOf(Node* object) { return object ? object->get<ZVUIControl>() : nullptr; }

}  // namespace

void ZVUIControl::Open(Node* object) {
  if (const ZVUIControl* const control = controlOf(object)) show(*control, true);
}

void ZVUIControl::Close(Node* object) {
  if (const ZVUIControl* const control = controlOf(object)) show(*control, false);
}

void ZVUIControl::OpenTab(Node* object, const std::string& tName) {
  if (ZVUIControl* const control = controlOf(object)) control->SetTab(tName);
}

void ZVUIControl::CloseTab(Node* object, const std::string& tName) {
  if (ZVUIControl* const control = controlOf(object)) control->CloseTab(tName);
}

// The others go first: sets may share nodes.
void ZVUIControl::SetTab(const std::string& tName) {
  // If two tabs share the name, the last one is shown and the earlier one is left untouched. An
  // unknown name switches all tabs off.
  const UITabRef* chosen = nullptr;
  for (const UITabRef& tab : tabs) {
    if (tab.tName == tName) {
      chosen = &tab;
    } else {
      show(tab, false);
    }
  }
  if (chosen) show(*chosen, true);
}

void ZVUIControl::CloseTab(const std::string& tName) {
  for (const UITabRef& tab : tabs) {
    if (tab.tName == tName) show(tab, false);
  }
}

// A known name or a missing child adds nothing, so repeated calls are harmless.
void ZVUIControl::AddTab(const std::string& tName) {
  const bool known = std::ranges::count(tabs, tName, &UITabRef::tName) > 0;
  Node* const child = known ? nullptr : node().find(tName);
  if (child) tabs.push_back({tName, {child}, {}});
}

DESCRIBE(ZVUIControl::UITabRef) { FIELDS(tName, goDisplays, goInvisibles); }

DESCRIBE(ZVUIControlHelper, Component) {
  PARTS(states);
  FUNCTIONS(ActiveControl, SetState);
}

Ref<ZVUIControl> ZVUIControlHelper::ActiveControl() {
  if (!mCtl) mCtl = node().getOrAdd<ZVUIControl>();
  // Runs on each call, so a child that appears later still gets its tab.
  for (const std::string& state : states) mCtl->AddTab(state);
  return mCtl;
}

void ZVUIControlHelper::SetState(int index) {
  if (index < 0 || index >= static_cast<int>(states.size())) return;
  ActiveControl()->SetTab(states[static_cast<std::size_t>(index)]);
}

}  // namespace QuvUI
