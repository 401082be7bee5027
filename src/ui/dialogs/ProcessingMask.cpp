/*
 * Blocks the screen through one registered instance, which the static calls reach from anywhere.
 * Show activates the node at once and leaves the graphics to a routine that waits; Hide switches
 * both off.
 */
#include "ui/dialogs/ProcessingMask.h"

#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(ProcessingMask, Component) { PARTS(m_Delay, m_Graphics); }

void ProcessingMask::Show() {
  // Once the session has ended, no answer comes: the player must be able to confirm that.
  if (!*live<ProcessingMask> || IsActive() || *SnsGlobal::isInResetMode) return;
  (*live<ProcessingMask>)->node().active(true);
  (*live<ProcessingMask>)->run((*live<ProcessingMask>)->ShowGraphics());
}

Routine ProcessingMask::ShowGraphics() {
  co_await seconds(m_Delay);
  for (const Ref<Node>& graphic : m_Graphics) graphic->active(true);
}

void ProcessingMask::Hide() {
  if (!IsActive()) return;
  for (const Ref<Node>& graphic : (*live<ProcessingMask>)->m_Graphics) graphic->active(false);
  (*live<ProcessingMask>)->node().active(false);
}

// Also false before an instance has registered, which lets Hide return early without one.
bool ProcessingMask::IsActive() {
  return *live<ProcessingMask> && (*live<ProcessingMask>)->node().active();
}

void ProcessingMask::onWake() {
  // A second instance removes its own node and leaves the registered one in place.
  if (*live<ProcessingMask> && *live<ProcessingMask> != this) return node().destroy();
  *live<ProcessingMask> = this;
  // Has to follow the registration, since Hide works on the registered instance.
  Hide();
}
