/*
 * Describes the panel and its views. Twelve views give ILaunchpad as their parent, as in the
 * header, while QuvLaunchpad hangs straight from Component; none of them lists any parts.
 */
#include "unmade/devtools/ILaunchpad.h"

namespace ZVTools {

DESCRIBE(ILaunchpad, Component) {}

DESCRIBE(ArmoyTalentView, ILaunchpad) {}

DESCRIBE(CalculateBuildLevelView, ILaunchpad) {}

DESCRIBE(ConsoleView, ILaunchpad) {}

DESCRIBE(CustomDataView, ILaunchpad) {}

DESCRIBE(CustomMessageView, ILaunchpad) {}

DESCRIBE(DebugStringsView, ILaunchpad) {}

DESCRIBE(DebugTogglesView, ILaunchpad) {}

DESCRIBE(EditDungeonMap, ILaunchpad) {}

DESCRIBE(EditOutBuild, ILaunchpad) {}

DESCRIBE(EmpireCastleView, ILaunchpad) {}

DESCRIBE(FixedAchievement, ILaunchpad) {}

DESCRIBE(GameNamesView, ILaunchpad) {}

DESCRIBE(QuvLaunchpad, Component) {}

}  // namespace ZVTools
