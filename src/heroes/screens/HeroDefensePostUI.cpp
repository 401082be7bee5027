/*
 * Lists the heroes that have a state in the shrine and puts the clicked one into the defence post.
 * ClickHeroIcon keeps his id in mClkHid and goes on to ComfirmSetHeroId at once, after a question,
 * or after a question and a server request that ends his following. That method frees him
 * elsewhere, stores him in the post's data and closes the window. So mClkHid must outlast the
 * dialog and the request, whose callbacks here take the hero from it.
 */
#include "heroes/screens/HeroDefensePostUI.h"

#include "base/buildings/Shrine.h"
#include "base/scene/BuildSceneManager.h"
#include "battle/hero_posts/DefensePost.h"
#include "battle/hero_posts/DefensePostData.h"
#include "battle/hero_posts/RallyPoint.h"
#include "battle/units/Hero.h"
#include "config/units/HeroConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "heroes/data/FollowHeroDecorator.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/PlayerDataExtra.h"
#include "heroes/screens/HeroIcon.h"
#include "l10n/LangMappingKeys.h"
#include "ui/dialogs/CustomDialogUI.h"

using Conf::LangMappingKeys;

DESCRIBE(HeroIconInDefensePost, HeroPostIcon) { PARTS(sprMasterIcon, sprFollowIcon); }

void HeroIconInDefensePost::Init(const OnClick& onClick, int objectID, bool unlocked) {
  HeroPostIcon::Init(onClick, objectID, unlocked);
  SetMasterFollowFlags();
}

void HeroIconInDefensePost::SetMasterFollowFlags() {
  HeroIcon::SetCustomMasterFlag(sprMasterIcon.get(), mObjectID);
  HeroIcon::SetCustomFollowFlag(sprFollowIcon.get(), mObjectID);
}

DESCRIBE(HeroDefensePostUI, QuvUIBase) {
  PARTS(heroRoot, pfbIcon);
  HANDLERS(OnCloseClick);
}

void HeroDefensePostUI::Init(Shrine* shrine, DefensePost* ft) {
  Open(true);
  mPlayerData = PlayerManager::instance()->Player;
  mHeroDict.clear();
  for (const auto& [id, unit] : shrine->heroDict()) mHeroDict[id] = unit;
  mDefensePost = ft;
  // Without a post there is no data; the icons still appear, but a click places nobody.
  mData = ft ? std::dynamic_pointer_cast<DefensePostData>(ft->BuildingData()) : nullptr;
  mShrine = shrine;
  mPreData = Conf::HeroConfManager::Instance();
  initHeroList();
}

void HeroDefensePostUI::OnCloseClick() {
  ClearHeroIcon();
  Close(false);
}

void HeroDefensePostUI::ClickHeroIcon(HeroPostIcon* heroIcon) {
  mClkHid = heroIcon->heroId();
  const auto hero = mPlayerData->GetHeroData(mClkHid);
  if (!mData || !hero) return;
  if (hero->slotIndex >= 1) {
    Ask("hf_cancelbattle_hint", {this, &HeroDefensePostUI::ComfirmSetHeroId});
  } else if (hero->MasterHero()) {
    Ask("hf_cancelfollow_hint", {this, &HeroDefensePostUI::ComfirmFollowHero});
  } else {
    ComfirmSetHeroId();
  }
}

void HeroDefensePostUI::Fire(int hid) {
  // Clears the post only if this very hero holds it; -1 stands for nobody.
  if (mData && mData->hero_id == hid) mData->SetHeroId(-1);
}

Ref<RallyPoint> HeroDefensePostUI::GetRallyPointByHeroId(int heroId) const {
  return RallyPoint::OfHero(heroId);
}

void HeroDefensePostUI::initHeroList() {
  ClearHeroIcon();
  // The template is hidden, so each copy made from it is switched on again below.
  pfbIcon->node().active(false);
  // A hero_id of 0 and missing data both become -1, so that nobody has a single form here.
  mCurObjectID = static_cast<QELObjectID>(mData && mData->hero_id != 0 ? mData->hero_id : -1);
  // Both bounds lie outside the range, so neither HID_Begin nor HID_End is tried as a hero.
  for (int id = HID_Begin + 1; id < HID_End; ++id) {
    const auto* const state = mShrine->heroStateDict().find(static_cast<QELObjectID>(id));
    if (!state) continue;
    auto* const entry = Node::instantiate(pfbIcon.get(), &heroRoot->node());
    entry->node().localScale(Vec3::one());
    entry->node().active(true);
    entry->Init({this, &HeroDefensePostUI::ClickHeroIcon}, id, true, *state);
    entry->isCurRally(id == mCurObjectID);
    heroIconList.push_back(entry);
  }
  // Laid out once, when all icons hang under the grid.
  heroRoot->layout();
}

void HeroDefensePostUI::ClearHeroIcon() {
  // The list is emptied first, and the icons go at once, because initHeroList fills the same grid
  // right after this.
  for (const Ref<HeroIconInDefensePost>& entry : std::exchange(heroIconList, {})) {
    if (entry) entry->node().destroyNow();
  }
}

void HeroDefensePostUI::Ask(const std::string& messageKey, const Action& yes) {
  CustomDialogUI::sInstance()->AskYes(LangMappingKeys::GetStringEx(messageKey), yes);
}

// He leaves every other place: the shrine, which must still know which one he had there, and the
// other posts.
void HeroDefensePostUI::ComfirmSetHeroId() {
  if (!mData) return;
  mShrine->Fire(mClkHid);
  const Ref<BuildSceneManager> home = ownCity();
  // Without a home scene the other posts are left alone, but the choice is still stored below.
  if (home) {
    for (const Ref<QELObject>& one : home->GetBuilding(BID_DefensePost)) {
      auto* const post = dynamic_cast<DefensePost*>(one.get());
      // The chosen post is skipped, so a hero who already defends it is not let go first.
      if (post && post != mDefensePost.get()) post->LetGo(mClkHid);
    }
  }
  mData->SetHeroId(mClkHid);
  mDefensePost->Dirty(true);
  if (home) home->UpdateBuildingOperate();
  OnCloseClick();
}

void HeroDefensePostUI::ComfirmFollowHero() {
  // The hero is not placed here but in OnFollowDataReceived, so the window stays up while the
  // request runs.
  mPlayerData->FollowDataAdapter()->SendRemoveFollowByFollowHid(
      mClkHid, {this, &HeroDefensePostUI::OnFollowDataReceived});
}

void HeroDefensePostUI::OnFollowDataReceived(
    const std::shared_ptr<QuvData::ServerFollowData>& /*svDt*/) {
  ComfirmSetHeroId();
}
