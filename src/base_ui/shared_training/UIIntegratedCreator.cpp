/*
 * Opens the window that holds the training pages and switches between them by tab. Open gets the
 * live instance or a new one, wires the tab boxes when it is new, offers the magic and pet tabs as
 * far as the player has what they need, and checks the wanted box. OnTabChanged shows and fills
 * the chosen page, looking up its component on first use. Leaving the summary, by tab or by Close,
 * calls its SetToBackground so that free camp room is filled.
 */
#include "base_ui/shared_training/UIIntegratedCreator.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/training/AlchemyFactory.h"
#include "base/training/IntegratedTrainingData.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "base_ui/shared_training/IntegratedTrainingUI.h"
#include "base_ui/shared_training/SummaryTrainingUI.h"
#include "base_ui/training/MagicTrainingUI.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "pet_modes/line_up/UISelectPetSkill.h"
#include "pets/collection/PetManager.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/windows/OpenScreen.h"

namespace QuvUI {

DESCRIBE(UIIntegratedCreator, Component) {
  PARTS(ckGroups, goMagicBg, goPetSkillBg);
  HANDLERS(OnCloseClick);
}

// The order must match that of the boxes in ckGroups, as the value serves as an index there.
DESCRIBE_ENUM(UIIntegratedCreator::IntegratedTab) { MEMBERS(Info, Train, Magic, PetSkill); }

UIIntegratedCreator* UIIntegratedCreator::sInstance() { return *live<UIIntegratedCreator>; }

// None while the base has no spell factory.
static AlchemyFactory* FirstFactory() {
  const SceneManager::Objects found = QELCamera::ActiveScene()->GetBuilding(BID_AlchemyFactory);
  return found.empty() ? nullptr : dynamic_cast<AlchemyFactory*>(found[0].get());
}

UIIntegratedCreator* UIIntegratedCreator::Open(IntegratedTab tab) {
  // Asked before openScreen, after which an instance is live in either case.
  const bool isNew = !*live<UIIntegratedCreator>;
  UIIntegratedCreator& window = *openScreen<UIIntegratedCreator>("", cResName);
  window.node().name = cResName;  // tutorials find it by that name
  for (std::size_t i = 0; isNew && i < window.ckGroups.size(); ++i) {
    window.ckGroups[i]->startsChecked = i == std::size_t(tab);
    window.ckGroups[i]->onStateChanged = {&window, &UIIntegratedCreator::OnTabChanged};
  }
  window.node().active(true);
  const auto offer = [&](IntegratedTab of, Node* background, bool isOffered) {
    window.ckGroups[std::size_t(of)]->node().active(isOffered);
    background->active(isOffered);
  };
  if (window.ckGroups[std::size_t(IntegratedTab::Magic)]->get<BoxCollider>()) {
    offer(IntegratedTab::Magic, window.goMagicBg, FirstFactory() != nullptr);
  }
  offer(IntegratedTab::PetSkill, window.goPetSkillBg, QelPet::PetManager::Instance()->HasMoshen());
  window.ckGroups[std::size_t(tab)]->IsChecked(true);
  if (const auto& queue = IntegratedTrainingManager::Instance()->Data()) {
    queue->InitTrainingSettings();
  }
  return &window;
}

// The page that a box shows, with what drives it.
template <class T>
static T* PageOf(Ref<T>& known, const UICheckboxEx& box) {
  // Looked up once and then kept; a lookup that finds nothing is tried again at the next call.
  if (!known) known = box.goDisplays.at(0)->get<T>();
  return known;
}

void UIIntegratedCreator::OnTabChanged(UICheckboxEx* box) {
  // The handler also runs for a box that has lost its check, which needs no page.
  if (!box->IsChecked()) return;
  // The place of the box is the tab: the third box has index 2, which is Magic.
  const auto tab =
      IntegratedTab(std::ranges::find(ckGroups, Ref<UICheckboxEx>(box)) - ckGroups.begin());
  // Goes before the filling, because IntegratedTrainingUI ignores data changes while it is
  // inactive.
  box->goDisplays.at(0)->active(true);
  if (tab == IntegratedTab::Info) {
    PageOf(mSummaryUI, *box)->InitViews();
  } else if (tab == IntegratedTab::Train) {
    const auto& queue = IntegratedTrainingManager::Instance()->Data();
    if (PageOf(mTrainUI, *box) && queue) mTrainUI->InitView(queue);
  } else if (tab == IntegratedTab::Magic) {
    ShowSpells(*box);
  } else if (QelPet::PetManager::Instance()->HasMoshen()) {
    PageOf(mPetSkillUI, *box)->Init();
  }
  if (tab != IntegratedTab::Info && mSummaryUI) mSummaryUI->SetToBackground();
  if (mTrainUI) mTrainUI->ClearTrainCardClicks();
}

void UIIntegratedCreator::ShowSpells(const UICheckboxEx& box) {
  AlchemyFactory* const factory = FirstFactory();
  if (!factory) {
    // Undoes the activation by OnTabChanged, as there is nothing to fill the page with.
    box.goDisplays.at(0)->active(false);
    return;
  }
  // PageOf also sets mMagicUI, which the next line relies on.
  QuvGameManager::instance()->magicTrainUI = PageOf(mMagicUI, box);
  mMagicUI->Init(factory);
  if (const auto home = QELCamera::ActiveScene<BuildSceneManager>()) {
    home->UnSelect();
    home->Select(&factory->node());
  }
}

// The window is hidden and not destroyed, so the pages found so far stay known for the next Open.
void UIIntegratedCreator::Close() {
  UIIntegratedCreator* const window = sInstance();
  if (!window) return;
  window->node().active(false);
  if (window->mSummaryUI) window->mSummaryUI->SetToBackground();
  if (window->mTrainUI) window->mTrainUI->ClearTrainCardClicks();
}

void UIIntegratedCreator::OnCloseClick() { Close(); }

}  // namespace QuvUI
