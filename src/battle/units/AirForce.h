// Troops that fly: straight to their target, over everything, aiming anew at targets that move.
#pragma once

#include "battle/units/Army.h"

struct ObjectData;
class Material;
class Renderer;
struct ReplayChangedTargetMsg;

class AirForce : public Army {
 public:
  void InitWithPredefinedData() override;
  using Army::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void FindTarget() override;
  using Army::SetReplayTarget;
  void SetReplayTarget(ReplayChangedTargetMsg* message) override;
  void StateMove() override;

 protected:
  void FlyOn();  // to its target

  float mFlightHeight = 0;
  DESCRIBED(AirForce)
};

class Dragon : public AirForce {
 public:
  std::vector<Ref<Renderer>> extraRenderers;  // besides the main one

  using AirForce::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void StateDestory(int senderID) override;
  void UpdateLevelMaterial() override;

 private:
  void GiveBackMaterial();

  Ref<Material> mMaterial;
  int mMaterialLevel = 0;  // of the dragon when it took it
  DESCRIBED(Dragon)
};

class Griffin : public AirForce {
 public:
  using AirForce::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  DESCRIBED(Griffin)
};
