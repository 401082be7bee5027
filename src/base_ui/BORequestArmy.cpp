/*
 * Describes the button's labels, its click handler and the names of its three states.
 */
#include "base_ui/BORequestArmy.h"

DESCRIBE(BORequestArmy, BuildingOperate) {
  PARTS(bg, lblInfo, lblNext, lblTime);
  HANDLERS(OnClick);
}

void BORequestArmy::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BORequestArmy::OnClick() { NOT_BUILT(); }

void BORequestArmy::onFrame() { NOT_BUILT(); }

void BORequestArmy::CastleFullEventHandler() { NOT_BUILT(); }

void BORequestArmy::RequestIntervalOver() { NOT_BUILT(); }

void BORequestArmy::NextRequest() { NOT_BUILT(); }

void BORequestArmy::CastleFull() { NOT_BUILT(); }

// Returns void in spite of its name, so it cannot be used as a test in a condition.
void BORequestArmy::CanRequest() { NOT_BUILT(); }

// Same names and order as the enum in the header, where Request is 0, Full 1 and InInterval 2.
DESCRIBE_ENUM(BORequestArmy::State) { MEMBERS(Request, Full, InInterval); }
