/*
 * Carries out the steps of a guide. A step looks up its target when it is executed; if there is
 * none, it counts the failure and has the current guide execute again on the next frame, and a
 * find clears the count. The two pointing steps keep the collider they found and hand it to
 * RecAchArrowRoot without moving on, whereas selecting a building and speaking call GoToNext
 * themselves.
 */
#include "tutorial/IGuildStep.h"

#include "base/scene/BuildSceneManager.h"
#include "base_ui/research/ResearchUI.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/QELMessage.h"
#include "game/scenes/QELCamera.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGlobal.h"
#include "tutorial/RecAchArrowRoot.h"
#include "tutorial/TutRoot.h"

// No limit is checked here: the count is only raised and can be read through Retry(). When no
// guide is active nothing is scheduled, which ends the chain of attempts.
static void tryAgain(int& failures) {
  ++failures;
  if (!RecAchArrowRoot::IsGuilding()) return;
  SnsGlobal::instance()->run(RecAchArrowRoot::CurrentGuild()->ExecuteGuildOnNextFrame());
}

// In a list the player sees it at once.
static void putFirst(Node& target) {
  auto* const grid = target.parent() ? target.parent()->get<Grid>() : nullptr;
  if (!grid || !grid->enabled()) return;
  // The new place must be set before the layout, which would otherwise still use the old order.
  target.siblingIndex(0);
  grid->layout();
}

DESCRIBE_ENUM(ActionSk) { MEMBERS(ClickButton, SelectBuilding, ShowAvatar, SelectResearchCard); }

void GuildStepClickButton::Execute() {
  if (!mCollider) {
    const Node* const target = Scene::find(mColliderPath);
    if (!target) {
      Log::warning("Can't find {}", mColliderPath);
      return tryAgain(mRetry);
    }
    // A node without a BoxCollider still clears the count: the guide then ends below instead of
    // trying again.
    mCollider = target->get<BoxCollider>();
    mRetry = 0;
  }
  if (!mCollider) return RecAchArrowRoot::sInstance()->End();  // there is nothing to point at
  putFirst(mCollider->node());
  RecAchArrowRoot::ApplyOnCollider(mCollider.get());
}

// Dropping the collider makes the next Execute search the path again; otherwise the one found
// earlier is used.
void GuildStepClickButton::Reset() {
  mCollider = nullptr;
  mRetry = 0;
}

void GuildStepSelectBuilding::Execute() {
  const Ref<BuildSceneManager> home = QELCamera::instance()->buildSceneManager();
  // Without a home scene the list is empty and the step is tried again, so home is set wherever it
  // is used below.
  const auto all = home ? home->GetBuilding(mBuildingType) : SceneManager::Objects();
  const auto found = std::ranges::find_if(all, [this](const Ref<QELObject>& one) {
    return one->State() != STATE_Upgrade && one->level() <= mMaxLevel;
  });
  if (found == all.end()) return tryAgain(mRetry);
  QELCamera::instance()->MoveToBuilding(
      QELUtility::WorldPosToMapPos((*found)->node().position(), OT_Building));
  // Press and release select the building as a tap would; one that is selected already gets
  // neither.
  if (home->Selected() != &(*found)->node()) {
    home->OnPress(&(*found)->node(), {});
    home->OnRelease();
  }
  mRetry = 0;
  RecAchArrowRoot::CurrentGuild()->GoToNext();
}

// The villager may still speak when another guide has taken the place of this one.
void GuildStepShowAvatar::Execute() {
  const auto goOn = [guide = RecAchArrowRoot::CurrentGuild()] {
    const TutRoot* const speaker = TutRoot::sInstance();
    if (speaker && speaker->m_PeopleMask) speaker->m_PeopleMask->active(false);
    if (guide == RecAchArrowRoot::CurrentGuild()) guide->GoToNext();
  };
  const std::string words = mMsg.empty() ? "" : Conf::LangMappingKeys::GetString(mMsg);
  TutRoot* const speaker = TutRoot::sInstance();
  if (!words.empty() && speaker) {
    speaker->node().active(true);
    return speaker->ShowAvatarMsg(mMsg, {Owner::always(), goOn});
  }
  // Without a speaker the text becomes a tip and the guide goes on at once, as it also does for an
  // empty text.
  if (!words.empty()) showTip(words);
  goOn();
}

void GuildStepSelectResearchCard::Execute() {
  if (!mCollider) {
    const Node* const list = Scene::find(mRootPath);
    if (!list) {
      Log::warning("Can't find {}", mRootPath);
      return tryAgain(mRetry);
    }
    // The search runs through the whole list, so if several cards match, the last one counts.
    for (ResearchItemCard* const card : list->allBelow<ResearchItemCard>()) {
      if (card->ResearchId() == mResearchId) mCollider = card->get<BoxCollider>();
    }
    mRetry = 0;
  }
  if (!mCollider) return RecAchArrowRoot::sInstance()->End();  // there is nothing to point at
  // Scrolls back first, because the card is about to be moved to the head of its grid.
  if (auto* const panel = mCollider->node().nearestAbove<ScrollPanel>()) panel->reset();
  putFirst(mCollider->node());
  RecAchArrowRoot::ApplyOnCollider(mCollider.get());
}
