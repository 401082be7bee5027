/*
 * Declares the building object and its operate state, which is defined outside the class and
 * aliased inside it.
 */
#pragma once

#include "game/QELObject.h"

/* The fixed underlying type makes this a complete type before its values are listed. */
enum class QELBuilding_OperateState : int;

enum class QELBuilding_OperateState : int {
  None = 0,
  Static = 1,
  Selected = 2,
  SelectedAfterMoved = 3,
  Moved = 4
};

class QELBuilding : public QELObject {
 public:
  /* The values have gaps, so counting from Idle to Show passes numbers without a name, such as 4
     and 7. */
  enum class AnimSk : int { Idle = 0, Scale = 1, Selected = 2, Froze = 3, Exit = 5, Show = 10 };
  enum class ItemDamageSk : int {};
  using OperateState = QELBuilding_OperateState;
  DESCRIBED(QELBuilding)
};
