/*
 * Lays out a text, draws it with outlines and a caret, and finds links and the place for typing in
 * it. Sizes, links and drawing go through layout(), which asks text() first and builds the lines
 * anew when something they were made of has changed. Both work on mutable caches in const methods,
 * so a new language or a field that was set takes effect at the next question. Places within the
 * label are in letter heights; size() turns them into UI units.
 */
#include "engine/widgets/Label.h"

#include "engine/input/Input.h"
#include "engine/object/Node.h"
#include "engine/widgets/Brush.h"
#include "engine/widgets/TextLayout.h"
#include "engine/widgets/Translation.h"

DESCRIBE(Label, Widget) {
  FIELDS(font, markup, lineWidth, lineLimit, outline);
  PARTS(shownText_, textKey_);
  PROPERTIES(text, letterSize);
}

struct Label::Layout {
  std::string text;
  Ref<Font> font, replacement;
  TextLayout::Rules rules;
  TextLayout lines;
};

namespace {
const Font* fontOf(const Label& label) { return label.font ? label.font : Font::standard(); }

// In letter heights. Pure colors have a thin one, else small letters run together.
constexpr float outlineWidth = 0.08f, thinOutline = 0.05f;

// Texts and tables name pure colors for any ground: an outline of the opposite brightness keeps
// them apart from it.
std::optional<Color> outlineOf(Color letter) {
  const auto [least, most] = std::minmax({letter.r, letter.g, letter.b});
  // Pure means one channel near 0 and another near full; white, greys and muted colors get no
  // outline here.
  if (least > 0.1f || most < 0.9f) return std::nullopt;
  // Squares bring the channels near to linear light before they are weighted. Red gets 0.21 and so
  // the light outline, yellow 0.93 and the dark one.
  const float light =
      0.21f * letter.r * letter.r + 0.72f * letter.g * letter.g + 0.07f * letter.b * letter.b;
  return Color::fromHex(light > 0.4f ? "2B2018" : "FFF6DE");
}

}  // namespace

const std::string& Label::text() const {
  if (!textKey_.empty() && edition_ != Translation::edition()) {
    // Noted before the search, so a text that the language lacks is not looked for again at each
    // call. This path does not call onTextChanged().
    edition_ = Translation::edition();
    // A language may lack the text: the former one stays.
    if (std::string text = Translation::textOf(textKey_); !text.empty())
      shownText_ = std::move(text);
  }
  return shownText_;
}

void Label::key(std::string textOrKey) {
  text(Translation::shown(textOrKey));
  // Has to follow the call above, which clears the key.
  textKey_ = std::move(textOrKey);
  edition_ = Translation::edition();
}

void Label::text(std::string text) {
  // Happens even when the text stays the same: from here on it no longer follows the language.
  textKey_.clear();
  if (shownText_ == text) return;
  shownText_ = std::move(text);
  onTextChanged();
}

float Label::letterSize() const { return size().y; }
void Label::letterSize(float letters) { size({letters, letters}); }

const TextLayout& Label::layout() const {
  const std::string& shown = text();
  const Ref<Font> used = font ? font : Font::standard();
  const float across = size().x;
  // The width goes from UI units to letter heights: 190 at letters of 19 wraps at 10. A label
  // without width does not wrap.
  const TextLayout::Rules rules{markup, across > 0 ? lineWidth / across : 0, lineLimit};
  // The replacement is compared too, since a font may get another one while the label keeps the
  // font. A reference returned earlier ends when layout_ is replaced.
  const bool current = layout_ && layout_->text == shown && layout_->rules == rules &&
                       layout_->font == used && layout_->replacement == used->replacement;
  if (!current) {
    layout_ = std::make_shared<const Layout>(
        Layout{shown, used, used->replacement, rules, TextLayout(shown, *used, rules)});
  }
  return layout_->lines;
}

Vec2 Label::relativeSize() const { return layout().size(); }

Vec2 Label::printedSize() const {
  const Vec2 letters = size(), relative = relativeSize();
  return {relative.x * letters.x, relative.y * letters.y};
}

std::vector<Vec2> Label::lineStarts() const {
  const Rect rect = localRect();
  // The first baseline lies one ascent below the upper edge, the others a line step apart.
  float y = rect.top() - fontOf(*this)->ascent();
  std::vector<Vec2> starts;
  for (const float width : layout().lines) {
    starts.push_back({rect.x - (rect.width - width) * pivotOffset().x, y});
    y -= TextLayout::lineStep;
  }
  return starts;
}

std::string Label::linkAt(Vec3 world) const {
  const Vec2 point = node().toLocal(world).xy();
  const Font& font = *fontOf(*this);
  const std::vector<Vec2> starts = lineStarts();
  for (const TextLayout::Letter& letter : layout().letters) {
    const Vec2 start = starts[static_cast<std::size_t>(letter.line)];
    // A letter's box is one letter height tall and reaches from its ascent down past the baseline,
    // as wide as its advance.
    const Rect box{start.x + letter.x, start.y + font.ascent() - 1, font.advance(letter.character),
                   1};
    if (box.contains(point)) return layout().linkAt(letter.place);
  }
  return "";
}

std::string Label::linkAt(int character) const { return layout().linkAt(character); }

std::string Label::withoutMarkup(std::string_view text) { return TextLayout::withoutMarkup(text); }

void Label::draw(Canvas& canvas, const Camera& camera) {
  // An empty text still goes on when there is a caret to draw.
  if (text().empty() && caret < 0) return;
  const Brush brush(*this, canvas, camera);
  if (!brush.seen()) return;
  const bool folded = brush.toCanvas({1, 0}) == brush.toCanvas({0, 0});
  if (folded) return;  // else its letters would lie on each other
  const Font& font = *fontOf(*this);
  const float pixels = brush.pixels(1);
  // Also brings layout_ up to date, which the loops below read directly.
  const std::vector<Vec2> starts = lineStarts();
  const auto draw = [&](const TextLayout::Letter& letter, Color shown, float width) {
    const Vec2 start = starts[static_cast<std::size_t>(letter.line)];
    const Vec2 place = brush.toCanvas({start.x + letter.x, start.y});
    // Outlines are at least one pixel wide, or they would fade out in small letters: 0.08 of 10
    // pixels would be 0.8.
    font.draw(canvas, letter.character, place, pixels, brush.lit(brush.colorAt(place, shown)), grey,
              width > 0 ? std::max(pixels * width, 1.0f) : 0);
  };
  const auto colorOf = [&](const auto& letter) {
    return letter.color.value_or(color.withAlpha(1));
  };
  // The outlines of the whole text come first, so none of them covers a neighbouring letter. The
  // one for a pure color goes before the label's own.
  for (const TextLayout::Letter& letter : layout_->lines.letters) {
    if (const auto own = outlineOf(colorOf(letter)))
      draw(letter, *own, thinOutline);
    else if (outline.a > 0)
      draw(letter, outline, outlineWidth);
  }
  for (const TextLayout::Letter& letter : layout_->lines.letters) draw(letter, colorOf(letter), 0);
  if (caret < 0) return;
  const Vec2 place = brush.toCanvas(caretPlace());
  font.draw(canvas, '|', place, pixels, brush.lit(brush.colorAt(place)), grey);
  // Lower end of the letter box. Canvas y grows downwards, while the place for typing is counted
  // from the bottom of the screen.
  const float bottom = place.y + (1 - font.ascent()) * pixels;
  Input::typingPlace({place.x, Input::screenSize().y - bottom, 1, pixels});
}

// Behind the letter before it, or at the start of the line that a line break has begun.
Vec2 Label::caretPlace() const {
  // The caret counts characters of the raw text, markup included, as the place of a letter does.
  // It must not be negative here; draw() returns before that.
  const std::u32string letters = text::characters(text());
  const std::vector<Vec2> starts = lineStarts();
  // A caret past the end of the text stands at its end.
  const auto end = letters.begin() + std::min(std::size_t(caret), letters.size());
  std::size_t line = 0;
  float x = 0;
  auto behind = letters.begin();
  for (const TextLayout::Letter& letter : layout().letters) {
    if (letter.place >= caret) break;
    line = std::size_t(letter.line);
    x = letter.x + fontOf(*this)->advance(letter.character);
    behind = letters.begin() + letter.place + 1;
  }
  // Line breaks between the last letter and the caret lead to new lines that have no letter yet:
  // in "ab" and a break, caret 3 finds one break behind b and goes to the start of the second
  // line.
  if (const auto breaks = std::count(behind, end, U'\n'); breaks > 0) line += breaks, x = 0;
  // If a line limit has cut that line, the caret stays on the last one.
  const Vec2 start = starts[std::min(line, starts.size() - 1)];
  return {start.x + x, start.y};
}
