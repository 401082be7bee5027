/*
 * Takes its colours from the global message settings once, then at each step rewrites the label's
 * text with a colour code before each letter and shifts the colours by one.
 */
#include "ui/texts_and_pictures/UIColorfulEffect.h"

#include "engine/time/Clock.h"
#include "engine/widgets/Label.h"
#include "social/broadcast/GlobalMessageAsset.h"

DESCRIBE(UIColorfulEffect, Component) { PARTS(flashTime, mLabel); }

void UIColorfulEffect::onStart() {
  const GlobalMessageAsset* const settings = GlobalMessageHelper::Instance()->GlobalMessageDefs();
  // Without settings the list stays empty, and onFrame leaves the label as it is.
  if (!settings) return;
  for (const Color color : settings->predefinedColors) mCurColors.push_back(color.hex());
}

void UIColorfulEffect::onFrame() {
  mUsedTime += Clock::frameTime();
  if (mUsedTime < flashTime || mCurColors.empty()) return;
  mUsedTime = 0;
  mLabel->text(Recolored(mLabel->text()));
  // The last colour moves to the front, so colours A, B, C start the next step as C, A, B and seem
  // to run forward.
  std::ranges::rotate(mCurColors, mCurColors.end() - 1);
}

// Without the colours of the last time, each letter gets the next one; blanks take none.
std::string UIColorfulEffect::Recolored(const std::string& text) const {
  std::string colored;
  std::size_t next = 0;
  for (const char32_t letter : text::characters(Label::withoutMarkup(text))) {
    const std::string shown = text::fromCharacters({&letter, 1});
    if (letter == ' ') {
      colored += shown;
    } else {
      colored += fmt::format("[{}]{}", mCurColors[next++ % mCurColors.size()], shown);
    }
  }
  return colored;
}

DESCRIBE(UIColorfulLabel, UIColorfulEffect) {}
