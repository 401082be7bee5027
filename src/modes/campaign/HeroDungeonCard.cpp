/*
 * Draws the card of one hero's dungeon, in colour if the player owns him and grey if not. Both
 * SetCardData overloads store the stage and the state first and then call UpdateCardUI, which
 * reads nothing but those fields.
 */
#include "modes/campaign/HeroDungeonCard.h"

#include "config/modes/DungeonConfManager.h"
#include "config/modes/StageConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "heroes/data/HeroData.h"
#include "ui/windows/QuvUIUtility.h"

namespace QuvUI {

DESCRIBE(HeroDungeonCard, Component) { PARTS(lockRoot, clipBox, heroIcon, heroName); }

static std::shared_ptr<Conf::StageConf> dungeonOf(int hero) {
  return Conf::DungeonConfManager::Instance()->GetConf(hero,
                                                       static_cast<int>(Conf::DungeonSK::Single));
}

void HeroDungeonCard::SetCardData(const std::shared_ptr<HeroData>& h) {
  mData = h;
  mCfg = dungeonOf(h->objectID);
  mState = HeroSK::Available;
  UpdateCardUI();
}

void HeroDungeonCard::SetCardData(QELObjectID hid) {
  // Drops the hero of an earlier call, since cards are filled again and again.
  mData = nullptr;
  mCfg = dungeonOf(hid);
  mState = HeroSK::Unavailable;
  UpdateCardUI();
}

void HeroDungeonCard::UpdateCardUI() {
  heroIcon->picture(mCfg ? mCfg->hero_icon : "");
  // The name comes from the stage, so without a stage the label keeps its former text.
  if (heroName && mCfg) heroName->text(QuvUIUtility::GetHeroName(mCfg->unlock_hero));
  // Sizing follows the change of picture, because it depends on the picture now shown.
  if (clipBox) {
    QELUtility::SetSpritePerfectScale(heroIcon.get(), clipBox->size());
  } else {
    heroIcon->naturalSize();
  }
  if (lockRoot) lockRoot->active(false);
  QuvUIUtility::SetGray(&node(), IsAvailable() ? 0 : 1, true);
}

DESCRIBE_ENUM(HeroDungeonCard::HeroSK) { MEMBERS(None, Unavailable, Available, Done); }

}  // namespace QuvUI
