/*
 * Lets the player choose which hired hero guards the selected post, and carries the choice out. A
 * click becomes set, cancel or switch, and these meet in Assign, which keeps three things in step:
 * the position in the hero's record, the hero id on the post, and the unit in the scene. The post
 * is read from the city's selection at the time of the click, not remembered from Init. Init must
 * set the player data and the shrine before the list is built, since both are read there.
 */
#include "heroes/screens/HeroSetDefenceUI.h"

#include "base/buildings/Shrine.h"
#include "base/scene/BuildSceneManager.h"
#include "battle/hero_posts/RallyPoint.h"
#include "battle/units/Hero.h"
#include "config/units/HeroConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/buildings/BuildingData.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/QELMessage.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "heroes/data/HeroData.h"
#include "l10n/LangMappingKeys.h"

DESCRIBE(HeroIconInDefence, HeroPostIcon) {}

DESCRIBE(HeroSetDefenceUI, QuvUIBase) {
  PARTS(heroRoot, pfbIcon);
  HANDLERS(OnCloseClick);
}

void HeroSetDefenceUI::Init(Shrine* shrine, RallyPoint* /*rallyPoint*/) {
  Open(true);
  mPlayerData = PlayerManager::instance()->Player;
  mShrine = shrine;
  mHeroDict.clear();
  // A copy of the shrine's units by hero id, taken at opening; SendToPost finds the unit to move
  // in it.
  for (const auto& [id, unit] : shrine->heroDict()) mHeroDict[id] = unit;
  mPreData = Conf::HeroConfManager::Instance();
  initHeroList();
}

void HeroSetDefenceUI::OnCloseClick() {
  ClearHeroIcon();
  Close(false);
}

void HeroSetDefenceUI::ClickHeroIcon(HeroPostIcon* heroIcon) {
  const int hero = heroIcon->heroId();
  if (!heroIcon->hasDefenced()) return SetDefence(hero);
  const Ref<RallyPoint> post = GetRallyPointByHeroId(hero);
  // A click on the guard of the selected post dismisses it; a guard from elsewhere is moved here.
  if (post && post == SelectedRallyPoint()) {
    CancelDefence(hero);
  } else {
    SwitchDefence(hero);
  }
}

void HeroSetDefenceUI::SetDefence(int heroId) {
  const Ref<RallyPoint> post = SelectedRallyPoint();
  if (!post) return;
  // The present guard is released first, because Assign overwrites the id on the post and the old
  // guard's record would go on pointing to it.
  if (post->heroID() > 0) CancelDefence(post->heroID());
  if (mPlayerData->GetHeroData(heroId)) Assign(heroId, post.get());
}

void HeroSetDefenceUI::CancelDefence(int heroId) {
  const Ref<RallyPoint> post = GetRallyPointByHeroId(heroId);
  if (!post) return;
  // Cleared here because Assign, given no post, cannot reach it; -1 stands for no hero.
  post->heroID(QELObjectID(-1));
  Assign(heroId, nullptr);
}

void HeroSetDefenceUI::SwitchDefence(int heroId) {
  // The former post lets go first, otherwise two posts would name the same hero.
  if (const Ref<RallyPoint> former = GetRallyPointByHeroId(heroId)) former->heroID(QELObjectID(-1));
  if (SelectedRallyPoint()) {
    SetDefence(heroId);
  } else if (const auto hero = mPlayerData->GetHeroData(heroId)) {
    hero->defencePos = -1;
    hero->IsDirty(true);
  }
}

Ref<RallyPoint> HeroSetDefenceUI::GetRallyPointByHeroId(int heroId) const {
  return RallyPoint::OfHero(heroId);
}

// Only hired heroes come to a post.
void HeroSetDefenceUI::initHeroList() {
  ClearHeroIcon();
  const Shrine::HeroList& hired = mShrine->slotHeroList();
  mCurObjectID = QELObjectID(-1);
  for (int id = HID_Begin + 1; id < HID_End; ++id) {
    const auto* const state = mShrine->heroStateDict().find(static_cast<QELObjectID>(id));
    const auto hero = mPlayerData->GetHeroData(id);
    // Skips heroes without a state or record, those already holding a position of 1 or more, and
    // those not in the shrine's slots.
    if (!state || !hero || hero->defencePos >= 1 || !std::ranges::count(hired, id)) continue;
    auto* const entry = Node::instantiate(pfbIcon.get(), &heroRoot->node());
    entry->node().localScale(Vec3::one());
    entry->node().active(true);
    entry->Init({this, &HeroSetDefenceUI::ClickHeroIcon}, id, true, *state);
    heroIconList.push_back(entry);
  }
  heroRoot->layout();
  if (heroIconList.empty()) showTip(Conf::LangMappingKeys::ITEM_NoHeroHint());
}

void HeroSetDefenceUI::ClearHeroIcon() {
  // The list is emptied before the nodes are destroyed, so it never holds icons that are gone.
  for (const Ref<HeroIconInDefence>& entry : std::exchange(heroIconList, {})) {
    if (entry) entry->node().destroyNow();
  }
}

Ref<RallyPoint> HeroSetDefenceUI::SelectedRallyPoint() const {
  const Ref<BuildSceneManager> home = ownCity();
  const Ref<Node> selected = home ? home->Selected() : nullptr;
  // Null when nothing is selected or the selected node is not a post.
  return selected ? selected->get<RallyPoint>() : nullptr;
}

void HeroSetDefenceUI::Assign(int heroId, RallyPoint* post) {
  if (const auto hero = mPlayerData->GetHeroData(heroId)) {
    // The post's position is what the record keeps; -1 means on no post.
    hero->defencePos = post ? post->BuildingData()->leftTopPos : -1;
    hero->IsDirty(true);
  }
  if (post) post->heroID(QELObjectID(heroId));
  // A hero without a post goes back to the shrine.
  SendToPost(heroId, post ? static_cast<QELBuilding*>(post) : mShrine.get());
}

void HeroSetDefenceUI::SendToPost(int heroId, QELBuilding* post) {
  const Ref<Hero>* const unit = mHeroDict.find(heroId);
  // With no unit in the scene, only the record and the post change.
  if (!unit || !*unit || !post) return;
  const int uid = (*unit)->uID;
  (*unit)->campID(post->uID);
  MessageRouter& messages = *MessageRouter::instance();
  // Orders still waiting for the unit are dropped first, so that an older one cannot overrule the
  // walk to the new camp.
  messages.RemoveDelayedMessage(uid);
  messages.SendSetStateMessage(STATE_Seek, uid, uid, 0);
}
