// Projectiles that fly in an arc as the camera sees it, and arrive after a time that the distance
// decides. They differ in where they aim and how they turn on the way.
#pragma once

#include "battle/effects/QELShootEffectBase.h"

class Node;
class QELObject;

class ProjectileShootEffectV2 : public QELShootEffectBase {
 public:
  float m_HorizontalSpeed = 10;        // way at the start for each second of flight
  float m_AdditionalBulletHeight = 1;  // of the arc above its higher end

  void Shoot(QELObject* owner) override;
  void Shoot(QELObject* owner, QELObject* target) override;
  void onStep() override;

 private:
  void Launch();

  float mInitRotX = 0;
  Vec3 currPos;  // before this step
  Ref<Node> mCameraTransform, mTransform;
  float mTotalTime = 0, mStartTime = 0;
  Vec3 mStartPositionW;   // in the world
  Vec3 mEndPositionLRel;  // from the start, as the camera sees it
  float mCurveParamA = 0, mCurveParamB = 0, mCurveParamC = 0;
  bool isFirstStep = false;
  DESCRIBED(ProjectileShootEffectV2)
};

class ProjectileShootEffectV3 : public QELShootEffectBase {
 public:
  float m_HorizontalSpeed = 10;
  float m_AdditionalBulletHeight = 1;

  void Shoot(QELObject* owner) override;
  void Shoot(QELObject* owner, QELObject* target) override;
  void onStep() override;

 private:
  void Launch();

  float mInitRotX = 0;
  Vec3 currPos;
  Ref<Node> mCameraTransform, mTransform;
  float mTotalTime = 0, mStartTime = 0;
  Vec3 mStartPositionW;
  Vec3 mEndPositionLRel;
  float mCurveParamA = 0, mCurveParamB = 0, mCurveParamC = 0;
  bool isFirstStep = false;
  DESCRIBED(ProjectileShootEffectV3)
};

class ProjectileShootEffectV4 : public QELShootEffectBase {
 public:
  float m_HorizontalSpeed = 10;
  float m_AdditionalBulletHeight = 1;

  void Shoot(QELObject* owner) override;
  void Shoot(QELObject* owner, QELObject* target) override;
  void onStep() override;

 private:
  void Launch();

  float mInitRotX = 0;
  Vec3 currPos;
  Ref<Node> mCameraTransform, mTransform;
  float mTotalTime = 0, mStartTime = 0;
  Vec3 mStartPositionW;
  Vec3 mEndPositionLRel;
  float mCurveParamA = 0, mCurveParamB = 0, mCurveParamC = 0;
  bool isFirstStep = false;
  DESCRIBED(ProjectileShootEffectV4)
};

class QELShootEffect2D : public QELShootEffectBase {
 public:
  float m_HorizontalSpeed = 0;
  float m_AdditionalBulletHeight = 0;

  void Shoot(QELObject* owner) override;
  void Shoot(QELObject* owner, QELObject* target) override;
  void onStep() override;

 private:
  void Launch();

  Ref<Node> mCameraTransform, mTransform;
  float mTotalTime = 0, mStartTime = 0;
  Vec3 mStartPositionW;
  Vec3 mEndPositionLRel;
  float mCurveParamA = 0, mCurveParamB = 0, mCurveParamC = 0;
  DESCRIBED(QELShootEffect2D)
};
