/*
 * Adds a work effect to the building's looks. SetIdle, SetDestory and SetInUpdate each hide it, so
 * SetProdect has to come after them, and it leaves the other sprites alone.
 */
#include "game/animation/ProductAnim.h"

#include "engine/anim/SpriteAnimator.h"
#include "engine/draw/Sprite2D.h"

DESCRIBE(ProductAnim, ObjectAnim) { PARTS(ProductEffect); }

void ProductAnim::SetIdle() {
  Show({ProductEffect}, false);
  ObjectAnim::SetIdle();
}

void ProductAnim::SetDestory() {
  Show({ProductEffect}, false);
  ObjectAnim::SetDestory();
}

void ProductAnim::SetInUpdate() {
  Show({ProductEffect}, false);
  ObjectAnim::SetInUpdate();
}

void ProductAnim::SetProdect() { Show({ProductEffect}, true); }

DESCRIBE(BlackIronAnim, ProductAnim) { PARTS(AutoAnim); }

void BlackIronAnim::AutoPlay() {
  if (!AutoAnim) return;
  // Lets it start again on later activations, while play starts it now.
  AutoAnim->playsOnActivation = true;
  AutoAnim->play();
}
