// Something that may happen when a pet hits: its skill comes sooner, or somebody is healed.
#pragma once

#include "core/patterns/ASubject.h"

class QELObject;

namespace QelPet {
struct PetData;
}  // namespace QelPet

namespace QuvData {

struct AttackExtra : Gof::ASubject {
  AttackExtra() = default;
  explicit AttackExtra(const std::shared_ptr<QelPet::PetData>& data) : mData(data) {}

  virtual void Trigger(int /*damage*/) {}
  void SetCustomTarget(bool other) { mOtherTgt = other; }
  Ref<QELObject> EffectTarget() const { return mEftTgt; }

 protected:
  std::weak_ptr<QelPet::PetData> mData;
  bool mOtherTgt = false;  // acts on another unit
  Ref<QELObject> mEftTgt;  // on whom it acted last
  DESCRIBED(AttackExtra)
};

}  // namespace QuvData
