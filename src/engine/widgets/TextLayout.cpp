/*
 * Takes the markup out of a text, wraps the remaining letters into lines and gives each letter its
 * line and x. The constructor makes two passes: read() drops the tags, collects the links and
 * notes each letter's colour and place; Wrapper then fills the lines, with widths from the font.
 * Places go on counting the markup, so that linkAt() can compare them with the range of a link.
 */
#include "engine/widgets/TextLayout.h"

#include "engine/draw/Font.h"

namespace {

using Letter = TextLayout::Letter;
constexpr std::u32string_view linkOpens = U"[url]", linkCloses = U"[/url]";

bool isHex(char32_t c) {
  return (c >= '0' && c <= '9') || (c >= 'a' && c <= 'f') || (c >= 'A' && c <= 'F');
}

// Reads the markup at the start of a text: its length, 0 when there is none.
struct Tag {
  enum Kind { None, Opens, Closes, Link, LinkEnd } kind = None;
  std::size_t length = 0;
  Color color;

  explicit Tag(std::u32string_view text) {
    if (text.starts_with(U"[-]")) {
      kind = Closes;
      length = 3;
    } else if (text.starts_with(linkOpens)) {
      kind = Link;
      length = linkOpens.size();
    } else if (text.starts_with(linkCloses)) {
      kind = LinkEnd;
      length = linkCloses.size();
    } else if (text.size() >= 8 && text[0] == '[' && text[7] == ']' &&
               std::ranges::all_of(text.substr(1, 6), isHex)) {
      kind = Opens;
      length = 8;
      color = Color::fromHex(text::fromCharacters(text.substr(1, 6)));
    }
  }
};

// Scripts without blanks between words wrap between any two letters. Korean has such blanks.
bool wrapsAnywhere(char32_t c) {
  return (c >= 0x2E80 && c <= 0xA4CF) || (c >= 0xF900 && c <= 0xFAFF) ||
         (c >= 0xFF00 && c <= 0xFFEF) || (c >= 0x20000 && c <= 0x3FFFF);
}

// A line neither begins with a sign that closes nor ends with one that opens.
bool mayBreakBetween(char32_t a, char32_t b) {
  constexpr std::u32string_view closing = U",.!?:;)]}%，。、！？：；）】》」』”’…";
  constexpr std::u32string_view opening = U"([{（【《「『“‘";
  // After a blank a line may break whatever follows, even a closing sign. Otherwise one of the two
  // letters must belong to a script that wraps anywhere.
  if (a == ' ') return true;
  return closing.find(b) == closing.npos && opening.find(a) == opening.npos &&
         (wrapsAnywhere(a) || wrapsAnywhere(b));
}

// The letters that are seen and the line breaks among them, not yet placed.
std::vector<Letter> read(std::u32string_view text, bool markup,
                         std::vector<TextLayout::Link>& links) {
  std::vector<Letter> letters;
  // Open colours stack up, and [-] returns to the one before. "[ff0000]A[-]B" gives A at place 8
  // in red and B at place 12 without a colour.
  std::vector<Color> colors;
  for (std::size_t i = 0; i < text.size(); ++i) {
    const int place = static_cast<int>(i);
    const Tag tag(markup && text[i] == '[' ? text.substr(i) : std::u32string_view());
    if (tag.kind == Tag::Opens) colors.push_back(tag.color);
    if (tag.kind == Tag::Closes && !colors.empty()) colors.pop_back();
    if (tag.kind == Tag::Link) {
      // A link that is not closed runs to the end of the text. Only its opening tag is skipped
      // below, so the address is also read as letters.
      const std::size_t start = i + tag.length,
                        end = std::min(text.find(linkCloses, start), text.size());
      links.push_back({place, static_cast<int>(std::min(end + linkCloses.size(), text.size())),
                       text::fromCharacters(text.substr(start, end - start))});
    }
    if (tag.kind != Tag::None) {
      // The loop itself adds the last one.
      i += tag.length - 1;
      continue;
    }
    // What players write stays on its line.
    const bool written = markup && text.substr(i, 2) == U"\\n";
    if (text[i] == '\r') continue;
    letters.push_back({written ? U'\n' : text[i], place, 0, 0,
                       colors.empty() ? std::nullopt : std::optional(colors.back())});
    i += written;
  }
  return letters;
}

// Fills lines one after another.
class Wrapper {
 public:
  Wrapper(const std::vector<Letter>& all, const Font& font, const TextLayout::Rules& rules)
      : all_(all), font_(font), rules_(rules) {}

  void run(std::vector<Letter>& placed, std::vector<float>& lines) {
    for (std::size_t at = 0;;) {
      // A lineLimit of 0 matches no line, as the sum starts at 1.
      const bool last = static_cast<int>(lines.size()) + 1 == rules_.lineLimit;
      const std::size_t end = endOfLine(at, last);
      float x = 0, width = 0;
      for (; at < end; ++at) {
        Letter letter = all_[at];
        letter.line = static_cast<int>(lines.size());
        letter.x = x;
        x += font_.advance(letter.character);
        // Blanks at the end of a line do not widen it.
        if (letter.character != ' ') width = x;
        placed.push_back(letter);
      }
      lines.push_back(width);
      if (at == all_.size() || last) return;
      // The break itself is not placed. A text that ends with one gets an empty line after it.
      if (all_[at].character == '\n') ++at;
    }
  }

 private:
  // The last line that is allowed shows as much as fits, whole words or not.
  std::size_t endOfLine(std::size_t start, bool last) const {
    float x = 0;
    // Where the next line would start. For "aa bb" with advances of 0.5 and a lineWidth of 2, the
    // last b reaches 2.5, so the line ends behind the blank, at 3. Without a place to break, the
    // line is cut before the letter that does not fit, yet it takes at least one, or run() would
    // not advance.
    std::size_t breakAt = start;
    for (std::size_t at = start; at < all_.size(); ++at) {
      const char32_t c = all_[at].character;
      if (c == '\n') return at;
      if (at > start && (last || mayBreakBetween(all_[at - 1].character, c))) breakAt = at;
      x += font_.advance(c);
      // A blank may stand out at the end.
      if (rules_.lineWidth > 0 && x > rules_.lineWidth + 1e-4f && c != ' ')
        return breakAt > start ? breakAt : std::max(at, start + 1);
    }
    return all_.size();
  }

  const std::vector<Letter>& all_;
  const Font& font_;
  const TextLayout::Rules& rules_;
};

}  // namespace

TextLayout::TextLayout(std::string_view text, const Font& font, const Rules& rules) {
  const std::vector<Letter> all = read(text::characters(text), rules.markup, links);
  letters.reserve(all.size());
  Wrapper(all, font, rules).run(letters, lines);
}

Vec2 TextLayout::size() const {
  // There is a line to find, since run() adds one even for an empty text. Three lines are 1 + 2 *
  // 1.2 = 3.4 high.
  return {*std::ranges::max_element(lines), 1 + static_cast<float>(lines.size() - 1) * lineStep};
}

std::string TextLayout::linkAt(int place) const {
  for (const Link& link : links) {
    if (place >= link.begin && place < link.end) return link.address;
  }
  return "";
}

// Links lose their tags but keep the address between them; a written \n stays as it is.
std::string TextLayout::withoutMarkup(std::string_view text) {
  const std::u32string all = text::characters(text);
  std::u32string plain;
  for (std::size_t i = 0; i < all.size(); ++i) {
    const Tag tag(std::u32string_view(all).substr(i));
    if (tag.kind == Tag::None) {
      plain += all[i];
    } else {
      i += tag.length - 1;
    }
  }
  return plain.empty() ? "" : text::fromCharacters(plain);
}
