// A label that translates its text and can shrink to fit an area or its lines. One that does not
// translate tells its node when the language changes, so that a component beside it can fill it
// anew.
#pragma once

#include "engine/widgets/Label.h"

class UILabelEx : public Label {
 public:
  bool m_Localized = false;       // its text is a key
  bool m_CheckLimitArea = false;  // shrinks; with a limit of lines until all is inside them
  Vec2 m_LimitArea;               // in units of the parent; 0 has no limit
  float m_DefaultSize = 0;        // the largest letters that it may have

  const std::string& localizationId() const { return mLocalizationId; }
  void localizationId(const std::string& key);  // and shows it
  void UpdateLanguage();
  bool Localize();  // false when the key has no text
  void FitLines();  // at once; for who has changed the width or the number of lines

  void onEnable() override;
  void onLateFrame() override;  // keeps it inside the area

 protected:
  void onTextChanged() override;

 private:
  std::string mLocalizationId;
  std::string mLanguage;  // of the text it shows
  DESCRIBED(UILabelEx)
};
