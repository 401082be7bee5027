// The widgets above scene objects, by kind, as the pool hands them out.
#pragma once

class Node;

enum class ObjectUIType : int {
  HealthBar = 0,
  UpgradeBar = 1,
  TrainingBar = 2,
  BriefInfo = 3,
  BuildOrNot = 4,
  TargetArrow = 5,
  ResearchBar = 6,
  CollectResource = 7,
  OperateHint = 8,
  EmpireBadge = 9,
  ResourceCount = 10,
  CallBar = 11,
  HeroName = 12,
  WeakHint = 13,
  PetEffect = 14,
  DummySurvivalTime = 15,
  TextEffectHint = 16
};

struct ObjectUI {
  ObjectUIType type = ObjectUIType::HealthBar;
  Ref<Node> ui;
  Vec3 orginalScale;  // at zoom 1
  bool used = false;
  DESCRIBED(ObjectUI)
};
