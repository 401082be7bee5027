/*
 * Shows the text of a key in the present language and adjusts the size of the letters. Lines are
 * fitted when the text changes, the area in each late frame.
 */
#include "ui/texts_and_pictures/UILabelEx.h"

#include "engine/object/Node.h"
#include "engine/widgets/TextLayout.h"
#include "l10n/LangMappingKeys.h"
#include "strings/L.h"

DESCRIBE(UILabelEx, Label) {
  PARTS(m_Localized, m_CheckLimitArea, m_LimitArea, m_DefaultSize);
  PROPERTIES(localizationId);
  CLASS_MARK(StepOrder{StepOrder::layout});
}

void UILabelEx::localizationId(const std::string& key) {
  mLocalizationId = key;
  Localize();
}

void UILabelEx::UpdateLanguage() {
  if (m_Localized) {
    Localize();
  } else {
    node().send("OnUpdateLanguage", Value::from(*this));
  }
}

bool UILabelEx::Localize() {
  if (Conf::LangMappingKeys::GetString(mLocalizationId).empty()) return false;
  key(mLocalizationId);
  return true;
}

void UILabelEx::FitLines() {
  letterSize(m_DefaultSize);
  if (lineLimit <= 0) return;
  // The limit is set aside so that the loop measures the text without it, and onTextChanged does
  // nothing meanwhile.
  const int lines = std::exchange(lineLimit, 0);
  const float room = static_cast<float>(lines) * TextLayout::lineStep;  // in letter heights
  while (relativeSize().y > room && letterSize() > 1) letterSize(letterSize() - 0.5f);
  lineLimit = lines;
}

void UILabelEx::onTextChanged() {
  if (m_CheckLimitArea && lineLimit > 0) FitLines();
}

void UILabelEx::onEnable() {
  const std::string language = QUVLocalization::L::Language();
  if (!m_Localized || language == mLanguage) return;
  // The text serves as the key only this once: after Localize the label shows a translation.
  if (mLocalizationId.empty()) mLocalizationId = text();
  // The language is noted only on success, so a key without a text is tried again when the label
  // is next enabled.
  if (Localize()) mLanguage = language;
}

void UILabelEx::onLateFrame() {
  const Vec2 letters = size(), printed = printedSize();
  if (!m_CheckLimitArea || printed.x <= 0 || printed.y <= 0) return;
  // An area 100 wide and a text printed 200 wide give 0.5, so letters of 30 become 15. A factor
  // above 1 lets them grow again, up to m_DefaultSize.
  float factor = m_LimitArea.x > 0 ? m_LimitArea.x / printed.x : 1;
  if (m_LimitArea.y > 0) factor = std::min(m_LimitArea.y / printed.y, factor);
  if (factor == 1) return;
  size({std::min(letters.x * factor, m_DefaultSize), std::min(letters.y * factor, m_DefaultSize)});
}
