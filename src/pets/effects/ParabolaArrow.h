// What flies in a curve: arrows, and falling rocks.
#pragma once

#include "pets/effects/QelPetArrow.h"

namespace QuvData {

struct ParabolaArrow : QelPetArrow {
  void Enter() override;
  void Shoot() override;
  void UpdatePosition() override;
  void SetParabolaArgs(float speedX, float speedY);
  void CalculateParabolaTime();  // and where from and to
  Vec3 CalculateBulletPos() const;

 private:
  float bulletSpeedX = 10, bulletSpeedY = 10;  // along the ground; how high
  DESCRIBED(ParabolaArrow)
};

struct FallRockArrow : QelPetArrow {
  void Enter() override;
  void Shoot() override;
  void UpdatePosition() override;
  void SetParabolaArgs(float speedX, float speedY);
  void CalculateParabolaTime();  // and where from and to
  Vec3 CalculateBulletPos() const;

 private:
  float bulletSpeedX = 10, bulletSpeedY = 10;
  DESCRIBED(FallRockArrow)
};

}  // namespace QuvData
