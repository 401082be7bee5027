/*
 * Describes TrainingBar as a QELObjectUI with no parts listed.
 */
#include "game/TrainingBar.h"

DESCRIBE(TrainingBar, QELObjectUI) {}

void TrainingBar::Init(float /*yOffset*/, int /*leftTime*/, int /*trainTime*/, int /*objectID*/) {
  NOT_BUILT();
}

// The last argument picks the overload, an int above or an icon string here; a literal 0 selects
// the int.
void TrainingBar::Init(float /*yOffset*/, int /*leftTime*/, int /*trainTime*/,
                       const std::string& /*icon*/) {
  NOT_BUILT();
}

void TrainingBar::ReinitEndTime(int /*leftTime*/) { NOT_BUILT(); }

float TrainingBar::sliderValue() const { NOT_BUILT(); }

std::string TrainingBar::timeText() const { NOT_BUILT(); }

void TrainingBar::onFrame() { NOT_BUILT(); }

void TrainingBar::Clear() { NOT_BUILT(); }
