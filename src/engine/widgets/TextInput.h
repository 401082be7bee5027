// A line or more that the player types. Text set by code raises no event.
#pragma once

#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"

class TextInput : public Component {
 public:
  Ref<Label> label;
  std::string defaultText;  // shown while empty
  int maxLength = 0;        // in characters; 0 has no limit
  bool oneLine = true, password = false;
  HandlerLink submit;  // with the text
  Event<const std::string&> changed, submitted;
  const std::string& text() const { return text_; }
  void text(std::string text);
  bool selected() const;
  void selected(bool on);
  void onStart() override;
  void onFrame() override;
  void OnClick();
  void OnSelect(bool on);

 private:
  std::string text_;
  DESCRIBED(TextInput)
};

// A choice of one of several texts.
class PopupList : public Component {
 public:
  std::vector<std::string> items;
  Ref<Label> label;
  HandlerLink change;  // with the chosen text
  Event<const std::string&> changed;
  const std::string& selection() const { return selection_; }
  void selection(const std::string& item);  // one that is not listed is none
  int index() const;
  void index(int i);
  // Turns every item into the text that is shown.
  static Delegate<std::string(const std::string&)>& textHook();
  void OnClick();

 private:
  std::string selection_;
  DESCRIBED(PopupList)
};
