#include "scripting/UIStatusManager.h"

namespace QuvLua {

DESCRIBE(UIStatusManager, Component) {
  PARTS(groups);
  FUNCTIONS(AddDisplay, RemoveDisplay, SetGroup, ShowGroup, HideGroup);
}

void UIStatusManager::AddDisplay(const std::string& /*group*/, Node* /*go*/) { NOT_BUILT(); }

void UIStatusManager::RemoveDisplay(const std::string& /*group*/, Node* /*go*/) { NOT_BUILT(); }

void UIStatusManager::SetGroup(const std::string& /*group*/) { NOT_BUILT(); }

void UIStatusManager::ShowGroup(const std::string& /*group*/) { NOT_BUILT(); }

void UIStatusManager::HideGroup(const std::string& /*group*/) { NOT_BUILT(); }

DESCRIBE(UIStatusManager::UIGroup) {
  FIELDS(name, displays);
  FUNCTIONS(Show, Hide, AddDisplay, RemoveDisplay);
}

void UIStatusManager::UIGroup::Show() { NOT_BUILT(); }

void UIStatusManager::UIGroup::Hide() { NOT_BUILT(); }

void UIStatusManager::UIGroup::AddDisplay(Node* /*go*/) { NOT_BUILT(); }

void UIStatusManager::UIGroup::RemoveDisplay(Node* /*go*/) { NOT_BUILT(); }

}  // namespace QuvLua
