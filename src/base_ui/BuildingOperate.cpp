#include "base_ui/BuildingOperate.h"

DESCRIBE_ENUM(OperateType) { MEMBERS(); }

DESCRIBE(BuildingOperate, Component) {}
