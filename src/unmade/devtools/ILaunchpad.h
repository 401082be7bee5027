// Placeholders of an older panel for developers and of its views. They do nothing.
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

// Common base of the views below. It adds neither state nor methods to Component, so the views
// differ from each other by their type alone.
class ILaunchpad : public Component {
 public:
  DESCRIBED(ILaunchpad)
};

// The DESCRIBE line of each view names its parent a second time, so a change of base here has to
// be made there too.
class ArmoyTalentView : public ILaunchpad {
 public:
  DESCRIBED(ArmoyTalentView)
};

class CalculateBuildLevelView : public ILaunchpad {
 public:
  DESCRIBED(CalculateBuildLevelView)
};

class ConsoleView : public ILaunchpad {
 public:
  DESCRIBED(ConsoleView)
};

class CustomDataView : public ILaunchpad {
 public:
  DESCRIBED(CustomDataView)
};

class CustomMessageView : public ILaunchpad {
 public:
  DESCRIBED(CustomMessageView)
};

class DebugStringsView : public ILaunchpad {
 public:
  DESCRIBED(DebugStringsView)
};

class DebugTogglesView : public ILaunchpad {
 public:
  DESCRIBED(DebugTogglesView)
};

class EditDungeonMap : public ILaunchpad {
 public:
  DESCRIBED(EditDungeonMap)
};

class EditOutBuild : public ILaunchpad {
 public:
  DESCRIBED(EditOutBuild)
};

class EmpireCastleView : public ILaunchpad {
 public:
  DESCRIBED(EmpireCastleView)
};

class FixedAchievement : public ILaunchpad {
 public:
  DESCRIBED(FixedAchievement)
};

class GameNamesView : public ILaunchpad {
 public:
  DESCRIBED(GameNamesView)
};

// Derives from Component and not from ILaunchpad, so a pointer to ILaunchpad can't refer to it.
class QuvLaunchpad : public Component {
 public:
  DESCRIBED(QuvLaunchpad)
};

}  // namespace ZVTools
