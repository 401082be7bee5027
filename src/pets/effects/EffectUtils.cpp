/*
 * Plays the effects and sounds of pets and ends them later. For an event, one row names the
 * effects and whom they are for; each name leads to a second row, which tells where the node hangs
 * and how long it lives. The node is copied from a prefab, attached, placed, and then left to a
 * timed routine if its row asks for that. The routines run on SnsGlobal, not on the target or the
 * screen, so they check after the wait whether their node still exists.
 */
#include "pets/effects/EffectUtils.h"

#include "battle/effects/EffectManager.h"
#include "config/pets/PetBuffConfManager.h"
#include "config/pets/PetEffectConf.h"
#include "config/pets/PetUsedCfxConf.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/camera/Layers.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "engine/time/Routine.h"
#include "game/objects/QELObject.h"
#include "net/session/SnsGlobal.h"
#include "pets/effects/UIQelEffectRef.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"

namespace QelPet {

DESCRIBE(EffectUtils) {}

static std::shared_ptr<Conf::PetUsedCfxConf> effectsOf(PetData* pet, Conf::UsedApplySk kind) {
  if (!pet || !pet->item) return nullptr;
  return Conf::PetBuffConfManager::Instance()->GetUsedEffectConf(pet->item->pet_id, kind);
}

std::string EffectUtils::GetUsedCfxName(PetData* pet, Conf::UsedApplySk kind) {
  const auto row = effectsOf(pet, kind);
  // Only the first name counts here, while PlayUsedTgtEffect plays all names of the row.
  return row && !row->Cfxs().empty() ? row->Cfxs().front() : "";
}

Ref<Node> EffectUtils::NewUsedCfxInst(PetData* pet, Conf::UsedApplySk kind, bool identity) {
  const std::string name = GetUsedCfxName(pet, kind);
  Ref<Node> effect = name.empty() ? nullptr : LoadPetEffect(name);
  if (!effect) {
    const std::string id = pet && pet->item ? pet->item->pet_id : "";
    // Callers can use the result without a null check. The pet id and the event in the name tell
    // in the scene which effect was not there.
    effect = Node::create("_NoCfx_" + id + "_" + enumText(kind));
  }
  if (identity) {
    effect->localPosition({});
    effect->localScale({1, 1, 1});
  }
  return effect;
}

void EffectUtils::PlayUsedSound(PetData* pet, Conf::UsedApplySk kind) {
  if (pet && pet->item) UIQelPet::PlayUsedSound(pet->item->pet_id, kind);
}

void EffectUtils::PlayUsedEffect(PetData* pet, Conf::UsedApplySk kind, float duration) {
  const auto row = effectsOf(pet, kind);
  // A row is found only for a pet that is not null, so pet needs no further check below.
  if (!row) return;
  // Stays null for any other aim, and for a custom one while the pet has no UiPet. Nothing is
  // played then.
  Ref<QELObject> target;
  if (row->apply_aim == Conf::UsedApplyAim::MySelf) target = pet->Owner();
  if (row->apply_aim == Conf::UsedApplyAim::Target) target = pet->Target();
  if (row->apply_aim == Conf::UsedApplyAim::Custom && pet->UiPet()) {
    target = pet->UiPet()->CustomTgt();
  }
  PlayUsedTgtEffect(pet, row.get(), target, duration);
}

void EffectUtils::PlayUsedTgtEffect(PetData* pet, Conf::UsedApplySk kind, QELObject* target,
                                    float duration) {
  PlayUsedTgtEffect(pet, effectsOf(pet, kind).get(), target, duration);
}

void EffectUtils::PlayUsedTgtEffect(PetData* /*pet*/, const Conf::PetUsedCfxConf* row,
                                    QELObject* target, float duration) {
  if (!row || !target) return;
  // A UIQelPet keeps references to its running effects, so for it the ended node goes to
  // ClearEffectRef. For other targets done is empty and endLater destroys the node.
  auto* const unit = dynamic_cast<UIQelPet*>(target);
  const Done done = unit ? Done(unit, &UIQelPet::ClearEffectRef) : Done();
  for (const std::string& name : row->Cfxs()) {
    const Ref<Node> effect = PlayEffect(target, name, duration, done);
    if (unit && effect) unit->AddEffectRef(enumText(row->apply_type), effect);
  }
}

Ref<Node> EffectUtils::PlayEffect(QELObject* target, const std::string& name, float duration,
                                  const Done& done) {
  const auto row =
      name.empty() ? nullptr : Conf::PetBuffConfManager::Instance()->GetEffectConf(name);
  return row ? PlayEffect(target, row.get(), duration, done) : nullptr;
}

Ref<Node> EffectUtils::PlayEffect(QELObject* target, const Conf::PetEffectConf* row, float duration,
                                  const Done& done) {
  const Ref<Node> effect = target && row ? LoadPetEffect(*row) : nullptr;
  if (!effect) return effect;
  // Stays null for world effects and for a pet without EffectCtrl. The effect is then put where
  // the target stands now, and is not attached to it.
  Ref<Node> parent;
  if (row->showType != Conf::ShowSk::World) {
    auto* const unit = dynamic_cast<UIQelPet*>(target);
    const auto places = unit ? unit->EffectCtrl() : nullptr;
    parent = !unit    ? Ref<Node>(&target->node())
             : places ? places->GetEffectTransform(row->hitType)
                      : nullptr;
  }
  if (parent) effect->parent(parent, false);
  // Scale and position are local to the parent, so they are set only after the parent is.
  effect->localScale({1, 1, 1});
  if (parent) {
    effect->localPosition({});
  } else {
    effect->position(target->node().position());
  }
  if (row->resetRotation > 0) effect->localRotation({});
  if (row->showType == Conf::ShowSk::Ui) effect->setLayer(Layers::PetEffect);
  CheckAutoDestroyEffect(effect, *row, duration, done);
  return effect;
}

// The parameters are values, since references to the caller's arguments might not outlive the
// wait.
static Routine endLater(Ref<Node> effect, float duration, EffectUtils::Done done) {
  co_await seconds(duration);
  if (!effect) co_return;
  // With done given, the node is not destroyed here; that is up to done.
  if (done) {
    done(effect);
  } else {
    effect->destroy();
  }
}

void EffectUtils::CheckAutoDestroyEffect(Node* instance, const Conf::PetEffectConf& row,
                                         float duration, const Done& done) {
  // Such an effect has no timer and stays until someone else removes it.
  if (row.autoDestruct <= 0) return;
  // A duration above 0 wins over the row's. With 2 in the row, -1 gives 2 seconds and 5 gives 5.
  SnsGlobal::instance()->run(endLater(instance, duration > 0 ? duration : row.duration, done));
}

Ref<Node> EffectUtils::LoadPetEffect(const std::string& name) {
  const auto row = Conf::PetBuffConfManager::Instance()->GetEffectConf(name);
  return row ? LoadPetEffect(*row) : nullptr;
}

Ref<Node> EffectUtils::LoadPetEffect(const Conf::PetEffectConf& row) {
  const Ref<Node> original = Conf::PetBuffConfManager::Instance()->GetEffectPrefab<Node>(
      std::make_shared<Conf::PetEffectConf>(row));
  // The prefab is the pattern for later effects, so callers get a copy that they may change and
  // destroy.
  return original ? Node::instantiate(original.get()) : nullptr;
}

void EffectUtils::ClosePetUi(Node* screen) { ClosePetUiEx(screen, {}); }

static Routine closeAtFrameEnd(Ref<Node> screen, Action callback) {
  co_await endOfFrame();
  // Runs before the screen is destroyed, so it can still use it. It also runs if the screen is
  // already gone.
  callback();
  if (screen) screen->destroy();
}

void EffectUtils::ClosePetUiEx(Node* screen, const Action& callback) {
  SnsGlobal::instance()->run(closeAtFrameEnd(screen, callback));
}

static Routine hideLater(Ref<Node> object, float delay, Action callback) {
  object->active(true);
  co_await seconds(delay);
  // The object may go away during the wait; the callback is called even so.
  if (object) object->active(false);
  callback();
}

void EffectUtils::AutoInactiveUi(Node* object, float delay, const Action& callback) {
  if (object) SnsGlobal::instance()->run(hideLater(object, delay, callback));
}

void EffectUtils::PlayTgtDirCfx(QELObject* target) {
  if (!target) return;
  const Ref<Node> original = Resources::load<Node>(EffectManager::CCfxAttackRange);
  if (!original) return;
  // The ring takes the target's position once and is not attached to it, so it does not follow a
  // target that moves on.
  Node* const ring = Node::instantiate(original.get(), target->node().position());
  if (auto* const clips = ring->firstBelow<ClipPlayer>()) clips->play();
  ring->destroyAfter(2);
}

}  // namespace QelPet
