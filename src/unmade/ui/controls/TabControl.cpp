/*
 * Switches a tab between two pictures, one shown at a time, and in a second component hides a node
 * whose toggle the game settings do not have.
 */
#include "unmade/ui/controls/TabControl.h"

#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"

DESCRIBE(TabControl, Component) {
  PARTS(backGround, foreGround);
  FUNCTIONS(SetForGround, SetBackGround);
}

void TabControl::SetForGround() {
  backGround->node().active(false);
  foreGround->node().active(true);
}

void TabControl::SetBackGround() {
  backGround->node().active(true);
  foreGround->node().active(false);
}

DESCRIBE(ToggleController, Component) { PARTS(sType); }

void ToggleController::onStart() {
  node().active(Conf::GameSettingsConfManager::Instance()->HasToggle(sType));
  if (node().parent()) run(LayOutLater(node().parent()->get<Grid>()));
}

// Once all others around it have decided.
Routine ToggleController::LayOutLater(Ref<Grid> grid) {
  if (!grid) co_return;
  co_await seconds(1);
  // The grid is checked again because it may have gone during the wait of one second.
  if (grid) grid->layout();
}
