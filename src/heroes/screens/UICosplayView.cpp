#include "heroes/screens/UICosplayView.h"

namespace QuvUI {

DESCRIBE(UICosplayView, Component) {}

void UICosplayView::InitView(const std::shared_ptr<Inv::Item>& /*item*/) { NOT_BUILT(); }

}  // namespace QuvUI
