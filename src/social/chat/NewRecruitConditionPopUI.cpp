#include "social/chat/NewRecruitConditionPopUI.h"

DESCRIBE(HornGiftRef) {}

DESCRIBE(NewRecruitConditionPopUI, Component) {}

DESCRIBE_ENUM(NewRecruitConditionPopUI::ConditionType) { MEMBERS(); }
