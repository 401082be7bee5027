#include "modes/MimicWarReportUI.h"

namespace MimicWar {

DESCRIBE(MimicWarReportUI, Component) {}

DESCRIBE_ENUM(MimicWarReportUI::SideSk) { MEMBERS(); }

}  // namespace MimicWar
