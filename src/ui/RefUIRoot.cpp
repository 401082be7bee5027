/*
 * Describes RefUIRoot with its two ratios as parts.
 */
#include "ui/RefUIRoot.h"

DESCRIBE(RefUIRoot, UiRoot) { PARTS(refRatio, scaleRatio); }

void RefUIRoot::onFrame() { NOT_BUILT(); }
