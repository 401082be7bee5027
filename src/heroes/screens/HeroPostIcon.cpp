/*
 * Shows one hero as a choice for guard duty and hands a press to the delegate given at Init. The
 * two longer Init overloads run the virtual one first, then add the level and state or hide the
 * portrait. Two flags, each tied to a marker node, tell the owner whether the hero is on guard and
 * whether it is at the current place.
 */
#include "heroes/screens/HeroPostIcon.h"

#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "heroes/data/HeroData.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(HeroPostIcon, Component) {
  PARTS(icon, bgLock, bgUnlock, level, lblLevel, lblName, hasDefencedObj, curRallyEffectObj);
  HANDLERS(Press);
}

void HeroPostIcon::Init(const OnClick& onClick, int objectID, bool unlocked) {
  mOnClick = onClick;
  mObjectID = static_cast<QELObjectID>(objectID);
  mUnlocked = unlocked;
  // Both marks start off; whoever owns the icon sets them after Init, since a later Init clears
  // them again.
  hasDefenced(false);
  isCurRally(false);
  icon->picture(text::replace(enumText(mObjectID), "HID_", "") + "F");
  icon->grey = unlocked ? 0 : 1;
  lblName->text(QuvUIUtility::GetHeroName(objectID));
  bgLock->active(!unlocked);
  bgUnlock->active(unlocked);
  level->active(unlocked);
  if (unlocked) return;
  // Only a locked icon needs the level, which Press puts in its tip.
  const auto row = Conf::HeroConfManager::Instance()->GetConf(mObjectID);
  if (row) mShrineLevel = row->shrineLevel;
}

void HeroPostIcon::Init(const OnClick& onClick, int objectID, bool unlocked,
                        const std::shared_ptr<HeroState>& state) {
  Init(onClick, objectID, unlocked);
  const auto hero = player().GetHeroData(objectID);
  // Without a record the label keeps its former text.
  if (hero) lblLevel->text(std::to_string(hero->level));
  mState = state;
}

void HeroPostIcon::Init(const OnClick& onClick, int objectID, bool unlocked, bool isExist) {
  Init(onClick, objectID, unlocked);
  icon->node().active(isExist);
  if (auto* const touch = get<BoxCollider>()) touch->enabled(isExist);
}

void HeroPostIcon::Press() {
  if (mUnlocked) return mOnClick(this);
  showTip(text::format(Conf::LangMappingKeys::HM_LEVELLIMIT(), {mShrineLevel}));
}

void HeroPostIcon::hasDefenced(bool defenced) {
  mHasDefenced = defenced;
  hasDefencedObj->active(defenced);
}

void HeroPostIcon::isCurRally(bool current) {
  mIsCurRally = current;
  curRallyEffectObj->active(current);
}
