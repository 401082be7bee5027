// Groups of nodes of a screen, of which one is shown at a time.
#pragma once

#include "engine/object/Component.h"

namespace QuvLua {

class UIStatusManager : public Component {
 public:
  struct UIGroup {
    std::string name;
    std::vector<Ref<Node>> displays;

    void Show();
    void Hide();
    void AddDisplay(Node* go);  // once
    void RemoveDisplay(Node* go);
    DESCRIBED(UIGroup)
  };

  std::vector<UIGroup> groups;

  // Both make the group when it is missing.
  void AddDisplay(const std::string& group, Node* go);
  void RemoveDisplay(const std::string& group, Node* go);
  void SetGroup(const std::string& group);  // hides all others
  void ShowGroup(const std::string& group);
  void HideGroup(const std::string& group);

 private:
  UIGroup* Find(const std::string& group);
  UIGroup& FindOrAdd(const std::string& group);
  DESCRIBED(UIStatusManager)
};

}  // namespace QuvLua
