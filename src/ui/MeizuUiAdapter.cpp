#include "ui/MeizuUiAdapter.h"

namespace QuvUI {

DESCRIBE(MeizuUiAdapter, Component) {}

}  // namespace QuvUI
