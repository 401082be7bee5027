/*
 * Connects the button to a TroopRequest, which does the asking, the countdown and the display.
 * Init gives it the widgets first and the castle last, with a handler that comes back here when
 * the castle is full. The methods for full, waiting and ready then each show the matching State.
 */
#include "base_ui/building_buttons/BORequestArmy.h"

#include "base/buildings/EmpireCastle.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "ui/texts_and_pictures/UILabelEx.h"

DESCRIBE(BORequestArmy, BuildingOperate) {
  PARTS(bg, lblInfo, lblNext, lblTime);
  HANDLERS(OnClick);
}

void BORequestArmy::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  mRequest.bg = bg;
  mRequest.lblInfo = lblInfo;
  mRequest.lblNext = lblNext;
  mRequest.lblTime = lblTime;
  // The cast gives null for a building that is not an EmpireCastle, and that null is passed on.
  mRequest.Init(dynamic_cast<EmpireCastle*>(building),
                {this, &BORequestArmy::CastleFullEventHandler});
}

void BORequestArmy::OnClick() { mRequest.Ask(); }

void BORequestArmy::onFrame() { mRequest.CountDown(); }

void BORequestArmy::CastleFullEventHandler() { CastleFull(); }

void BORequestArmy::RequestIntervalOver() { CanRequest(); }

void BORequestArmy::NextRequest() { mRequest.Show(State::InInterval); }

void BORequestArmy::CastleFull() { mRequest.Show(State::Full); }

void BORequestArmy::CanRequest() { mRequest.Show(State::Request); }

DESCRIBE_ENUM(TroopRequest::State) { MEMBERS(Request, Full, InInterval); }
