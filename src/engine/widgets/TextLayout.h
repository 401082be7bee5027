// Breaks a text into lines of letters, as labels show them. Lengths are in letter heights.
#pragma once

class Font;

struct TextLayout {
  struct Letter {
    char32_t character;
    int place;  // in the text with its markup, counted in characters
    int line;
    float x;                     // from the start of the line
    std::optional<Color> color;  // from the markup
  };
  struct Link {
    int begin, end;  // places; the markup belongs to the link
    std::string address;
  };
  struct Rules {
    bool markup = true;
    float lineWidth = 0;  // 0 does not wrap
    int lineLimit = 0;    // 0 has no limit
    bool operator==(const Rules&) const = default;
  };

  static constexpr float lineStep = 1.2f;  // from one line to the next

  std::vector<Letter> letters;
  std::vector<float> lines;  // their widths; an empty text has one line
  std::vector<Link> links;

  TextLayout(std::string_view text, const Font& font, const Rules& rules);
  Vec2 size() const;
  std::string linkAt(int place) const;

  static std::string withoutMarkup(std::string_view text);
};
