/*
 * Describes two sibling collectors, GoldMine and Farm. Each lists its own accParticle part and
 * defines its own CompleteUpgrade, SetAccState and onFrame.
 */
#include "base/GoldMine.h"

DESCRIBE(GoldMine, ResourceCollector) { PARTS(accParticle); }

void GoldMine::CompleteUpgrade() { NOT_BUILT(); }

void GoldMine::SetAccState(bool /*on*/) { NOT_BUILT(); }

void GoldMine::onFrame() { NOT_BUILT(); }

DESCRIBE(Farm, ResourceCollector) { PARTS(accParticle); }

void Farm::CompleteUpgrade() { NOT_BUILT(); }

void Farm::SetAccState(bool /*on*/) { NOT_BUILT(); }

void Farm::onFrame() { NOT_BUILT(); }
