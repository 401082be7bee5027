/*
 * Shows hit points above a unit or building, with an alliance badge for enemies and a level for
 * some pets. Init stores the target and sets up the ui; UpdateHP moves the slider and notes the
 * time; onFrame hides the bar once that time is too long ago. Slider, badge and label are looked
 * up once and kept until Clear. The label txtLv serves both the pet level and the developer
 * figures.
 */
#include "ui/above_objects/HealthBar.h"

#include "alliance/guild/GuildInfoData.h"
#include "battle/units/AttackComponent.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Widgets.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "pets/collection/PetItem.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "ui/above_objects/ObjectUI.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(HealthBar::BarConf) { FIELDS(show_diff_hp_colors); }

DESCRIBE(HealthBar, QELObjectUI) {}

void HealthBar::Init(QELObject* tgt, float yOffset, float totalHP, bool isFriend, bool isBuilding) {
  // Set before FindSlider, which chooses width and colour by these two.
  mIsFriend = isFriend;
  mIsBuilding = isBuilding;
  if (!mObjectUI) InitObjectUI(ObjectUIType::HealthBar);
  mYOffset = yOffset;
  mTotalHP = totalHP;
  mTgt = tgt;
  if (mObjectUI) {
    FindSlider();
    if (!mIsFriend) ShowBadge();
  }
  if (tgt) tgt->AdjustHpOffset();
  if (mObjectUI) ShowPetLevel();
}

void HealthBar::FindSlider() {
  // Size and colour are thus set once for each ui, not at every update.
  if (mSlider) return;
  mSlider = mObjectUI->ui->get<Slider>();
  const float middle = mIsBuilding ? 64 : 25;  // between round ends; units stand close together
  for (const char* const part : {"Bar/Back", "Bar/foreground"}) {
    Image* const pill = mObjectUI->ui->find<Image>(part);
    // The round ends together are as wide as the bar is high: at height 12 a building's bar is 76
    // wide, a unit's 37.
    if (pill) pill->size({middle + pill->size().y, pill->size().y});
  }
  if (!mSlider || !mSlider->foreground) return;
  const bool differ = sBarCnf()->show_diff_hp_colors > 0 || QuvUIUtility::ShowEnemyBarColor();
  // When colours differ, enemy units and the buildings of both sides get EnemyColor, and friendly
  // units stay green. Otherwise everything is green.
  const bool marked = differ && (mIsBuilding || !mIsFriend);
  mSlider->foreground->color = marked ? EnemyColor : Color(0, 1, 0);
}

void HealthBar::ShowBadge() {
  if (!mEmpireBadge) {
    mBadgeRoot = mObjectUI->ui->find("IconRoot");
    if (mBadgeRoot) {
      mBadgeRoot->active(true);
      mEmpireBadge = mBadgeRoot->find<Image>("Icon");
    }
  }
  if (mEmpireBadge) {
    const auto alliance = PlayerManager::instance()->Opponent->GuildInfo;
    // An opponent without a guild has the badge switched off, though mEmpireBadge stays set.
    // Banner 7 uses the picture ES7.
    mEmpireBadge->node().active(alliance->HasGuild);
    mEmpireBadge->picture("ES" + std::to_string(alliance->BannerId));
  }
  mActiveNextFrame = true;
}

void HealthBar::ShowPetLevel() {
  if (!txtLv) txtLv = mObjectUI->ui->find<Label>("txtLv");
  if (!txtLv) return;
  // Hidden first, so that a target that is no pet, or a pet without a level to show, leaves no
  // label behind.
  txtLv->node().active(false);
  const auto* const pet = dynamic_cast<const QelPet::UIQelPet*>(mTgt.get());
  if (!pet || !pet->Data() || !pet->Data()->ShowPetLevel()) return;
  const QelPet::PetData& data = *pet->Data();
  txtLv->text("Lv." + std::to_string(data.IsBoss() ? data.bossShowLevel : data.item->pet_level));
  txtLv->node().active(true);
}

void HealthBar::UpdateHP(int curHP) { UpdateHP(curHP, static_cast<int>(mTotalHP)); }

void HealthBar::UpdateHP(int curHp, int totalHp) {
  mActiveNextFrame = true;
  lastUpdateHPTime = Clock::now();
  if (!mObjectUI) return;
  FindSlider();
  // Divided as floats: 30 of 120 gives 0.25, where whole numbers would give 0. A total of 0 shows
  // an empty bar instead of dividing by it.
  if (mSlider) mSlider->value(totalHp > 0 ? float(curHp) / float(totalHp) : 0);
  if (QuvUIUtility::sShowHpAndAtk()) ShowFigures(curHp, totalHp);
}

// For developers: hit points, and what one blow takes.
void HealthBar::ShowFigures(int curHp, int totalHp) {
  if (!txtLv) return;
  const auto* const attack = mTgt ? mTgt->get<AttackComponent>() : nullptr;
  txtLv->text(fmt::format("{}/{} {}", curHp, totalHp, attack ? attack->damage() : 0));
  txtLv->node().active(true);
}

void HealthBar::onFrame() {
  QELObjectUI::onFrame();
  // A set mOnceShowTime replaces SHOW_TIME for one showing and is reset when the bar hides. A bar
  // with a badge does not time out, as the next line returns for it.
  const float shown = mOnceShowTime > 0.001f ? mOnceShowTime : SHOW_TIME;
  if (Clock::now() - lastUpdateHPTime <= shown || !mObjectUI || mEmpireBadge || !active()) return;
  mOnceShowTime = 0;
  Hide();
}

void HealthBar::Clear() {
  QELObjectUI::Clear();
  mSlider = nullptr;
  if (mBadgeRoot) mBadgeRoot->active(false);
  mEmpireBadge = nullptr;
  if (!txtLv) return;
  txtLv->node().active(false);
  // Emptied before the reference is dropped, so that no old level or figures remain on the ui.
  txtLv->text("");
  txtLv = nullptr;
}

// Loads the settings once and keeps them. If there are none, a default BarConf takes their place,
// so the result is not null and FindSlider can read it without a test.
HealthBar::BarConf* HealthBar::sBarCnf() {
  static Static<std::shared_ptr<BarConf>> conf;
  if (!*conf) *conf = Conf::GameSettingsConfManager::Instance()->GetConfig<BarConf>();
  if (!*conf) *conf = std::make_shared<BarConf>();
  return conf->get();
}
