#include "devtools/panels/ShowFPS.h"

DESCRIBE(ShowFPS, Component) { PARTS(label, updateInterval); }

void ShowFPS::onStart() { NOT_BUILT(); }

void ShowFPS::onFrame() { NOT_BUILT(); }
