/*
 * Describes the widget kinds and the pool's record of one widget; the pool builds resource paths
 * from the kind names.
 */
#include "ui/above_objects/ObjectUI.h"

DESCRIBE_ENUM(ObjectUIType) {
  MEMBERS(HealthBar, UpgradeBar, TrainingBar, BriefInfo, BuildOrNot, TargetArrow, ResearchBar,
          CollectResource, OperateHint, EmpireBadge, ResourceCount, CallBar, HeroName, WeakHint,
          PetEffect, DummySurvivalTime, TextEffectHint);
}

DESCRIBE(ObjectUI) { FIELDS(type, ui, orginalScale, used); }
