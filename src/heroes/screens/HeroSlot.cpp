/*
 * Shows one place of the shrine and turns its buttons into calls on the hero screen. One Init
 * draws a locked place, the other an open one with or without a hero and keeps the screen and the
 * hero's id, which the button handlers work with. ShowHero sets the basic view, and ShowDefence
 * then picks one of the two rally point buttons.
 */
#include "heroes/screens/HeroSlot.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "heroes/data/FollowHeroDecorator.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/PlayerDataExtra.h"
#include "heroes/screens/HeroUI.h"
#include "l10n/LangMappingKeys.h"
#include "ui/dialogs/CustomDialogUI.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(HeroSlot, Component) {
  PARTS(color, bg, icon, achievLbl, achievIcon, fireBtn, defenceRoot, cancelDefenceRoot);
  HANDLERS(Fire, Defence, CancelDefence);
}

void HeroSlot::Init(int require) {
  bg->color = color;
  achievLbl->text(
      text::format(LangMappingKeys::IBI_NeedTownLevelUnlock(), {std::to_string(require)}));
  achievLbl->node().active(true);
  achievIcon->node().active(false);
  ShowHero(false);
}

void HeroSlot::Init(HeroUI* heroUI, int id, const std::shared_ptr<HeroState>& state) {
  mHeroUI = heroUI;
  mObjectID = QELObjectID(id);
  bg->color = Color::white();
  achievLbl->node().active(false);
  achievIcon->node().active(false);
  ShowHero(id != -1);
  // An id of -1 is an open place without a hero; ShowHero has already hidden the icon and the
  // buttons.
  if (id == -1) return;
  // The sprite is named after the enum value, so HID_Athena gives "AthenaF".
  const std::string portrait = text::replace(enumText(mObjectID), "HID_", "") + "F";
  QuvUIUtility::AutoSetAtlasBySprite(icon, portrait);
  icon->picture(portrait);
  icon->naturalSize();
  QELUtility::SetSpritePerfectScale(icon, bg->size());
  // Without hero data both rally point buttons stay hidden; a defencePos of -1 means that he has
  // no post.
  if (const auto hero = player().heroDict.get(mObjectID)) {
    ShowDefence(hero->defencePos != -1);
  }
  if (state) icon->grey = state->isHealth() ? 0 : 1;
}

void HeroSlot::Fire() {
  const auto extra = player().FollowDataAdapter()->PlayerExtra();
  // Only a hero with follow data under the Master key needs the player's consent; the others go at
  // once.
  if (!extra || !extra->GetFollowData(QuvData::EmFollowKey::Master, mObjectID)) {
    return SendAway();
  }
  CustomDialogUI::sInstance()->AskYes(LangMappingKeys::GetString("hf_firebattleorfollow_hint"),
                                      {this, &HeroSlot::SendAway});
}

void HeroSlot::Defence() {
  if (!canBuildHere()) return;
  ShowDefence(true);  // the screen closes
  mHeroUI->Defence(mObjectID);
}

void HeroSlot::CancelDefence() {
  mHeroUI->CancelDefence(mObjectID);
  ShowDefence(false);
}

void HeroSlot::SendAway() {
  if (!mHeroUI) return;
  mHeroUI->Fire(mObjectID);
  mObjectID = ID_None;
  ShowHero(false);
}

void HeroSlot::ShowHero(bool shown) {
  icon->node().active(shown);
  fireBtn->active(shown);
  defenceRoot->active(false);
  cancelDefenceRoot->active(false);
}

// Must come after ShowHero, which hides both buttons.
void HeroSlot::ShowDefence(bool defends) {
  defenceRoot->active(!defends);
  cancelDefenceRoot->active(defends);
}
