// What a screen shows and hides while it is open, and while one of its tabs is on.
#pragma once

#include "engine/object/Component.h"

class Node;

namespace QuvUI {

class ZVUIControl : public Component {
 public:
  struct UITabRef {
    std::string tName;
    std::vector<Ref<Node>> goDisplays, goInvisibles;
    DESCRIBED(UITabRef)
  };

  std::vector<UITabRef> tabs;
  std::vector<Ref<Node>> goDisplays, goInvisibles;

  // On the control of that node, if it has one.
  static void Open(Node* object);
  static void Close(Node* object);
  static void OpenTab(Node* object, const std::string& tName);
  static void CloseTab(Node* object, const std::string& tName);

  void SetTab(const std::string& tName);
  void CloseTab(const std::string& tName);
  void AddTab(const std::string& tName);  // shows the child of that name
  DESCRIBED(ZVUIControl)
};

// Tabs by number.
class ZVUIControlHelper : public Component {
 public:
  std::vector<std::string> states;

  Ref<ZVUIControl> ActiveControl();
  void SetState(int index);

 private:
  Ref<ZVUIControl> mCtl;
  DESCRIBED(ZVUIControlHelper)
};

}  // namespace QuvUI
