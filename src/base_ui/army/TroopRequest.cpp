/*
 * Keeps one of three states for a troop request and paints it on borrowed widgets. Init derives
 * the state from the castle, CountDown leads from waiting back to Request, and Ask sends the
 * request and starts the wait. The castle holds the time of the last request, so views of the same
 * castle count from the same moment. The widgets must be set before Init.
 */
#include "base_ui/army/TroopRequest.h"

#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/scenes/QELCamera.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGlobal.h"
#include "ui/texts_and_pictures/UILabelEx.h"

void TroopRequest::Init(EmpireCastle* of, const Action& whenFull) {
  castle = of;
  if (!castle) {
    return Log::error("Err: The building in BORequestArmy is not an Empire Castle!");
  }
  // The first handler stays; a later view does not replace it.
  if (!castle->castleFullEventHandler) castle->castleFullEventHandler = whenFull;
  // With an interval of 600 and a last request at 1000, time 1500 still waits (500 < 600) and 1600
  // does not.
  const bool waits = serverNow() - castle->lastRequestTime() < castle->requestInterval();
  // A full castle wins over a running interval.
  Show(castle->fullHoused() ? State::Full : waits ? State::InInterval : State::Request);
}

void TroopRequest::Show(State shown) {
  state = shown;
  lblInfo->node().active(state == State::Request);
  lblNext->node().active(state != State::Request);
  lblTime->node().active(state == State::InInterval);
  if (state != State::Request) {
    lblNext->localizationId(state == State::Full ? "PM_CASTLEFULL" : "PM_NEXTREQUEST");
  }
  bg->grey = state == State::Request ? 0 : 1;
}

void TroopRequest::CountDown() {
  if (state != State::InInterval || !castle) return;
  // The same sum turned round: 600 + 1000 - 1500 leaves 100.
  const int left = castle->requestInterval() + castle->lastRequestTime() - serverNow();
  lblTime->text(QELUtility::ConvertToString(left));
  if (left > 0) return;
  Show(State::Request);
  if (const auto scene = QELCamera::ActiveScene<BuildSceneManager>())
    scene->UpdateBuildingOperate();
}

void TroopRequest::Ask() {
  // A press while waiting or full only explains itself and sends nothing.
  if (state == State::InInterval) return showTip(Conf::LangMappingKeys::SCM_WAITFORDONATE());
  if (state == State::Full) return showTip(Conf::LangMappingKeys::SCM_CASTLEFULL());
  if (!castle) return;
  SnsGlobal::instance()->RequestArmy(castle->curHoursed(), castle->housingSpace());
  showTip(Conf::LangMappingKeys::SCM_TROOPREQUEST());
  // Set before the state changes, as CountDown would otherwise reckon from the old time and could
  // end the wait at once.
  castle->lastRequestTime(serverNow());
  Show(State::InInterval);
  if (const auto scene = QELCamera::ActiveScene<BuildSceneManager>())
    scene->UpdateBuildingOperate();
}
