/*
 * Plays one of two short effects after a sacrifice and puts the widgets back afterwards. find
 * looks the widgets up and hides or disables them; play starts the glow for a gain of levels,
 * otherwise the tween of the bar's colour, and has stop called two seconds later. An effect that
 * find did not get is left out.
 */
#include "heroes/crafting/SacrificeEffects.h"

#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Tween.h"

void SacrificeEffects::find(const ClickListener& button, Image& bar) {
  bar_ = &bar;
  if (Node* const glow = button.node().parent()->find("LMrefine_glow")) {
    levelUp_ = glow->get<Particles>();
    glow->active(false);
  } else {
    Log::error("Can not find {{LMrefine_glow}}");
  }
  gain_ = bar.get<TweenColor>();
  if (!gain_) return;
  gain_->enabled(false);
  // stop restores this colour, as the tween may be cut off halfway.
  gain_->from = bar.color;
}

static Routine stopLater(SacrificeEffects& effects) {
  co_await seconds(2);
  effects.stop();
}

void SacrificeEffects::play(Component& owner, int levels) {
  // Ends the stopLater of an earlier play, which would cut the new effect short. Other routines of
  // the owner end with it.
  owner.stopRoutines();
  stop();
  if (levels > 0) {
    if (!levelUp_) return;
    levelUp_->node().active(true);
    levelUp_->play();
  } else {
    if (!gain_) return;
    gain_->enabled(true);
    gain_->reset();
    gain_->forward();
  }
  owner.run(stopLater(*this));
}

void SacrificeEffects::stop() {
  if (gain_) {
    bar_->color = gain_->from;
    gain_->enabled(false);
  }
  if (levelUp_) levelUp_->node().active(false);
}
