#include "ui/ICustomDialog.h"

namespace QuvUI {

DESCRIBE(ICustomDialog) {}

}  // namespace QuvUI
