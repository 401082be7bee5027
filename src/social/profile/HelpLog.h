// Help and advice, as two lists of texts.
#pragma once

#include "engine/object/Component.h"
#include "ui/windows/QuvUIBase.h"

class Display;
class Label;
class UICheckboxEx;

enum class HelpLog_HelpEnum : int { Desc = 0, Strategy = 1 };

class HelpCardUI : public Component {
 public:
  Ref<Label> txtTitle, txtMessage;
  Ref<Node> backGround;
  // 0 until InitHelp() has measured the text; includes the margin.
  float Height = 0;

  void InitHelp(const std::string& title, const std::string& help);
  DESCRIBED(HelpCardUI)
};

class HelpLog : public QuvUIBase {
 public:
  using HelpEnum = HelpLog_HelpEnum;

  // The highest key number of each list. Titles and texts share it, so a new entry needs both
  // keys, numbered without a gap.
  static constexpr int cHelpTexts = 9, cStrategyTexts = 17;

  Ref<HelpCardUI> pfbCard;
  Ref<Node> HelpParent;
  // Their shared handler compares the sender with these two to tell which list is wanted.
  Ref<UICheckboxEx> ckHelp, ckStrategy;

  void Display(HelpEnum type);
  void DisplayHelp();
  void DisplayStrategy();
  void setDisplay(Node* root, const std::vector<std::string>& titles,
                  const std::vector<std::string>& infos);
  void clearDisplay();
  void attachEvents();
  void detachEvents();
  void onSwitchStateChanged(UICheckboxEx* checkbox);
  void OnClickClose();

 private:
  // The cards on show, from top to bottom; clearDisplay() destroys them before another list is
  // built.
  std::vector<Ref<HelpCardUI>> goList;
  DESCRIBED(HelpLog)
};
