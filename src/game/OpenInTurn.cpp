#include "game/OpenInTurn.h"

#include "base/scene/BuildSceneManager.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "net/session/SnsGlobal.h"
#include "tutorial/RecAchArrowRoot.h"
#include "tutorial/TutRoot.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/dialogs/DialogUI.h"

namespace {

bool isLessonShown() {
  const TutRoot* const lessons = TutRoot::sInstance();
  return TutRoot::sTutorialMode() || (lessons && lessons->node().active()) ||
         RecAchArrowRoot::IsGuilding();
}

bool isPlayerFree() {
  const Ref<CloudFadeUI> clouds = CloudFadeUI::instance();
  return !*SnsGlobal::isInResetMode && QELCamera::ActiveScene<BuildSceneManager>() &&
         !(clouds && (clouds->IsFadeIn() || clouds->IsPlaying())) && !isLessonShown() &&
         !SnsGlobal::instance()->dialogUI->node().active();
}

}  // namespace

// Belongs to the game's scene, which ends with the session.
class WaitingOpenings : public Component {
 public:
  struct Waiting {
    Opening open;
    std::function<bool()> canOpen;
    bool comesFirst = false;
  };
  std::vector<Waiting> waiting;

  static void add(const Waiting& next) {
    const Ref<QuvGameManager> game = QuvGameManager::instance();
    if (!game) return;
    auto& all = game->node().getOrAdd<WaitingOpenings>()->waiting;
    const auto others = std::ranges::find(all, false, &Waiting::comesFirst);
    all.insert(next.comesFirst ? others : all.end(), next);
  }

  void onFrame() override {
    if (waiting.empty() || (mOpen && mOpen->activeInScene()) || !isPlayerFree()) return;
    const auto next = std::ranges::find_if(
        waiting, [](const Waiting& one) { return !one.canOpen || one.canOpen(); });
    if (next == waiting.end()) return;
    const Opening open = next->open;
    waiting.erase(next);
    mOpen = open();
  }

 private:
  Ref<Node> mOpen;  // the last one's window
  DESCRIBED(WaitingOpenings)
};

DESCRIBE(WaitingOpenings, Component) {}

void openInTurn(const Opening& open, const std::function<bool()>& canOpen) {
  WaitingOpenings::add({open, canOpen});
}

void openFirst(const Opening& open) { WaitingOpenings::add({open, {}, true}); }

void tellInTurn(const std::string& message, const std::string& title) {
  openInTurn({Owner::always(), [message, title]() -> Node* {
                tellPlayer(message, title);
                return nullptr;
              }});
}
