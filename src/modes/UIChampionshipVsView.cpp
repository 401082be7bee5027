#include "modes/UIChampionshipVsView.h"

namespace Championship {

DESCRIBE(UIChampionshipVsView, Component) {}

DESCRIBE_ENUM(UIChampionshipVsView::GroupPhase) { MEMBERS(); }

}  // namespace Championship
