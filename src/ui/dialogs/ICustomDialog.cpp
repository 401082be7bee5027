/*
 * Hangs a dialog's root beside the shared dialog's node, under the same parent, and shows or hides
 * it; without a root, opening and closing do nothing.
 */
#include "ui/dialogs/ICustomDialog.h"

#include "engine/object/Node.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/DialogUI.h"

namespace QuvUI {

DESCRIBE(ICustomDialog) {}

void ICustomDialog::Init(Node* root) {
  mRoot = root;
  if (!root) return;
  root->parent(SnsGlobal::instance()->dialogUI->node().parent());
  root->localPosition({});
  root->localScale(Vec3::one());
}

void ICustomDialog::Open() {
  if (mRoot) mRoot->active(true);
}

void ICustomDialog::Close() {
  if (mRoot) mRoot->active(false);
}

}  // namespace QuvUI
