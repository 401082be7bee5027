#include "heroes/screens/SkillExplainUI.h"

DESCRIBE(SkillExplainUI, Component) {}
