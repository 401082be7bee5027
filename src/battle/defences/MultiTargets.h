// The set of targets of a tower that fires at several troops at once, with an attack component for
// each of them.
#pragma once

#include "battle/defences/AttackValues.h"
#include "battle/defences/Defence.h"

struct ChangeMultiTargetsEvent;

struct MultiTargets {
  using Objects = std::vector<Ref<QELObject>>;

  Objects now;
  // The set recorded last; in a replay the next one to take.
  Objects recorded;
  std::vector<Ref<AttackComponent>> attacks;  // the first is the tower's own

  void prepare(QELObject& tower, Node* attackPoint, int count);
  void fire();
  void record(QELObject& tower);  // if it has changed
  bool takeRecorded(QELObject& tower);
  void replay(const ChangeMultiTargetsEvent& event);
  void drop(QELObject& tower);  // all of them

  static bool same(const Objects& a, const Objects& b);  // in whatever order
};
