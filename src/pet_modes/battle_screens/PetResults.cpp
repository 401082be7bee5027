/*
 * Gives the result screens of pet battles their common steps: picking a panel, playing a win or
 * loss sound, filling the reward tray and leaving the battle. The longest path is goHome, which
 * starts the clouds, ends the battle session and clears the pet battle cards, while the change of
 * scene, the end of the screen and the opening of the next one wait for the end of the fade. No
 * state is kept here; panels and icons live with the caller.
 */
#include "pet_modes/battle_screens/PetResults.h"

#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/scenes/QuvGameManager.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/battle_screens/UIPetBattleManager.h"
#include "pet_modes/cards/UIPetSoulRef.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/hud/CommomUI.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet::PetResults {

// Names that are not found are skipped, so later indexes move up: if the second of three is
// missing, the third panel has index 1.
std::vector<Ref<Node>> panels(const Node& screen, const std::vector<std::string>& names) {
  std::vector<Ref<Node>> found;
  for (const std::string& name : names) {
    if (Node* const panel = screen.findBelow(name)) found.emplace_back(panel);
  }
  return found;
}

// An index outside the list, such as -1, hides them all.
void show(const std::vector<Ref<Node>>& panels, int which) {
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
  // The template lies in the tray itself and must not show up as a reward.
  pfb->node().active(false);
  QuvUIUtility::NewCustomItemListEx(icons, pfb.get(), items);
  Node* const tray = pfb->node().parent();
  if (auto* const grid = tray->get<Grid>()) grid->layout();
  if (Node* const words = tray->parent()->find("NoPrize")) words->active(items.empty());
}

void goHome(Component* screen, const std::function<void()>& next) {
  const Ref<CloudFadeUI> clouds = CloudFadeUI::instance();
  clouds->FadeIn();
  clouds->animEndDelegate = {screen, [screen, next] {
                               QuvGameManager::instance()->BattleToBuild();
                               showResources(true);
                               const auto open = next;  // the screen ends with its callbacks
                               screen->node().destroy();
                               open();
                             }};
  SnsGameManager::instance()->EndBattle();
  UIPetBattleManager::ClearCards();
}

}  // namespace QelPet::PetResults
