/*
 * Gathers tips in a short list and prints them as one label, whose fade is a single tween shared
 * by all lines. The public variants only choose color, duration and repetition, and end in
 * InternalPushTip. Each accepted tip restarts the delay for the whole list; when the fade ends,
 * OnFinished empties the list and hides label and plate.
 */
#include "ui/dialogs/PopupTips.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Translation.h"
#include "engine/widgets/Tween.h"

DESCRIBE(PopupTips, Component) {
  PARTS(m_MaxTipCount, m_TipShowDuration, m_DefaultColor, plate);
  HANDLERS(OnFinished);
}

static std::string red(const std::string& tip) { return "[FF0000]" + Translation::shown(tip); }

// Clamps each channel and rounds it to a byte: (1, 0.5, 0) becomes 255, 128, 0 and gives
// "[FF8000]". The key is translated before the color code goes in front of it.
static std::string colored(Color color, const std::string& tip) {
  const auto byte = [](float channel) {
    return static_cast<int>(std::lround(std::clamp(channel, 0.0f, 1.0f) * 255));
  };
  return fmt::format("[{:02X}{:02X}{:02X}]{}", byte(color.r), byte(color.g), byte(color.b),
                     Translation::shown(tip));
}

void PopupTips::PushTip(const std::string& tip) { PushTip(tip, m_TipShowDuration); }

void PopupTips::PushTip(const std::string& tip, float dur) { InternalPushTip(tip, false, dur); }

void PopupTips::PushTip(const std::string& tip, Color color) {
  PushTip(tip, color, m_TipShowDuration);
}

void PopupTips::PushTip(const std::string& tip, Color color, float dur) {
  PushTip(colored(color, tip), dur);
}

void PopupTips::PushTipDefault(const std::string& tip) { PushTip(red(tip)); }

void PopupTips::PushTipDefault(const std::string& tip, float dur) { PushTip(red(tip), dur); }

void PopupTips::PushTipAlone(const std::string& tip) { PushTipAlone(tip, m_TipShowDuration); }

void PopupTips::PushTipAlone(const std::string& tip, float dur) { InternalPushTip(tip, true, dur); }

void PopupTips::PushTipAlone(const std::string& tip, Color color) {
  PushTipAlone(tip, color, m_TipShowDuration);
}

void PopupTips::PushTipAlone(const std::string& tip, Color color, float dur) {
  PushTipAlone(colored(color, tip), dur);
}

void PopupTips::PushTipDefaultAlone(const std::string& tip) { PushTipAlone(red(tip)); }

void PopupTips::PushTipDefaultAlone(const std::string& tip, float dur) {
  PushTipAlone(red(tip), dur);
}

void PopupTips::InternalPushTip(const std::string& tip, bool alone, float duration) {
  node().active(true);  // the first tip wakes it
  const bool fullyShown = mLabel->alpha() == m_DefaultColor.a;
  // Stored tips include their color code, so the same words in another color count as a different
  // tip. Once the fade has changed the alpha, a repeat is accepted again.
  if (alone && fullyShown && std::find(mTips.begin(), mTips.end(), tip) != mTips.end()) return;
  mTips.push_back(tip);
  // One removal is enough, since each call adds one tip: with a maximum of 3, the fourth drops the
  // first.
  if (static_cast<int>(mTips.size()) > m_MaxTipCount) mTips.erase(mTips.begin());
  std::string lines;  // each ends its own color
  for (const std::string& one : mTips) {
    lines += (lines.empty() ? "" : "\n") + Translation::shown(one) + "[-]";
  }
  mLabel->text(lines);
  if (plate) {
    plate->node().active(true);
    plate->size(mLabel->printedSize() + Vec2{40, 16});
  }
  // The newest duration holds for the older lines too: a tip of 5 seconds after one of 2 keeps
  // both for 5 more.
  mTweenColor->delay = duration;
  mTweenColor->reset();
  mTweenColor->enabled(true);
  // Brings the text back to full strength if it was already fading; the test for repeated tips
  // compares with this alpha.
  mLabel->color = m_DefaultColor;
}

void PopupTips::OnFinished(Tween* /*tween*/) {
  mTweenColor->enabled(false);
  mLabel->node().active(false);
  if (plate) plate->node().active(false);
  mTips.clear();
}

// The plate fades with them.
void PopupTips::onLateFrame() {
  // The plate stays fainter than the text: at a label alpha of 0.5 it has 0.4.
  if (plate) plate->alpha(0.8f * mLabel->alpha());
}

// InternalPushTip activates the node before it touches the label, because label and tween are
// first fetched here.
void PopupTips::onWake() {
  mLabel = node().getOrAdd<Label>();
  mTweenColor = node().getOrAdd<TweenColor>();
  mTweenColor->enabled(false);
  mTweenColor->finished = {this, &PopupTips::OnFinished};
}
