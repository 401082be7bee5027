/*
 * Describes a dialog interface in three calls: Init with the root node, Open and Close.
 */
#include "ui/ICustomDialog.h"

namespace QuvUI {

DESCRIBE(ICustomDialog) {}

void ICustomDialog::Init(Node* /*root*/) { NOT_BUILT(); }

void ICustomDialog::Open() { NOT_BUILT(); }

void ICustomDialog::Close() { NOT_BUILT(); }

}  // namespace QuvUI
