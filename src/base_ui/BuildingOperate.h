#pragma once

#include "engine/object/Component.h"

/* The fixed underlying type lets the enum be named before its values are given. */
enum BuildingOperate_OperateType : int;

/* Inside BuildingOperate the alias of the same name hides this enum. */
enum class OperateType : int {};

class BuildingOperate : public Component {
 public:
  using OperateType = BuildingOperate_OperateType;
  DESCRIBED(BuildingOperate)
};
