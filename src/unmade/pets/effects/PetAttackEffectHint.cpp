/*
 * Shows a percentage above an object, plays its animation and then fades the label out. Init has
 * to run before Show: it creates the UI on first use, finds the label and sets text and colour,
 * while Show returns at once if there is no UI.
 */
#include "unmade/pets/effects/PetAttackEffectHint.h"

#include "engine/anim/ClipPlayer.h"
#include "engine/anim/ClipState.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Tween.h"
#include "pets/fighting/UIQelPet.h"
#include "ui/above_objects/ObjectUI.h"

namespace QelPet {

DESCRIBE(PetAttackEffectHint, QELObjectUI) { PARTS(posScale, txtHint); }

void PetAttackEffectHint::Init(UIQelPet* /*pet*/, float yOffset, int value) {
  if (!mObjectUI) InitObjectUI(ObjectUIType::PetEffect);
  if (!txtHint && mObjectUI && mObjectUI->ui) {
    txtHint = mObjectUI->ui->find<Label>("AnimRoot/Name");
  }
  mActiveNextFrame = true;
  mYOffset = yOffset;
  if (!txtHint) return;
  // Zero falls on the red side and has no plus: -15 gives "-15%", 0 gives "0%" and 20 gives "+20%"
  // in green.
  txtHint->text(value < 1 ? fmt::format("{}%", value) : fmt::format("+{}%", value));
  txtHint->color = value < 1 ? Color::fromHex("ef372d") : Color::fromHex("22fe82");
}

void PetAttackEffectHint::Show() {
  if (!mObjectUI || !mObjectUI->ui) return;
  QELObjectUI::Show();
  if (!txtHint) return;
  // This is the delay before the fade if no clip can be played; otherwise the clip's own length
  // replaces it.
  float length = 1;
  if (auto* const clips = mObjectUI->ui->firstBelow<ClipPlayer>()) {
    clips->rewind();
    if (clips->play() && clips->clip) length = clips->clip->length();
  }
  // An earlier fade has lowered the alpha, so it is put back before the next one begins.
  txtHint->alpha(1);
  TweenAlpha& fade = TweenAlpha::begin(txtHint->node(), 0.2f, 0.02f);
  fade.delay = length;
  fade.finished = {txtHint, [label = txtHint](Tween*) { label->text(""); }};
}

}  // namespace QelPet
