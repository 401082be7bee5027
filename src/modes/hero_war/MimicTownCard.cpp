/*
 * Plays the log's commands on a town: it moves, loses health or falls. SetSide must come before
 * SetPathAndHp, which picks the bar's colour by side and sets the full health and the scale that
 * SetCommand works with. Init restores the picture of the whole town, which SetPathAndHp leaves
 * alone.
 */
#include "modes/hero_war/MimicTownCard.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Slider.h"
#include "game/QELUtility.h"
#include "modes/hero_war/MimicWarData.h"

namespace MimicWar {

DESCRIBE(MimicTownCard, Component) { PARTS(avatar, iconBox, iconAvatar, hpBar); }

static void show(Image& icon, const char* picture, const Image& box) {
  icon.picture(picture);
  QELUtility::SetSpritePerfectScale(&icon, box.size());
}

void MimicTownCard::Init() {
  hpBar->value(1);
  show(*iconAvatar, "GWarCity10", *iconBox);
}

void MimicTownCard::SetPathAndHp(Vec3 path, int hp, int avt, float uiScale) {
  avatar = avt;
  mUiScale = uiScale;
  node().localPosition(path);
  mCurHp = mTotalHp = hp;
  hpBar->value(1);
  hpBar->node().active(true);
  hpBar->foreground->color = mIsLeft ? Color{1, 1, 1, 1} : Color{1, 0, 0, 1};
}

void MimicTownCard::SetCommand(const MimicCmd& cmd) {
  if (cmd.type == "move") {
    node().localPosition(node().localPosition() + Vec3{cmd.value * mUiScale, 0, 0});
  } else if (cmd.type == "damage") {
    // With 200 health at the start, a damage of 50 leaves 150 and a bar of 0.75. A town that
    // starts with 0 divides by 1 instead.
    mCurHp -= num::toInt(cmd.value);
    hpBar->value(static_cast<float>(mCurHp) / static_cast<float>(mTotalHp == 0 ? 1 : mTotalHp));
  } else if (cmd.type == "dead") {
    show(*iconAvatar, "GWarCityB", *iconBox);
    hpBar->node().active(false);
  }
}

}  // namespace MimicWar
