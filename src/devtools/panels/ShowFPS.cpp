/*
 * Counts frames and, once more than updateInterval of real time has passed, writes their average
 * rate and counts anew.
 */
#include "devtools/panels/ShowFPS.h"

#include "engine/time/Clock.h"
#include "engine/widgets/Label.h"

DESCRIBE(ShowFPS, Component) { PARTS(label, updateInterval); }

void ShowFPS::onStart() {
  lastInterval = Clock::realNow();
  frames = 0;
}

void ShowFPS::onFrame() {
  ++frames;
  const double now = Clock::realNow();
  if (now <= lastInterval + updateInterval) return;
  // Divides by the time that really passed: 90 frames in 1.5 seconds show 60.00.
  if (label) label->text("FPS:  " + text::fixed(frames / (now - lastInterval), 2));
  frames = 0;
  lastInterval = now;
}
