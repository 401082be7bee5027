/*
 * Gives pet battle result screens their common steps: finding panels and showing one of them,
 * playing the sound, listing items and going home. The list from panels() is what show() takes its
 * index into. goHome() ends the battle at once but changes the scene only when the clouds'
 * animation is over.
 */
#include "pet_modes/PetResults.h"

#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "game/QuvGameManager.h"
#include "game/QuvMusicManager.h"
#include "net/SnsGameManager.h"
#include "pet_modes/UIPetBattleManager.h"
#include "pet_modes/UIPetSoulRef.h"
#include "ui/CloudFadeUI.h"
#include "ui/CommomUI.h"
#include "ui/QuvUIUtility.h"

namespace QelPet::PetResults {

std::vector<Ref<Node>> panels(const Node& screen, const std::vector<std::string>& names) {
  std::vector<Ref<Node>> found;
  for (const std::string& name : names) {
    // A name that is not found leaves no gap, so later panels move up: of A, B and C without B, C
    // has index 1.
    if (Node* const panel = screen.findBelow(name)) found.emplace_back(panel);
  }
  return found;
}

void show(const std::vector<Ref<Node>>& panels, int which) {
  // An index outside the list, such as -1, hides all panels.
  for (int i = 0; i < static_cast<int>(panels.size()); ++i) panels[i]->active(i == which);
}

void showResources(bool shown) { QuvGameManager::instance()->commomUI->SetResourceUI(shown); }

void playSound(bool won) {
  const Ref<QuvMusicManager> music = QuvMusicManager::instance();
  music->StopBGM();
  music->PlaySE(won ? "21-Win" : "22-Lose");
}

void showItems(std::vector<Ref<UIPetSoulRef>>& icons, const Ref<UIPetSoulRef>& pfb,
               const std::vector<std::shared_ptr<Inv::Item>>& items) {
  if (!pfb) return;
  // The pattern for the icons is itself hidden, so it does not show up among the items.
  pfb->node().active(false);
  QuvUIUtility::NewCustomItemListEx(icons, pfb.get(), items);
  // Laid out last, once the icon list has been built.
  if (auto* const grid = pfb->node().parent()->get<Grid>()) grid->layout();
}

void goHome(Component* screen, const std::function<void()>& next) {
  const Ref<CloudFadeUI> clouds = CloudFadeUI::instance();
  clouds->FadeIn();
  clouds->animEndDelegate = {screen, [screen, next] {
                               // Everything in here waits for the animation: back to the base, the
                               // resources shown again, the screen destroyed, and only then the
                               // next step.
                               QuvGameManager::instance()->BattleToBuild();
                               showResources(true);
                               const auto open = next;  // the screen ends with its callbacks
                               screen->node().destroy();
                               open();
                             }};
  // These two calls do not wait for the clouds.
  SnsGameManager::instance()->EndBattle();
  UIPetBattleManager::ClearCards();
}

}  // namespace QelPet::PetResults
