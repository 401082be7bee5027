/*
 * Keeps named groups of nodes and switches the nodes of a whole group on or off. The manager looks
 * a group up by name in one vector and leaves the work to the group, which passes the state on to
 * its nodes. Showing or hiding an unknown group does nothing.
 */
#include "scripting/UIStatusManager.h"

#include "engine/object/Node.h"

namespace QuvLua {

DESCRIBE(UIStatusManager, Component) {
  PARTS(groups);
  FUNCTIONS(AddDisplay, RemoveDisplay, SetGroup, ShowGroup, HideGroup);
}

UIStatusManager::UIGroup* UIStatusManager::Find(const std::string& group) {
  const auto place = std::ranges::find(groups, group, &UIGroup::name);
  return place == groups.end() ? nullptr : &*place;
}

// The reference points into the vector, so use it before another group is added, which may move
// them.
UIStatusManager::UIGroup& UIStatusManager::FindOrAdd(const std::string& group) {
  UIGroup* const known = Find(group);
  return known ? *known : groups.emplace_back(UIGroup{group, {}});
}

void UIStatusManager::AddDisplay(const std::string& group, Node* go) {
  FindOrAdd(group).AddDisplay(go);
}

void UIStatusManager::RemoveDisplay(const std::string& group, Node* go) {
  FindOrAdd(group).RemoveDisplay(go);
}

// A name that matches no group hides them all.
void UIStatusManager::SetGroup(const std::string& group) {
  for (UIGroup& one : groups) one.name == group ? one.Show() : one.Hide();
}

void UIStatusManager::ShowGroup(const std::string& group) {
  if (UIGroup* const known = Find(group)) known->Show();
}

void UIStatusManager::HideGroup(const std::string& group) {
  if (UIGroup* const known = Find(group)) known->Hide();
}

DESCRIBE(UIStatusManager::UIGroup) {
  FIELDS(name, displays);
  FUNCTIONS(Show, Hide, AddDisplay, RemoveDisplay);
}

static void activate(const std::vector<Ref<Node>>& nodes, bool on) {
  for (const Ref<Node>& node : nodes) {
    // Empty references stay in the list and are passed over here.
    if (node) node->active(on);
  }
}

void UIStatusManager::UIGroup::Show() { activate(displays, true); }
void UIStatusManager::UIGroup::Hide() { activate(displays, false); }

void UIStatusManager::UIGroup::AddDisplay(Node* go) {
  // The check keeps a node from being listed twice in one group.
  if (std::ranges::count(displays, Ref<Node>(go)) == 0) displays.push_back(go);
}

void UIStatusManager::UIGroup::RemoveDisplay(Node* go) { std::erase(displays, go); }

}  // namespace QuvLua
