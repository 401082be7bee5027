// A shot from one place to another that a unit throws by itself: Octavian's rocks. The unit decides
// what its landing does.
#pragma once

#include "engine/object/Component.h"

class Node;
class QELObject;

namespace QuvUI {

class QELParabolaShoot : public Component {
 public:
  float bulletSpeed = 10;   // way for each second of flight
  float bulletHeight = 10;  // from which it falls

  // From a resource; none when there is no such resource.
  static Ref<QELParabolaShoot> NewResInst(const std::string& rname);
  static Ref<QELParabolaShoot> NewResInst(const std::string& rname, Node* tRoot, Vec3 startPos);

  void Shoot(QELObject* owner, Vec3 startPos, Vec3 tgtPos);
  void SetDamageDelegate(const Delegate<void(Vec3 hitPos)>& dlg) { mDamageDlg = dlg; }
  void SetHitEffect(const Ref<Node>& go) { hitEffect = go; }
  void onStep() override;

 private:
  void Hit();

  float mTotalTime = 0;
  Ref<QELObject> mOwner;
  Vec3 mStartPos, mTgtPos;
  bool mHitted = false;
  float mElapseTime = 0;
  Ref<Node> hitEffect;  // template
  Delegate<void(Vec3 hitPos)> mDamageDlg;
  DESCRIBED(QELParabolaShoot)
};

}  // namespace QuvUI
