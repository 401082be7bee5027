/*
 * Runs the popup as a chain of timed steps. Play sets the title, works out which stars were
 * reached and starts the chain; from then on onFrame compares the time since the step began with
 * its duration and goes on: wake up, fly in, star after star, wait, fly out. PlayNext then takes a
 * stored achievement or hides the node. Progress is computed from mStepBeginTime, so each timed
 * step has to be entered through Go; only Sleep is set directly.
 */
#include "tutorial/PopupAchievementUI.h"

#include "config/modes/AcvBaseConf.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/player/QELAchievementData.h"
#include "l10n/LangMappingKeys.h"

DESCRIBE(PopupAchievementUI, Component) {
  PARTS(m_Stars, m_Shine, m_Shine2, m_Title, m_PS, m_ShineRandomSize, m_ShineMaxAlpha,
        m_ShineInterval, m_FlyinPositionX, m_FlyDuration, m_StarEnlargeFactor, m_StarFadeDuration,
        m_WaitingDuration, m_WakeupDuration);
}

void PopupAchievementUI::onStart() {
  mStep = Step::Sleep;
  Init();
}

void PopupAchievementUI::Init() {
  for (const Ref<Image>& star : m_Stars) star->node().active(false);
}

void PopupAchievementUI::Play(const std::shared_ptr<QELAchievementData>& achievement) {
  // A stored achievement is not looked at until its turn, so its title and stars follow the values
  // it has then.
  if (mStep != Step::Sleep) {
    mStack.push_back(achievement);
    return;
  }
  const auto row = achievement->AcvConf();
  if (!row) return;
  Init();
  m_Title->text(Conf::LangMappingKeys::GetString(row->name));
  const std::vector<int>& targets = row->CompleteValue();
  // The first target not yet met gives the last star reached. With targets 10, 50, 100 and a value
  // of 60, index 2 is missed, so the result is 1 and stars 0 and 1 appear. Below 10 it is -1 and
  // no star appears; with all met it is 2.
  const auto missed =
      std::ranges::find_if(targets, [&](int target) { return achievement->CurrentValue < target; });
  mCompleteAchievementStep = int(missed - targets.begin()) - 1;
  node().active(true);
  Go(Step::Wakeup);
}

void PopupAchievementUI::Go(Step step) {
  mStep = step;
  mStepBeginTime = Clock::now();
}

// How much of a time that began with the step is over.
float PopupAchievementUI::Share(float duration) const {
  // A duration of zero or less counts as over, so its step ends at the first check and nothing is
  // divided by zero.
  return duration > 0 ? num::clamp(float(Clock::now() - mStepBeginTime) / duration, 0.f, 1.f) : 1;
}

void PopupAchievementUI::onFrame() {
  if (mStep == Step::Sleep) return;
  Shine();
  if (mStep == Step::Wakeup) {
    if (Share(m_WakeupDuration) >= 1) Go(Step::Flyin);
  } else if (mStep == Step::Flyin) {
    FlyTo(Share(m_FlyDuration));
    if (Share(m_FlyDuration) >= 1) BeginFadeStar(0);
  } else if (mStep == Step::Waiting) {
    if (Share(m_WaitingDuration) >= 1) Go(Step::Flyout);
  } else if (mStep == Step::Flyout) {
    // The same way backwards: from m_FlyinPositionX to 0.
    FlyTo(1 - Share(m_FlyDuration));
    if (Share(m_FlyDuration) >= 1) PlayNext();
  } else {
    // Turns the step into an index, for example FadeinStar1 (4) minus FadeinStar0 (3) is star 1.
    // The star steps must therefore keep consecutive values.
    const int star = int(mStep) - int(Step::FadeinStar0);
    if (FadingStar(star)) BeginFadeStar(star + 1);
  }
}

void PopupAchievementUI::FlyTo(float share) {
  const Vec3 at = node().localPosition();
  node().localPosition({m_FlyinPositionX * share, at.y, at.z});
}

void PopupAchievementUI::PlayNext() {
  // Sleep has to be set before Play is called, which would otherwise put the achievement back on
  // the stack.
  mStep = Step::Sleep;
  if (mStack.empty()) {
    node().active(false);
    return;
  }
  const auto next = mStack.back();
  mStack.pop_back();
  Play(next);
}

// Two lights take turns; each has another place whenever it is out.
void PopupAchievementUI::Shine() {
  const double wave = m_ShineInterval > 0 ? Clock::now() * 2 * num::pi / m_ShineInterval : 0;
  const float alpha = m_ShineMaxAlpha * (float(std::sin(wave)) * 0.5f + 0.5f);
  m_Shine->alpha(alpha);
  // Falls while the first light rises: with m_ShineMaxAlpha at 0.5, the first goes from 0 to 0.5
  // as this one goes from 0.25 to 0.
  m_Shine2->alpha(0.25f - alpha * 0.5f);
  Image& out = alpha <= 0.01f ? *m_Shine : *m_Shine2;
  if (out.alpha() > 0.01f) return;
  const auto size = [this] { return Random::between(m_ShineRandomSize.x, m_ShineRandomSize.y); };
  out.node().localScale({size(), size(), 1});
  out.node().localAngles({0, 0, Random::between(0.f, 360.f)});
}

void PopupAchievementUI::BeginFadeStar(int star) {
  if (star > mCompleteAchievementStep || star >= int(m_Stars.size())) return Go(Step::Waiting);
  Go(Step(int(Step::FadeinStar0) + star));
  Image& shown = *m_Stars[std::size_t(star)];
  // The scale at rest is read before the star is enlarged; FadingStar ends exactly on it, so a
  // later showing starts from the same size.
  mStarEndSize = shown.node().localScale();
  shown.alpha(0);
  shown.node().localScale(mStarEndSize * m_StarEnlargeFactor);
  shown.node().active(true);
}

bool PopupAchievementUI::FadingStar(int star) {
  const float share = Share(m_StarFadeDuration);
  Image& shown = *m_Stars[std::size_t(star)];
  shown.alpha(share);
  shown.node().localScale(mStarEndSize * num::lerp(m_StarEnlargeFactor, 1.f, share));
  if (share < 1) return false;
  if (m_PS) {
    m_PS->node().localPosition(shown.node().localPosition());
    m_PS->play();
  }
  return true;
}

DESCRIBE_ENUM(PopupAchievementUI::Step) {
  MEMBERS(Sleep, Wakeup, Flyin, FadeinStar0, FadeinStar1, FadeinStar2, Waiting, Flyout);
}
