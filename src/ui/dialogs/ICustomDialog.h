// The base of small dialogs with a template of their own, which stand beside the shared dialog.
#pragma once

class Node;

namespace QuvUI {

class ICustomDialog {
 public:
  virtual ~ICustomDialog() = default;
  virtual void Init(Node* root);
  virtual void Open();
  virtual void Close();
  Node* Root() const { return mRoot.get(); }

 protected:
  Ref<Node> mRoot;
  DESCRIBED(ICustomDialog)
};

}  // namespace QuvUI
