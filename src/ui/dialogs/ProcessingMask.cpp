#include "ui/dialogs/ProcessingMask.h"

#include "engine/object/Node.h"
#include "engine/time/Routine.h"

DESCRIBE(ProcessingMask, Component) { PARTS(m_Delay, m_Graphics); }

static Static<Ref<ProcessingMask>> mask;

void ProcessingMask::Show() {
  if (!*mask || IsActive()) return;
  (*mask)->node().active(true);
  (*mask)->run((*mask)->ShowGraphics());
}

Routine ProcessingMask::ShowGraphics() {
  co_await seconds(m_Delay);
  for (const Ref<Node>& graphic : m_Graphics) graphic->active(true);
}

void ProcessingMask::Hide() {
  if (!IsActive()) return;
  for (const Ref<Node>& graphic : (*mask)->m_Graphics) graphic->active(false);
  (*mask)->node().active(false);
}

bool ProcessingMask::IsActive() { return *mask && (*mask)->node().active(); }

void ProcessingMask::onWake() {
  if (*mask && *mask != this) return node().destroy();
  *mask = this;
  Hide();
}
