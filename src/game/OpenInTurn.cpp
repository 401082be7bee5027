/*
 * Keeps a queue of things that want to open by themselves and opens them one at a time. openInTurn
 * puts each request into the WaitingOpenings component on the game manager's node. Its onFrame
 * then checks whether the last window is gone and the player is free, and opens the first request
 * that is ready. tellInTurn sends a plain message through the same queue.
 */
#include "game/OpenInTurn.h"

#include "base/scene/BuildSceneManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/UiCamera.h"
#include "game/AtHand.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "net/session/SnsGlobal.h"
#include "tutorial/RecAchArrowRoot.h"
#include "tutorial/TutRoot.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/dialogs/DialogUI.h"
#include "ui/dialogs/GemPromptBox.h"
#include "ui/dialogs/ProcessingMask.h"

namespace {

// TutRoot may have no instance, so its node is looked at only when there is one. The static
// tutorial mode and the guide arrow count even then.
bool isLessonShown() {
  const TutRoot* const lessons = TutRoot::sInstance();
  return TutRoot::sTutorialMode() || (lessons && lessons->node().active()) ||
         RecAchArrowRoot::IsGuilding();
}

// The order matters: && stops at the first condition that fails, so the dialog and the gem prompt
// are dereferenced only once the player's own city is the active scene. The clouds may be absent,
// which counts as no clouds.
bool isPlayerFree() {
  const Ref<CloudFadeUI> clouds = CloudFadeUI::instance();
  return !*SnsGlobal::isInResetMode && QELCamera::ActiveScene<BuildSceneManager>() &&
         !(clouds && (clouds->IsFadeIn() || clouds->IsPlaying())) && !isLessonShown() &&
         !SnsGlobal::instance()->dialogUI->node().active() &&
         !QuvGameManager::instance()->gemPrompUI->node().active() && !ProcessingMask::IsActive();
}

}  // namespace

// Belongs to the game's scene, which ends with the session.
class WaitingOpenings : public Component {
 public:
  struct Waiting {
    Opening open;
    Turn turn;
    std::function<bool()> canOpen;
  };

  void add(const Waiting& next) {
    // upper_bound inserts behind all entries of an equal turn, so equals keep their order of
    // arrival. With First, Usual, Last waiting, a new Usual lands between Usual and Last. This
    // relies on the order of the names in Turn and on the list being sorted already.
    mWaiting.insert(std::ranges::upper_bound(mWaiting, next.turn, {}, &Waiting::turn), next);
  }

  // Opens at most one request per frame. A window counts as gone as soon as it is no longer active
  // in the scene, even if its node still exists.
  void onFrame() override {
    if (mWaiting.empty() || (mOpen && mOpen->activeInScene()) || !isPlayerFree()) return;
    // Takes the first that may open; an empty canOpen means it may at any time. Those passed over
    // keep their place and are asked again on a later frame.
    const auto next = std::ranges::find_if(
        mWaiting, [](const Waiting& one) { return !one.canOpen || one.canOpen(); });
    if (next == mWaiting.end()) return;
    // Copied and erased before it is called, because open() may itself call openInTurn, and an
    // insertion would make the iterator invalid. It also means that an opening that throws is not
    // tried again.
    const Opening open = next->open;
    mWaiting.erase(next);
    // Without a window this becomes null, and the next request may follow on the next frame if the
    // player is still free.
    mOpen = open();
    if (mOpen) UiCamera::asks(*mOpen);
  }

 private:
  std::vector<Waiting> mWaiting;  // in their order
  Ref<Node> mOpen;                // the last one's window
  DESCRIBED(WaitingOpenings)
};

DESCRIBE(WaitingOpenings, Component) {}

void openInTurn(const Opening& open, Turn turn, const std::function<bool()>& canOpen) {
  const Ref<QuvGameManager> game = QuvGameManager::instance();
  // The component is added on the first request and found again on later ones, so all share one
  // queue. When there is no game manager, the request is dropped.
  if (game) game->node().getOrAdd<WaitingOpenings>()->add({open, turn, canOpen});
}

void tellInTurn(const std::string& message, const std::string& title) {
  // Both strings are captured by value, since the call happens on a later frame when the caller's
  // are gone. Returning null leaves it to isPlayerFree alone to hold back the next request.
  openInTurn({Owner::always(), [message, title]() -> Node* {
                tellPlayer(message, title);
                return nullptr;
              }});
}
