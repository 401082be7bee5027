/*
 * Draws a picture for a name from nothing but the name. Words splits it into lower-case words and
 * a number, subjectOf picks a kind from them, and draw hands over to the painter for that kind,
 * whose result framed wraps up as an Atlas::Frame. foot goes through the same subjectOf, so the
 * ground point agrees with the kind of picture drawn. What looks random comes from hash of the
 * name and is therefore repeatable. The initializer at the end registers draw and foot with Atlas.
 */
#include "game/stand_ins/StandIn.h"

namespace standIn {

namespace {

constexpr std::string_view palette[] = {"4586E0", "33A89A", "62AE4C", "C9A23A", "E2853A",
                                        "D9584A", "C75D93", "8B67C8", "5A78A8", "A87850"};

constexpr float density = 2;  // screens are shown at up to twice their own size

Atlas::Frame framed(const std::string& name, const ShapePainter& painter, float border = 0) {
  Atlas::Frame frame;
  frame.name = name;
  frame.texture = painter.finish(name);
  frame.outer = {0, 0, static_cast<float>(frame.texture->width),
                 static_cast<float>(frame.texture->height)};
  // The border is given in drawing units but the texture is measured in pixels, so 16 units become
  // 32. A border of 0 makes the inner part equal to the whole.
  const float width = border * density;
  frame.inner = {width, width, frame.outer.width - 2 * width, frame.outer.height - 2 * width};
  frame.standIn = true;
  frame.density = density;
  frame.foot = foot(name);
  return frame;
}

Color named(const Words& words, Color otherwise) {
  static constexpr std::pair<std::string_view, std::string_view> colors[] = {
      {"red cancel close del delete", "DB5145"},
      {"green ok confirm buy", "5DB348"},
      {"blue", "3F82DC"},
      {"yellow gold golden orange", "F0A83A"},
      {"purple violet", "8D63CB"},
      {"gray grey silver disable disabled", "96A0B0"},
      {"copper brown bronze", "B67A4B"},
      {"black dark", "3A4258"},
      {"white light", "EFEDE4"},
  };
  // The order of the table decides, not that of the name: btnDarkRed comes out red because the red
  // row is tried before the dark one.
  for (const auto& [list, color] : colors) {
    if (words.hasOne(list)) return Color::fromHex(color);
  }
  return otherwise;
}

void plate(ShapePainter& painter, Vec2 size, Color color) {
  // On a plate 56 high the lower box ends at 54 and the upper at 50, which leaves a darker lip of
  // 4 units.
  const Rect lower{2, 3, size.x - 4, size.y - 5}, upper{2, 2, size.x - 4, size.y - 8};
  painter.box(lower, 12, Paint::solid(darker(color, 0.3f), 1.5f, 0));
  painter.box(upper, 11, {lighter(color, 0.2f), darker(color, 0.06f), {}, 0, 3});
  painter.box({7, 5, size.x - 14, size.y * 0.3f}, 7,
              {Color{1, 1, 1, 0.28f}, Color{1, 1, 1, 0.05f}});
}

Atlas::Frame button(const std::string& name, const Words& words) {
  const Color color = named(words, Color::fromHex("3F82DC"));
  ShapePainter sign({56, 56}, density);
  plate(sign, {56, 56}, color);
  bool known = false;
  // At 34 units wide the symbol is centred by (56 - 34) / 2 = 11. Only trying to draw it tells
  // whether there is one; if not, this painter is dropped for a plain button with a border.
  sign.within({11, 8}, 0.34f, false, [&] { known = symbol(sign, words); });
  if (known) return framed(name, sign);
  // Like the buttons of the kit (parts/TextButton): a plate within a light rim.
  const Color rim = Color::fromHex("FBE3A6");
  ShapePainter plain({48, 48}, density);
  plain.box({0, 0, 48, 48}, 10, {rim, darker(rim, 0.3f)});
  plain.box({4, 3.5f, 40, 40}, 8, {darker(color, 0.05f), darker(color, 0.26f)});
  return framed(name, plain, 16);
}

Atlas::Frame bar(const std::string& name, const Words& words) {
  ShapePainter painter({32, 20}, density);
  // Without one of these words the name gets the empty trough: hpBar is a trough, hpBarFill its
  // red filling.
  if (words.hasOne("foreground fore fill front value")) {
    const Color color = named(words, Color::fromHex(words.has("hp") ? "DB5145" : "6CC04A"));
    painter.box({3, 3, 26, 14}, 6, Paint::solid(color, 0, 4));
    painter.box({6, 5, 20, 4}, 2, Paint::flat({1, 1, 1, 0.35f}));
  } else {
    painter.box(
        {1, 1, 30, 18}, 8,
        {Color::fromHex("2A3048"), Color::fromHex("454F6E"), Color::fromHex("171A2B"), 1, 0});
  }
  return framed(name, painter, 9);
}

// Lies under the feet of the best troops and turns.
Atlas::Frame rays(const std::string& name) {
  ShapePainter painter({192, 192}, density);
  const Color gold{1, 0.85f, 0.35f, 0.9f};
  constexpr int count = 8;
  for (int i = 0; i < count; ++i) {
    const auto at = [&](float turn, float length) {
      const float angle = (static_cast<float>(i) + turn) * 360 / count * num::toRadians;
      return Vec2{96 + num::cos(angle) * length, 96 + num::sin(angle) * length};
    };
    // Each ray spans 0.6 of a 45 degree step, which is 27 degrees. Its base, 45 from the centre,
    // is covered by the circle of radius 51.
    painter.polygon({at(-0.3f, 45), at(0, 90), at(0.3f, 45)}, {gold, gold, {}, 0, 0, 6});
  }
  painter.circle({96, 96}, 51, {gold, gold, {}, 0, 0, 15});
  return framed(name, painter);
}

Atlas::Frame board(const std::string& name, const Words& words) {
  // Must come first, since shine alone would match the glow below. The later tests depend on their
  // order too: shadowFrame becomes an ellipse, not a frame.
  if (words.has("npc") && words.has("shine")) return rays(name);
  ShapePainter painter({64, 64}, density);
  const Rect whole{3, 3, 58, 58};
  if (words.hasOne("mask shade black")) {
    painter.box({0, 0, 64, 64}, 0, Paint::flat({0.06f, 0.07f, 0.13f, 0.7f}));
  } else if (words.hasOne("shadow glow shine halo")) {
    const Color color = words.has("shadow") ? Color{0, 0, 0, 0.5f} : Color{1, 0.95f, 0.7f, 0.8f};
    painter.ellipse({32, 32}, {20, 20}, {color, color, {}, 0, 0, 22});
    return framed(name, painter);
  } else if (words.hasOne("frame border select selected")) {
    const Color color = named(words, Color::fromHex("F0B545"));
    const std::vector<Vec2> line{{8, 8}, {56, 8}, {56, 56}, {8, 56}, {8, 8}};
    painter.line(line, 6, Paint::solid(color, 1.5f, 3));
  } else if (words.hasOne("line split separator")) {
    painter.box({0, 29, 64, 5}, 2, Paint::flat(Color::fromHex("8A7458").withAlpha(0.6f)));
  } else if (words.hasOne("title head header caption")) {
    const Color color = named(words, Color::fromHex("B5533E"));
    painter.box(whole, 10, Paint::solid(color, 1.5f, 4));
  } else if (words.hasOne("item cell card row slot tab")) {
    // Items are framed by their quality.
    static constexpr std::string_view qualities[] = {"F6E8C8", "E4E2DA", "A9D98B", "8DBBEE",
                                                     "C6A2EA", "F3BE6B", "EE8C7A"};
    // The number wraps around the seven qualities: 9 % 7 = 2 takes the third colour. A colour word
    // in the name overrides it.
    const Color color =
        named(words, Color::fromHex(qualities[words.number % std::size(qualities)]));
    painter.box(whole, 10, Paint::solid(color, 1.5f, 3));
  } else {
    const Color color = named(words, Color::fromHex("E9D3A6"));
    painter.box(whole, 14, Paint::solid(Color::fromHex("9A6C43"), 1.5f, 3));
    painter.box({8, 8, 48, 48}, 9, {lighter(color, 0.18f), color, darker(color, 0.35f), 1});
  }
  return framed(name, painter, 18);
}

Atlas::Frame ground(const std::string& name, const Words& words) {
  // It repeats without a seam: what leaves on one side comes in on the other.
  constexpr float size = 128;
  ShapePainter painter({size, size}, density);
  const Color color = words.hasOne("snow ice")      ? Color::fromHex("DDE8F0")
                      : words.hasOne("desert sand") ? Color::fromHex("DDBE84")
                      : words.hasOne("sea water")   ? Color::fromHex("4FA3D0")
                                                    : Color::fromHex("86B45A");
  painter.box({-8, -8, size + 16, size + 16}, 0, Paint::flat(color));
  unsigned seed = hash(name);
  const auto random = [&seed] {
    seed = seed * 1664525u + 1013904223u;
    // Takes the upper 24 bits, since the low bits of such a generator repeat soonest. A float
    // holds 24 bits exactly, so the result stays below 1.
    return static_cast<float>(seed >> 8) / static_cast<float>(1u << 24);
  };
  for (int i = 0; i < 34; ++i) {
    // Braces evaluate their calls from left to right, so a name gives the same patches whatever
    // the compiler. Parentheses would not promise that order.
    const Vec2 at{random() * size, random() * size}, radii{6 + random() * 16, 3 + random() * 8};
    const Color patch = (i % 2 == 0 ? lighter(color, 0.3f) : darker(color, 0.3f)).withAlpha(0.16f);
    // A patch at x = 125 with radius 10 reaches 135; its copy at -3 covers the missing 7 units on
    // the left. Radii stay below 22, so one shift each way is enough.
    for (const float x : {-size, 0.0f, size}) {
      for (const float y : {-size, 0.0f, size})
        painter.ellipse(at + Vec2{x, y}, radii, {patch, patch, {}, 0, 0, 5});
    }
  }
  return framed(name, painter);
}

// "m_sprPetBossInfo" reads "Pet Boss Info": what it is for a program is left out.
std::string caption(std::string_view name) {
  constexpr std::string_view kinds =
      " m spr sprite img image tex texture pic picture icon go ui sp ";
  std::string shown, word;
  const auto end = [&] {
    if (!word.empty() && kinds.find(" " + text::lower(word) + " ") == kinds.npos)
      shown += (shown.empty() ? "" : " ") + word;
    word.clear();
  };
  for (const char c : name) {
    const bool upper = c >= 'A' && c <= 'Z';
    const bool wordStarts = upper && !word.empty() && word.back() >= 'a' && word.back() <= 'z';
    const bool divides = c == '_' || c == '-' || c == '/' || c == '.' || c == ' ';
    if (wordStarts || divides || (upper && word == "m")) end();
    if (!divides) word += c;
  }
  end();
  return shown;
}

// A picture of a picture, for names that say no more.
void landscape(ShapePainter& painter) {
  painter.box({6, 14, 88, 72}, 10, Paint::solid(Color::fromHex("F3EBD6"), 3, 4));
  painter.box({15, 23, 70, 54}, 4, {Color::fromHex("A9D8EF"), Color::fromHex("DDF0F5")});
  painter.circle({66, 38}, 8, Paint::flat(Color::fromHex("F6C84E")));
  painter.polygon({{17, 74}, {38, 44}, {56, 74}}, Paint::flat(Color::fromHex("7FB069")), 1);
  painter.polygon({{44, 74}, {62, 54}, {82, 74}}, Paint::flat(Color::fromHex("5F9653")), 1);
}

void tile(ShapePainter& painter, std::string_view name) {
  const std::string shown = caption(name);
  if (shown.empty()) return landscape(painter);
  const Color color = colorFor(name);
  painter.box({6, 6, 88, 88}, 20, Paint::solid(color, 3, 6));
  painter.ellipse({50, 26}, {34, 12}, Paint::flat({1, 1, 1, 0.16f}));
  // Two lines when the name has several words.
  const std::size_t middle = shown.find(' ', shown.size() / 3);
  // The search starts a third of the way in to balance the lines: in "Pet Boss Info", 13
  // characters long, it begins at 4 and finds the blank at 8, giving "Pet Boss" over "Info".
  if (middle == shown.npos) {
    painter.text(shown, {50, 50}, 34, 78, Color::white(), 1.5f);
  } else {
    painter.text(std::string_view(shown).substr(0, middle), {50, 36}, 26, 78, Color::white(), 1.5f);
    painter.text(std::string_view(shown).substr(middle + 1), {50, 64}, 26, 78, Color::white(),
                 1.5f);
  }
}

}  // namespace

Words::Words(std::string_view name) {
  std::string word;
  const auto end = [&] {
    if (!word.empty()) all.push_back(text::lower(word));
    word.clear();
  };
  // For the first character the i - 1 passed in wraps to the largest value, which the range check
  // turns into false.
  const auto isUpper = [&](std::size_t i) {
    return i < name.size() && name[i] >= 'A' && name[i] <= 'Z';
  };
  for (std::size_t i = 0; i < name.size(); ++i) {
    const char c = name[i];
    if (c >= '0' && c <= '9') {
      end();
      const bool first = i == 0 || name[i - 1] < '0' || name[i - 1] > '9';
      // A new run of digits starts from 0, so the last run counts: Item12_7 gives 7. The remainder
      // keeps the last four digits, 12345 becoming 2345, and prevents overflow.
      number = ((first ? 0 : number) * 10 + (c - '0')) % 10000;
    } else if (!std::isalpha(static_cast<unsigned char>(c)) && (c & 0x80) == 0) {
      // Bytes of 0x80 and above do not come here: they count as letters, which keeps the bytes of
      // a UTF-8 character together.
      end();
    } else {
      const bool nextLower = i + 1 < name.size() && name[i + 1] >= 'a' && name[i + 1] <= 'z';
      // A capital starts a word after anything but a capital, or when a small letter follows it:
      // HPBar gives hp and bar, AthenaF gives athena and f.
      if (isUpper(i) && (!isUpper(i - 1) || nextLower)) end();
      word += c;
    }
  }
  end();
}

bool Words::hasOne(std::string_view list) const {
  for (std::size_t start = 0; start < list.size();) {
    // The last word has no blank after it, so npos is cut to the size of the list.
    const std::size_t end = std::min(list.find(' ', start), list.size());
    if (has(list.substr(start, end - start))) return true;
    start = end + 1;
  }
  return false;
}

unsigned hash(std::string_view name) {
  unsigned value = 2166136261u;
  // The cast gives bytes above 127 the same value whether char is signed or not. A change here
  // alters tile colours and ground patches.
  for (const char c : name) value = (value ^ static_cast<unsigned char>(c)) * 16777619u;
  return value ^ value >> 15;
}

Color colorFor(std::string_view name) {
  return Color::fromHex(palette[hash(name) % std::size(palette)]);
}

namespace {

enum class Subject { Nothing, Symbol, Button, Bar, Board, Ground, Building, Figure };

// The first list that matches decides, so the order is a ranking: btnIcon is a symbol, hpBarFrame
// a bar.
Subject subjectOf(const Words& words) {
  if (words.hasOne("empty blank transparent")) return Subject::Nothing;
  if (words.hasOne("icon icons search research")) return Subject::Symbol;
  if (words.hasOne("btn btns button")) return Subject::Button;
  if (words.hasOne("bar slider progress")) return Subject::Bar;
  // The blank at the end of this literal matters: without it line and foreground would join into
  // one word.
  if (words.hasOne("bg background panel board frame border mask shadow glow shine halo line "
                   "foreground dialog window select selected"))
    return Subject::Board;
  if (words.hasOne("ground terrain terrains grass floor")) return Subject::Ground;
  // "ArcherTower" speaks for both, but more of it for the tower.
  const int building = buildingLetters(words), figure = figureLetters(words);
  if (building == 0 && figure == 0) {
    // Slot words count only when the name speaks for neither a building nor a figure. Symbol also
    // takes the names that match nothing; draw gives them a tile.
    const bool slot = words.hasOne("item cell card row slot tab title head header caption");
    return slot && !isSymbol(words) ? Subject::Board : Subject::Symbol;
  }
  return building > figure ? Subject::Building : Subject::Figure;
}

}  // namespace

Vec2 foot(const std::string& name) {
  const Subject subject = subjectOf(Words(name));
  if (subject == Subject::Building) return {0.5f, 0.64f};
  return {0.5f, subject == Subject::Figure ? 0.88f : 0.5f};
}

Atlas::Frame draw(const std::string& name) {
  const Words words(name);
  const Subject subject = subjectOf(words);
  switch (subject) {
    case Subject::Button:
      return button(name, words);
    case Subject::Bar:
      return bar(name, words);
    case Subject::Board:
      return board(name, words);
    case Subject::Ground:
      return ground(name, words);
    case Subject::Nothing:
      return framed(name, ShapePainter({8, 8}, 1));
    default:
      break;
  }
  const float size = subject == Subject::Building ? 128 : 64;
  ShapePainter painter({size, size}, density);
  // Everything inside is drawn on a square of 100 units; the factor is 1.28 for buildings and 0.64
  // for the rest.
  painter.within({}, size / 100, false, [&] {
    if (subject == Subject::Building) {
      building(painter, words);
    } else if (subject == Subject::Figure) {
      figure(painter, name, words);
    } else if (!isSymbol(words)) {
      tile(painter, name);
    } else if (words.number < 10 || words.has("es")) {
      symbol(painter, words);
    } else {  // one of many alike, such as items: each on a colour of its own
      painter.box({6, 6, 88, 88}, 20, Paint::solid(colorFor(name), 3, 6));
      painter.within({15, 15}, 0.7f, false, [&] { symbol(painter, words); });
    }
  });
  return framed(name, painter);
}

// Nothing calls this by name: it runs during static initialization, and the variable exists only
// for that effect.
[[maybe_unused]] static const bool isArtist = [] {
  Atlas::artist = {draw, foot};
  return true;
}();

}  // namespace standIn
