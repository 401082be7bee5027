/*
 * Plays one attack by pressing the game's own buttons and map, as a player would. It gets through
 * login to the home base, starts the battle, places every kind of unit along one randomly chosen
 * edge, and then runs frames until the result is shown. Each stage waits for a button that proves
 * the one before is complete, so the order can't change.
 */
#include "client/Raid.h"

#include "battle_session/scenes/BattleSceneManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/draw/Display.h"
#include "engine/lang/Random.h"
#include "engine/object/Scene.h"
#include "engine/time/FrameLoop.h"
#include "engine/widgets/Driver.h"
#include "game/QELUtility.h"
#include "game/map/AStarPathMicro.h"
#include "game/scenes/QELCamera.h"
#include "net/session/SnsGameManager.h"

namespace {

void reachHome() {
  // At most 400 waits of 0.25, so about 100 seconds, for the login and what it asks on the way.
  for (int i = 0; i < 400 && Scene::name() != "2dtest"; ++i) {
    Driver::wait(0.25f);
    for (const char* const button : {"Continue", "Rome"}) {
      if (Driver::sees(button)) Driver::click(button);
    }
  }
  Driver::waitFor("Attack", 30);
  Driver::wait(2);
  for (const char* const greeting : {"Continue", "Close"}) {
    if (Driver::sees(greeting)) Driver::click(greeting);
  }
}

int strengthOf(QELObjectID kind) {
  const auto row = Conf::AvatarConfManager::Instance()->GetConf(kind);
  // A unit without data counts as 0 and so goes last.
  return row && !row->upgradeData.empty() ? row->upgradeData.front()->hitPoints : 0;
}

// Along one edge of the map, from its middle to both sides.
MapPos placeOf(int number, int side) {
  constexpr int last = AStarPathMicro::GRID_SIZE - 2;
  // Numbers 0 and 1 both give the middle, 2 and 3 lie 2 before and after it, 4 and 5 lie 4 away.
  // The remainder keeps the distance below half the edge, so high numbers start again from the
  // middle and stay on the map.
  const int along = last / 2 + (number % 2 ? 1 : -1) * (number / 2 * 2 % (last / 2));
  return side == 0   ? MapPos{1, along}
         : side == 1 ? MapPos{last, along}
         : side == 2 ? MapPos{along, 1}
                     : MapPos{along, last};
}

// The strongest go first, and the others follow while those are shot at.
void sendArmy(BattleSceneManager& battle) {
  std::vector<QELObjectID> kinds;
  for (const auto& [kind, count] : battle.military()) {
    if (count > 0) kinds.push_back(kind);
  }
  std::ranges::stable_sort(kinds, std::greater(), strengthOf);
  const int side = Random::below(0, 4);
  int number = 0;
  for (const QELObjectID kind : kinds) {
    battle.curArmyID(kind);
    // The count is read anew after each press, as a press may place nothing. number grows even
    // then, so the next try takes another place, and 200 tries keep a blocked edge from holding
    // the raid forever.
    for (int tries = 0; battle.military()[kind] > 0 && tries < 200; ++tries) {
      battle.OnPress(nullptr, QELUtility::MapPosToWorldPos(placeOf(number++, side), OT_Avatar));
      Driver::wait(0.1f);
    }
    Driver::wait(2);
  }
}

}  // namespace

void Raid::run(const std::string& player) {
  if (!Display::inWindow()) Display::close();  // nobody watches, and drawing takes most of the time
  reachHome();
  SnsGameManager::instance()->AttackPlayerWithID(player, "", false);
  // The battle must be there before its scene is dereferenced below.
  Driver::waitFor("End battle", 30);
  sendArmy(*QELCamera::ActiveScene<BattleSceneManager>());
  constexpr double frame = 0.2, longest = 300;  // nobody watches
  // At most 1500 frames of 0.2 make up the 300 seconds. Reaching that limit ends the loop quietly,
  // and the last waitFor decides whether the raid succeeded.
  for (double gone = 0; gone < longest && !Driver::sees("Return home"); gone += frame) {
    FrameLoop::frame(frame);
  }
  Driver::waitFor("Return home");  // shown once the server has everything
}
