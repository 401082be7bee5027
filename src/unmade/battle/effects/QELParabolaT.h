// A shot in an arc that stays where it lands. Whoever throws it is told and decides the rest.
#pragma once

#include "engine/object/Component.h"

class Node;
class QELObject;

namespace QuvUI {

class QELParabolaT : public Component {
 public:
  float bulletSpeedX = 10;  // way for each second of flight
  float bulletSpeedY = 0;   // four times the height of the arc

  void Shoot(QELObject* owner, Vec3 startPos, Vec3 tgtPos);
  void SetHitEffect(const Ref<Node>& go) { hitEffect = go; }
  void onStep() override;

 protected:
  virtual bool CallDamageDelegate() = 0;  // false when nobody wants to know
  void Hit();

  float mTotalTime = 0;
  Ref<QELObject> mOwner;
  Vec3 mStartPos, mTgtPos;
  bool mHitted = false;
  float mElapseTime = 0;
  Ref<Node> hitEffect;  // template
  DESCRIBED(QELParabolaT)
};

class QelTitanShoot : public QELParabolaT {
 public:
  void SetDamageDelegate(const Delegate<void(QelTitanShoot* shot)>& dlg) { mDamageDlg = dlg; }
  Ref<QELObject> HitTgt() const { return mHitTgt; }  // whom it is meant for
  void HitTgt(const Ref<QELObject>& target) { mHitTgt = target; }
  Ref<QELObject> Owner() const { return mOwner; }

 protected:
  bool CallDamageDelegate() override;

 private:
  Delegate<void(QelTitanShoot* shot)> mDamageDlg;
  Ref<QELObject> mHitTgt;
  DESCRIBED(QelTitanShoot)
};

}  // namespace QuvUI
