#include "social/chat/RecruitConditionPanel.h"

DESCRIBE(RecruitConditionPanel, Component) {}
