/*
 * Describes a bar for running research that lists no parts or handlers of its own.
 */
#include "base_ui/ResearchBar.h"

DESCRIBE(ResearchBar, QELObjectUI) {}

// Three ints follow each other, so swapping the end time and the duration still compiles.
void ResearchBar::Init(float /*yOffset*/, int /*researchEndTime*/, int /*researchTime*/,
                       int /*objectID*/) {
  NOT_BUILT();
}

void ResearchBar::onFrame() { NOT_BUILT(); }

void ResearchBar::Clear() { NOT_BUILT(); }

std::string ResearchBar::timeText() const { NOT_BUILT(); }
