/*
 * Play shows the node and starts the clip; onFrame hides the node again as soon as the clip has
 * stopped.
 */
#include "unmade/game/animation/CollectGemAnim.h"

#include "engine/anim/ClipPlayer.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"

DESCRIBE(CollectGemAnim, Component) { PARTS(collectGemAnim, txtNumber); }

void CollectGemAnim::Play(int num) {
  txtNumber->text(std::to_string(num));
  node().active(true);
  collectGemAnim->play();
}

void CollectGemAnim::onFrame() {
  if (!collectGemAnim->playing()) node().active(false);
}
