/*
 * Draws one hero of the mimic war and acts out the commands given to it. SetSide comes first,
 * because SetPathAndHp reads the side to mirror the picture and colour the bar. After that
 * SetCommand moves the card, lowers its health or starts one of two effects, which hide themselves
 * when they end.
 */
#include "modes/hero_war/MimicAvatarCard.h"

#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Slider.h"
#include "engine/widgets/Tween.h"
#include "game/QELUtility.h"
#include "modes/hero_war/MimicWarData.h"

namespace MimicWar {

static constexpr Color green{0, 1, 0, 1}, red{1, 0, 0, 1}, white{1, 1, 1, 1};

DESCRIBE(MimicAvatarCard, Component) {
  PARTS(avatar, iconBox, iconAvatar, hpBar, hintTween, atkCfx);
}

void MimicAvatarCard::SetSide(bool isLeft, int cnt) {
  mIsLeft = isLeft;
  const std::pair<const char*, int> depths[] = {
      {"IconBox", 0}, {"iconAvatar", 1}, {"hpBar/Background", 1}, {"hpBar/Foreground", 2}};
  // Each card gets its own range of depths so that its parts stay in order: a cnt of 3 puts the
  // box at 6, the picture and the bar's background at 7 and the bar's foreground at 8.
  for (const auto& [name, depth] : depths) {
    if (Image* const image = node().find<Image>(name)) image->depth = 2 * cnt + depth;
  }
}

void MimicAvatarCard::SetPathAndHp(Vec3 path, int hp, int avt, float uiScale) {
  avatar = avt;
  mUiScale = uiScale;
  const auto row = Conf::HeroConfManager::Instance()->GetConf(static_cast<QELObjectID>(avt));
  if (row) {
    iconAvatar->picture(row->name);
    QELUtility::SetSpritePerfectScale(iconAvatar.get(), iconBox->size());
    Vec3 scale = iconAvatar->node().localScale();
    // The absolute value makes this repeatable: a card set up twice on the left stays mirrored and
    // does not flip back. It follows the fitting to the box, so that the fitted scale is the one
    // mirrored.
    scale.x = std::abs(scale.x) * (mIsLeft ? -1.0f : 1.0f);
    iconAvatar->node().localScale(scale);
  }
  node().localPosition(path);
  // The starting health is also the full health, against which later damage is measured.
  mCurHp = mTotalHp = hp;
  hpBar->value(1);
  hpBar->foreground->color = mIsLeft ? white : red;
  InitEffects();
}

void MimicAvatarCard::SetCommand(const MimicCmd& cmd) {
  const EnumType::Member* const action = enumOf<ActionSk>().member(cmd.type);
  // A command of an unknown type is ignored.
  if (!action) return;
  const std::string number = Value(cmd.value).text();
  switch (static_cast<ActionSk>(action->value)) {
    case ActionSk::move:
      // Moves are relative and scaled to the screen: a value of 10 at a scale of 0.5 shifts the
      // card by 5, a negative value to the left.
      node().localPosition(node().localPosition() + Vec3{cmd.value * mUiScale, 0, 0});
      break;
    case ActionSk::attack:
      if (cmd.value > 0) StartHintEffect(number, green);
      break;
    case ActionSk::damage:
      // A hit of 50 on 200 leaves 150 and sets the bar to 0.75. A full health of 0 is replaced by
      // 1 to avoid dividing by zero. Running out of health does not hide the card; only the dead
      // command does.
      mCurHp -= num::toInt(cmd.value);
      hpBar->value(static_cast<float>(mCurHp) / static_cast<float>(mTotalHp == 0 ? 1 : mTotalHp));
      if (cmd.value > 0) StartHintEffect("-" + number, red);
      break;
    case ActionSk::critical:
      StartHintEffect(cmd.Name(), green);
      StartAtkEffect();
      break;
    case ActionSk::dodge:
      StartHintEffect(cmd.Name(), green);
      break;
    case ActionSk::dead:
      node().active(false);
      break;
    // skill and result are known types, but they change nothing on the card.
    default:
      break;
  }
}

static void stop(Tween& effect) {
  effect.reset();
  effect.enabled(false);
  effect.node().active(false);
}

static bool isPlaying(const Tween& effect) { return effect.node().active() && effect.enabled(); }

static void play(Tween& effect) {
  effect.node().active(true);
  // Set before the start, so that the effect is stopped and hidden at its end and isPlaying lets
  // the next one through.
  effect.finished = {&effect, [](Tween* ended) { stop(*ended); }};
  effect.forward();
}

void MimicAvatarCard::InitEffects() {
  if (hintTween) stop(*hintTween);
  if (atkCfx) stop(*atkCfx);
}

// A hint that arrives while another is playing is dropped, not queued. If damage follows a
// critical hit at once, the health still falls but its number does not appear.
void MimicAvatarCard::StartHintEffect(const std::string& hint, Color clr) {
  if (!hintTween || isPlaying(*hintTween)) return;
  // The label is looked up at the first hint and kept for later ones.
  if (!mTxtHint) mTxtHint = hintTween->node().firstBelow<Label>(true);
  if (mTxtHint) {
    mTxtHint->text(hint);
    mTxtHint->color = clr;
    mTxtHint->node().localPosition({mIsLeft ? -18.0f : 18.0f, 0, 0});  // clear of the enemy's
  }
  play(*hintTween);
}

void MimicAvatarCard::StartAtkEffect() {
  if (atkCfx && !isPlaying(*atkCfx)) play(*atkCfx);
}

// SetCommand looks up the type of a command among these members.
DESCRIBE_ENUM(MimicAvatarCard::ActionSk) {
  MEMBERS(move, attack, skill, damage, critical, dodge, dead, result);
}

}  // namespace MimicWar
