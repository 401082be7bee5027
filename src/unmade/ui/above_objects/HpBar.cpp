/*
 * Shows the bar on each new value, where 25 scales the cover to 0.25 of its width, and hides it
 * after more than two seconds without another one.
 */
#include "unmade/ui/above_objects/HpBar.h"

#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"

DESCRIBE(HpBar, Component) { PARTS(HP_Cover); }

void HpBar::SetValue(float persent) {
  HP_Cover->scale = {persent / 100, 1, 1};
  node().active(true);
  dissaperTime = 0;
}

void HpBar::onStart() { node().active(false); }

void HpBar::onFrame() {
  dissaperTime += Clock::frameTime();
  if (dissaperTime > 2) node().active(false);
}
