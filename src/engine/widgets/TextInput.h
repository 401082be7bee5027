// A line or more that the player types. Text set by code raises no event.
#pragma once

#include "engine/draw/Atlas.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"

class TextInput : public Component {
 public:
  Ref<Label> label;
  std::string defaultText;  // shown while empty; a text or the key of one
  int maxLength = 0;        // in characters; 0 has no limit
  bool oneLine = true, password = false;
  HandlerLink change, submit;  // with the text
  Event<const std::string&> changed, submitted;
  const std::string& text() const { return text_; }
  void text(std::string text);
  bool selected() const { return selected_; }  // it takes what is typed
  void selected(bool on);
  void onStart() override;
  void onFrame() override;
  void onDisable() override;
  void OnSelect(bool on);
  // As if the player typed it.
  void type(std::string_view letters);
  // A text after one more letter, or with "\b" one less; maxLength 0 has no limit.
  static std::string edited(std::string text, char32_t letter, int maxLength = 0);

 private:
  void take(char32_t letter);
  void tellChange(const std::string& before);
  float lineRoom() const;
  void scroll(const std::u32string& letters);
  void show();

  std::string text_;
  std::size_t behind_ = 0;  // letters behind the place where the player types
  std::size_t first_ = 0;   // the first letter that a long line shows
  bool selected_ = false;
  DESCRIBED(TextInput)
};

// A choice of one of several texts, which a click shows below it. A choice by code raises no event.
class PopupList : public Component {
 public:
  std::vector<std::string> items;  // texts or keys
  Ref<Label> label;
  Ref<Atlas> atlas;       // of the rows
  Ref<Font> font;         // of the rows; none takes that of the label
  std::string atlasName;  // the built-in atlas it was made with; empty when there is none
  HandlerLink change;     // with the chosen text
  Event<const std::string&> changed;
  const std::string& selection() const { return selection_; }
  void selection(const std::string& item);  // one that is not listed is none
  int index() const;                        // -1 for none
  void index(int i);
  void onStart() override;
  void onDisable() override;
  void OnClick();

 private:
  void addRow(Node& list, int i, Vec2 size);
  void choose(const std::string& item);

  std::string selection_;
  Ref<Node> list_;  // while it is open
  DESCRIBED(PopupList)
};
