// The base of every projectile. It knows who fired at what; kinds add the flight and call Hit when
// they arrive. Hit is the one place where an arrival becomes damage, by the owner's attack
// component.
#pragma once

#include "engine/object/Component.h"

class Node;
class QELObject;
class SoundClip;

class QELShootEffectBase : public Component {
 public:
  Ref<SoundClip> shootAudio, hitAudio;  // not played: the owner's kind has sounds of its own
  Ref<Node> shootEffect;                // templates, shown at the start and at the hit
  Ref<Node> hitEffect;

  virtual void Shoot(QELObject* owner);  // at the owner's target
  virtual void Shoot(QELObject* owner, QELObject* target);
  virtual void Hit();
  // Made from the owner's own template: it is destroyed after the hit instead of reused.
  void IsArtifactCfx(bool artifact) { mArtifactCfx = artifact; }

 protected:
  // Turns the flat picture towards the camera.
  static Quat sPlaneSelfRotation() { return Quat::euler({0, 90, 90}); }
  void FaceCamera();
  Ref<Node> ShowShootEffect() const;  // none without a template
  void GiveBack();

  Ref<QELObject> mTarget, mOwner;
  bool mHitted = false;
  bool mArtifactCfx = false;
  DESCRIBED(QELShootEffectBase)
};
