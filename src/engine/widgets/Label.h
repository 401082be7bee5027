// A text. "[RRGGBB]" opens a colour and "[-]" goes back to the one before, "[url]...[/url]" is a
// link; a line break or the two characters "\n" start a line.
#pragma once

#include "engine/draw/Font.h"
#include "engine/widgets/Widget.h"

struct TextLayout;

class Label : public Widget {
 public:
  Ref<Font> font;       // none shows the standard font
  bool markup = true;   // off for texts of other players
  float lineWidth = 0;  // wraps at it, in UI units; 0 does not wrap
  int lineLimit = 0;    // cuts the rest; 0 has no limit
  Color outline{0, 0, 0, 0};
  int caret = -1;  // a mark before this letter, where the player types; none below 0

  const std::string& text() const;
  void text(std::string text);  // cheap when it does not change
  // Shows the text of a key in whatever language the game has, until it gets another text.
  void key(std::string textOrKey);
  // The letter size is the node's scale.
  float letterSize() const;
  void letterSize(float size);
  // Printed size in letter heights, right in the same call that set the text.
  Vec2 relativeSize() const override;
  Vec2 printedSize() const;  // in UI units
  // The link under a point in the world, or at a character of the text; empty when there is none.
  std::string linkAt(Vec3 world) const;
  std::string linkAt(int character) const;
  static std::string withoutMarkup(std::string_view text);

  void draw(Canvas& canvas, const Camera& camera) override;

 protected:
  virtual void onTextChanged() {}
  const TextLayout& layout() const;
  // Where the baselines of the lines begin, by the pivot; in letter heights.
  std::vector<Vec2> lineStarts() const;
  Vec2 caretPlace() const;

 private:
  mutable std::string shownText_;
  std::string textKey_;
  mutable int edition_ = 0;  // of the texts when the key was read
  // The last layout and what it was made of: fields may have been set without a call.
  struct Layout;
  mutable std::shared_ptr<const Layout> layout_;
  DESCRIBED(Label)
};
